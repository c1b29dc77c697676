import { alert } from '@/platform/alert';
import { Button } from '@/view/Button';

export type TestButton = [text: string, onPress: () => unknown];

/** A press shows what it gives, if anything, or why it failed. */
export const TestButtons = ({ buttons }: { buttons: TestButton[] }) =>
  buttons.map(([text, onPress]) => (
    <Button key={text} text={text} buttonId={text} makeBlue marginTop={20} onPress={() => void show(onPress)} />
  ));

async function show(onPress: () => unknown): Promise<void> {
  try {
    const result = await onPress();
    if (typeof result === 'string') await alert(result);
  } catch (error) {
    await alert(String(error));
  }
}
