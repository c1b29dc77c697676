import type { german } from './german';

/** The tables whose rows are the app's texts. One that comes along with its pages names itself here from there. */
export interface TextTables {
  german: typeof german;
}

type RowsOf<Table> = { [Section in keyof Table]: keyof Table[Section] }[keyof Table];

/** An English source text that has its German row. */
export type TextId = { [Name in keyof TextTables]: RowsOf<TextTables[Name]> }[keyof TextTables] & string;
