/*
 * Draws Div and Button to static markup and compares the nesting of the elements and their text.
 * Styles and several other attributes are cut out first, along with empty boxes, so a new look
 * leaves the tests alone while a changed structure fails them.
 */
import { renderToStaticMarkup } from 'react-dom/server';
import { afterEach, expect, test } from 'vitest';
import { evalsObj } from '@/core/evalsObj';
import { styledTextSpan } from '@/texts/styledTextSpan';
import { Button } from './Button';
import { Div } from './Div';

// The hooks live in a shared object, so one left behind would answer for each Div in later tests.
afterEach(() => {
  delete evalsObj.funs['Div 1'];
});

/** What is on the page, without its styles. */
const draw = (element: React.ReactNode) =>
  renderToStaticMarkup(element)
    .replace(/ (class|style|dir|role|tabindex|type)="[^"]*"/g, '')
    .replaceAll('<div></div>', '');

// The reach area that Clickable puts into a pressable is one of the empty boxes removed, so the
// button shows its text alone.
test.each<[string, React.ReactNode, string]>([
  ['nothing', <Div key="" hide text="a" />, ''],
  ['a translated text', <Div key="" textId="Yes" text="a" />, '<div>Ja</div>'],
  ['a text in a box', <Div key="" text="a" putContentCenter />, '<div><div>a</div></div>'],
  ['lines of spans', <Div key="" text={[['a'], [styledTextSpan('b'), 'c']]} />, '<div>a\n<span>b</span>c</div>'],
  [
    'a pressable text',
    <Div key="" text="a" label="A" onPress={() => {}} />,
    '<button data-testid="A"><div>a</div></button>',
  ],
  [
    'only the children of a scroll area',
    <Div key="" makeScrollable text="a">
      <Div text="b" />
    </Div>,
    '<div><div><div><div><div>b</div></div></div></div></div>',
  ],
  ['no hidden button', <Button key="" hide text="a" onPress={null} />, ''],
])('%s', (_name, element, markup) => expect(draw(element)).toBe(markup));

test('a hook may restyle or replace', () => {
  // Gives the four kinds of answer: new props, an element, undefined to draw as given, and false
  // to draw nothing.
  evalsObj.funs['Div 1'] = (props) => {
    const { text } = props as { text: string };
    if (text === 'restyle') return { isPropsObj: true, text: 'restyled' };
    if (text === 'replace') return <b>replaced</b>;
    return text === 'keep' ? undefined : false;
  };
  expect(draw(['restyle', 'replace', 'keep', 'leave out'].map((text) => <Div key={text} text={text} />))).toBe(
    '<div>restyled</div><b>replaced</b><div>keep</div>',
  );
});
