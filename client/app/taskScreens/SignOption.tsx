/*
 * Wraps a task option in a selectable box whose name and hotkeys follow from its place in the
 * list.
 */
import { Box } from '@/signs/Box';
import type { BoxProps } from '@/signs/BoxProps';
import type { TaskOption } from '@/tasks/TaskOption';
import { transText } from '@/texts/transText';
import { getHotkeys } from './getHotkeys';

interface Props extends Pick<BoxProps, 'width' | 'height' | 'marginTop' | 'marginLeft'> {
  option: TaskOption;
  /** All that can be picked. */
  options: TaskOption[];
}

/** A sign to pick for a word. */
export function SignOption({ option, options, ...size }: Props) {
  // Found by identity, so `options` must hold this very object. Captions are in gloss only if all
  // options have one, which keeps them alike.
  const number = options.indexOf(option) + 1;
  return (
    <Box
      isOption
      option={option}
      languageUnit={option.getLU()}
      name={transText('Sign [n]', number)}
      onPress={() => option.click()}
      hotkeys={getHotkeys(number)}
      showCaptionOnSubmit
      captionsAreInGloss={options.every((other) => other.getLU()?.hasCustomGloss())}
      {...size}
    />
  );
}
