import type { FindNewerBuild } from './findNewerBuild.types';

/** The store brings it, and the old one keeps all its files. */
export const findNewerBuild: FindNewerBuild = async () => undefined;
findNewerBuild satisfies FindNewerBuild;
