import { View } from 'react-native';
import { cw, getStandardWidth } from '@/core/cw';
import { gState } from '@/core/gState';
import { nonKeyboardHeight } from '@/core/nonKeyboardHeight';
import { notify } from '@/core/notify';
import type { Events } from '@/core/SubComponent';
import { SubComponent } from '@/core/SubComponent';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { VideoId } from '@/curriculum/contentTypes';
import { Box } from '@/signs/Box';
import { Button } from '@/view/Button';
import { Clickable } from '@/view/Clickable';
import { Dialog } from '@/view/Dialog';
import { Div } from '@/view/Div';
import { forFingers } from '@/view/forFingers';
import { getStandardEdgeMargin } from '@/view/getStandardEdgeMargin';
import { addSignToCollection } from './addSignToCollection';
import { LocalState_CollectionEdit as local } from './LocalState_CollectionEdit';
import { VariantPicker } from './VariantPicker';

/** A sign before it is added, or one of the list, with its variants. */
export class CollectionEdit_SignPopup extends SubComponent {
  override subTo: Events = 'Page update';

  getActiveVariant(): VideoId | undefined {
    const variants = local.activeLU?.getVariants();
    if (!variants?.length) return local.activeLU?.getVideoId();
    return variants.find((variant) => variant === local.activeVariant) ?? variants[0];
  }

  onPressClose = () => {
    local.activeLU = null;
    notify('Page update');
  };

  onPressAdd = () => {
    const sign = local.activeLU!;
    // What the learner sees is what is added.
    if (sign.getVariants()) local.activeVariant = this.getActiveVariant() ?? null;
    addSignToCollection(sign);
  };

  override render() {
    const sign = local.activeLU;
    if (!sign) return null;
    const collection = gState.activeCollection!;
    const isAdded = collection.getIfLuIdIsAdded(sign);
    const isOtherVariant = isAdded && !!local.activeVariant && !collection.getIfVideoIdIsAdded(local.activeVariant);
    return (
      <Dialog
        name={sign.getTranslation() ?? ''}
        style={{
          height: nonKeyboardHeight(),
          alignItems: 'center',
          backgroundColor: 'rgba(255, 248, 238, 0.96)',
        }}
      >
        <Outside onPress={this.onPressClose} />
        <Card sign={sign} videoId={this.getActiveVariant()} />
        <Outside onPress={this.onPressClose} />
        <View style={{ flexDirection: 'row', columnGap: cw(12), marginBottom: getStandardEdgeMargin() }}>
          <Button textId="Close [close popup]" makeWhite widthCW={150} onPress={this.onPressClose} />
          {!isAdded && <Button textId="Add [add sign]" widthCW={150} onPress={this.onPressAdd} />}
          {isOtherVariant && <Button textId="Update" widthCW={150} onPress={this.onPressAdd} />}
        </View>
      </Dialog>
    );
  }
}

const Outside = ({ onPress }: { onPress: () => void }) => (
  <Clickable
    onPress={onPress}
    hotkeys={['escape']}
    {...forFingers}
    style={{ flex: 1, alignSelf: 'stretch', overflow: 'hidden' }}
  />
);

const Card = ({ sign, videoId }: { sign: LanguageUnit; videoId?: VideoId }) => (
  <View
    style={{
      padding: cw(8),
      borderRadius: cw(20),
      backgroundColor: 'white',
      boxShadow: '0 2px 16px rgba(1, 30, 43, 0.08)',
    }}
  >
    <Box key={videoId} languageUnit={sign} videoId={videoId} width={getStandardWidth()} showCaption />
    {(sign.getVariants()?.length ?? 0) >= 2 && (
      <View style={{ flexDirection: 'row', alignItems: 'center', padding: cw(12), columnGap: cw(8) }}>
        <Div textId="Variant:" fontSizeFS={12} color="#011E2B" />
        <VariantPicker lu={sign} initialVariant={videoId} onVariantChange={chooseVariant} />
      </View>
    )}
  </View>
);

function chooseVariant(variant: VideoId): void {
  local.activeVariant = variant;
  notify('Page update');
}
