import { OneOrTwoSigns } from './OneOrTwoSigns';
import { OptionRows } from './OptionRows';

/** A teacher's question with one right answer. */
export const SeeCustomQuestionPick1TextOption = () => (
  <>
    <OneOrTwoSigns />
    <OptionRows />
  </>
);
