/*
 * Adds the onboarding, sign-in and user fields to the shared `GState` type. It exists for the type
 * checker alone and sets no start values.
 */
import type { QuestionaireStep } from './QuestionaireStep';

declare module '@/core/gState' {
  interface GState {
    isInOnboarding: boolean;
    onboardingStatus: 'Initiated' | 'Completed' | 'Not given onboarding' | 'Exited' | null;
    msOnboardingStart: number | null;
    hasFinishedWelcomePage: number | null;
    /** 1 while the terms are ticked, else 0. */
    tosCheckButtonValue: number;
    activeQuestionaireStep: QuestionaireStep | null;

    authToken: string | null;
    /**
     * Set when an address alone opened the account, and cleared once a code has proven it.
     */
    loggedInWithoutCode: boolean;
    /** Without a code, since the app was started: the address may be mistyped. */
    hasJustOpenedAccount: boolean;
    lastAuthHasBeenLogged: boolean | null;
    authenticatedUserWasInited: boolean;
    userId: string | null;
    nameOfUser: string | null;
    userEmail: string | null;
    userPhoneNumber: string | null;
    registeredAt: Date | null;
    sendNotifications: boolean | null;
    sendEmails: boolean | null;
    languageChosen: string | null;
    nameGivenInAuthFlow: string | null;
    /**
     * The address submitted last, in lower case. A reply to `tryAuthCodeFreeLogin` for another one
     * is dropped.
     */
    emailGivenInAuthFlow: string | null;
    /**
     * Keeps a second press from sending the code again.
     */
    isWaitingForAuthCodeResponse: boolean | null;
    /** By e-mail address. */
    userSearches: {
      onResolve: Record<string, (() => void) | null>;
      found: Record<string, boolean>;
      notFound: Record<string, boolean>;
      failed: Record<string, boolean>;
      /**
       * Stays true after the answer, also after a failed look-up.
       */
      initiated: Record<string, boolean>;
      /**
       * Called once when the look-up ends, whatever came of it, and removed just before.
       */
      listener: Record<string, (() => void) | null>;
    };
    hasOneOrMoreClassrooms: boolean | null;
    isClassroomStudent: boolean | null;
    userWasLoggedInOnLoad?: boolean;
    lastLogOutInSession?: number;
  }
}
