// From a row of the guide to its place: on a journey, for a look, or for fuel coupons.
import { extend } from '../../../core/extend.ts'
import { kept } from '../../../shell/kept.ts'
import { canSaveHere } from '../../../shell/saves/slots.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import type { GuideRow } from '../../../world/guide/entries.ts'
import { guideFirst, guideHop, guideSite } from '../../../world/guide/sites.ts'
import { tiersOpen } from '../../../world/quests/domains.ts'
import { openDomain } from '../../relics/domains/domain-screen.ts'
import { openQuickFarm } from '../../relics/domains/quick-farm.ts'
import { domainCoupons } from '../../relics/domains/rules/quick-runs.ts'
import { navTravel } from '../chart/ways.ts'
import { AT_PLACE } from './sections.ts'

const stay = (): void => {}

function openAtSite(ui: UI, { kind, id }: GuideRow): void {
  if (kind === 'calyx') ui.openCalyx(stay, [id])
  else AT_PLACE[kind]?.(ui)
}

const firsts = new WeakMap<UI, () => Map<string, string | undefined>>()

/** Back to the field at once. A scene that waited for one of the screens goes on. */
export function guideLeave(ui: UI): void {
  for (const screen of ui.screens) ui.drop(screen)
  if (ui.game?.pending?.type === 'ui') ui.finishPending()
}

export function guideQuick(ui: UI, row: GuideRow | undefined): void {
  const game = ui.game!
  if (row?.kind !== 'calyx' || !domainCoupons(row.id)) return refuse(ui, 'Здесь Топливные купоны не принимают.')
  if (!row.open) return refuse(ui, row.why ?? undefined)
  openQuickFarm(ui, row.id, Math.max(0, tiersOpen(game).lastIndexOf(true)))
}

/** A domain's own screen, whose start button makes the journey. */
export function guideView(ui: UI, row: GuideRow | undefined): void {
  if (row?.kind !== 'calyx') return refuse(ui)
  ui.sfx('select')
  openDomain(ui, row.id, stay, { enter: () => ui.guideEnter(row) })
}

/** Whether the coupons held pay for a run; nothing where the row takes none now. */
export function guideCouponsFor(ui: UI, row: GuideRow | undefined): { enough: boolean } | undefined {
  const game = ui.game!
  const price = row?.kind === 'calyx' && row.open ? domainCoupons(row.id) : 0
  return price ? { enough: (game.state.inv.items.fuelv ?? 0) >= price } : undefined
}

const travel = extend(UI, {
  /** The place to which the hero has to walk once, before the guide leads to a row's site. */
  guideFirst({ kind, id }: Pick<GuideRow, 'kind' | 'id'>): string | undefined {
    if (!firsts.has(this))
      firsts.set(
        this,
        kept(this, () => new Map()),
      )
    const known = firsts.get(this)!()
    const key = `${kind}:${id}`
    if (!known.has(key)) known.set(key, guideFirst(this.game!, guideSite(kind, id)))
    return known.get(key)
  },

  guideEnter(row: GuideRow): void {
    const game = this.game!
    if (!row.open) return refuse(this, row.why ?? undefined)
    if (game.state.quov) return refuse(this, 'Из Зебрер телепорт не работает.')
    if (game.fighting()) return refuse(this, 'Сначала закончите бой')
    const hop = guideHop(game, guideSite(row.kind, row.id))
    if (!hop.ok) return refuse(this, hop.why)
    if (hop.here) guideLeave(this)
    else if (canSaveHere(this)) navTravel(this, hop.dest)
    else return refuse(this, 'Телепорт работает у якоря пространства или в безопасной зоне.')
    openAtSite(this, row)
  },
})

type GuideTravel = typeof travel
declare module '../../../shell/ui.ts' {
  interface UI extends GuideTravel {}
}
