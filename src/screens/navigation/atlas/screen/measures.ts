// The sizes and colours that the parts of the atlas screen share.
import { MISSION_CHAPTERS } from '../../../../core/content/missions.ts'
import { inLang } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { GUIDE_ACTS } from '../../../../world/guide/acts.ts'
import type { Lane } from '../table/atlas.ts'

export const CARD_W = 112
export const COL_W = 126
export const PANEL_W = 236
export const TOP = 62
export const BOTTOM = 432
/** Before the first column and after the last. */
export const MARGIN = 10
/** Above each lane, for the titles of its chapters. */
const HEAD = 18
const MEET_H = 52
const MISSION_H = { most: 108, gap: 7 }

export const LANE_COL: Readonly<Record<Lane, string>> = { grobrax: '#f2c040', comp: '#c890ff', adv: '#60c8f0', meet: '#8fd0a0' }

/** Where the cards of a lane stand; a lane without a card in view has no height. */
export interface Row {
  y: number
  h: number
}

/** The missions in view share the room that the meetings leave, and are as tall as it lets them. */
export function rowsOf(lanes: readonly Lane[], inView: (lane: Lane) => boolean): Map<Lane, Row> {
  const meetH = inView('meet') ? MEET_H : 0
  const missions = lanes.filter((lane) => lane !== 'meet')
  const room = (BOTTOM - TOP - (lanes.includes('meet') ? HEAD + meetH : 0)) / Math.max(1, missions.filter(inView).length)
  const h = Math.min(MISSION_H.most, Math.floor(room - HEAD - MISSION_H.gap))
  const rows = new Map<Lane, Row>([['meet', { y: BOTTOM - meetH, h: meetH }]])
  let top = TOP
  for (const lane of missions) {
    const shown = inView(lane)
    rows.set(lane, shown ? { y: Math.round(top + HEAD + (room - HEAD - MISSION_H.gap - h) / 2), h } : { y: top, h: 0 })
    if (shown) top += room
  }
  return rows
}

export function graphArea({ left, right }: UI): { x: number; w: number } {
  const x = left + 12
  return { x, w: right - PANEL_W - 8 - x }
}

export function chapterTitle(ch: string): string {
  const chapter = MISSION_CHAPTERS[ch]
  const [, part] = GUIDE_ACTS.flatMap(({ parts }) => parts).find(([id]) => id === ch) ?? []
  if (!chapter) return ch
  if (part) return `${part} · ${chapter.name}`
  // The world of adventures stands on its tab.
  return chapter.type === 'adv' ? inLang(chapter.label).split(':')[0] : chapter.label
}
