// The sizes and colours that the parts of the atlas screen share.
import { MISSION_CHAPTERS } from '../../../../core/content/missions.ts'
import type { UI } from '../../../../shell/ui.ts'
import { GUIDE_ACTS } from '../../../../world/guide/acts.ts'
import type { Lane } from '../table/atlas.ts'

export const CARD = { w: 112, h: 64, bar: 18, drop: 0, size: 9 }
export const MEET = { w: 76, h: 44, bar: 15, drop: 10, size: 8 }
export const COL_W = 136
export const PANEL_W = 236
export const TOP = 62
export const BOTTOM = 432
/** Before the first column and after the last. */
export const MARGIN = 16

export const LANE_COL: Readonly<Record<Lane, string>> = { grobrax: '#f2c040', comp: '#c890ff', adv: '#60c8f0', meet: '#8fd0a0' }

export const cardOf = (lane: Lane) => (lane === 'meet' ? MEET : CARD)

export function graphArea({ left, right }: UI): { x: number; w: number } {
  const x = left + 12
  return { x, w: right - PANEL_W - 8 - x }
}

export function chapterTitle(ch: string): string {
  const chapter = MISSION_CHAPTERS[ch]
  const [, part] = GUIDE_ACTS.flatMap(({ parts }) => parts).find(([id]) => id === ch) ?? []
  if (!chapter) return ch
  return part ? `${part} · ${chapter.name}` : chapter.label
}
