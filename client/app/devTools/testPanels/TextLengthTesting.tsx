/*
 * Draws each character of the app's texts in four fonts and, after a delay, logs the widths found.
 * The characters come from translations, signs and lessons; TextSizeTest measures them and fills
 * the shared table measuredWidths, which is then printed as source code.
 */
import { useEffect, useMemo } from 'react';
import { logToDevConsole } from '@/core/logToDevConsole';
import { settings } from '@/core/settings';
import { getAllLUsArr } from '@/course/getAllLUsArr';
import { getAvailableCourseLessons } from '@/course/getAvailableCourseLessons';
import { clientTranslations } from '@/texts/clientTranslations';
import { Div } from '@/view/Div';
import { toDevJson } from '../toDevJson';
import { measuredWidths, TextSizeTest } from './TextSizeTest';

const FONTS = ['normal', 'bold', 'bolder', 'boldest'] as const;
const FONT_SIZE = 25;
const REPETITIONS = 10;
/**
 * Layout results come in after drawing, so printing has to wait. A character measured later than
 * this is missing from the output.
 */
const MS_UNTIL_MEASURED = 5000;

/** Measures every character that the app can show, and prints the table of their widths. */
export function TextLengthTesting() {
  const characters = useMemo(getCharArr, []);
  useEffect(() => {
    const timer = setTimeout(printWidths, MS_UNTIL_MEASURED);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Div makeScreenWidth makeWhite putContentCenter>
      {characters.flatMap((character) =>
        FONTS.map((fontFamily) => (
          <TextSizeTest
            key={`${character} ${fontFamily}`}
            text={character.repeat(REPETITIONS)}
            fontFamily={fontFamily}
            fontSize={FONT_SIZE}
          />
        )),
      )}
    </Div>
  );
}

/** Each once, in the order in which it comes up. */
export function getCharArr(): string[] {
  // Entries without a text in the current language are dropped here.
  const texts = Object.values(clientTranslations)
    .flatMap((section) => Object.values(section))
    .map((entry) => entry[settings.language])
    .filter((value) => typeof value === 'string');
  const units = getAllLUsArr().flatMap((unit) => [...(unit.getTranslations() ?? []), unit.getCustomGloss() ?? '']);
  // As JSON, so that texts at any depth are caught without knowing the lesson's fields.
  const lessons = toDevJson(getAvailableCourseLessons());
  // Signs may be shown in either case, so "Tree" also brings in "t", "R" and "E".
  const inBothCases = units.flatMap((text) => [text.toLowerCase(), text.toUpperCase()]);
  // Spreading splits by code point, which keeps an emoji whole where split('') would cut it in
  // two.
  return [...new Set([...texts, ...inBothCases, lessons, '@‘, *";🕛😅'].flatMap((text) => [...text]))];
}

/** As the edition keeps them: under the code as a text, and under the character as a number. */
function printWidths(): void {
  const table = Object.fromEntries(
    Object.entries(measuredWidths).map(([font, widths]) => {
      // A width stored as "65": "0.650" also becomes "A": 0.65.
      const byCharacter = Object.entries(widths).map(([code, em]) => [String.fromCharCode(Number(code)), Number(em)]);
      return [font, { ...widths, ...Object.fromEntries(byCharacter) }];
    }),
  );
  logToDevConsole(`export const letterLengthData = ${JSON.stringify(table, null, 2)};`);
}
