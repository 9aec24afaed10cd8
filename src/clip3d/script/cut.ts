// What one cut of the clip tells of a moment.
import type { ClipStage } from '../types.ts'

type Needed = 'set' | 'env' | 'camera'
type Optional = 'world' | 'cast' | 'tolim' | 'tadpole' | 'toads'

/** `t` is the clip's time, `since` the time since the cut began. */
export type Cut = (t: number, since: number) => Pick<ClipStage, Needed> & Partial<Pick<ClipStage, Optional>>
