// The 3-D clips that the credits can show.
import { MIVVEL } from './mivvel.ts'
import type { ClipRecord } from './types.ts'

export const skellowClips: ClipRecord[] = [MIVVEL]
