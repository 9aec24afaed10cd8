// A visit of a domain: its foes and its price.
import { CALYX_TIERS, type CalyxDef, calyxOf } from '../../../core/content/calyx.ts'
import { ENEMIES } from '../../../core/content/foes.ts'
import type { UI } from '../../../shell/ui.ts'
import type { DomainFoe, DomainPay } from './domain-screen.ts'
import { domainFree, powerAuto, powerShort } from './rules/entry.ts'

const FOES_MAX = 5

export function domainFoes({ waves, boss, adds = [], elite = [], pool = [] }: CalyxDef, tier: number): DomainFoe[] {
  const { lvl } = CALYX_TIERS[tier]
  const ids = new Set(waves?.flat() ?? (boss ? [boss, ...adds] : [...elite, ...pool]))
  const describe = (id: string): DomainFoe => {
    const d = ENEMIES[id]
    const leads = waves ? d.boss : id === boss
    const tag = leads || d.boss ? 'boss' : d.elite || elite.includes(id) ? 'elite' : ''
    return { id, d, lv: leads ? lvl + 2 : lvl, tag }
  }
  return [...ids]
    .filter((id) => ENEMIES[id])
    .slice(0, FOES_MAX)
    .map(describe)
}

/** How a visit of `n` runs would be paid. */
export function domainPay(ui: UI, id: string, _tier: number, n: number): DomainPay {
  const game = ui.game!
  if (domainFree(game, id)) return { ok: true, need: 0, take: 0, free: true }
  const need = calyxOf(id)!.cost * n
  const short = powerShort(game, need)
  return !short || (powerAuto(game) && game.state.powerRes >= short)
    ? { ok: true, need, take: short }
    : { ok: false, need, short }
}
