// The screen that explains any unit of a battle: whose side is listed, which unit is shown, on which tab.
import type { Key } from '../../../shell/keys.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import type { ScrollState } from '../../../shell/widgets/lists.ts'
import { alive } from '../../stats.ts'
import type { BattleUnit } from '../../unit.ts'
import { detailsDraw } from './frame.ts'
import { LINE, type PaneRow, VIEW } from './layout.ts'
import type { UnitDetails } from './model.ts'
import { detailsSkillItems, type SkillItem } from './skills-tab.ts'

export type DetailsSide = 'foe' | 'ally'

/** What the player has chosen here, for the whole battle. */
export interface DetailsState {
  tab: Record<DetailsSide, number>
  pick: Record<DetailsSide, BattleUnit | null>
  /** All stats of allies, not only five. */
  ext: boolean
  /** The ability that the allies' skills tab explains. */
  ab: number
}

export const newDetailsState = (): DetailsState => ({
  tab: { foe: 0, ally: 0 },
  pick: { foe: null, ally: null },
  ext: false,
  ab: 0,
})

const TABS: Record<DetailsSide, readonly string[]> = {
  foe: ['Подробнее', 'Умения', 'История'],
  ally: ['Подробнее', 'Умения', 'Световой конус'],
}

/** Who is listed of a side. */
export function detailsUnits(ui: UI, side: DetailsSide): BattleUnit[] {
  const battle = ui.game?.battle
  if (!battle) return []
  if (side === 'ally') return [...battle.allies, ...battle.livingSummons.filter(({ appear }) => appear)]
  const shown = [...ui.enemyLayout().keys()].filter(alive)
  return shown.length ? shown : battle.living
}

const PAGE = Math.floor(VIEW.h / LINE)

export class DetailsScreen implements Screen {
  readonly name = 'battleDetails'
  readonly pause = true
  readonly still = true
  readonly details = true
  readonly sc: Required<Pick<ScrollState, 'top'>> = { top: 0 }
  side: DetailsSide
  unit: BattleUnit | null = null
  /** What was worked out for the pane. The battle stands still, so it holds until the player chooses something else. */
  kept:
    | { of: string; unit: BattleUnit | null; model: UnitDetails | null; items: readonly SkillItem[]; rows: PaneRow[] }
    | undefined
  private readonly ui: UI
  private readonly state: DetailsState

  constructor(ui: UI, state: DetailsState, side: DetailsSide) {
    this.ui = ui
    this.state = state
    this.side = side
  }

  list(): BattleUnit[] {
    return detailsUnits(this.ui, this.side)
  }

  /** Shows a unit, or the one that was shown last, or the first. */
  choose(unit?: BattleUnit | null): void {
    const list = this.list()
    const { pick } = this.state
    const known = [unit, pick[this.side]].find((u) => u && list.includes(u))
    this.unit = known ?? list[0] ?? null
    pick[this.side] = this.unit
    this.sc.top = 0
  }

  tabs(): readonly string[] {
    return this.unit?.summon ? TABS.ally.slice(0, 1) : TABS[this.side]
  }

  tab(): number {
    return this.unit?.summon ? 0 : this.state.tab[this.side]
  }

  setTab(index: number): void {
    if (this.unit?.summon) return
    const count = TABS[this.side].length
    this.state.tab[this.side] = (index + count) % count
    this.sc.top = 0
    this.ui.sfx('select')
  }

  setSide(side: DetailsSide): void {
    if (side === this.side) return
    if (!detailsUnits(this.ui, side).length) {
      this.ui.sfx('deny')
      return
    }
    this.side = side
    this.choose()
    this.ui.sfx('select')
  }

  step(by: number): void {
    const list = this.list()
    if (list.length < 2) return
    const at = this.unit ? list.indexOf(this.unit) : -1
    this.choose(list[(at + by + list.length) % list.length])
    this.ui.sfx('select')
  }

  /** Whether the tab is the one of an ally's skills, of an ally's stats. */
  onSkills(): boolean {
    return this.side === 'ally' && this.tab() === 1 && !!this.unit
  }

  onStats(): boolean {
    return this.side === 'ally' && this.tab() === 0 && !this.unit?.summon
  }

  toggleStats(): void {
    this.state.ext = !this.state.ext
    this.sc.top = 0
    this.ui.sfx('select')
  }

  pickSkill(index: number): void {
    this.state.ab = index
    this.sc.top = 0
    this.ui.sfx('select')
  }

  key(key: Key | undefined, code: string): void {
    if (key === 'back' || code === 'KeyC') this.ui.pop()
    else if (code === 'Tab') this.setSide(this.side === 'foe' ? 'ally' : 'foe')
    else if (key === 'left' || key === 'right') this.step(key === 'left' ? -1 : 1)
    else if (code === 'KeyQ' || code === 'KeyE') this.setTab(this.tab() + (code === 'KeyQ' ? -1 : 1))
    else if (key === 'up' || key === 'down') {
      const by = key === 'up' ? -1 : 1
      if (this.onSkills() && this.unit) {
        const count = detailsSkillItems(this.unit).length
        this.pickSkill((Math.min(this.state.ab, count - 1) + by + count) % count)
      } else this.sc.top += by
    } else if (code === 'PageUp' || code === 'PageDown') this.sc.top += code === 'PageUp' ? -PAGE : PAGE
    else if (key === 'ok' && this.onStats()) this.toggleStats()
  }

  draw(c: CanvasRenderingContext2D, top: boolean): void {
    // Whatever lies over it may change something.
    if (!top) this.kept = undefined
    detailsDraw(this.ui, c, this)
  }

  onClose(): void {
    const { bt } = this.ui
    if (!bt?.autoResumes) return
    bt.auto = true
    bt.autoResumes = false
  }
}
