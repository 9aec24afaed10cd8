// What the painters of the mission log share: its tabs, its rows, its layout and the screen as they see it.
import { MISSION_TYPE_ORDER, MISSION_TYPES, type MissionTypeDef } from '../../../core/content/missions.ts'
import { QUESTS } from '../../../core/content/quests.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Game } from '../../../world/game.ts'
import type { MissionRow } from '../../../world/missions/missions.ts'

export const LOG_TABS = ['all', ...MISSION_TYPE_ORDER] as const
export type LogTab = (typeof LOG_TABS)[number]

const ALL = { name: 'Все миссии', icon: 'mission', col: '#f1ead8', dim: '#3a3020' }

export const tabLook = (tab: LogTab): Pick<MissionTypeDef, keyof typeof ALL> => (tab === 'all' ? ALL : MISSION_TYPES[tab])

export const inTab = (tab: LogTab, { type }: MissionRow): boolean => tab === 'all' || tab === type

/** The heading of a type, that of a chapter, or a mission. `y` counts from the top of the list. */
export type LogRowView = { type: string; y: number; h: number } & (
  | { kind: 'head' }
  | { kind: 'chap'; ch: string }
  | { kind: 'm'; m: MissionRow }
)

export interface MissionBox {
  wide: boolean
  /** Where the header and the hints begin. */
  hx: number
  right: number
  list: { x: number; y: number; w: number; h: number }
  card: { x: number; w: number }
}

export interface MissionLog {
  readonly game: Game
  /** An index into `LOG_TABS`. */
  tab: number
  selId: string | null
  /** In pixels. */
  scroll: number
  rows(): LogRowView[]
  ms(): MissionRow[]
  cur(): MissionRow | undefined
  /** The tabs that hold something new. */
  news(): LogTab[]
  move(d: number): void
  setTab(i: number): void
  track(): void
  go(): void
}

export function missionBox(ui: UI): MissionBox {
  const { left, right } = ui
  const wide = ui.wide()
  const list = { x: left + 26, y: 70, w: wide ? 304 : 236, h: 352 }
  const x = list.x + list.w + 22
  return { wide, hx: left + 16, right, list, card: { x, w: right - 16 - x } }
}

/** The marker of a quest on the chart. */
export function questIcon(quest: string): string {
  return MISSION_TYPES[QUESTS[quest]?.type ?? 'comp'].map
}
