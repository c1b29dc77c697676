/*
 * Shows a page that is described by settings alone. The settings object is built once, when the
 * module loads, and is shared by each instance of the page. The constructor hands it to Page, and
 * render adds nothing of its own: StandarizedPage gets no props here.
 */
import { ButtonSettings } from '@/navigation/ButtonSettings';
import { Page } from '@/navigation/Page';
import { PageSettings } from '@/navigation/PageSettings';
import { StandarizedPage } from '@/navigation/StandarizedPage';

const pageSettings = new PageSettings({
  headerTextId: "You haven't learned enough yet",
  subHeaderTextId: "Start learning and you'll be ready to practice in no time",
  mainIllustrationId: 'Lottie_dogReading',
  mainIllustrationSF: 0.6,
  button1: new ButtonSettings({ textId: 'Learn more first', goTo: 'HomePage' }),
});

/** Stands in for the practice page until there is something to practise. */
export default class YouHaventLearnedEnoughToRepeatPage extends Page {
  constructor(props: object) {
    super(props, 'YouHaventLearnedEnoughToRepeatPage', pageSettings);
  }

  override render() {
    return <StandarizedPage />;
  }
}
