import { isDevice } from 'expo-device';

/** Whether the app runs on a simulator or emulator instead of a real phone. */
export const isSimulator: boolean = !isDevice;
