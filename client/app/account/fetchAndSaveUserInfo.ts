import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { HttpError } from '@/core/request';
import { trackObj } from '@/core/trackObj';
import { deviceStore } from '@/platform/deviceStore';
import { requestInSession, SessionOverError } from '@/records/session';
import { logOut } from './logOut';

/** Who is signed in, as the server tells it. */
interface UserInfo {
  userId?: string;
  nameOfUser?: string;
  email?: string;
  phoneNumber?: string;
  registeredAt?: string;
  sendNotifications?: boolean;
  sendEmails?: boolean;
  hasOneOrMoreClassrooms?: boolean;
  isClassroomStudent?: boolean;
}

/** Rejects after a failure, which is reported. A token that has run out logs the user out first. */
export async function fetchAndSaveUserInfo(): Promise<void> {
  trackObj.IN('fetchAndSaveUserInfo');
  try {
    const nameBefore = gState.nameOfUser;
    const info = await fetchUserInfoFromServer();
    // A name given meanwhile is newer than the reply.
    if (gState.nameOfUser && gState.nameOfUser !== nameBefore) info.nameOfUser = gState.nameOfUser;
    handleUserInfo(info);
  } finally {
    trackObj.OUT('fetchAndSaveUserInfo');
  }
}

async function fetchUserInfoFromServer(): Promise<UserInfo> {
  try {
    if (!gState.authToken) throw new Error('Nobody is signed in');
    const info = await requestInSession<UserInfo>('/api/mobile/getUserInfo', { signedIn: true });
    if (!info || typeof info !== 'object') throw new Error('The user info is empty');
    return info;
  } catch (error) {
    if (error instanceof HttpError && error.status === 401) {
      report('fetchUserInfoFromServer (user was not authenticated, and will be logged out)', error);
      await logOut();
    } else if (!(error instanceof SessionOverError)) {
      report('fetchUserInfoFromServer (not 401-error)', error);
    }
    throw error;
  }
}

/** What the server leaves out is no longer so, but for the day of registration. */
function handleUserInfo(info: UserInfo): void {
  const { userId, nameOfUser, email, phoneNumber, registeredAt, ...flags } = info;
  if (registeredAt) gState.registeredAt = new Date(registeredAt);
  gState.userId = userId ?? null;
  gState.nameOfUser = nameOfUser?.trim() ?? null;
  gState.userEmail = email ?? null;
  gState.userPhoneNumber = phoneNumber ?? null;
  gState.sendNotifications = flags.sendNotifications ?? null;
  gState.sendEmails = flags.sendEmails ?? null;
  gState.hasOneOrMoreClassrooms = flags.hasOneOrMoreClassrooms ?? null;
  gState.isClassroomStudent = flags.isClassroomStudent ?? null;
  deviceStore.set('userInfoObjectStr', JSON.stringify(info)).catch((error) => report('handleUserInfo', error));
}
