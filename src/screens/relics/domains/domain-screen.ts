// The screen of one domain: a tier and a count of runs are chosen, and the visit begins.
import { CALYX_TIERS, calyxOf } from '../../../core/content/calyx.ts'
import type { EnemyDef } from '../../../core/content/foes.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { kept } from '../../../shell/kept.ts'
import type { Screen } from '../../../shell/screen.ts'
import { UI } from '../../../shell/ui.ts'
import { refuse } from '../../../shell/widgets/question.ts'
import { guidePlace, guideSite } from '../../../world/guide/sites.ts'
import { tiersOpen } from '../../../world/quests/domains.ts'
import { drawDomain } from './domain-view.ts'
import { NO_COUPONS_HERE, tierName } from './kinds.ts'
import { domainPref, domainReady, domainRunCap, domainRunMax, powerAuto, setDomainPref, setPowerAuto } from './rules/entry.ts'
import { domainPay } from './visit.ts'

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

export type DomainPay = { ok: true; need: number; take: number; free?: boolean } | { ok: false; need: number; short: number }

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

const domainScreen = extend(UI, {
  openDomain(id: string, close: () => void, { fromList, enter }: DomainOptions = {}): void {
    const game = this.game!
    const calyx = calyxOf(id)
    if (!calyx) return close()
    const pref = domainPref(game, id)
    const tiers = tiersOpen(game)
    const screen: DomainScreen = {
      name: 'domain',
      still: true,
      domain: id,
      tier: game.guideState().runs[id] && tiers[pref.tier] ? pref.tier : Math.max(0, tiers.lastIndexOf(true)),
      n: pref.n,
      preview: !!enter,
      place: kept(this, () => guidePlace(guideSite('calyx', id)) || t('Rudazara, Симулятор', 'Rudazara, Simulator')),
      cap: () => domainRunCap(id),
      max: () => Math.max(1, domainRunMax(game, id, screen.tier)),
      setTier: (tier) => {
        if (!CALYX_TIERS[tier] || tier === screen.tier) return
        if (!tiers[tier])
          return refuse(this, `${tierName(tier)} ${t('откроется дальше по сюжету.', 'opens later in the story.')}`)
        screen.tier = tier
        this.sfx('select')
      },
      setN: (wanted) => {
        const n = clamp(Math.round(wanted), 1, screen.max())
        if (n !== screen.n) this.sfx('select')
        screen.n = n
      },
      switchReserve: () => {
        setPowerAuto(game, !powerAuto(game))
        this.sfx('select')
      },
      start: () => {
        if (enter) {
          this.pop()
          return enter()
        }
        if (domainReady(game, id, screen.tier)) return refuse(this)
        const n = Math.min(screen.n, screen.max())
        const pay = domainPay(this, id, screen.tier, n)
        if (!pay.ok) {
          refuse(
            this,
            t(`Не хватает Энергии гробракса: ещё ${pay.short}.`, `Not enough Exploration Power: ${pay.short} more needed.`),
          )
          return this.openPower(pay.short)
        }
        setDomainPref(game, id, n, screen.tier)
        for (const open of this.screens) this.drop(open)
        close()
        game.startCalyx(id, screen.tier, n)
        this.drainGameEvents()
      },
      quick: () => (game.domainCoupons(id) ? this.openQuickFarm(id, screen.tier) : refuse(this, NO_COUPONS_HERE)),
      leave: () => {
        this.pop()
        if (!fromList && !enter) close()
      },
      draw: (c, top) => {
        screen.n = Math.min(screen.n, screen.max())
        drawDomain(this, c, screen, calyx, top)
      },
      key: (key, code) => {
        if (code === 'KeyP') this.openPower()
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
    this.push(screen)
  },
})

type DomainScreens = typeof domainScreen
declare module '../../../shell/ui.ts' {
  interface UI extends DomainScreens {}
}
