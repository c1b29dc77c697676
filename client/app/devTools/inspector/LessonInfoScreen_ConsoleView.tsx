/*
 * Writes out an info screen as text: headline, dividing line, paragraphs, then a labelled popup
 * for each sign, named by its id. A screen without paragraphs gives an empty text there. The
 * signs' font size goes through fs first, because LabelledLu hands it on as fontSizeNum.
 */
import { fs } from '@/core/fs';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import { openOverlay } from '@/navigation/overlays';
import { Div } from '@/view/Div';
import { LabelledLu } from './LabelledLu';

export const LessonInfoScreen_ConsoleView = ({ screen, scale }: { screen: LessonInfoScreen; scale: number }) => (
  <Div onPress={() => openOverlay({ popupLearnContent: screen })} label={`Inspect ${screen.getId()}`}>
    <Div text={screen.getHeadlineText()} fontSizeFS={10 * scale} />
    <Div text="-------------" fontSizeFS={7 * scale} />
    <Div text={(screen.getTextParagraphs() ?? []).join('\n')} fontSizeFS={10 * scale} />
    {screen.getSignsToShow().map((lu) => (
      <LabelledLu key={lu.getId()} name={lu.getId()} lu={lu} fontSize={fs(10 * scale)} />
    ))}
  </Div>
);
