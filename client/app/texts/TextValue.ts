/** The app's typeface by weight: the names that views use as font families. */
export type FontFamily = 'light' | 'normal' | 'italic' | 'bold' | 'bolder' | 'boldest';

/** A piece of text with a look of its own; what it leaves out comes from the text around it. */
export interface TextSpan {
  text: string;
  fontFamily?: FontFamily;
  color?: string;
  strikeThrough?: boolean;
  underline?: boolean;
  /** A press opens this address. */
  url?: string;
}

export type TextLine = readonly (string | TextSpan)[];

/** What a text on screen can show: a plain text, a span, spans in a row, or lines of spans. */
export type TextValue = string | TextSpan | TextLine | readonly TextLine[];
