// Runs that fuel coupons finish at once, and how many coupons a player can hold.
import { CALYX_TIERS, calyxOf, guideCalyxKind } from '../../../../core/content/calyx.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { MAIL } from '../../../../core/content/mail.ts'
import { extend, wrap } from '../../../../core/extend.ts'
import { enemyExp } from '../../../../core/growth.ts'
import { t } from '../../../../core/language.ts'
import { Game } from '../../../../world/game.ts'
import { guideTarget } from '../../../../world/guide/chosen.ts'
import { targetNeeds } from '../../../../world/guide/target.ts'
import { addGrobraxExp } from '../../../../world/rewards/experience.ts'
import { takeAway } from '../../../../world/rewards/give.ts'
import { powerSync } from '../../../../world/rewards/stamina.ts'
import { domainReady, powerShort } from './entry.ts'
import { type InvDelta, invDelta, invSnap } from './gains.ts'
import { COUPON_POWER, DOMAIN_QUICK_MAX, FUELV_MAX, QUICK, WAVE_FOES } from './limits.ts'

/**
 * Reasons that hold whatever number of runs is asked for. `quickFarm` adds those that depend on
 * the number or on what the player holds.
 */
export type QuickRefusal = 'kind' | 'closed' | 'tier' | 'place'

export interface QuickOptions {
  /** False goes on when the guide's target has enough. */
  target?: boolean
}

export interface QuickFarmDone {
  ok: true
  runs: number
  /** Runs asked for. */
  n: number
  /**
   * Runs asked for but not fought because the target had enough; 0 when `stopped` is null.
   */
  left: number
  stopped: 'target' | null
  delta: InvDelta
  spent: { power: number; fuelv: number }
  exp: number
}

export type QuickFarmResult =
  QuickFarmDone | { ok: false; why: QuickRefusal | 'count' | 'fuelv' } | { ok: false; why: 'power'; short: number }

// The title and paragraphs double as keys of the English dictionary in `letter.en.ts`.
MAIL.push({
  id: 'fuelv_gift',
  from: 'Хидрескан',
  title: 'Топливные купоны',
  need: 'express_intro',
  give: { items: { fuelv: 100 } },
  text: [
    'Хидрескан заметил, что пассажир бьёт одних и тех же врагов по кругу. Хидрескан посылает купоны: с ними материалы выдают сразу, без боя.',
    'Один купон идёт за каждые 10 энергии. Энергию пассажир всё равно платит: чудес на транспорте не бывает.',
    'Чашелист берёт один купон, Паговай три. Гробро и Фахат купонов не принимают, туда только лично.',
    'Больше тысячи хранить нельзя. Это топливо, а вагон деревянный.',
  ],
})

const couponsHeld = (game: Game): number => game.state.inv.items.fuelv ?? 0

/** The account's experience that a fought run would bring on average. */
function domainExp(id: string, tier: number): number {
  // An unknown id has neither a boss nor a pool and ends up at 0.
  const { boss, adds = [], pool = [] } = calyxOf(id) ?? {}
  const { lvl } = CALYX_TIERS[tier]
  const sum = (foes: readonly string[], level: number): number =>
    foes.reduce((exp, foe) => exp + (ENEMIES[foe] ? enemyExp(level, ENEMIES[foe].exp) : 0), 0)
  // The boss counts at two levels above the tier, its companions at the tier's own level.
  if (boss) return sum([boss], lvl + 2) + sum(adds, lvl)
  // The average foe of the pool times the three foes of a wave: four foes worth 50 together give
  // 12.5 × 3, rounded to 38. An empty pool returns 0 before the division.
  return pool.length && Math.round((sum(pool, lvl) / pool.length) * WAVE_FOES)
}

/** What the guide's target still needs of this domain. */
export function targetRowNeeds(game: Game, id: string): { id: string }[] {
  const target = guideTarget(game)
  return (target && targetNeeds(game, target).filter(({ row }) => row?.id === id)) || []
}

export function quickMax(game: Game, id: string, tier: number): number {
  // A refusal covers the kinds that take no coupons, so the division by `domainCoupons` below
  // can't meet a zero.
  if (game.quickWhy(id, tier)) return 0
  const byPower = powerSync(game).power / calyxOf(id)!.cost
  // The scarcest of three limits, rounded down. With 75 power at 10 a run and 6 coupons at 1 a
  // run, it is the least of 10, 7.5 and 6.
  return Math.floor(Math.min(DOMAIN_QUICK_MAX, byPower, couponsHeld(game) / domainCoupons(id)))
}

/** Never draws on the reserve. */
export function quickFarm(game: Game, id: string, tier: number, asked: number, { target }: QuickOptions = {}): QuickFarmResult {
  // Every check comes before the first coupon is taken, so a refusal leaves the coupons and the
  // inventory untouched.
  const why = game.quickWhy(id, tier)
  if (why) return { ok: false, why }
  const n = Math.trunc(asked)
  // Written as a negation so that NaN is refused too; 2.9 has become 2 by now.
  if (!(n > 0 && n <= DOMAIN_QUICK_MAX)) return { ok: false, why: 'count' }
  const { cost } = calyxOf(id)!
  const short = powerShort(game, cost * n)
  if (short) return { ok: false, why: 'power', short }
  const fuelv = domainCoupons(id)
  if (couponsHeld(game) < fuelv * n) return { ok: false, why: 'fuelv' }

  const before = invSnap(game)
  // Decided once, before the first run. If the target needs nothing here from the start, all the
  // runs asked for go ahead.
  const watched = target !== false && targetRowNeeds(game, id).length > 0
  // Kept apart because `InvDelta` doesn't measure account experience; the result multiplies it by
  // the runs made.
  const exp = domainExp(id, tier)
  let runs = 0
  // At least one run is made, and the target is looked at again after each. Asked for 6 runs at
  // 1500 credits each with 6000 missing, it stops after the fourth.
  do {
    takeAway(game, { items: { fuelv } })
    game.calyxReward({ id, tier, cost })
    addGrobraxExp(game, exp)
  } while (++runs < n && (!watched || targetRowNeeds(game, id).length))
  game.emit({ t: 'autosave' })
  return {
    ok: true,
    runs,
    n,
    left: n - runs,
    stopped: runs < n ? 'target' : null,
    delta: invDelta(game, before),
    spent: { power: cost * runs, fuelv: fuelv * runs },
    exp: exp * runs,
  }
}

/** Coupons for one quick run; 0 where there are none such. */
export function domainCoupons(id: string): number {
  const calyx = calyxOf(id)
  // Part of a coupon counts as a whole one: a cost of 10 takes 1, 25 takes 3 and 30 takes 3.
  return calyx && QUICK.includes(guideCalyxKind(calyx)) ? Math.ceil(calyx.cost / COUPON_POWER) : 0
}

/**
 * Kept in a constant for its type, which the declaration at the end merges into `Game`.
 */
const quickRuns = extend(Game, {
  quickWhy(id: string, tier: number): QuickRefusal | null {
    // Comes first, so an unknown id is refused as 'kind' and not as 'closed'.
    if (!domainCoupons(id)) return 'kind'
    // The simulator opens its list from a script, which waits meanwhile. So does a lost fight of the story, and a party that can't
    // grow would be stuck in it.
    const atSimulator = this.pending?.type === 'ui' && this.pending.ui === 'calyx'
    const busy = this.state.quov || this.battle || (this.script && !atSimulator && !this.battleCtx?.lost)
    return domainReady(this, id, tier) ?? (busy ? 'place' : null)
  },
})

wrap(
  Game,
  'give',
  (previous) =>
    function (pack) {
      // Not below 0, even if the player already holds more than the limit.
      const room = Math.max(0, FUELV_MAX - couponsHeld(this))
      if (!pack?.items?.fuelv || pack.items.fuelv <= room) return previous.call(this, pack)
      // A copy, so the caller's pack stays as it was. With 980 held, a gift of 50 becomes 20; at
      // 1000 the coupons drop out and the rest of the pack is still given.
      const items: Record<string, number> = { ...pack.items, fuelv: room }
      if (!room) delete items.fuelv
      return [
        ...previous.call(this, { ...pack, items }),
        t(
          `Топливный купон: предел ${FUELV_MAX}, лишнее не поместилось`,
          `Fuel Vouchers: the limit is ${FUELV_MAX}, the rest did not fit`,
        ),
      ]
    },
)

type QuickRuns = typeof quickRuns
declare module '../../../../world/game.ts' {
  interface Game extends QuickRuns {}
}
