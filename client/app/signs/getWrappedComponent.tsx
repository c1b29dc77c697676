/*
 * Draws a still or video larger than its box and lets the box cut off what sticks out. The zoom
 * and the margins come from the props when those hold a crop of their own, otherwise from the
 * sizing parameters of the video. The outer view keeps the size of the box and clips, the inner
 * one shifts the enlarged layer by the margins.
 */
import { View, type ViewStyle } from 'react-native';
import { doEval } from '@/core/doEval';
import type { SignLayerProps } from './BoxProps';
import { getSizingParam } from './getSizingParam';
import { ImageLayer } from './ImageLayer';
import { getSignMediaWidth } from './signMediaSize';
import { VideoLayer } from './VideoLayer';

/** Enlarges a still or video within its box, so that the part that matters fills it. */
export function getWrappedComponent(props: SignLayerProps, isVideo: boolean) {
  const { width, height, borderRadius } = props;
  const { zoom, marginTop, marginLeft } = getZoom(props);
  const style: ViewStyle = { width, height, borderRadius, overflow: 'hidden', alignItems: 'center' };
  const styleWraper: ViewStyle = { marginTop, marginLeft };
  const newProps = { ...props, width: width * zoom, height: height * zoom };
  // What doEval returns replaces the props of the layer; on null or undefined the computed ones
  // are used.
  const layerProps = doEval<SignLayerProps>('zoomWrapper newProps', { newProps, style, styleWraper }) ?? newProps;
  return (
    <View style={style}>
      <View style={styleWraper}>{isVideo ? <VideoLayer {...layerProps} /> : <ImageLayer {...layerProps} />}</View>
    </View>
  );
}

export const ZoomedImageLayer = (props: SignLayerProps) => getWrappedComponent(props, false);
export const ZoomedVideoLayer = (props: SignLayerProps) => getWrappedComponent(props, true);

interface Zoom {
  zoom: number;
  marginTop?: number;
  marginLeft?: number;
}

/** The screen's own numbers, else those of the video. */
export function getZoom(props: Omit<SignLayerProps, 'signState' | 'languageUnit' | 'borderRadius'>): Zoom {
  const { sf, marginTopFactor, marginLeftFactor, height } = props;
  // A marginLeftFactor alone doesn't count as a crop: without sf or marginTopFactor the video's
  // numbers are used.
  if (!sf && !marginTopFactor) return getVideoZoom(props);
  // Both margins are fractions of the height, the left one too.
  return { zoom: sf || 1, marginTop: height * (marginTopFactor || 0), marginLeft: height * (marginLeftFactor || 0) };
}

function getVideoZoom({ videoId, width, height }: Pick<SignLayerProps, 'videoId' | 'width' | 'height'>): Zoom {
  // Turns percentages into fractions. A parameter that is missing or 0 takes the fallback, so a
  // width of 0 means 100.
  const share = (name: Parameters<typeof getSizingParam>[0], otherwise = 0) =>
    (getSizingParam(name, videoId) || otherwise) / 100;
  const offTop = share('offTop');
  const offBottom = share('offBottom');
  const mediaWidth = getSignMediaWidth(height);
  // Either the wanted width fills the box's width, or the wanted band its height; never smaller than the box.
  const fit = Math.min(width / (mediaWidth * share('width', 100)), 1 / (1 - offTop - offBottom));
  // With a height of 400 and 10 percent off at top and bottom, the band allows 1 / 0.8 = 1.25. If
  // the width allows that too, surplusHeight is 100 and marginTop -50.
  const zoom = Math.max(1, fit);
  // A zoom above 1 needs offTop + offBottom above 0, and at 1 the surplus is 0, so the division
  // below doesn't meet 0 / 0.
  const surplusHeight = height * (zoom - 1);
  const surplusWidth = mediaWidth * zoom - width;
  return {
    zoom,
    marginTop: surplusHeight ? -(offTop / (offTop + offBottom)) * surplusHeight : undefined,
    marginLeft: surplusWidth ? share('leftSkew') * mediaWidth * zoom : undefined,
  };
}
