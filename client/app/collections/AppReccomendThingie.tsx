/*
 * Draws a small bar with a store link, a link into the app and a close button, over the page of a
 * collection. It shows only in the web build, on a phone or tablet that `getStoreUrl` recognises,
 * and while the page history holds one entry at most.
 */
import { useState } from 'react';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { settings } from '@/core/settings';
import { openOutside, openPage } from '@/platform/openUrl';
import { isWebBuild } from '@/platform/os';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';

/** Tells who follows a link in a phone's browser that there is an app, too. */
export function AppReccomendThingie() {
  // Closing is remembered by this component alone, so a newly mounted one shows again.
  const [hidden, setHidden] = useState(false);
  const storeUrl = isWebBuild && gState.pageHistoryReal.length <= 1 && getStoreUrl();
  if (hidden || !storeUrl) return null;
  // Read after the early return, so an active collection is needed only when the bar is drawn. The
  // package name serves as the link's scheme.
  const appUrl = `${settings.packageName}://collection/${gState.activeCollection!.getId()}`;
  return (
    <Div
      position="absolute"
      extraStyleParams={{ bottom: cw(16), left: cw(22), right: cw(22) }}
      heightCW={80}
      backgroundColor="white"
      borderRadiusCW={16}
      boxShadow="0 2px 16px rgba(1, 30, 43, 0.16)"
      flexDirection
      alignItems="center"
      justifyContent="space-evenly"
    >
      <Button textId="Download app" widthCW={132} sf={0.8} onPress={() => openPage(storeUrl)} />
      <Button textId="Open in app" widthCW={132} sf={0.8} makeBlue onPress={() => openOutside(appUrl)} />
      <Div sourceId="TopBar_ExitIcon" sizeCW={24} aria-label={transText('Close')} onPress={() => setHidden(true)} />
    </Div>
  );
}

function getStoreUrl(): string | undefined {
  const { userAgent } = navigator;
  if (/Android/.test(userAgent)) return settings.playStoreUrl;
  // Other devices get undefined, which keeps the bar hidden.
  return /iPhone|iPad/.test(userAgent) ? settings.appStoreUrl : undefined;
}
