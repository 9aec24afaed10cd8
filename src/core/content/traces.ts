// The trace trees of the heroes, by kit.

export interface TraceDef {
  /** The eidolons change how the kit fights and give no flat stats. */
  eidFx?: boolean
}

export const TRACES: Record<string, TraceDef> = {}

/** What an aether domain pays at each tier. */
export const AETHER_CALYX: Record<string, number>[] = []
