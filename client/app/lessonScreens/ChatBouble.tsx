/*
 * Draws a chat message as a coloured bubble, with the speaker's head and name above it where the
 * speaker changes. The side and the colour depend on whether the learner says it, whereas the head
 * depends on the step's avatar and that of the step before.
 */
import { View } from 'react-native';
import type { ChatStep } from '@/course/ChatStep';
import { FadeInView } from '@/signs/FadeInView';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { getChatSignWidth } from './getChatSignWidth';
import { getPreviousChatStep } from './getPreviousChatStep';

/** What someone says in a chat: the teacher on the left, the learner on the right. */
export function ChatBouble({ text, chatStep }: { text: string; chatStep: ChatStep }) {
  // Decides both the side and the colour, so the two can't disagree.
  const isSaidByUser = chatStep.getIfSaidByUser();
  return (
    <FadeInView>
      <ChatBoubleAvatar chatStep={chatStep} />
      <View style={{ flexDirection: 'row', justifyContent: isSaidByUser ? 'flex-end' : 'flex-start' }}>
        <Div
          text={text}
          fontSizeFS={14}
          lineHeightFS={20}
          color="#011E2B"
          backgroundColor={isSaidByUser ? '#EDEFF2' : '#FFEACD'}
          maxWidthNum={getChatSignWidth()}
          paddingCW={16}
          marginTopCW={12}
          borderRadiusCW={12}
          borderRadiusTopLeftCW={4}
        />
      </View>
    </FadeInView>
  );
}

/**
 * From the avatar of a step to its picture. The first word is the persona and the second, if there
 * is one, the mood. A new mood needs its own entry here.
 */
const avatars = new Map([
  ['Kestrune', 'Illustration_ChatLessonBead_WomanNormal'],
  ['Kestrune happy', 'Illustration_ChatLessonBead_WomanHappy'],
  ['Kestrune sad', 'Illustration_ChatLessonBead_WomanSad'],
  ['Joy', 'Illustration_ChatLessonBead_DogNormal'],
  ['Joy happy', 'Illustration_ChatLessonBead_DogHappy'],
  ['Joy sad', 'Illustration_ChatLessonBead_DogSad'],
]);

/** "Joy happy" is still Joy. */
const getPersona = (chatStep?: ChatStep) => chatStep?.getAvatar()?.split(' ')[0];

/** Says who speaks, where that isn't clear from the message before. */
export function ChatBoubleAvatar({ chatStep }: { chatStep: ChatStep }) {
  const id = chatStep.getAvatar();
  const persona = getPersona(chatStep);
  const previous = getPreviousChatStep(chatStep);
  // "Joy" followed by "Joy happy" gives the persona Joy twice, so no second head is drawn, though
  // the mood differs. At the start of a chat there is no persona to compare with, and any avatar
  // is shown.
  if (!id || persona === getPersona(previous)) return null;
  const pictureId = avatars.get(id);
  // An avatar without a picture stops the rendering, so a misspelt one in the course shows up at
  // once.
  if (!pictureId) throw new Error(`!avatar ${id}`);
  // Every persona other than Joy gets the woman's name.
  const nameId = persona === 'Joy' ? '[name of dog]' : '[name of women]';
  const name = transText(nameId);
  return (
    <Div flexDirection alignItems="center" marginTopCW={previous ? 12 : 0}>
      <Div sourceId={pictureId} sizeCW={38} />
      {/* Not every language has a name for them. */}
      {name !== nameId && <Div text={name} fontSizeFS={14} marginLeftCW={12} />}
    </Div>
  );
}
