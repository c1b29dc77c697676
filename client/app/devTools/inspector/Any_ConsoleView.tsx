/*
 * Draws a value as nested boxes, with the outer component calling itself for each list item and
 * object field. Content chooses the view: a compact one for the app's own objects, a plain one for
 * simple values, and one that can be opened for lists and objects. Path, depth and scale are
 * handed down and adjusted on the way, while a single Map is shared by the whole tree. It
 * remembers where each object was drawn first, so that an object holding itself ends in a marker
 * and not in endless nesting.
 */
import { type ReactNode, useState } from 'react';
import { cw } from '@/core/cw';
import { screenWidth } from '@/core/screenWidth';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { Lesson } from '@/course/Lesson';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { Task } from '@/tasks/Task';
import { Div } from '@/view/Div';
import { TOKEN_FIELD, TOKEN_MASK } from '../toDevJson';
import { LessonInfoScreen_ConsoleView } from './LessonInfoScreen_ConsoleView';
import { Lu_ConsoleView } from './Lu_ConsoleView';
import { Other_ConsoleView } from './Other_ConsoleView';
import { Task_ConsoleView } from './Task_ConsoleView';
import { tagColorFromText } from './tagColorFromText';

/**
 * Applied once for each list passed: two lists down, the scale is 0.93 * 0.93, about 0.86.
 */
const SMALLER = 0.93;
const PAGE_SIZE = 37;

export interface NodeProps {
  value: unknown;
  /** Where the value stands, from the root on. */
  path: string;
  /**
   * Grows by one for each list or object passed; 0 marks the root, which starts open.
   */
  depth: number;
  /**
   * Grows in lists only, so objects do not narrow the boxes inside them.
   */
  listDepth: number;
  scale: number;
  backgroundColor: string;
  /** Lists and objects below the root wait for a press. */
  clickToOpen?: boolean;
  /** The path at which each object was drawn first. */
  drawn: Map<unknown, string>;
}

/** One value of the inspector, with all that it holds. */
export function Any_ConsoleView(node: NodeProps) {
  // On a screen 400 wide the root may take 384, and an item of a list in it 345.6.
  const maxWidthNum = screenWidth() * 0.96 * 0.9 ** node.listDepth;
  return (
    <Div
      putContentCenter
      backgroundColor={node.backgroundColor}
      {...{ maxWidthNum }}
      borderWidthNum={1}
      borderColor="black"
    >
      <Content {...node} />
    </Div>
  );
}

function Content(node: NodeProps): ReactNode {
  const { value, scale, path, drawn } = node;
  // Stands before the check for repeats, so the same task or lesson may be drawn in many places.
  const compact = getCompactView(value, scale);
  if (compact) return compact;
  if (!value || typeof value !== 'object') return <Other_ConsoleView value={value} scale={scale} />;
  // The path is compared, not mere presence, because a node that renders again finds itself in the
  // Map and must still be drawn. An object reachable by two paths is drawn at the first and marked
  // at the second, even without a real cycle.
  if (!drawn.has(value)) drawn.set(value, path);
  if (drawn.get(value) !== path) return <Other_ConsoleView value="[circular]" scale={scale} />;
  const isList = Array.isArray(value) || value instanceof Set;
  return isList ? <ArrOrSet_ConsoleView {...node} /> : <Object_ConsoleView {...node} />;
}

/** The app's own things say what they are in a few lines, wherever they stand. */
function getCompactView(value: unknown, scale: number): ReactNode {
  // Goes by the objectType field alone, not by class. Null, undefined and plain values come out as
  // undefined and are left to the caller.
  switch ((value as { objectType?: string } | null | undefined)?.objectType) {
    case 'Task':
      return <Task_ConsoleView task={value as Task} scale={scale} />;
    case 'LanguageUnit':
      return <Lu_ConsoleView lu={value as LanguageUnit} scale={scale} />;
    case 'Lesson':
      return <Lesson_ConsoleView lesson={value as Lesson} scale={scale} />;
    case 'LessonInfoScreen':
      return <LessonInfoScreen_ConsoleView screen={value as LessonInfoScreen} scale={scale} />;
    default:
      return undefined;
  }
}

const Lesson_ConsoleView = ({ lesson, scale }: { lesson: Lesson; scale: number }) => (
  <>
    <Div text="Lesson " fontSizeFS={10 * scale} />
    <Div text={lesson.getId()} makeBoldest fontSizeFS={10 * scale} />
  </>
);

function ArrOrSet_ConsoleView(node: NodeProps) {
  // Spreading turns a Set into an array too, so that it can be sliced and indexed.
  const items = [...(node.value as Iterable<unknown>)];
  // Both hooks run before the early return, since React needs the same hooks in each render,
  // closed or open.
  const [isOpened, open] = useOpened(node);
  const [count, setCount] = useState(PAGE_SIZE);
  // Given to the last drawn item only: 37 items at first, then 74, then 111.
  const incrementN = () => setCount(count + PAGE_SIZE);
  if (!isOpened) {
    return (
      <Summary size={items.length} kind={Array.isArray(node.value) ? 'arr' : 'set'} scale={node.scale} open={open} />
    );
  }
  return (
    <Cells>
      {items.slice(0, count).map((value, i) => (
        // A page more, and everything below is closed again.
        <Div
          key={`${count} ${i}`}
          marginNum={cw(4 * SMALLER * node.scale)}
          onInside={i === count - 1 ? incrementN : undefined}
        >
          <Any_ConsoleView
            {...node}
            value={value}
            path={`${node.path}/${i}`}
            depth={node.depth + 1}
            listDepth={node.listDepth + 1}
            scale={node.scale * SMALLER}
            backgroundColor="white"
          />
        </Div>
      ))}
    </Cells>
  );
}

/**
 * Fields keep the scale of their parent, unlike list items. The value under TOKEN_FIELD is
 * replaced by a mask unless it is falsy, so an empty one can still be told from a filled one.
 */
function Object_ConsoleView(node: NodeProps) {
  const entries = getEntries(node.value as object);
  const [isOpened, open] = useOpened(node);
  if (!isOpened) return <Summary size={entries.length} kind="obj" scale={node.scale} open={open} />;
  return (
    <Cells>
      {entries.map(([name, value]) => (
        <Div key={name} marginNum={cw(4 * SMALLER * node.scale)} putContentCenter maxWidthNum={screenWidth()}>
          <Div text={name} textAlignCenter fontSizeFS={11 * SMALLER * node.scale} />
          <Any_ConsoleView
            {...node}
            value={name === TOKEN_FIELD && value ? TOKEN_MASK : value}
            path={`${node.path}/${name}`}
            depth={node.depth + 1}
            backgroundColor={tagColorFromText(name)}
          />
        </Div>
      ))}
    </Cells>
  );
}

/**
 * Map keys become text, as they serve as label, path and React key.
 */
const getEntries = (value: object): [string, unknown][] => {
  if (value instanceof Map) return [...value].map(([key, item]) => [String(key), item]);
  // A Date has no fields that Object.entries would list, so it gets a single entry with its ISO
  // text.
  return value instanceof Date ? [['Date', value.toISOString()]] : Object.entries(value);
};

function useOpened({ depth, clickToOpen }: NodeProps): [isOpened: boolean, open: () => void] {
  // There is no way to close again: an opened node stays open until it is mounted anew.
  const [isOpened, setOpened] = useState(!clickToOpen || depth === 0);
  return [isOpened, () => setOpened(true)];
}

const Cells = ({ children }: { children: ReactNode }) => (
  <Div flexDirection flexWrap putContentCenter maxWidthNum={screenWidth()}>
    {children}
  </Div>
);

interface SummaryProps {
  size: number;
  kind: 'arr' | 'set' | 'obj';
  scale: number;
  open: () => void;
}

/**
 * An empty container is named as such and lacks the hint to open it.
 */
const Summary = ({ size, kind, scale, open }: SummaryProps) => (
  <Div onPress={open} label="ConsoleView summary" putContentCenter>
    <Div text={size ? `${size}-item ${kind}` : `Empty ${kind}`} fontSizeFS={10 * SMALLER * scale} />
    {!!size && <Div text="(click to open)" fontSizeFS={8 * SMALLER * scale} />}
  </Div>
);
