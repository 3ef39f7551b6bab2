interface Versions {
  currentVersion: string | undefined
  updateVersion: string | undefined
  /** 0 compares the major parts, 1 the minor ones, 2 the patches; each by itself. */
  versionIndex: 0 | 1 | 2
}

export function isNeedUpdate({ currentVersion, updateVersion, versionIndex }: Versions) {
  const partOf = (version = '') => Number.parseInt(version.split('.')[versionIndex] ?? '', 10) || 0
  return partOf(currentVersion) < partOf(updateVersion)
}

/** The first part in which two versions differ decides. */
export function isNewer(updateVersion: string, currentVersion: string) {
  const parts = [0, 1, 2] as const
  const differs = (versionIndex: 0 | 1 | 2) =>
    isNeedUpdate({ currentVersion, updateVersion, versionIndex }) ||
    isNeedUpdate({ currentVersion: updateVersion, updateVersion: currentVersion, versionIndex })
  const versionIndex = parts.find(differs)
  return versionIndex !== undefined && isNeedUpdate({ currentVersion, updateVersion, versionIndex })
}
