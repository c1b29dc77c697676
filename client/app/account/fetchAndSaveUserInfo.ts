import { gState } from '@/core/gState';
import { isRecord } from '@/core/isRecord';
import { report } from '@/core/report';
import { trackObj } from '@/core/trackObj';
import { deviceStore } from '@/platform/deviceStore';
import { tokenStore } from '@/platform/tokenStore';
import { isOfDeletedAccount, isRefused, requestInSession, SessionOverError } from '@/records/session';
import { leaveDeletedAccount } from './deleteAccount';

const USER_INFO_KEY = 'userInfoObjectStr';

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

/** Rejects after a failure, which is reported. An account that was deleted elsewhere is forgotten here, too. */
export async function fetchAndSaveUserInfo(): Promise<void> {
  trackObj.IN('fetchAndSaveUserInfo');
  try {
    const nameBefore = gState.nameOfUser;
    const info = await fetchUserInfoFromServer();
    // A name given meanwhile is newer than the reply.
    if (gState.nameOfUser && gState.nameOfUser !== nameBefore) info.nameOfUser = gState.nameOfUser;
    applyUserInfo(info);
    storeUserInfo(info);
  } finally {
    trackObj.OUT('fetchAndSaveUserInfo');
  }
}

function storeUserInfo(info: UserInfo): void {
  deviceStore.set(USER_INFO_KEY, JSON.stringify(info)).catch((error) => report('handleUserInfo', error));
}

/** For a new log-in: the server may be slow to tell who it is, also after the next start. */
export function noteAddress(email: string): void {
  gState.userEmail = email;
  storeUserInfo({ email });
}

async function fetchUserInfoFromServer(): Promise<UserInfo> {
  try {
    if (!gState.authToken) throw new Error('Nobody is signed in');
    const info = await requestInSession<UserInfo>('/api/mobile/getUserInfo', { signedIn: true });
    if (!info?.userId) throw new Error('The user info is empty');
    return info;
  } catch (error) {
    if (isOfDeletedAccount(error)) {
      if (!(await isLoggedInAnew())) await leaveDeletedAccount();
    } else if (!(error instanceof SessionOverError) && !isRefused(error)) report('fetchUserInfoFromServer', error);
    throw error;
  }
}

/** In another tab, which has left this account for one with the right address: what is on the device belongs to that. */
async function isLoggedInAnew(): Promise<boolean> {
  const token = await tokenStore.get().catch(() => null);
  return !!token && token !== gState.authToken;
}

/** Until the server answers, the learner is who they were. */
export async function restoreUserInfo(): Promise<void> {
  // A new log-in is known already. What is stored may be another learner's, from a backup.
  if (gState.userId || gState.userEmail) return;
  const stored: unknown = JSON.parse((await deviceStore.get(USER_INFO_KEY)) ?? 'null');
  if (!isRecord(stored)) return;
  const { sendNotifications, sendEmails } = gState;
  applyUserInfo(stored);
  // The learner may have changed these since.
  gState.sendNotifications = sendNotifications ?? gState.sendNotifications;
  gState.sendEmails = sendEmails ?? gState.sendEmails;
}

/** What the server leaves out is no longer so, but for the day of registration. */
function applyUserInfo(info: UserInfo): void {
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
}
