/*
 * Lists the results of a lesson or practice session in a white box, one line each with a label, a
 * value and an icon. Three helpers read gState and each returns a row, or undefined where the row
 * makes no sense. The component drops the undefined ones and draws the rest in a fixed order.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import type { TextId } from '@/texts/TextId';
import { Div } from '@/view/Div';

/**
 * The textId also serves as the React key, so two rows of one list must not share it.
 */
interface Row {
  textId: TextId;
  value: number | string;
  iconId: string;
  color: string;
}

/** What the lesson or session brought. */
export function FinishedScreenRows() {
  // The points row is there in every case, so the box is never empty.
  const rows = [getSignRow(), getPointsRow(), getScoreRow()].filter((row) => !!row);
  return (
    <View
      style={{
        marginTop: cw(24),
        paddingVertical: cw(8),
        paddingHorizontal: cw(16),
        borderRadius: cw(16),
        backgroundColor: 'white',
      }}
    >
      {rows.map(({ textId, value, iconId, color }) => (
        <Div key={textId} standardWidthFraction={0.8} heightCW={40} putContentLeftAndRight>
          <Div textId={textId} makeBolder fontSizeFS={15} color="#011E2B" />
          <Div flexDirection alignItems="center">
            <Div text={`${value}`} makeBolder fontSizeFS={15} color={color} marginRightCW={8} />
            <Div widthCW={24} putContentCenter>
              <Div sourceId={iconId} heightCW={24} />
            </Div>
          </Div>
        </Div>
      ))}
    </View>
  );
}

/**
 * An active session wins over the lesson checks. A lesson that is neither normal nor a
 * conversation gets no sign row.
 */
function getSignRow(): Row | undefined {
  const look = { iconId: 'FinishedRepetitionPageHandIcon', color: '#127E87' };
  const { activeRepSession, activeLesson, activeLessonHistory } = gState;
  if (activeRepSession) return { textId: 'Signs reviewed', value: activeRepSession.getSignCount(), ...look };
  if (gState.isInNormalLesson) return { textId: 'Signs learned', value: activeLesson!.getLearnLUs().length, ...look };
  if (!gState.isInConversationLesson) return undefined;
  // Conversation steps that are missing count as 0, so the row still appears.
  return { textId: 'Signs shown', value: activeLessonHistory!.getConversationSteps()?.length ?? 0, ...look };
}

function getPointsRow(): Row {
  // The lesson history goes before the session. With neither of them, or with a result of NaN, the
  // row shows 0.
  const value = (gState.activeLessonHistory ?? gState.activeRepSession)?.getNumberOfPoints() || 0;
  return { textId: 'Points earned', value, iconId: 'FinishedRepetitionPageArrowIcon', color: '#478026' };
}

/** None where nothing was asked. */
function getScoreRow(): Row | undefined {
  if (gState.isInChatLesson || gState.isInConversationLesson) return undefined;
  // A missing score becomes NaN, so the next check drops it together with a score that is itself
  // NaN. A real score of 0 passes and shows as 0%.
  const score = (gState.activeLessonHistory ?? gState.activeRepSession)?.getScore0to1() ?? Number.NaN;
  if (Number.isNaN(score)) return undefined;
  // Rounds down, so 0.996 shows as 99% and 100% is kept for a full score.
  const value = `${Math.floor(score * 100)}%`;
  return { textId: 'Score', value, iconId: 'FinishedRepetitionPageStarIcon', color: '#B4570F' };
}
