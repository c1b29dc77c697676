import type { TextProps } from 'react-native';
import type { LinkProps } from './linkProps.types';

/** A link proper, so that it has its address, its menu and its place in the tab order. */
export const linkProps: LinkProps = (url, target = '_blank') =>
  ({ href: url, hrefAttrs: { target, rel: 'noopener' } }) as TextProps;
