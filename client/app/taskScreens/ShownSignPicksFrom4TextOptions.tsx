import { MainLuBox } from './MainLuBox';
import { OptionRows } from './OptionRows';

/** Which of four words does the sign mean? */
export const ShownSignPicksFrom4TextOptions = () => (
  <>
    <MainLuBox />
    <OptionRows />
  </>
);
