/*
 * Turns the props of a box into a stack of layers over one sign or illustration. The constructor
 * settles the unit and, for a sign, creates a SignState and registers it by video id; mounting and
 * unmounting are reported to that same object. Rendering works out the size and hands unit, size
 * and state to the layers. Whether a state exists decides between media of the sign and the
 * illustration.
 */
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { isDevUser } from '@/core/isDevUser';
import { registry } from '@/core/registry';
import { settings } from '@/core/settings';
import { getLUFromVideoId } from '@/course/getLUFromVideoId';
import type { LanguageUnit } from '@/course/LanguageUnit';
import { isPhoneApp, isWebBuild } from '@/platform/os';
import { BoxDevLayer } from './BoxDevLayer';
import { type BoxProps, getIfSignLayer, type LayerProps, type SignLayerProps } from './BoxProps';
import { CaptionLayer } from './CaptionLayer';
import { FadeInView } from './FadeInView';
import { ZoomedImageLayer, ZoomedVideoLayer } from './getWrappedComponent';
import { ImageLayer } from './ImageLayer';
import { LuIllustrationLayer } from './LuIllustrationLayer';
import { MatchSelectionLayer } from './MatchSelectionLayer';
import { OnPressLayer } from './OnPressLayer';
import { OptionSelecionLayer } from './OptionSelecionLayer';
import { PlayIconLayer } from './PlayIconLayer';
import { SignState } from './SignState';
import { UpperLayerSign } from './UpperLayerSign';
import { VideoLayer } from './VideoLayer';

/**
 * Shows the sign or the picture of a unit, with all that a screen lays over it. A box is drawn once, and again only when
 * its size changes with the window's; its layers follow the events by themselves. Whoever needs another one gives it a new
 * key.
 */
export class Box extends Component<BoxProps> {
  /**
   * Settled once in the constructor, as is the state below: a later `languageUnit` or `videoId` in
   * the props changes neither.
   */
  private languageUnit: LanguageUnit;
  private signState?: SignState;

  /**
   * Registering here, before mounting, lets a new box for the same video take over the entry while
   * the old box is still mounted.
   */
  constructor(props: BoxProps) {
    super(props);
    this.languageUnit = getUnit(props);
    if (props.showLuIllustration) return;
    this.signState = createSignState(this.languageUnit, props);
    gState.signStates[this.signState.getVideoId()] = this.signState;
  }

  override componentDidMount() {
    this.signState?.notifyOfMount();
  }

  /**
   * A new caption or `onPress` alone doesn't reach the layers; it arrives with the next change of
   * size.
   */
  override shouldComponentUpdate({ width, height }: BoxProps) {
    return width !== this.props.width || height !== this.props.height;
  }

  /**
   * Uses the box's own state, since the entry in `gState.signStates` may already belong to its
   * successor.
   */
  override componentWillUnmount() {
    this.signState?.notifyOfUnmount();
  }

  /**
   * Layers always get both sides as numbers, even when the props hold one. A round box 130 wide
   * gets a radius of 65.
   */
  override render() {
    const { props, signState } = this;
    const { width, height } = getSize(props);
    const borderRadius = props.makeRound ? width / 2 : cw(props.largerBorderRadius ? 37 : 12);
    const layers = getLayers({
      ...props,
      width,
      height,
      borderRadius,
      languageUnit: this.languageUnit,
      videoId: signState?.getVideoId(),
      signState,
    });
    // The wrappers around the layers are 'box-none': they take no press themselves, so one that a
    // layer leaves alone can reach those below.
    return (
      <View
        style={{
          marginTop: props.marginTop,
          marginBottom: props.marginBottom,
          marginLeft: props.marginLeft,
          marginRight: props.marginRight,
          width: props.width,
          borderRadius,
          overflow: props.makeRound ? undefined : 'hidden',
          ...(props.addGreyOutline && { borderWidth: 1, borderColor: '#EDEFF2' }),
        }}
      >
        <FadeInView style={{ width, height, borderRadius, backgroundColor: 'white' }}>
          {layers.map((layer, i) => (
            <View key={i} pointerEvents="box-none" style={StyleSheet.absoluteFill}>
              {layer}
            </View>
          ))}
        </FadeInView>
      </View>
    );
  }
}

/** From the bottom up: what comes later covers the rest and is pressed first. */
function getLayers(props: LayerProps & Partial<SignLayerProps>): ReactNode[] {
  // `sign` is either false or the same props, narrowed to those with a state, so the sign layers
  // can't be created for an illustration. The final filter drops whatever a condition turned into
  // false or undefined. On the web a `playOnce` sign can get both the upper layer and the play
  // icon, as `withUpperLayer` leaves the platform out.
  const { isUsedInConversation, dontAutoplay, languageUnit: unit } = props;
  const sign = getIfSignLayer(props) && props;
  const withUpperLayer = isUsedInConversation || dontAutoplay;
  const withCaption = (props.showCaption || props.showCaptionOnSubmit) && !unit.getIfToAvoid('Captions');
  return [
    ...(sign ? getMediaLayers(sign) : [<LuIllustrationLayer {...props} />]),
    // Browsers may refuse to play what should play by itself.
    sign && (withUpperLayer || isWebBuild) && <UpperLayerSign {...sign} />,
    props.isPartOfMatchingTask && <MatchSelectionLayer {...props} />,
    withCaption && <CaptionLayer {...props} />,
    sign && props.playOnce && !withUpperLayer && <PlayIconLayer {...sign} />,
    (props.isOption || props.chatStepOption) && <OptionSelecionLayer {...props} />,
    sign && registry.devBoxLayer && isDevUser() && <BoxDevLayer {...sign} />,
    !props.noOnPress && <OnPressLayer {...props} />,
  ].filter(Boolean);
}

/**
 * Settings and props can each switch off stills or videos. In the phone app the still is there
 * twice, below the video and in front of it.
 */
function getMediaLayers(sign: SignLayerProps): ReactNode[] {
  const showStills = !settings.dontShowSignImages && !sign.dontShowSignImages;
  const showVideos = !settings.dontShowSignVideos && !sign.dontShowSignVideos;
  const [Still, Video] = sign.addOutlineBox ? [ImageLayer, VideoLayer] : [ZoomedImageLayer, ZoomedVideoLayer];
  return [
    showStills && <Still {...sign} />,
    showVideos && <Video {...sign} />,
    showStills && isPhoneApp && <ImageLayer {...sign} toTheFrontOfVideo />,
  ];
}

/**
 * A given unit wins over the video id, which is looked up only without one.
 */
function getUnit({ languageUnit, videoId }: BoxProps): LanguageUnit {
  const unit = languageUnit ?? (videoId ? getLUFromVideoId(videoId) : undefined);
  if (!unit) throw new Error(`Box !lu ${videoId}`);
  if (unit.objectType !== 'LanguageUnit') throw new Error('127bd8b46f');
  return unit;
}

/**
 * The unit's own video is the default only for an undefined `videoId`; an empty one throws.
 */
function createSignState(lu: LanguageUnit, { videoId = lu.getVideoId(), ...props }: BoxProps): SignState {
  if (!videoId) throw new Error(`b3aa2db043,  ${lu.getId()}`);
  const { playOnce, dontAutoplay, videoSpeedMax } = props;
  return new SignState({ lu, videoId, playOnce: !!playOnce, dontAutoplay: !!dontAutoplay, videoSpeedMax });
}

/** Without one of the sides, it follows from the other. */
function getSize({ width, height }: BoxProps): { width: number; height: number } {
  // The ratio is width by height: at 4/3, a width of 200 gives a height of 150. A side of 0 counts
  // as missing, and the width wins when both are given.
  const { videoRatio } = settings;
  if (width) return { width, height: height || width / videoRatio };
  if (height) return { width: height * videoRatio, height };
  throw new Error(`854f422f1f, ${width}, ${height}, ${gState.activePage}`);
}
