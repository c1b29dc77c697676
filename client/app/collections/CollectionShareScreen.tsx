/*
 * Offers up to three ways to share the active collection: a public switch if it is the learner's
 * own, a link to copy, and the share dialogue outside the web build. The switch changes the
 * collection object in place, saves it and then redraws itself, while the link part keeps its
 * outcome as local text. The parts share no state beyond the collection, which must be set in
 * gState before this screen is rendered.
 */
import { type ReactNode, useReducer, useState } from 'react';
import { View } from 'react-native';
import { logEventSegment } from '@/analytics/logEventSegment';
import { androidContentHeight } from '@/core/androidContentHeight';
import { cw } from '@/core/cw';
import { gState } from '@/core/gState';
import { report } from '@/core/report';
import type { Collection } from '@/course/Collection';
import { alert } from '@/platform/alert';
import { copyToClipboard } from '@/platform/clipboard';
import { isWebBuild } from '@/platform/os';
import { transText } from '@/texts/transText';
import { Button } from '@/view/Button';
import { Div } from '@/view/Div';
import { BackRow } from './BackRow';
import { getCollectionLink } from './getCollectionLink';
import { openCollectionShareDialogue } from './openCollectionShareDialogue';
import { persistUserCollection } from './persistUserCollection';

/**
 * The alert in toggleVisibility spells this number out in its text, so the two have to be changed
 * together.
 */
const FEWEST_ENTRIES_IN_PUBLIC = 5;

/** The ways to show the open collection to others. */
export function CollectionShareScreen({ onBack }: { onBack: () => void }) {
  const collection = gState.activeCollection!;
  // A collection counts as the learner's own if its id is a key of myCollections. Object.hasOwn
  // ignores inherited names, so an id such as "constructor" would not match by accident.
  const isOwn = Object.hasOwn(gState.myCollections, collection.getId());
  // Counts the sections that are left out: somebody else's collection in the web build gives 2, an
  // own collection in the app gives 0.
  const missing = [isOwn, !isWebBuild].filter((isShown) => !isShown).length;
  // Each section left out adds 15% of the content height above and below, which draws the
  // remaining ones towards the middle. With two left out and a height of 800, that is 240 more at
  // either end.
  const paddingVertical = cw(24) + 0.15 * missing * androidContentHeight();
  return (
    <>
      <BackRow label="Close share-screen" onPress={onBack} />
      <View style={{ flex: 1, justifyContent: 'space-between', paddingVertical }}>
        {isOwn && <PublicToggle collection={collection} />}
        <CopyLink link={getCollectionLink(collection)} />
        {!isWebBuild && (
          <Section>
            <Button textId="Open share dialogue" widthCW={220} onPress={openCollectionShareDialogue} />
          </Section>
        )}
      </View>
    </>
  );
}

const Section = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1, justifyContent: 'center', alignItems: 'center' }}>{children}</View>
);

const Explanation = ({ text }: { text: string }) => (
  <Div text={text} fontSizeFS={13} color="#686D73" textAlignCenter marginTopCW={16} maxWidthCW={327} />
);

function PublicToggle({ collection }: { collection: Collection }) {
  // The collection is changed in place, which React does not notice. Counting up forces a render,
  // and that render reads getIfPublic again.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isPublic = !!collection.getIfPublic();
  const press = () => {
    toggleVisibility(collection);
    redraw();
  };
  return (
    <Section>
      <Div label="Public-toggle" accessibilityRole="switch" aria-checked={isPublic} onPress={press} alignItems="center">
        <Div flexDirection alignItems="center">
          <Div textId="Make my collection public" makeBoldest fontSizeFS={15} color="#011E2B" marginRightCW={12} />
          <Div sourceId={`ProfilePage_Toggle${isPublic ? 'Selected' : 'Deselected'}`} heightCW={25} widthCW={50} />
        </Div>
        <Explanation
          text={transText(`Your collection can ${isPublic ? '' : 'not '}be found\nby others through search`)}
        />
      </Div>
    </Section>
  );
}

function toggleVisibility(collection: Collection): void {
  const log = (what: string) =>
    logEventSegment(`Pressed collection visibility-toggle (${what})`, { collectionId: collection.getId() });
  // This is the state being asked for, the opposite of the present one.
  const isPublic = !collection.getIfPublic();
  // The minimum applies only on the way to public. Four entries are refused and five pass, while a
  // public collection that has shrunk to three can still be made private.
  if (isPublic && collection.getIdArr().length < FEWEST_ENTRIES_IN_PUBLIC) {
    alert(transText('You need to add at least 5 items to your collection before you can make it public'));
    log('too short');
    return;
  }
  // The new value has to be set before the collection is handed over for saving, or the old
  // visibility would be passed on.
  collection.setIfPublic(isPublic);
  persistUserCollection(collection);
  log(isPublic ? 'made public' : 'made private');
}

function CopyLink({ link }: { link: string }) {
  const [text, setText] = useState(() => transText('Click to copy a link for sharing the collection'));
  // Both outcomes end in setText, so the explanation under the button changes whether copying
  // works or not. A refusal is handled here and does not leave a rejected promise behind.
  const copy = () =>
    copyToClipboard(link).then(
      () => setText(`${link}\n${transText('was copied')}`),
      (error) => {
        report('copyToClipboard', error);
        // Browsers within other apps may refuse. By hand it goes everywhere.
        setText(link);
      },
    );
  return (
    <Section>
      <Button textId="Copy link" widthCW={160} onPress={copy} />
      <Explanation text={text} />
    </Section>
  );
}
