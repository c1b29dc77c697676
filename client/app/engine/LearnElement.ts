import type { ChatStep } from '@/course/ChatStep';
import type { ConversationStep } from '@/course/ConversationStep';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { LessonInfoScreen } from '@/course/LessonInfoScreen';
import type { Task } from '@/tasks/Task';
import type { FlowScreen } from './FlowScreen';

/** One step of a lesson or practice session that can be on screen. */
export type LearnElement = LanguageUnit | Task | LessonInfoScreen | FlowScreen | ChatStep | ConversationStep;
