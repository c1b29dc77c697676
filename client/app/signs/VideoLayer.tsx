import type { SignLayerProps } from './BoxProps';
import { InsetFrame } from './InsetFrame';
import { VideoComponent } from './VideoComponent';

/** The moving sign. */
export const VideoLayer = (props: SignLayerProps) => (
  <InsetFrame box={props}>
    <VideoComponent {...props} />
  </InsetFrame>
);
