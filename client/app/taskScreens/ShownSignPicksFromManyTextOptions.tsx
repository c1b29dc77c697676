import { MainLuBox } from './MainLuBox';
import { OptionRows } from './OptionRows';

/** Which of many words does the sign mean? */
export const ShownSignPicksFromManyTextOptions = () => (
  <>
    <MainLuBox />
    <OptionRows />
  </>
);
