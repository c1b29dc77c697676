import type { ServerRoots } from './serverRoots.types';

const LOCAL_SERVER = 'http://localhost:8080';

/** A deployment names its addresses in the environment of the build. */
export const serverRoots: ServerRoots = {
  serverRoot: process.env.EXPO_PUBLIC_SERVER_ROOT ?? LOCAL_SERVER,
  bucketRoot: process.env.EXPO_PUBLIC_BUCKET_ROOT ?? process.env.EXPO_PUBLIC_SERVER_ROOT ?? LOCAL_SERVER,
};
