import { View } from 'react-native';
import { cw } from '@/core/cw';

interface Props {
  /** No margins of its own. */
  lineOnly?: boolean;
  marginTop?: number;
  marginBottom?: number;
}

/** A thin line between two parts of a page. */
export function Seperator({ lineOnly, marginTop, marginBottom }: Props) {
  const margin = lineOnly ? 0 : cw(24);
  return (
    <View
      style={{
        alignSelf: 'center',
        width: cw(327),
        height: 1,
        backgroundColor: '#EDEFF2',
        marginTop: marginTop || margin,
        marginBottom: marginBottom || margin,
      }}
    />
  );
}
