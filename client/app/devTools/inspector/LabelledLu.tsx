/*
 * Puts a name in front of a unit's label, whose popup opens up and to the left and lists the video
 * ids too.
 */
import type { LanguageUnit } from '@/course/LanguageUnit';
import { Div } from '@/view/Div';
import { LuLabelWithPopup } from './LuLabelWithPopup';

interface Props {
  name: string;
  lu: LanguageUnit;
  fontSize: number;
}

/** "Main LU  Coffee" */
export const LabelledLu = ({ name, lu, fontSize }: Props) => (
  <Div flexDirection>
    <Div text={name} fontSizeNum={fontSize} marginRightCW={4} />
    <LuLabelWithPopup lu={lu} fontSize={fontSize} boxLeft={-200} boxTop={-360} showVideoIds />
  </Div>
);
