// The trace trees of the heroes, by kit.

export interface TraceDef {
  /** The eidolons change how the kit fights and give no flat stats. */
  eidFx?: boolean
}

export const TRACES: Record<string, TraceDef> = {}

/** What an aether domain pays at each tier. */
export const AETHER_CALYX: Record<string, number>[] = [
  { aether1: 3 },
  { aether1: 3, aether2: 1 },
  { aether2: 3, aether1: 2 },
  { aether3: 1, aether2: 2 },
]
