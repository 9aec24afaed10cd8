// The screen of one domain: a tier and a count of runs are chosen, and the visit begins.
import { CALYX_TIERS, calyxOf } from '../../../core/content/calyx.ts'
import type { EnemyDef } from '../../../core/content/foes.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { kept } from '../../../shell/kept.ts'
import type { Screen } from '../../../shell/screen.ts'
import type { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { guidePlace, guideSite } from '../../../world/guide/sites.ts'
import { tiersOpen } from '../../../world/quests/domains.ts'
import { openPower } from '../../shops/power.ts'
import { drawDomain } from './domain-view.ts'
import { NO_COUPONS_HERE, tierName } from './kinds.ts'
import { openQuickFarm } from './quick-farm.ts'
import { domainPref, domainReady, domainRunCap, domainRunMax, powerAuto, setDomainPref, setPowerAuto } from './rules/entry.ts'
import { domainCoupons } from './rules/quick-runs.ts'
import { domainPay } from './visit.ts'

/**
 * With fromList the list lies underneath, so leaving just uncovers it. With enter, start hands
 * over to that function and no run begins.
 */
export interface DomainOptions {
  fromList?: boolean
  /** The guide's preview: what happens in place of a start. */
  enter?(): void
}

export interface DomainFoe {
  id: string
  d: EnemyDef
  lv: number
  tag: 'boss' | 'elite' | ''
}

/**
 * A refusal says in short how much is missing, which is shown to the player and passed on to the
 * power screen.
 */
export type DomainPay = { ok: true; need: number; take: number; free?: boolean } | { ok: false; need: number; short: number }

/**
 * The view and the keys work through these methods; tier and n should be changed by setTier and
 * setN, which check the range and play the sound.
 */
export interface DomainScreen extends Screen {
  domain: string
  tier: number
  n: number
  preview: boolean
  place(): string
  cap(): number
  max(): number
  setTier(tier: number): void
  setN(n: number): void
  switchReserve(): void
  start(): void
  quick(): void
  leave(): void
}

/**
 * Puts the screen together around the remembered choice and pushes it. An id without a calyx goes
 * straight to close, with nothing pushed. The open tiers are read once, here, and hold for as long
 * as the screen stands.
 */
export function openDomain(ui: UI, id: string, close: () => void, { fromList, enter }: DomainOptions = {}): void {
  const game = ui.game!
  const calyx = calyxOf(id)
  if (!calyx) return close()
  const pref = domainPref(game, id)
  const tiers = tiersOpen(game)
  // The remembered tier is taken if it is open, otherwise the highest open one. If none is open,
  // lastIndexOf gives -1 and the tier becomes 0.
  const screen: DomainScreen = {
    name: 'domain',
    still: true,
    asks: true,
    domain: id,
    tier: tiers[pref.tier] ? pref.tier : Math.max(0, tiers.lastIndexOf(true)),
    n: pref.n,
    preview: !!enter,
    place: kept(ui, () => guidePlace(guideSite(ui.game!, 'calyx', id)) || inLang('Rudazara, Симулятор')),
    cap: () => domainRunCap(id),
    // At least 1, even when no run can be paid for, so that the count has a valid range and start
    // can say what is lacking.
    max: () => Math.max(1, domainRunMax(game, id, screen.tier)),
    // A tier outside the table or already chosen is ignored in silence; a closed one is refused
    // with a reason.
    setTier: (tier) => {
      if (!CALYX_TIERS[tier] || tier === screen.tier) return
      if (!tiers[tier]) return refuse(ui, `${tierName(tier)} ${inLang('откроется дальше по сюжету.')}`)
      screen.tier = tier
      ui.sfx('select')
    },
    setN: (wanted) => {
      // With a maximum of 6, a wish for 0 gives 1 and a wish for 9 gives 6. The sound plays just
      // when the count changes.
      const n = clamp(Math.round(wanted), 1, screen.max())
      if (n !== screen.n) ui.sfx('select')
      screen.n = n
    },
    switchReserve: () => {
      setPowerAuto(game, !powerAuto(game))
      ui.sfx('select')
    },
    // The checks come before anything is saved or closed, so a refused start leaves the screen as
    // it was. The preview turns off before them all.
    start: () => {
      if (enter) {
        ui.pop()
        return enter()
      }
      // A truthy answer here stops the start.
      if (domainReady(game, id, screen.tier)) return refuse(ui)
      const n = Math.min(screen.n, screen.max())
      const pay = domainPay(ui, id, screen.tier, n)
      if (!pay.ok) {
        refuse(
          ui,
          t(`Не хватает Энергии гробракса: ещё ${pay.short}.`, `Not enough Exploration Power: ${pay.short} more needed.`),
        )
        return openPower(ui, pay.short)
      }
      // Remembered once payment is settled, so merely browsing tiers changes no preference.
      setDomainPref(game, id, n, screen.tier)
      // The other screens go too, since the visit begins on a clear stage; the game's events are
      // drained after the start.
      for (const open of ui.screens) ui.drop(open)
      close()
      game.startCalyx(id, screen.tier, n)
      ui.drainGameEvents()
    },
    quick: () => (domainCoupons(id) ? openQuickFarm(ui, id, screen.tier) : refuse(ui, NO_COUPONS_HERE)),
    leave: () => {
      ui.pop()
      // close is for a screen opened by itself, not from the list or as a preview.
      if (!fromList && !enter) close()
    },
    draw: (c, top) => {
      // The maximum can fall while the screen is open, for example after a change of tier, so the
      // count is lowered before it is shown.
      screen.n = Math.min(screen.n, screen.max())
      drawDomain(ui, c, screen, calyx, top)
    },
    // Up and down jump over closed tiers. If there is none in that direction the search gives -1,
    // which setTier ignores.
    key: (key, code) => {
      if (code === 'KeyP') openPower(ui)
      else if (code === 'KeyQ') screen.quick()
      else if (code === 'KeyT' && calyx.reward !== 'echo') screen.switchReserve()
      else if (code === 'Home') screen.setN(1)
      else if (code === 'End') screen.setN(screen.max())
      else if (key === 'up') screen.setTier(tiers.slice(0, screen.tier).lastIndexOf(true))
      else if (key === 'down') screen.setTier(tiers.indexOf(true, screen.tier + 1))
      else if (key === 'left' || key === 'right') screen.setN(screen.n + (key === 'left' ? -1 : 1))
      else if (key === 'ok') screen.start()
      else if (key === 'back') screen.leave()
    },
  }
  ui.push(screen)
}
