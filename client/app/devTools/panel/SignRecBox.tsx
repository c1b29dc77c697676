import { View } from 'react-native';

export interface SignRecBoxProps {
  heightNum?: number;
  widthNum?: number;
  isOn?: boolean;
  onTurnedOn?: () => void;
  onSignRecognized?: (result: unknown) => void;
  onError?: (error: unknown) => void;
  onWarning?: (warning: unknown) => void;
}

/** Holds the place of the camera picture. Nothing recognises signs yet, so it never calls its listeners. */
export const SignRecBox = ({ heightNum = 500, widthNum = 500 }: SignRecBoxProps) => (
  <View style={{ height: heightNum, width: widthNum, backgroundColor: 'black' }} />
);
