import type { TextProps } from 'react-native';
import type { LinkProps } from './linkProps.types';

/** A link proper, so that it has its address, its menu and its place in the tab order. */
export const linkProps: LinkProps = (url, target = '_blank') =>
  ({ href: url, hrefAttrs: { target, rel: 'noopener' }, onPress: keepPress }) as TextProps;

/** The browser opens the link. With a handler of its own, it keeps the press from what it stands in. */
const keepPress = () => {};
