/*
 * Sets the course order of the modules and derives the list of their written lessons from it. Both
 * are built while the file loads, so the imported modules must be ready by then. The list holds
 * the same lesson objects as the record, not copies, so a change made through one shows in the
 * other.
 */
import { Alphabet2 } from './Alphabet2';
import { Animals } from './Animals';
import { Baby } from './Baby';
import { CommandsModule } from './Commands';
import { Countries } from './Countries';
import { DailyWords } from './DailyWords';
import { Dialect } from './Dialect';
import { FacialFeatures } from './FacialFeatures';
import { Family } from './Family';
import { FarmersMarkert } from './FarmersMarkert';
import { Feelings } from './Feelings';
import { Food } from './Food';
import { France } from './France';
import { Furniture } from './Furniture';
import { Greetings } from './Greetings';
import { Greetings_2 } from './Greetings_2';
import { Home } from './Home';
import { IntroAlphabet } from './IntroAlphabet';
import { Italy } from './Italy';
import { Jobs } from './Jobs';
import { Numbers } from './Numbers';
import { People } from './People';
import { PhysicalAppearance } from './PhysicalAppearance';
import { PhysicalAppearance2 } from './PhysicalAppearance2';
import { Professions } from './Professions';
import { School } from './School';
import { School2 } from './School2';
import { Shoping } from './Shoping';
import { Sometimes } from './Sometimes';
import { Sports } from './Sports';
import { Time } from './Time';
import { Travel } from './Travel';
import { UsefulSigns } from './UsefulSigns';
import { Vacation } from './Vacation';
import type { WrittenLesson, WrittenModule } from './writtenLesson';

/** The modules in course order. */
export const writtenModules: Record<string, WrittenModule> = {
  Greetings,
  UsefulSigns,
  DailyWords,
  IntroAlphabet,
  Alphabet2,
  Numbers,
  Family,
  Home,
  Commands: CommandsModule,
  Animals,
  Furniture,
  Time,
  People,
  Food,
  Sports,
  School,
  Jobs,
  Shoping,
  Travel,
  PhysicalAppearance,
  Countries,
  Dialect,
  Greetings_2,
  Professions,
  PhysicalAppearance2,
  Vacation,
  Italy,
  France,
  School2,
  FarmersMarkert,
  Sometimes,
  FacialFeatures,
  Feelings,
  Baby,
};

/**
 * The type guard in the filter narrows the result to WrittenLesson[], so callers can read id,
 * entry and units without checking for bare ids. A module whose lessons are all ids adds nothing
 * here, and one with an empty list is passed over as well. The position in this list therefore
 * need not match a lesson's place within its module.
 */
export const writtenLessons = Object.values(writtenModules)
  .flatMap((module) => module.lessons)
  .filter((lesson): lesson is WrittenLesson => typeof lesson !== 'string');
