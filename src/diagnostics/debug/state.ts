// What the debug menu remembers for as long as the page lives: its tab, its cursor and every choice. It is never saved.

import { RELIC_SETS } from '../../core/content/relics.ts'
import type { StatKey } from '../../core/content/stats.ts'
import { C } from '../../shell/constants.ts'
import type { DebugNote, DebugState } from '../../shell/debug/form.ts'
import type { UI } from '../../shell/ui.ts'
import type { ScrollState } from '../../shell/widgets/lists.ts'

export interface CharChoice {
  i: number
  lvl: number
  eid: number
  /** The trace mode. */
  tr: number
  /** The outfit. */
  o?: number
  /** The ascension phase; by level when absent. */
  asc?: number
}

export interface ConeChoice {
  i: number
  sup: number
  n: number
  lvl?: number
}

export interface RelicChoice {
  set: number
  slot: number
  main: StatKey
  /** Four; an empty one is none. */
  subs: (StatKey | '')[]
  lvl: number
  roll: number
}

export interface ItemChoice {
  i: number
  /** The quantity step. */
  q: number
  /** The account level to set; the present one when absent. */
  tl?: number
}

export interface SceneChoice {
  kind: number
  id: string | null
  aim: number
  cut: number
  ban: number
  res: number
  stage: number
  /** The hero's gender; that of the save when null. */
  gen: 'm' | 'f' | null
  out: number
}

export interface DebugMessage {
  text: string
  /** The interface clock when it came. */
  t: number
  refused: boolean
}

export interface DebugMenuState extends DebugState {
  tab: number
  log: DebugMessage | null
  ch: CharChoice
  cn: ConeChoice
  rl: RelicChoice
  it: ItemChoice
  sc: SceneChoice
  /** Where each list is scrolled to. */
  views: Record<string, ScrollState>
}

export const freshState = (): DebugMenuState => ({
  tab: 0,
  row: 0,
  log: null,
  ch: { i: 0, lvl: 80, eid: 0, tr: 0 },
  cn: { i: 0, sup: 1, n: 1 },
  rl: { set: 0, slot: 0, main: 'hpF', subs: ['critR', 'critD', 'atkP', 'spd'], lvl: 15, roll: 1 },
  it: { i: 0, q: 0 },
  sc: { kind: 0, id: null, aim: 0, cut: 0, ban: 0, res: 0, stage: 1, gen: null, out: 0 },
  views: {},
})

/** The colours of names, by rarity. */
export const RAR_TXT: Readonly<Record<number, string | undefined>> = {
  2: '#9ee0b0',
  3: '#b8c4e8',
  4: '#cfa2ff',
  5: '#ffd45a',
}

const PLANAR_COL = '#d8c0ff'

/** The colour of a relic set's name. */
export const setColour = (set: string): string => (RELIC_SETS[set].planar ? PLANAR_COL : C.gold)

/** The next place of a list that goes round. */
export const turn = (at: number, by: number, count: number): number => (count ? (((at + by) % count) + count) % count : 0)

/** What steps by more while Shift is down. */
export const stride = (ui: UI, larger: number): number => (ui.held.some((code) => code.startsWith('Shift')) ? larger : 1)

/** Keeps a message for the bottom line. A refusal is one that sounds so. */
export const noteOn =
  (ui: UI, state: DebugMenuState): DebugNote =>
  (text, sound = 'chest') => {
    state.log = { text, t: ui.t, refused: sound === 'deny' }
    ui.sfx(sound)
  }
