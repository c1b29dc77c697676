import { getModelLogStr, type LoggedModel } from './getModelLogStr';
import { registry } from './registry';

declare module './registry' {
  interface Registry {
    getLogStr: typeof getLogStr;
  }
}

/** What is being written, from the outside in: a record within itself ends there. */
const open = new Set<unknown>();

/** Any value in one short line, for reports. The full form leaves nothing out of a record, a task or a sign. */
export function getLogStr(value: unknown, full?: boolean): string {
  if (typeof value === 'string') return value;
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (!value || typeof value !== 'object') return '';
  if (value instanceof Date) return value.toISOString();
  if (open.has(value)) return '…';
  open.add(value);
  try {
    if (Array.isArray(value) || value instanceof Set) return getListStr([...value]);
    return isModel(value) ? getModelStr(value, full) : getRecordStr(Object.entries(value), full);
  } finally {
    open.delete(value);
  }
}
registry.getLogStr = getLogStr;

const isModel = (value: object): value is LoggedModel => !!(value as Partial<LoggedModel>).objectType;

function getModelStr(model: LoggedModel, full?: boolean): string {
  return model.getLogStr && model.objectType !== 'Lesson'
    ? model.getLogStr(full)
    : getModelLogStr(model, getLogStr, full);
}

const getListStr = (list: unknown[]) => `[${shorten(list.map((item) => () => getLogStr(item)))}]`;

function getRecordStr(fields: [string, unknown][], full?: boolean): string {
  const isWhole = full || fields.length <= 4;
  const parts = fields.map(
    ([name, value]) =>
      () =>
        `${name}:${isWhole ? '' : ' '}${getLogStr(value)}`,
  );
  return `{${isWhole ? parts.map((write) => write()).join(' ') : shorten(parts)}}`;
}

/** Of more than four parts, only the first two and the last two are written at all. */
function shorten(parts: (() => string)[]): string {
  const write = (some: (() => string)[]) => some.map((part) => part()).join(' ');
  return parts.length <= 4
    ? write(parts)
    : `${write(parts.slice(0, 2))} (${parts.length - 4}-more..) ${write(parts.slice(-2))}`;
}
