// What the open guide remembers, and what it has worked out for its pages.
import { kept } from '../../../shell/kept.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import type { Game } from '../../../world/game.ts'
import { guideActs } from '../../../world/guide/chapters.ts'
import { guideTarget } from '../../../world/guide/chosen.ts'
import { dailySteps, dailySync, dailyTasks } from '../../../world/guide/daily.ts'
import { type GuideIndexRow, setSource } from '../../../world/guide/sources.ts'
import { guideIndexList, type TargetNeed, targetNeeds, targetScore } from '../../../world/guide/target.ts'
import { guideBuild } from '../../../world/relics/builds.ts'
import type { GuidePage, GuideSection } from './sections.ts'
import { GUIDE_INDEX } from './tables.ts'

export type NeedItem = TargetNeed & { type: 'need' }

export interface SetItem {
  type: 'set'
  set: string
  row?: GuideIndexRow
}

export type TargetItem = NeedItem | SetItem

export interface TargetItems {
  needs: NeedItem[]
  sets: SetItem[]
  all: TargetItem[]
}

export interface GuideScreen extends Screen {
  tab: number
  /** The left column, the chapter cards, the rows of the index, or the button that picks a target. */
  focus: 'list' | 'cards' | 'rows' | 'pick'
  /** The chapters. */
  act: number
  card: number
  /** The index. */
  cat: number
  row: number
  isc: ScrollState
  /** The target's page. */
  trow: number
  tsc: ScrollState
  /** The daily training. */
  dfocus: 'cards' | 'steps'
  dcard: number
  dstep: number
  dsc: ScrollState
  setTab(i: number): void
  /** The pages that were on show. */
  opened: Map<GuideSection, GuidePage>
  pages: GuidePages
}

function targetItems(game: Game, key: string): TargetItems {
  const { set: cavern, planar } = guideBuild(game.kitOf(key))
  const needs = targetNeeds(game, key).map((need): NeedItem => ({ ...need, type: 'need' }))
  const sets = [cavern, planar].map((set): SetItem => ({ type: 'set', set, row: setSource(game, set) }))
  return { needs, sets, all: [...needs, ...sets] }
}

export type GuidePages = ReturnType<typeof keptPages>

/** `cat` gives the category on show. */
export function keptPages(ui: UI, cat: () => number) {
  const game = ui.game!
  const minute = (): number => Math.floor(game.now() / 60_000)
  return {
    acts: kept(ui, () => guideActs(game)),
    rows: kept(ui, () => guideIndexList(game, GUIDE_INDEX[cat()].id), cat),
    target: kept(ui, () => {
      const key = guideTarget(game)
      return key ? { key, items: targetItems(game, key), score: targetScore(game, key) } : undefined
    }),
    daily: kept(ui, () => ({ pts: dailySync(game).pts, tasks: dailyTasks(game), steps: dailySteps(game) }), minute),
  }
}

type Selection = { [K in keyof GuideScreen]-?: GuideScreen[K] extends number ? K : never }[keyof GuideScreen]

/** Moves a selection, with a sound when it has moved. */
export function select(ui: UI, scr: GuideScreen, field: Selection, to: number): boolean {
  if (scr[field] === to) return false
  scr[field] = to
  ui.sfx('select')
  return true
}

export function showCategory(scr: GuideScreen, cat: number): void {
  Object.assign(scr, { cat, row: 0, isc: { top: 0 } })
}

export const wrapped = (i: number, count: number): number => (i + count) % count
