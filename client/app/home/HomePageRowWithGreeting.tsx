/*
 * Greets the learner by name in the page's header, or welcomes them to the app when the name is
 * missing or empty.
 */
import { gState } from '@/core/gState';
import { trans } from '@/texts/trans';
import { Div } from '@/view/Div';

export const HomePageRowWithGreeting = () => (
  <Div
    text={gState.nameOfUser ? trans('Hi [name]!', gState.nameOfUser) : trans('Welcome to [name of app]!')}
    accessibilityRole="header"
    makeBoldest
    fontSizeFS={22}
    color="#011E2B"
    makeStandardWidth
    marginTopCW={24}
    marginBottomCW={16}
  />
);
