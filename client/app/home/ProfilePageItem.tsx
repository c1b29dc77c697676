/*
 * Draws one row from its entry in profileRows, which tells by its kind whether the row shows a
 * value, acts or switches. Props given by the caller win over that entry for the label and the
 * press, and a hook can hide the row or take over the press. Values and switch positions are read
 * afresh on each render, which is why a press ends with a redraw.
 */
import { useReducer } from 'react';
import { cw, getStandardWidth } from '@/core/cw';
import { doEval } from '@/core/doEval';
import { fs } from '@/core/fs';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { settings } from '@/core/settings';
import { fitFontSize } from '@/texts/fitFontSize';
import type { TextId } from '@/texts/TextId';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';
import { logPressedButton } from '@/view/logPressedButton';
import { atLeastReach } from '@/view/reach';
import { type ProfileRow, profileRows } from './profileRows';

interface Props {
  /** Decides what the row shows and does, unless the other props say so. */
  id: string;
  textId?: TextId;
  textValue?: string;
  onPress?: () => void;
  /** A hook may show a hidden row. */
  show?: boolean;
}

const WIDTH = 0.95;
const FONT_SIZE = 15;
const SMALLEST = 0.7;

/** A row of the profile page. */
export function ProfilePageItem(props: Props) {
  // The reducer stands before the early return because React needs the same hooks in each render.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const answer = doEval('ProfilePageItem', props);
  // A hidden row returns before getRow, so its id is not looked up. An answer of false hides any
  // row; true overrides show={false}.
  if (answer === false || (props.show === false && answer !== true)) return null;
  const row = getRow(props);
  const isPressable = row.kind !== 'VALUE' || !!props.onPress;
  const press = () => {
    pressRow(props, row);
    redraw();
  };
  return (
    <Div
      label={`ProfilePageItem ${props.id}`}
      onPress={isPressable ? press : undefined}
      cantBeUndone={row.kind === 'ACTION' && row.cantBeUndone}
      {...(row.kind === 'TOGGLE' && { accessibilityRole: 'switch', 'aria-checked': row.isOn() })}
      flexDirection
      alignItems="center"
      minHeightNum={atLeastReach(cw(44))}
      standardWidthFraction={WIDTH}
    >
      <Div
        text={getLabel(props, row)}
        fontSizeFS={FONT_SIZE}
        color={isPressable ? '#011E2B' : '#686D73'}
        {...(row.kind === 'VALUE' ? { minWidthCW: getLabelWidth() } : { flexGrow: true })}
      />
      {row.kind === 'VALUE' && <Value text={row.getValue()} />}
      {row.kind === 'TOGGLE' && (
        <Div sourceId={`ProfilePage_Toggle${row.isOn() ? 'Selected' : 'Deselected'}`} heightCW={25} widthCW={50} />
      )}
    </Div>
  );
}

/** On one line, unless it would get hard to read. */
function Value({ text }: { text: string }) {
  // What the label leaves over: its width must stay the same as the minWidthCW given to the label.
  const room = WIDTH * getStandardWidth() - cw(getLabelWidth());
  const fit = (lines: string) => fitFontSize(lines, 'boldest', fs(FONT_SIZE), room);
  const smallest = SMALLEST * fs(FONT_SIZE);
  // Of a long e-mail address, no single letter is left for the second line.
  const lines = fit(text) < smallest ? text.replace('@', '\n@') : text;
  return (
    <Div
      text={lines}
      makeBoldest
      fontSizeNum={Math.max(fit(lines), smallest)}
      color="#011E2B"
      extraStyleParams={{ flex: 1, minWidth: 0 }}
    />
  );
}

/**
 * An id missing from profileRows is fine as long as the caller brings onPress; otherwise it is
 * reported and the render throws.
 */
function getRow({ id, onPress }: Props): ProfileRow {
  const row = profileRows.get(id);
  if (row) return row;
  if (onPress) return { kind: 'ACTION', act: onPress };
  report('ff22a3d2aa', id);
  throw new Error(`rightSide(), ${id}`);
}

/**
 * A row that lives by its onPress alone needs textValue or textId. For known rows without any
 * text, the id itself serves as text id.
 */
function getLabel({ id, textId, textValue }: Props, row: ProfileRow) {
  if (textValue) return textValue;
  if (textId) return trans(textId);
  if (!profileRows.has(id)) throw new Error(`leftSideText(), ${id}`);
  return row.text ?? trans(row.textId ?? (id as TextId));
}

function getLabelWidth(): number {
  if (settings.mainLanguageKey === 'Ukrainian') return 190;
  return settings.isFrance ? 135 : 120;
}

/**
 * The first taker gets the press: onPress, then a hook with a truthy answer, then the row. A
 * toggle that is on gets act(false).
 */
function pressRow(props: Props, row: ProfileRow): void {
  gState.buttonPressHistory.push(`PrPgItm ${props.id} <${gState.activePage}>`);
  logPressedButton(props.id, row.kind === 'TOGGLE' ? 'Toggle' : 'ProfilePage text');
  if (props.onPress) props.onPress();
  else if (doEval('ProfilePageItem onPress', { props })) return;
  else if (row.kind === 'ACTION') row.act();
  else if (row.kind === 'TOGGLE') row.act(!row.isOn());
}
