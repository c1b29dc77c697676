/*
 * Wraps content in a browser link. A string goes into `StyledText`, since React Native allows no
 * bare text in a `View`; other content goes into a `View`.
 */
import type { ReactNode } from 'react';
import { type TextStyle, View, type ViewProps } from 'react-native';
import { linkProps } from '@/platform/linkProps';
import { StyledText } from './StyledText';

export interface WebLink {
  content: ReactNode;
  url: string;
  style?: object;
  target?: string;
  onClick?: () => void;
}

/** A link that looks like what it wraps; for the browser only. */
export function webLinkWrapper({ content, url, style, target, onClick }: WebLink) {
  // `onClick` comes last, so it replaces one from `linkProps`, even when undefined.
  const link = { ...linkProps(url, target), onClick };
  if (typeof content === 'string') return <StyledText {...link} text={content} style={style as TextStyle} />;
  return (
    <View {...(link as ViewProps)} style={style}>
      {content}
    </View>
  );
}
