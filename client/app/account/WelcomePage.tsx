/*
 * Greets the user with a title, a picture and two buttons, one to start and one to log in. The
 * settings are built with each page and carry the button actions and a function to run after
 * mounting, which records the onboarding status and the experiment variants. The picture comes
 * from `abParams`, not from the illustration named in the settings.
 */
import { View } from 'react-native';
import { getExperiments } from '@/analytics/experiments/experimentTables';
import { logEventSegment } from '@/analytics/logEventSegment';
import { abParams } from '@/core/abParams';
import { androidContentHeight } from '@/core/androidContentHeight';
import { doEval } from '@/core/doEval';
import { gState } from '@/core/gState';
import { prodWrap } from '@/core/prodWrap';
import { screenWidth } from '@/core/screenWidth';
import { secondaryStorage } from '@/core/secondaryStorage';
import { settings } from '@/core/settings';
import { setStateVar } from '@/core/stateVars';
import { ButtonSection } from '@/navigation/ButtonSection';
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { goFurther } from '@/navigation/goFurther';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { Div } from '@/view/Div';
import { requestAdjustTrackingPermission } from './requestAdjustTrackingPermission';
import { tryGoingFurther } from './tryGoingFurther';
import { WelcomeTexts } from './WelcomeTexts';

/**
 * A function and not a constant, so that `settings.disableLogin` is read when the page is built
 * and not when the module loads.
 */
const createSettings = () =>
  new PageSettings({
    yellowBackground: true,
    headerTextId: '[name of app]',
    subHeaderTextId: '[app slogan]',
    mainIllustrationId: 'WelcomePage_MainIllustration',
    button1: new ButtonSettings({
      textId: 'Get started',
      onPress: () => tryGoingFurther(() => goFurther('Continue from WelcomePage')),
    }),
    button2: new ButtonSettings({
      textId: 'I already have an account',
      textOnly: true,
      hide: !!settings.disableLogin,
      // Logging in leaves the usual path, so the welcome page is marked as finished here, before
      // the attempt to go on. The mark is set even if `tryGoingFurther` doesn't run its callback.
      onPress() {
        setStateVar('hasFinishedWelcomePage', 1);
        tryGoingFurther(() => goPage('LogInPage'));
      },
    }),
    showBySigningUpInfo: true,
    postMountFunction: () => prodWrap(afterShown, 'WelcomePage, post-mount'),
  });

/**
 * Sends one event for each experiment that has a variant in `settings.ab`. Experiment `a` with
 * variant `b` gets the name "a b". Only `undefined` is passed over, so a variant of 0 or an empty
 * text would still be sent. The status is set before the events go out, and only for users outside
 * the onboarding.
 */
function afterShown(): void {
  if (!gState.isInOnboarding) setStateVar('onboardingStatus', 'Not given onboarding');
  doEval('WelcomePage, pre segment-event');
  for (const name of Object.keys(getExperiments())) {
    const variant = settings.ab[name];
    if (variant === undefined) continue;
    logEventSegment('$experiment_started', {
      'Experiment name': name,
      'Variant name': variant,
      Name: `${name} ${variant}`,
    });
  }
}

/** The first page on a phone. */
export default class WelcomePage extends Page {
  constructor(props: object) {
    super(props, 'WelcomePage', createSettings());
  }

  /**
   * The base class has its own work at mounting, so `super` is called first. The code date is
   * added from an init listener of the storage and not straight away.
   */
  override componentDidMount(): void {
    super.componentDidMount();
    requestAdjustTrackingPermission();
    secondaryStorage.addInitListener(() => secondaryStorage.addVal('WELCOME-PAGE-CODE-DATES', settings.codeDateMs));
  }

  override render() {
    return (
      <View style={{ width: screenWidth(), height: androidContentHeight(), alignItems: 'center' }}>
        <WelcomePage_MainContent />
        <ButtonSection />
      </View>
    );
  }
}

/**
 * The picture is at most half the content height. `AONB_MotherAndSon` gets a larger gap above it,
 * 79 against 36.
 */
function WelcomePage_MainContent() {
  const { sourceId } = abParams.WelcomePage;
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <WelcomeTexts subHeaderId="[app slogan]" />
      <Div
        sourceId={sourceId}
        standardWidthFraction={0.9}
        maxHeightNum={0.5 * androidContentHeight()}
        marginTopCW={sourceId === 'AONB_MotherAndSon' ? 79 : 36}
      />
    </View>
  );
}
