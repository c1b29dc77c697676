import type { AbParams } from '@/core/abParams';

type SignLanguages = string | string[];

export interface ExperimentVariation {
  /** What is drawn and stored. */
  varId: string;
  varIdNonUS?: string;
  /** Relative weight. */
  prob: number;
  /** Applies the variation. */
  fun: (abParams: AbParams) => void;
  extraFun?: (abParams: AbParams) => void;
  include?: SignLanguages | false;
  exclude?: SignLanguages | true;
  /** Who has finished a lesson before the experiment began gets this one. */
  forAllOldUsers?: boolean;
}

/** An experiment: the sign languages it serves and its variations, of which each learner keeps one. */
export interface ExperimentObj {
  name: string;
  nameNonUS?: string;
  include?: SignLanguages | false;
  exclude?: SignLanguages | true;
  /** Whether a returning learner is left out; may set what they get instead. */
  excludeFun?: () => unknown;
  /** By sign language, the variation that always applies there. */
  defaultFuns?: Record<string, string>;
  /** The variation that developers see. */
  devVar?: string;
  variations: ExperimentVariation[];
}
