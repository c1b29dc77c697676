/*
 * Lists the store reviews from `getUserReviewObjects`, one below the other, with the margins the
 * caller gives. Without a list it draws nothing.
 */
import { abParams } from '@/core/abParams';
import type { StoreReview } from '@/core/settingsTypes';
import { Div } from '@/view/Div';
import type { DivProps } from '@/view/DivProps';
import { getUserReviewObjects } from './getUserReviewObjects';

type Margins = Pick<DivProps, 'marginTopCW' | 'marginTopNum' | 'marginBottomCW' | 'marginBottomNum'>;

/** What learners wrote in the app's store. */
export function SP_UserReviewsSection(margins: Margins) {
  // The review text is the key, so two reviews with the same text would clash. The last one gets
  // no margin: three reviews have 20, 20 and 0.
  const reviews = getUserReviewObjects();
  if (!reviews) return null;
  return (
    <Div {...margins}>
      {reviews.map((review, i) => (
        <SP_UserReview key={review.text} review={review} marginBottomCW={i < reviews.length - 1 ? 20 : 0} />
      ))}
    </Div>
  );
}

const words = { fontSizeFS: 12, color: '#686D73', textAlignCenter: true };

export function SP_UserReview({ review, marginBottomCW }: { review: StoreReview; marginBottomCW: number }) {
  // The switch is read for each review, so when it is off the section still draws its container
  // with the margins, but empty.
  if (!abParams.showAppReviews) return null;
  return (
    <Div standardWidthFraction={0.92} alignItems="center" marginBottomCW={marginBottomCW}>
      <Div sourceId="Onb5YellowStars" standardWidthFraction={0.4} marginBottomCW={5} />
      {review.header && <Div text={review.header} {...words} makeBoldest marginBottomCW={5} />}
      <Div text={`«${review.text}»`} {...words} makeBolder />
    </Div>
  );
}
