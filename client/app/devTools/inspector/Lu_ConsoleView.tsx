/*
 * Shows a language unit in the inspector: tags, label with popup, old names struck through, gloss
 * and overlaps. getGlossPieces cuts the custom gloss at the words that have a unit of their own,
 * and GlossLine turns those pieces into coloured labels that open the sign and leaves the rest as
 * plain text.
 */
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { Div } from '@/view/Div';
import { LuLabelWithPopup, OldText } from './LuLabelWithPopup';
import { tagColorFromText } from './tagColorFromText';

/** Notes that hooks may put on a unit while its content is being worked on. */
interface EditorNotes {
  devSearchTags?: string[];
  modified?: { newLuId?: string; oldLuId?: string; oldGloss?: string };
}

interface Props {
  lu: LanguageUnit & EditorNotes;
  scale: number;
}

export class Lu_ConsoleView extends SubComponent<Props> {
  /**
   * Put together once for each instance, from the unit it starts with; the base constructor has
   * set props by then.
   */
  override subTo: Events = `doLuOverwrites ${this.props.lu.getId()}`;

  override render() {
    const { lu, scale } = this.props;
    // Without notes all three names are undefined, and LuLabelWithPopup then falls back to the
    // unit's id as its text.
    const { modified = {}, devSearchTags, glossButtonOverlaps } = lu;
    return (
      <Div putContentCenter>
        <Div text="LU" fontSizeFS={10 * scale} />
        {devSearchTags && <Tags tags={devSearchTags} scale={scale} />}
        <LuLabelWithPopup
          lu={lu}
          text={modified.newLuId}
          oldText={modified.oldLuId}
          fontSize={12 * scale}
          makeBoldest
          boxLeft={-50}
          boxTop={0}
          showVideoIds
        />
        {modified.oldGloss && <OldText text={modified.oldGloss} fontSize={12 * scale} />}
        <GlossLine lu={lu} scale={scale} />
        {glossButtonOverlaps && (
          <Div
            text={`Gloss-button overlaps:\n${glossButtonOverlaps.join('\n')}`}
            fontSizeFS={10 * scale}
            marginTopCW={8}
          />
        )}
      </Div>
    );
  }
}

const Tags = ({ tags, scale }: { tags: string[]; scale: number }) => (
  <>
    <Div text="Match-tags:" fontSizeFS={6.5 * scale} />
    <Div flexDirection flexWrap extraStyleParams={{ gap: 3 }}>
      {tags.map((tag) => (
        <Div
          key={tag}
          text={tag}
          fontSizeFS={7.5 * scale}
          backgroundColor={tagColorFromText(tag)}
          borderRadiusCW={4}
          boxShadow="0 1px 3px rgba(0, 0, 0, 0.3)"
        />
      ))}
    </Div>
  </>
);

/**
 * Used in turn, so that two links next to each other can be told apart.
 */
const LINK_COLORS = ['#7d0541', '#075e33'];

/** The gloss of a unit; words that name a sign show it. */
function GlossLine({ lu, scale }: { lu: LanguageUnit; scale: number }) {
  // Only a sentence gets the remark that its gloss is missing; for other units nothing is drawn.
  if (!lu.getCustomGloss()) return lu.getIfSentence() && <Div text="(No custom gloss)" fontSizeFS={10 * scale} />;
  // Counts links, not pieces, so plain text in between doesn't upset the alternation. It starts at
  // 0 in each render, which keeps the colours stable.
  let linkCount = 0;
  return (
    <Div flexDirection flexWrap>
      {getGlossPieces(lu).map(({ text, sign }, i) =>
        sign ? (
          <LuLabelWithPopup
            key={`${i} ${text}`}
            lu={sign}
            text={text}
            fontSize={12 * scale}
            color={LINK_COLORS[linkCount++ % 2]}
            boxLeft={-200}
            boxTop={-360}
          />
        ) : (
          <Div key={`${i} ${text}`} text={text} fontSizeFS={10 * scale} />
        ),
      )}
    </Div>
  );
}

/** Each word is found once, where it comes first. */
export function getGlossPieces(lu: LanguageUnit): { text: string; sign?: LanguageUnit }[] {
  // Entries whose value isn't an object are left out, so their words stay plain text.
  const signs = new Map(
    Object.entries(lu.getGlossLUs() ?? {}).filter(
      (pair): pair is [string, LanguageUnit] => typeof pair[1] === 'object',
    ),
  );
  let marked = lu.getCustomGloss() ?? '';
  // A string pattern replaces only the first match, and the function keeps a "$" in a word from
  // being read as a replacement code. "ICH GLÜCKLICH" becomes "[ICH] [GLÜCKLICH]".
  for (const word of signs.keys()) marked = marked.replace(word, () => `[${word}]`);
  // The example splits into '', 'ICH', ' ', 'GLÜCKLICH', ''. An empty piece at the start stays in
  // the result, so callers have to put up with it.
  const pieces = marked.split(/[[\]]/);
  // Drops the empty piece after a closing bracket at the end; an empty gloss thus gives no pieces
  // at all.
  if (!pieces.at(-1)) pieces.pop();
  return pieces.map((text) => ({ text, sign: signs.get(text) }));
}
