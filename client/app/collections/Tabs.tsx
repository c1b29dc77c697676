/*
 * Draws a row of tabs and remembers the selected one by its label, while the parent changes the
 * content in that tab's onPress. The first selection is read at the first render only, so a later
 * change of selectedAtFirst moves nothing. It does not call onPress either, so the parent must
 * show the matching content by itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { Clickable } from '@/view/Clickable';
import { Div } from '@/view/Div';

interface TabProps {
  label: string;
  onPress: () => void;
}

interface Props {
  /**
   * Labels must be unique, as they serve both as keys and as the mark of selection. If the
   * selected label belongs to a hidden tab, no tab looks selected.
   */
  tabs: (TabProps & { hide?: boolean })[];
  /** A label. */
  selectedAtFirst: string;
}

/** A row of tabs on a line. */
export function Tabs({ tabs, selectedAtFirst }: Props) {
  const [selected, select] = useState(selectedAtFirst);
  return (
    <View
      accessibilityRole="tablist"
      style={{ flexDirection: 'row', width: getStandardWidth(), marginBottom: cw(24), columnGap: cw(12) }}
    >
      <View style={{ position: 'absolute', bottom: 0, left: 0, right: 0, height: 1, backgroundColor: '#D5D7DA' }} />
      {tabs
        .filter(({ hide }) => !hide)
        .map(({ label, onPress }) => (
          <Tab
            key={label}
            label={label}
            isSelected={label === selected}
            onPress={() => {
              // There is no check for the tab that is already selected, so pressing it again calls
              // its onPress again.
              select(label);
              onPress();
            }}
          />
        ))}
    </View>
  );
}

/**
 * The bottom border keeps its width and merely turns transparent when the tab is not selected, so
 * the text does not jump when the selection moves. It is drawn after the grey line of the row and
 * covers it under the selected tab.
 */
function Tab({ label, isSelected, onPress }: TabProps & { isSelected: boolean }) {
  return (
    <Clickable
      label={`Tab ${label}`}
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={{
        justifyContent: 'center',
        height: cw(44),
        paddingHorizontal: cw(4),
        borderBottomWidth: cw(4),
        borderBottomColor: isSelected ? '#FACCA9' : 'transparent',
      }}
    >
      <Div
        text={label}
        fontFamily={isSelected ? 'boldest' : 'normal'}
        fontSizeFS={14}
        color="#011E2B"
        extraStyleParams={{ opacity: isSelected ? 1 : 0.65 }}
      />
    </Clickable>
  );
}
