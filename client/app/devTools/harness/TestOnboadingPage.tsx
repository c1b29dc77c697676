/*
 * Shows a developer page on which an onboarding variation and a speed are chosen, and from which
 * pages are played through. The chosen variation is written into the shared abParams on mounting
 * and after each update, and the play buttons read the flow from there, not from the state. Most
 * buttons end in showPages with a list of page names; the others open the onboarding or hand over
 * to autoplay.
 */
import { abParams } from '@/core/abParams';
import { settings } from '@/core/settings';
import { emptyPageSettings } from '@/navigation/emptyPageSettings';
import { goPage } from '@/navigation/goPage';
import { Page } from '@/navigation/Page';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { DevFilterButtons } from '../inspector/DevFilterButtons';
import { getLearnerPages } from '../panel/playThroughPageSet';
import { showPages } from '../showPages';
import { autoplay } from './autoplay';
import { onboardingExperimentDefinition } from './onboardingExperimentDefinition';

const { variations } = onboardingExperimentDefinition;
const speeds = ['500', '1000', '2000', '2500', '3000', '5000'];

interface State {
  varId: string;
  /**
   * Milliseconds as text, because the filter buttons work with strings; it becomes a number when
   * pages are played.
   */
  speed: string;
}

/** Compares onboardings, and lets the app play itself while developers watch. */
export default class TestOnboadingPage extends Page<State> {
  /**
   * Both values must be among the options offered below, or no button matches the selection.
   */
  override state = { varId: variations[0]!.varId, speed: '2000' };

  constructor(props: object) {
    super(props, 'TestOnboadingPage', emptyPageSettings);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.runExpFun();
  }

  /**
   * A change of speed lands here too; that only writes the same flow again. Nothing in it sets
   * state, so updates do not loop.
   */
  override componentDidUpdate(): void {
    this.runExpFun();
  }

  /**
   * The varId must belong to a variation, since a failed search would throw here.
   */
  runExpFun = () => variations.find(({ varId }) => varId === this.state.varId)!.fun(abParams);

  /** Ends on this page. */
  playThroughPages = (pages: string[]) => showPages(new Set([...pages, 'TestOnboadingPage']), Number(this.state.speed));

  playOnboardingPages = () => this.playThroughPages(abParams.onboarding.flow);

  playAllOnboardingPages = () => {
    // Each fun overwrites the one shared flow, so the flow is read right after its call. Pages
    // that several flows share, such as WelcomePage, are shown once, because playThroughPages puts
    // the names into a Set.
    const pages = variations.flatMap(({ fun }) => {
      fun(abParams);
      return abParams.onboarding.flow;
    });
    this.playThroughPages(pages);
    // Without this the flow of the last variation would stay in abParams instead of the chosen
    // one.
    this.runExpFun();
  };

  playAllPages = () => this.playThroughPages(getLearnerPages());

  openOnboarding = () => {
    Object.assign(settings, { devHeight: 0, devWidth: 0, origHeight: 0, origWidth: 0 });
    goPage('WelcomePage');
  };

  autoplayCurriculum = () => autoplay();
  autoplayWithCurriculumWithSignImages = () => autoplay({ withSignImages: true });

  override render() {
    const { varId, speed } = this.state;
    // The text also serves as key and buttonId, so no two buttons may share it.
    const buttons: [text: string, onPress: () => unknown][] = [
      ['Play pages onboarding', this.playOnboardingPages],
      ['Play pages all onboardings', this.playAllOnboardingPages],
      ['Play all pages', this.playAllPages],
      ['Open onboarding', this.openOnboarding],
      ['Lessons-auto', this.autoplayCurriculum],
      ['Lessons-auto w sign images', this.autoplayWithCurriculumWithSignImages],
    ];
    return (
      <Div makeScreenSize makeScrollable putContentTop paddingVerticalCW={24}>
        <DevFilterButtons
          optionsByHeader={{ 'Onboarding-version': variations.map((variation) => variation.varId) }}
          selectedOption={varId}
          onSelect={(chosen) => this.setState({ varId: chosen })}
        />
        <DevFilterButtons
          optionsByHeader={{ 'Playthrough-speed in MS': speeds }}
          selectedOption={speed}
          onSelect={(chosen) => this.setState({ speed: chosen })}
          marginBottom={20}
        />
        {buttons.map(([text, onPress]) => (
          <Button key={text} text={text} buttonId={text} onPress={() => void onPress()} marginBottom={12} />
        ))}
      </Div>
    );
  }
}
