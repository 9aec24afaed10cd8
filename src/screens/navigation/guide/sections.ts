// The sections of the guide. Each is entered from the folder of what it tells of, and the tabs stand in the order of loading.
import type { Context } from '../../../art/canvas.ts'
import { addEnTables } from '../../../core/english/tables.ts'
import { clamp } from '../../../core/math.ts'
import type { Key } from '../../../shell/keys.ts'
import type { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { Game } from '../../../world/game.ts'
import type { SiteKind } from '../../../world/guide/entries.ts'
import { sideCard } from './paper.ts'
import type { GuideScreen } from './screen.ts'
import { guideBox } from './widgets.ts'

/** A section of an open guide. */
export interface GuidePage {
  draw(c: Context): void
  /** True when the key was used. */
  key(key: Key | undefined, code: string): boolean
  hints(): readonly Hint[]
}

export interface GuideSection {
  id: string
  label: string
  icon: string
  /** What the window of rules says about it. */
  rules: string
  /** Nothing when the section is open; else the end of the sentence "Раздел откроется …". */
  open(game: Game): string | undefined
  page(ui: UI, scr: GuideScreen): GuidePage
}

export const GUIDE_SECTIONS: GuideSection[] = []
addEnTables({ GUIDE_SECTIONS })

export const guideSection = (section: GuideSection): void => void GUIDE_SECTIONS.push(section)

export const sectionAt = (id: string): number => GUIDE_SECTIONS.findIndex((section) => section.id === id)

/** What opens once the hero stands at a place of a kind. */
export const AT_PLACE: Partial<Record<SiteKind, (ui: UI) => void>> = {}

export interface SideRow {
  title: string
  status: string
  open: boolean
}

export interface SidePage {
  rows(): readonly SideRow[]
  /** Draws the right-hand page of the chosen row. */
  draw(c: Context, chosen: number): void
  /** Keys other than up and down. */
  key(chosen: number, key: Key | undefined, code: string): boolean
  hints: readonly Hint[]
}

const ROW = { h: 56, step: 64 }

/** A page that chooses among a few rows on its left side. */
export function sidePage(ui: UI, { rows, draw, key: ownKey, hints }: SidePage): GuidePage {
  let chosen = 0
  const choose = (i: number): void => {
    if (i === chosen) return
    chosen = i
    ui.sfx('select')
  }
  return {
    draw(c) {
      const { idx, act } = guideBox(ui)
      const [{ x, y }, w] = [act, idx.colW]
      const all = rows()
      chosen = clamp(chosen, 0, all.length - 1)
      all.forEach(({ title, status, open }, i) => {
        const box = { x, y: y + i * ROW.step, w, h: ROW.h }
        sideCard(ui, box, [title, status], 32, i === chosen, open)
        ui.hit(x, box.y, w, ROW.h, () => choose(i))
      })
      draw(c, chosen)
    },
    key(key, code) {
      const { length } = rows()
      if (key !== 'up' && key !== 'down') return ownKey(chosen, key, code)
      choose((chosen + length + (key === 'up' ? -1 : 1)) % length)
      return true
    },
    hints: () => hints,
  }
}
