/*
 * Gathers the imported modules into one record and draws from it a flat list of the lessons
 * written out in them. The record's order carries the meaning: string keys such as these keep the
 * order in which they are written, so moving a line moves that module's lessons in the list too.
 * Shorthand entries take their key from the import's name, so renaming an import changes the key;
 * Commands is spelled out because its import is named differently.
 */
import { Alphabet2 } from './modules/Alphabet2';
import { Animals } from './modules/Animals';
import { Baby } from './modules/Baby';
import { CommandsModule } from './modules/Commands';
import { Countries } from './modules/Countries';
import { DailyWords } from './modules/DailyWords';
import { Dialect } from './modules/Dialect';
import { FacialFeatures } from './modules/FacialFeatures';
import { Family } from './modules/Family';
import { FarmersMarkert } from './modules/FarmersMarkert';
import { Feelings } from './modules/Feelings';
import { Food } from './modules/Food';
import { France } from './modules/France';
import { Furniture } from './modules/Furniture';
import { Greetings } from './modules/Greetings';
import { Greetings_2 } from './modules/Greetings_2';
import { Home } from './modules/Home';
import { IntroAlphabet } from './modules/IntroAlphabet';
import { Italy } from './modules/Italy';
import { Jobs } from './modules/Jobs';
import { Numbers } from './modules/Numbers';
import { People } from './modules/People';
import { PhysicalAppearance } from './modules/PhysicalAppearance';
import { PhysicalAppearance2 } from './modules/PhysicalAppearance2';
import { Professions } from './modules/Professions';
import { School } from './modules/School';
import { School2 } from './modules/School2';
import { Shoping } from './modules/Shoping';
import { Sometimes } from './modules/Sometimes';
import { Sports } from './modules/Sports';
import { Time } from './modules/Time';
import { Travel } from './modules/Travel';
import { UsefulSigns } from './modules/UsefulSigns';
import { Vacation } from './modules/Vacation';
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
 * Runs once on load, module by module, keeping each module's own lesson order. A bare id is
 * dropped, since it only points to a lesson: modules with [A, 'b'] and [B] give [A, B]. Nothing
 * removes duplicates, so a lesson written out in two modules would come twice.
 */
export const writtenLessons = Object.values(writtenModules)
  .flatMap((module) => module.lessons)
  .filter((lesson): lesson is WrittenLesson => typeof lesson !== 'string');
