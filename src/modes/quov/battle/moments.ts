// Where the run's blessings and curios take part in a battle.
import { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { BlessMoments } from '../../../battle/mode-moments.ts'
import { alive, atkOf, round3 } from '../../../battle/stats.ts'
import type { BattleBuff, BattleUnit } from '../../../battle/unit.ts'
import type { ElementId } from '../../../core/elements.ts'
import { extend, wrap } from '../../../core/extend.ts'
import { TUN, val } from '../tables.ts'
import { CRIT, compile, DECAY, GRIT, type QuovTableEntry } from './table.ts'

type U = BattleUnit

/** What the moments tell. Each tells some of it. */
export type BlessContext = Partial<
  Pick<BlessMoments['hurt'], 'lost' | 'shieldBefore'> &
    Pick<BlessMoments['break'], 'e' | 'dmg'> &
    Pick<BlessMoments['act'], 'kind' | 'hits'> & { u: U; src: U | null; tgt: U; amt: number }
>

const lasting = ({ f, lvl, name }: QuovTableEntry): BattleBuff => ({
  s: f.s ?? 'atkP',
  v: val(f.v ?? 0, lvl),
  turns: 999,
  name,
  cond: f.cond,
  perm: true,
})

/** Puts buffs that last the whole battle in the place of those of the same name. */
function renew(u: U, name: string, stats: readonly (readonly [BattleBuff['s'], number])[]): void {
  u.buffs = u.buffs.filter((buff) => buff.name !== name)
  for (const [s, v] of stats) if (v) u.buffs.push({ s, v: round3(v), turns: 999, name, perm: true })
}

battleFields(() => ({ quovBusy: false }))

const moments = extend(Battle, {
  /** Whether an effect of this name may act on a unit: it does so once for each turn served. */
  quovOnce({ flags }: U, name: string): boolean {
    if (flags[`once_${name}`] === this.round) return false
    flags[`once_${name}`] = this.round
    return true
  },

  addGrit(u: U, n: number): void {
    if (!alive(u)) return
    const grit = Math.min(GRIT.most, (u.flags.grit ?? 0) + n)
    u.flags.grit = grit
    renew(u, GRIT.name, [
      ['atkP', GRIT.each * grit],
      ['defP', GRIT.each * grit],
    ])
  },

  /** Damage past shields, bonuses and everything that answers a blow. Returns what was lost. */
  rawDmg(src: U | null, tgt: U, amount: number, label: string, e: ElementId = 'phys', spare = false): number {
    if (!alive(tgt)) return 0
    const lost = Math.min(Math.max(1, Math.round(amount)), spare ? tgt.hp - 1 : tgt.hp)
    if (lost <= 0) return 0
    tgt.hp -= lost
    this.push({ t: 'dmg', u: tgt, src, v: lost, crit: false, e, hp: tgt.hp, shield: tgt.shield, label, dot: false })
    if (tgt.hp <= 0) this.onZero(tgt, src)
    return lost
  },

  /** The living ally with the highest attack. */
  strongestAlly(): U | null {
    return this.livingAllies.reduce<U | null>((best, u) => (best && atkOf(best) >= atkOf(u) ? best : u), null)
  },
})

wrap(Battle, 'quovCompile', () => compile)

wrap(
  Battle,
  'quovFoe',
  (previous) =>
    function (foe) {
      previous.call(this, foe)
      for (const entry of this.quov?.foe ?? []) foe.buffs.push(lasting(entry))
    },
)

wrap(
  Battle,
  'quovStart',
  (previous) =>
    function () {
      previous.call(this)
      for (const u of this.allies) for (const entry of this.quov?.stats ?? []) u.buffs.push(lasting(entry))
      this.bless('start', {})
    },
)

wrap(
  Battle,
  'quovTick',
  (previous) =>
    function () {
      previous.call(this)
      const res = this.quov?.res
      if (res?.on) res.energy = Math.min(res.max, res.energy + TUN.resPerAction)
    },
)

wrap(
  Battle,
  'quovEcho',
  (previous) =>
    function (foe) {
      const echoes = this.quov?.on.foeTurn ?? []
      return echoes.reduce((sum, { f, lvl }) => sum + val(f.m ?? 0, lvl), previous.call(this, foe))
    },
)

wrap(
  Battle,
  'quovThaw',
  (previous) =>
    function (u) {
      previous.call(this, u)
      const { dissoc } = u.flags
      if (!dissoc) return
      u.flags.dissoc = undefined
      const { boss, elite } = u.data
      const share = boss ? DECAY.boss : elite ? DECAY.elite : DECAY.other
      this.hit(dissoc.src, u, 0, { fixed: u.maxHp * share * (1 + dissoc.bonus), e: 'ice', isDot: true, label: 'Распад' })
    },
)

wrap(
  Battle,
  'quovSurvive',
  (previous) =>
    function (u) {
      if (previous.call(this, u)) return true
      const { quov } = this
      if (!quov?.survive || quov.survived) return false
      quov.survived = true
      u.hp = Math.max(1, Math.round(u.maxHp * val(quov.survive.f.hp ?? 0, quov.survive.lvl)))
      this.push({ t: 'revive', u, hp: u.hp, text: 'Отражение!' })
      return true
    },
)

wrap(
  Battle,
  'quovLow',
  (previous) =>
    function (u) {
      previous.call(this, u)
      // While other effects act, nothing would come of it: the next blow tells.
      if (!this.quov || this.quovBusy || u.side !== 'ally' || !alive(u) || u.flags.lowSeen || u.hp >= 0.5 * u.maxHp) return
      u.flags.lowSeen = true
      this.bless('low', { u })
    },
)

wrap(
  Battle,
  'addCritBoost',
  (previous) =>
    function (u, n, most) {
      previous.call(this, u, n, most)
      if (!alive(u)) return
      const had = u.flags.cb ?? 0
      // A source with a lower limit takes nothing away.
      const cb = Math.max(had, Math.min(most || CRIT.most, had + n))
      u.flags.cb = cb
      renew(u, CRIT.name, [
        ['critR', CRIT.rate * cb],
        ['critD', CRIT.dmg * cb],
      ])
    },
)

wrap(
  Battle,
  'clearCritBoost',
  (previous) =>
    function () {
      previous.call(this)
      for (const u of this.allies) {
        if (!u.flags.cb) continue
        u.flags.cb = 0
        renew(u, CRIT.name, [])
      }
    },
)

wrap(
  Battle,
  'bless',
  (previous) =>
    function (...told) {
      previous.apply(this, told)
      const [moment, ctx] = told
      const entries = this.quov?.on[moment]
      // What effects cause themselves calls up no others.
      if (!entries || this.quovBusy) return
      this.quovBusy = true
      try {
        for (const entry of entries) this.blessFx(entry, ctx)
      } finally {
        this.quovBusy = false
      }
    },
)

type Moments = typeof moments
declare module '../../../battle/battle.ts' {
  interface Battle extends Moments {}
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** An effect of the run is at work. */
    quovBusy: boolean
  }
}
declare module '../../../battle/mode-moments.ts' {
  interface BlessMoments {
    start: object
    /** An ally has fallen below half of its health, for the first time in this battle. */
    low: { u: BattleUnit }
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** The ally has been below half of its health. */
    lowSeen?: boolean
    grit?: number
    /** Steps of crit boost. */
    cb?: number
    /** The frozen foe loses health when it thaws. */
    dissoc?: { src: BattleUnit; bonus: number }
    /** Attacks since the last that could freeze the foe. */
    quovHits?: number
    /** Healing that waits to strike. */
    dew?: number
    vine?: number
    /** The turn in which an effect last acted for the unit. */
    [once: `once_${string}`]: number | undefined
  }
}
