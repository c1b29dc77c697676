import type { FlowPlan } from '@/course/FlowPlan';
import type { LanguageUnit } from '@/course/LanguageUnit';
import type { ModalOptionsObj } from './ModalOptionsObj';
import type { PageSettings } from './PageSettings';
import type { PopupBoxObj } from './PopupBoxObj';

declare module '@/core/gState' {
  interface GState {
    /** Empty while no page is active: the page host shows the loading screen. */
    activePage: string;
    pageVisitCount: number;
    /** What going back walks; shortened by it. */
    pageHistory: string[];
    /** Every page shown in this run, never shortened, with its time in `pageHistoryMs`. */
    pageHistoryReal: string[];
    pageHistoryMs: number[];
    mainPath: string | null;
    pageToGoToWhenInited: string;
    lastOnboardingAction: string | null;
    activeFlowPlan: FlowPlan | null;
    nonActiveFlowPlans: FlowPlan[] | null;
    activePageParams?: Record<string, unknown>;
    activePageSettings?: PageSettings;
    clickedNextClassroomFlow?: boolean;
    /** A web path to show again after log-in. */
    savedSlug?: string;
    onPressExitIcon?: (() => void) | null;
    firstPageParam?: string;
    secondPageParam?: string;

    popupBoxObj: PopupBoxObj | null;
    popupLU: LanguageUnit | null;
    secondaryPopupLU: LanguageUnit | null;
    modalOptionObj: ModalOptionsObj | null;
  }
}
