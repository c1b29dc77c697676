import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cw } from '@/core/cw';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { LayerProps } from './BoxProps';

interface InsetFrameProps {
  box: LayerProps;
  children?: ReactNode;
}

/** Cuts a band from each edge of an option that stands out, so that its border covers nothing. The content stays put. */
export class InsetFrame extends SubComponent<InsetFrameProps> {
  override subTo: Events =
    this.props.box.option || this.props.box.isPartOfMatchingTask
      ? ['Task answer-state was changed', 'Task-answer was submitted']
      : undefined;

  override render() {
    const { box, children } = this.props;
    const { width, height, borderRadius, isPartOfMatchingTask } = box;
    const inset = reduceInSize(box) ? cw(5) : 0;
    return (
      <View style={{ ...centered, width, height, borderRadius }}>
        <View
          style={{
            ...centered,
            width: width - 2 * inset,
            height: height - 2 * inset,
            borderRadius: borderRadius * (isPartOfMatchingTask ? 0.95 : 0.7),
          }}
        >
          <View style={{ ...centered, width, height, margin: -inset }}>{children}</View>
        </View>
      </View>
    );
  }
}

const centered = { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } as const;

/** The boxes to match always, others once they are picked, right or wrong. */
const reduceInSize = ({ isPartOfMatchingTask, option }: LayerProps) =>
  isPartOfMatchingTask || (!!option && !option.dontShowAsAnything());
