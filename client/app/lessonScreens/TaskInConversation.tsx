import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { SeeTextSentenceArrangeSignSequence } from './SeeTextSentenceArrangeSignSequence';

/** The task that comes before a line of the learner's. */
export function TaskInConversation() {
  const type = gState.activeTask?.getTaskType();
  if (type !== 'SEE_TEXT_SENTENCE_ARRANGE_SIGN_SEQUENCE') throw new Error('d228ce9747');
  return (
    <View style={{ marginTop: cw(20) }}>
      <SeeTextSentenceArrangeSignSequence />
    </View>
  );
}
