/**
 * Holds the type, text and animation of one screen between lesson steps. The constructor refuses
 * an empty text or an unknown type, then picks the animation from this table.
 */
const animations = {
  'WELL-DONE': () => (Math.random() < 0.5 ? 'Lottie_dogCelebrate' : 'Lottie_loveYou'),
  'PEP-TALK': () => 'Lottie_highFive',
  'EXTRA-CHALLENGE': () => 'Lottie_highFive',
  'REVIEW-MISTAKES': () => 'Lottie_dogReading',
};

export type FlowScreenType = keyof typeof animations;

/** A word from the mascot between two steps of a lesson. */
export class FlowScreen {
  type: FlowScreenType;
  /** In the learner's language. */
  text: string;
  lottieId: string;
  objectType: 'FlowScreen';

  constructor({ type, text }: { type: FlowScreenType; text: string }) {
    if (!type) throw new Error('336384d730');
    if (!text) throw new Error('061aa7d4c5');
    // Own keys only: "toString" would otherwise be found on the prototype.
    if (!Object.hasOwn(animations, type)) throw new Error(`cde59022d4, ${type}`);
    this.type = type;
    this.text = text;
    // Picked once and kept, so that a redraw doesn't switch between the two WELL-DONE animations.
    this.lottieId = animations[type]();
    this.objectType = 'FlowScreen';
  }

  getLottieId(): string {
    return this.lottieId;
  }

  getText(): string {
    return this.text;
  }

  getType(): FlowScreenType {
    return this.type;
  }
}
