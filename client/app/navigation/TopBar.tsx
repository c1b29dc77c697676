/*
 * Draws the strip at the top of a page, or hands over to `OnbTopBar` when the onboarding shows its
 * own. The normal strip is a row with an icon at either end and the progress bar below. Each
 * side's icon is settled by a hook first, then by the page settings and the onboarding state.
 * `TopBarIcon` looks the chosen id up in `icons`, and a press is logged before its handler runs.
 */
import { View } from 'react-native';
import { abParams } from '@/core/abParams';
import { cw } from '@/core/cw';
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { screenWidth } from '@/core/screenWidth';
import { topBarHeight } from '@/core/topBarHeight';
import type { TextId } from '@/texts/TextId';
import { transText } from '@/texts/transText';
import { Div } from '@/view/Div';
import { logPressedButton } from '@/view/logPressedButton';
import { handleBackOrExitPress } from './handleBackOrExitPress';
import { handleSkipIconPress } from './handleSkipIconPress';
import { OnbTopBar } from './OnbTopBar';
import { getOnboardingFlow, getOnboardingPageSet } from './onboardingFlow';
import { handleFlagIconPress } from './reportMenu';
import { TopBarProgressBar } from './TopBarProgressBar';

/**
 * Taken off the height and given back as a margin, so the strip still fills `topBarHeight()` in
 * total.
 */
const TOP_MARGIN = 8;

/** The strip at the top of a page: icons at both ends, and how far the lesson is. */
export function TopBar() {
  if (showsOnboardingBar()) return <OnbTopBar />;
  return (
    <View style={{ width: screenWidth(), height: topBarHeight() - cw(TOP_MARGIN), marginTop: cw(TOP_MARGIN) }}>
      <TopBarMainContent />
      <TopBarProgressBar />
    </View>
  );
}

/**
 * These pages keep the normal strip wherever they stand in the onboarding flow.
 */
const neverWithOnboardingBar = new Set([
  'LessonPage',
  'LetsTryYourFirstLessonPage',
  'StreakWasExtendedPage',
  'FinishedLessonPage',
  'LogInPage',
  'GiveNamePage',
  'AuthCodePage',
]);

/** From the first lesson on, the onboarding shows its own progress. */
function showsOnboardingBar(): boolean {
  const { newOnboarding, useProgressBar } = abParams.onboarding;
  const page = gState.activePage;
  // All conditions must hold before the flow is looked up: both switches on, the learner in
  // onboarding, and the page not excluded.
  if (!newOnboarding || !useProgressBar || !gState.isInOnboarding || neverWithOnboardingBar.has(page)) return false;
  const flow = getOnboardingFlow();
  const [position, lessonPosition] = [flow.indexOf(page), flow.indexOf('LessonPage')];
  // With 'LessonPage' at index 4, a page at 6 gets the onboarding bar and one at 2 doesn't. A page
  // outside such a flow has -1 and doesn't either. If 'LessonPage' itself is absent, its -1 lets
  // the other pages through; only 'OnbSlideShowPage' must then be in the flow, because of the
  // strict comparison.
  return position >= lessonPosition && (page !== 'OnbSlideShowPage' || position > lessonPosition);
}

function TopBarMainContent() {
  // This only decides whether the right side exists. `getRightIcon` may still return null, which
  // leaves that side empty.
  const hasRightSide =
    gState.activePageSettings?.getIfTopBarHasRightSideContent() || getOnboardingPageSet().has(gState.activePage);
  return (
    <View
      style={{
        flexGrow: 1,
        flexDirection: 'row',
        justifyContent: 'space-between',
        alignItems: 'center',
        marginHorizontal: cw(14),
      }}
    >
      <TopBarMainContentLeft />
      {hasRightSide && <TopBarMainContentRight />}
    </View>
  );
}

type IconId = 'back-icon' | 'exit-icon' | 'flag-icon' | 'skip-icon';

const Side = ({ id }: { id: IconId | null }) => (
  <View style={{ flexDirection: 'row' }}>{id && <TopBarIcon id={id} />}</View>
);

const TopBarMainContentLeft = () => <Side id={getLeftIcon()} />;
const TopBarMainContentRight = () => <Side id={getRightIcon()} />;

function getLeftIcon(): IconId | null {
  const byHook = doEval<IconId | null>('TopBarMainContentLeft.getIconId');
  // Undefined means the hook has no opinion and the rules below decide; null is an answer and
  // means no icon.
  if (byHook !== undefined) return byHook;
  const page = gState.activePageSettings;
  // Back goes before exit, so a page that asks for both shows back. It is also the fallback for a
  // page without settings, and it stays throughout onboarding.
  if (gState.isInOnboarding || !page || page.getIfToShowBackIcon()) return 'back-icon';
  return page.getIfToShowExitIcon() ? 'exit-icon' : null;
}

function getRightIcon(): IconId | null {
  const byHook = doEval<IconId | null>('TopBarMainContentRight.getIconId');
  if (byHook !== undefined) return byHook;
  const page = gState.activePageSettings;
  if (page?.getIfToShowSkipIcon()) return 'skip-icon';
  if (page?.getIfToShowFlagIcon()) return 'flag-icon';
  // The page's name marks it as a question, so renaming a page can add or remove its skip icon.
  const isQuestion = gState.isInOnboarding && gState.activePage.startsWith('Ask');
  return isQuestion && abParams.onboarding.includeSkip ? 'skip-icon' : null;
}

interface Icon {
  name: string;
  /**
   * Without an image the icon is drawn as its text, as 'skip-icon' is.
   */
  imageId?: string;
  /** What a screen reader says. */
  textId: TextId;
  onPress: () => void;
}

/**
 * Back and exit share a handler and differ only in picture and label. A new `IconId` needs an
 * entry here, or `TopBarIcon` throws.
 */
const icons = new Map<IconId, Icon>([
  ['back-icon', { name: 'Back-icon', imageId: 'TopBar_BackIcon', textId: 'Back', onPress: handleBackOrExitPress }],
  ['exit-icon', { name: 'Exit-icon', imageId: 'TopBar_ExitIcon', textId: 'Exit', onPress: handleBackOrExitPress }],
  [
    'flag-icon',
    { name: 'Flag-icon', imageId: 'TopBar_FlagIcon', textId: 'Report a problem', onPress: handleFlagIconPress },
  ],
  ['skip-icon', { name: 'Skip-icon', textId: 'Skip', onPress: handleSkipIconPress }],
]);

export function TopBarIcon({ id }: { id: IconId }) {
  const icon = icons.get(id);
  if (!icon) throw new Error(`Didn't find source for ${id}`);
  // The handler comes last, so that the history names the page on which the icon was pressed even
  // if the handler leaves it.
  const press = () => {
    gState.buttonPressHistory.push(`TopBarIcon ${id} <${gState.activePage}>`);
    logPressedButton(icon.name, 'Top-bar button');
    gState.lastOnboardingAction = `Clicked ${id}`;
    icon.onPress();
  };
  return (
    <Div paddingCW={10} label={`Top-bar ${id}`} aria-label={transText(icon.textId)} onPress={press}>
      {icon.imageId ? (
        <Div sourceId={icon.imageId} heightAndWidthCW={27} />
      ) : (
        <Div textId={icon.textId} fontFamily="normal" color="#686D73" fontSizeFS={14} />
      )}
    </Div>
  );
}
