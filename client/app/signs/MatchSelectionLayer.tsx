/*
 * Draws the border around a box of a matching task from what its matchOption reports. Both events
 * lead to a fresh draw that reads this state again. With a colour the border is cw(2) thick and
 * may be dashed; without one it is cw(1), solid and grey.
 */
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { LayerProps } from './BoxProps';

/** The border that tells the pairs of a matching task apart, by colour and by line. */
export class MatchSelectionLayer extends SubComponent<LayerProps> {
  override subTo: Events = ['Task-answer was submitted', 'Task answer-state was changed'];

  override render() {
    const { width, height, borderRadius, matchOption } = this.props;
    // Belongs only on boxes that carry a matchOption.
    if (!matchOption) throw new Error('!matchOption');
    const color = matchOption.colorToShowAs();
    return (
      <View
        style={{
          width,
          height,
          borderRadius,
          borderColor: color ?? '#EDEFF2',
          borderWidth: cw(color ? 2 : 1),
          borderStyle: color && matchOption.showAsStriped() ? 'dashed' : 'solid',
        }}
      />
    );
  }
}
