/** Where this deployment's server and its bucket of sign media are, without a trailing "/". */
export interface ServerRoots {
  serverRoot: string;
  bucketRoot: string;
}
