/*
 * Holds what a page shows and what its controls do, and hands it out through getters. The
 * constructor lets the page prepare itself, fixes a few values for good and merges the handlers.
 * The remaining values that may be functions are resolved when a getter is called, so texts and
 * icons can change between drawings without new settings.
 */
import { assets } from '@/assets/assets';
import { doEval } from '@/core/doEval';
import type { TextId } from '@/texts/TextId';
import { trans } from '@/texts/trans';
import { type ButtonSettings, type OrFunction, resolve } from './ButtonSettings';

type Handler = () => void;

/**
 * These can be given on the page itself or inside its topBar. Where both give the same handler,
 * the page's own is used.
 */
interface IconHandlers {
  onPressBackOrExitIcon?: Handler;
  onPressExitIcon?: Handler;
  onPressBackIcon?: Handler;
  onPressFlagIcon?: Handler;
  onPressSkipIcon?: Handler;
  /** Called with the name of the page that replaces this one. */
  onLeaveForNewPage?: (newPage: string) => void;
}

export interface TopBarFields extends IconHandlers {
  showBackIcon?: OrFunction<boolean>;
  showExitIcon?: OrFunction<boolean>;
  showSkipIcon?: OrFunction<boolean>;
  showFlagIcon?: OrFunction<boolean>;
}

/** What stays as it was given. */
interface KeptFields {
  topBar?: TopBarFields;
  preHeaderText?: OrFunction<string>;
  headerText?: OrFunction<string>;
  subHeaderText?: OrFunction<string>;
  preHeaderTextId?: OrFunction<TextId>;
  headerTextId?: OrFunction<TextId>;
  subHeaderTextId?: OrFunction<TextId>;
  centerHeaderTexts?: boolean;
  mainIllustrationSF?: number;
  mainIllustrationRatio?: number;
  mainIllustrationMaxHeightFraction?: number;
  mainIllustrationIsFullWidth?: boolean;
  button1?: ButtonSettings;
  button2?: ButtonSettings;
  button3?: ButtonSettings;
  /** Runs shortly after the page became the active one. */
  postMountFunction?: () => void;
  path?: string;
  showBySigningUpInfo?: boolean;
}

/**
 * The three fields declared here that may be functions are resolved once, in the constructor.
 * Those inherited from KeptFields are stored as they are.
 */
export interface PageFields extends KeptFields, IconHandlers {
  /** Runs first, so that it can prepare what the other fields read. */
  preMountFunction?: () => void;
  yellowBackground?: OrFunction<boolean>;
  mainIllustrationId?: OrFunction<string>;
  imageCaption?: OrFunction<string>;
}

/**
 * Merges with the class of the same name, so that the kept fields are typed on its instances
 * without being declared a second time.
 */
export interface PageSettings extends KeptFields {}

/** How one page looks and what its controls do; made once, when the page's code loads. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor takes over the given fields only
export class PageSettings {
  yellowBackground?: boolean;
  mainIllustrationId?: string;
  imageCaption?: string;
  onPressBackOrExitIcon?: Handler;
  onPressFlagIcon?: Handler;
  onPressSkipIcon?: Handler;
  onLeaveForNewPage?: IconHandlers['onLeaveForNewPage'];

  constructor(fields: PageFields) {
    // These three are taken out so that they do not end up on the instance. The back and exit
    // handlers live on only as part of onPressBackOrExitIcon.
    const { preMountFunction, onPressBackIcon, onPressExitIcon, ...kept } = fields;
    const bar = fields.topBar ?? {};
    preMountFunction?.();
    // The last object wins, so resolved and merged values replace the raw ones in kept. For the
    // back or exit handler the combined one comes first, then exit, then back, and at each stage
    // the page before its topBar. A page with onPressBackIcon whose topBar has onPressExitIcon
    // therefore gets the exit handler.
    Object.assign(this, kept, {
      yellowBackground: resolve(fields.yellowBackground),
      mainIllustrationId: resolve(fields.mainIllustrationId),
      imageCaption: resolve(fields.imageCaption),
      onPressBackOrExitIcon:
        fields.onPressBackOrExitIcon ??
        bar.onPressBackOrExitIcon ??
        onPressExitIcon ??
        bar.onPressExitIcon ??
        onPressBackIcon ??
        bar.onPressBackIcon,
      onPressFlagIcon: fields.onPressFlagIcon ?? bar.onPressFlagIcon,
      onPressSkipIcon: fields.onPressSkipIcon ?? bar.onPressSkipIcon,
      onLeaveForNewPage: fields.onLeaveForNewPage ?? bar.onLeaveForNewPage,
    });
    doEval('Overwrite: PageSettings of page', this);
  }

  onPostMount = () => this.postMountFunction?.();

  getIfYellowBackground = () => this.yellowBackground;
  getIfTopBarIsIncluded = () => !!this.topBar;
  /**
   * Without a topBar this and the three getters below it give undefined, which counts as not
   * shown.
   */
  getIfToShowBackIcon = () => resolve(this.topBar?.showBackIcon);
  getIfToShowExitIcon = () => resolve(this.topBar?.showExitIcon);
  getIfToShowSkipIcon = () => resolve(this.topBar?.showSkipIcon);
  getIfToShowFlagIcon = () => resolve(this.topBar?.showFlagIcon);
  /** Counts a function as content: the right side then keeps its place. */
  getIfTopBarHasRightSideContent = () => !!this.topBar && (this.topBar.showFlagIcon || this.topBar.showSkipIcon);

  getPreHeaderText = () => textOf(this.preHeaderTextId, this.preHeaderText);
  getHeaderText = () => textOf(this.headerTextId, this.headerText);
  getSubHeaderText = () => textOf(this.subHeaderTextId, this.subHeaderText);
  getIfToCenterHeaderTexts = () => this.centerHeaderTexts;

  getMainIllustrationId = () => this.mainIllustrationId;
  /**
   * Throws for a page without an illustration, so the id has to be checked before the source is
   * asked for.
   */
  getMainIllustrationSource() {
    if (!this.mainIllustrationId) throw new Error('af0bff465b');
    return assets.get(this.mainIllustrationId);
  }
  /**
   * A factor of 0 counts as not given and becomes 1 as well.
   */
  getMainIllustrationSF = () => this.mainIllustrationSF || 1;
  getMainIllustrationRatio = () => this.mainIllustrationRatio;
  getMainIllustrationMaxHeightFraction = () => this.mainIllustrationMaxHeightFraction;
  getMainIllustrationIsFullWidth = () => this.mainIllustrationIsFullWidth;
  getDivaption = () => this.imageCaption;

  getIfToShowBySigningUpInfo = () => this.showBySigningUpInfo;
  getButton1 = () => unlessHidden(this.button1);
  getButton2 = () => unlessHidden(this.button2);
  getButton3 = () => unlessHidden(this.button3);

  getOnPressBackOrExitIcon = () => this.onPressBackOrExitIcon;
  getOnPressFlagIcon = () => this.onPressFlagIcon;
  getOnPressSkipIcon = () => this.onPressSkipIcon;
  getPath = () => this.path;
}

/**
 * A text id takes precedence over a plain text. If the id is a function that returns nothing this
 * time, the plain text is used instead.
 */
function textOf(id?: OrFunction<TextId>, text?: OrFunction<string>) {
  const resolvedId = resolve(id);
  return resolvedId ? trans(resolvedId) : resolve(text);
}

/**
 * Gives null for a hidden button and undefined for one that was never set, so callers filter by
 * truthiness. Whether it is hidden was settled when the button was made and does not change
 * between drawings.
 */
const unlessHidden = (button?: ButtonSettings) => (button?.getIfToHide() ? null : button);
