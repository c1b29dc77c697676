/**
 * What others reach through the registry alone. Each file puts its service there as it loads, so a new one needs a line
 * here.
 */
import '@/account/askToLogInAgain';
import '@/fields/InputFieldField';
import '@/account/logOut';
import '@/account/startAuthProcess';
import '@/account/tryLogOut';
import '@/analytics/logToServer';
import '@/collections/fetchCollectionsForUser';
import '@/assets/assets';
import '@/devTools/panel/DevUserDropUpButton';
import '@/devTools/player/registerPlayer';
import '@/engine/enterLesson';
import '@/engine/lessonHasBeenStarted';
import '@/home/hasAtLeast5LUHs';
import '@/home/registerUserAsVisitingTodayIfNotAlreadyDone';
import '@/home/setNotificationsMaybe';
import '@/practice/enterRepetition';
import '@/records/logUserObjMessage';
import '@/tasks/taskTypeDescriptors';
