/*
 * Draws a header for each group and under it a wrapping row of pill-shaped buttons. It holds no
 * state: the caller says which option is selected and hears of each press through onSelect.
 */
import { Div } from '@/view/Div';

interface Props {
  /** What there is to choose from, under a header each. */
  optionsByHeader: Record<string, string[]>;
  selectedOption?: string;
  onSelect?: (option: string) => void;
  marginBottom?: number;
}

/**
 * Underscores become spaces only in the shown text: 'SPELL_FROM_VIDEO' reads "SPELL FROM VIDEO",
 * while onSelect and the comparison with selectedOption use the raw option. Options serve as keys,
 * so they must differ within a header.
 */
export const DevFilterButtons = ({ optionsByHeader, selectedOption, onSelect, marginBottom }: Props) => (
  <Div makeStandardWidth marginBottomNum={marginBottom}>
    {Object.entries(optionsByHeader).map(([header, options]) => (
      <Div key={header}>
        <Div text={header} fontSizeNum={17.6} marginTopNum={11} />
        <Div flexDirection flexWrap>
          {options.map((option) => (
            <Div
              key={option}
              text={option.replaceAll('_', ' ')}
              fontSizeNum={11}
              makeBoldest
              color="#011E2B"
              backgroundColor={option === selectedOption ? '#b0e7ff' : '#e8e8e8'}
              paddingHorizontalNum={10}
              paddingVerticalNum={7}
              marginRightNum={6}
              marginTopNum={6}
              borderRadiusNum={14}
              label="9ec4f33cec"
              onPress={() => onSelect?.(option)}
            />
          ))}
        </Div>
      </Div>
    ))}
  </Div>
);
