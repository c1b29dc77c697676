/*
 * Draws the days from getStreakWeek as equal columns, each with a day name and a mark. All lengths
 * are scaled by one unit, the given width divided by ROW_WIDTH, so the row keeps its proportions
 * at any size. The look decides pictures, sizes and whether the name stands above or below.
 */
import { View } from 'react-native';
import { Div } from '@/view/Div';
import { getDayName, getStreakWeek, type WeekDay } from './getStreakWeek';

/** Lengths are parts of a row this wide. */
const ROW_WIDTH = 386.5;
/**
 * Seven columns take 385 of the 386.5. At a width of 193.25 the unit is 0.5 and a column 27.5
 * wide.
 */
const COLUMN_WIDTH = 55;
const NAME_SIZE = 13;

/**
 * A circle's size is a part of iconSize: 0.82 × 50 = 41. Growth enlarges today's mark and name but
 * not its column, so 50 × 1.05 = 52.5 must still fit into 55.
 */
const looks = {
  PROFILE: {
    activeId: 'StreakRowFlame_Active',
    inactiveId: 'StreakRowFlame_Inactive',
    iconSize: 50,
    areaHeight: 51,
    circle: { size: 0.82, color: '#FFEACD' },
    isNameAbove: false,
    todayGrowth: 1.05,
  },
  CELEBRATION: {
    activeId: 'AONB_StreakIcon_Active',
    inactiveId: 'AONB_StreakIcon_Inactive',
    iconSize: 40,
    areaHeight: 45,
    circle: { size: 0.76, color: '#EEF0F1' },
    isNameAbove: true,
    todayGrowth: 1,
  },
};

interface Props {
  width: number;
  look: keyof typeof looks;
  marginTop?: number;
}

/** Seven days of the streak, each with a flame, lit where something was learned. */
export function StreakFlameRow({ width, look, marginTop }: Props) {
  // A width of zero or NaN would shrink or spoil every length, so it stops here.
  if (!width) throw new Error('ef7681a93e');
  const unit = width / ROW_WIDTH;
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'center', width, marginTop }}>
      {getStreakWeek().map((day) => (
        <Day
          key={day.daysAgo}
          day={day}
          look={look}
          unit={day.daysAgo === 0 ? unit * looks[look].todayGrowth : unit}
          width={COLUMN_WIDTH * unit}
        />
      ))}
    </View>
  );
}

interface DayProps {
  day: WeekDay;
  look: keyof typeof looks;
  unit: number;
  width: number;
}

function Day({ day, look, unit, width }: DayProps) {
  const { areaHeight, isNameAbove } = looks[look];
  const name = (
    <Div
      textId={getDayName(day.daysAgo)}
      fontSizeNum={NAME_SIZE * unit}
      fontFamily={isNameAbove ? 'boldest' : 'normal'}
      color={day.daysAgo === 0 ? '#011E2B' : '#686D73'}
      marginTopNum={isNameAbove ? 0 : 4 * unit}
    />
  );
  return (
    <View style={{ width, alignItems: 'center', justifyContent: 'flex-end' }}>
      {isNameAbove && name}
      <View style={{ height: areaHeight * unit, justifyContent: isNameAbove ? 'center' : 'flex-end' }}>
        <Mark day={day} look={look} unit={unit} />
      </View>
      {!isNameAbove && name}
    </View>
  );
}

function Mark({ day, look, unit }: Omit<DayProps, 'width'>) {
  const { activeId, inactiveId, iconSize, circle } = looks[look];
  const size = iconSize * unit;
  // What counts is whether the key is there, not its value. An empty day gets the plain circle
  // before activeDay is looked at.
  if ('empty' in day) return <Div sizeNum={circle.size * size} makeRound backgroundColor={circle.color} />;
  return <Div sourceId={'activeDay' in day ? activeId : inactiveId} sizeNum={size} />;
}
