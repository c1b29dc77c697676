import { gState } from '@/core/gState';
import { report } from '@/core/report';
import { deviceInfo } from '@/platform/deviceInfo';
import { isAndroid, isIos, isPhoneApp, isWebBuild } from '@/platform/os';
import { AppInstance } from './AppInstance';
import { readDeviceId, writeDeviceId } from './deviceId';
import { isSameUTCDay } from './isSameUTCDay';
import { beforeSessionEnd } from './session';

/** Whoever wants no reminders on this phone wants none after a log-out either. */
let remindersAreWelcome = true;
beforeSessionEnd(() => {
  remindersAreWelcome = gState.appInstance?.getIfRemindersAreWelcome() ?? remindersAreWelcome;
});

/** Finds or creates this device's record and notes that it is in use today. Resolves also after a failure. */
export async function addOrUpdateAppInstance(): Promise<void> {
  try {
    const id = (await readDeviceId()) || createDeviceId();
    const stats = gState.statsObject;
    if (!stats) throw new Error('A device record needs the statistics record');
    const appInstance = stats.getAppInstance(id) ?? initiateAppInstanceObj(id);
    updateAppInstanceObjMaybe(appInstance);
    gState.appInstance = appInstance;
    stats.addAppInstance(appInstance);
  } catch (error) {
    report('addOrUpdateAppInstance', error);
  }
}

function createDeviceId(): string {
  const id = deviceInfo.name || String(Math.floor(Math.random() * 1e15));
  writeDeviceId(id).catch((error) => report('The device id could not be written', error));
  return id;
}

export function initiateAppInstanceObj(id: string): AppInstance {
  if (!id) throw new Error('A device record needs an id');
  const appInstance = new AppInstance({
    id,
    userId: gState.userId,
    daysOfActivity: [new Date()],
    appOwnership: deviceInfo.appOwnership,
    deviceYearClass: deviceInfo.yearClass,
    isEmulator: !deviceInfo.isPhysical,
    nativeBuildVersion: deviceInfo.nativeBuildVersion,
    isIos,
    isAndroid,
    isWeb: isWebBuild,
    isApp: isPhoneApp,
    model: isIos ? deviceInfo.model : null,
  });
  if (!remindersAreWelcome) appInstance.userSaidNotNowToNotifications();
  return appInstance;
}

export function updateAppInstanceObjMaybe(appInstance: AppInstance): void {
  const now = new Date();
  if (deviceInfo.nativeBuildVersion) appInstance.nativeBuildVersion = deviceInfo.nativeBuildVersion;
  if (!userAlreadyRegisteredAsVisitingThisDay(appInstance, now)) appInstance.addDayOfActivity(now);
  if (gState.userId) appInstance.setUserId(gState.userId);
}

export function userAlreadyRegisteredAsVisitingThisDay(appInstance: AppInstance, date: Date): boolean {
  const last = appInstance.getDaysOfActivity().at(-1);
  return !!last && isSameUTCDay(last, date);
}
