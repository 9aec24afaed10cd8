// A golem that has to be opened: a barrier that only a goddess bursts, legs that only a great blast breaks, and a core to steal.
import { TUNING, tuning } from '../../core/tuning.ts'
import { grantEnemyReward } from '../abilities/defeat.ts'
import type { Battle } from '../battle.ts'
import type { HitOptions } from '../hit-options.ts'
import { always } from '../moments.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'

/** The name of a golem's phase, what helps, and a colour. */
export type ShellText = readonly [title: string, hint: string, col: string]

const numbers = tuning({ protoLegs: 0.35, protoCore: 4 })

/** What is left of a hit on a golem. The hit may lose its toughness damage too. */
function protoGuard(battle: Battle, src: BattleUnit, foe: BattleUnit, amount: number, o: HitOptions): number {
  const { flags } = foe
  if (!flags.protoInit) Object.assign(flags, { protoInit: true, barrier: true, legs: true })
  if (flags.barrier) {
    if (battle.ask('burstsBarrier', src, o)) {
      flags.barrier = false
      battle.push({ t: 'status', u: foe, text: 'Барьер разрушен!' })
      battle.push({ t: 'text', text: `${src.name}: заклинание лопнуло вместе с барьером!` })
      return amount
    }
    o.tough = 0
    if (flags.barrierMsg !== battle.actN) battle.push({ t: 'status', u: foe, text: 'Барьер' })
    flags.barrierMsg = battle.actN
    return 0
  }
  if (!flags.legs) return amount
  if (battle.ask('breaksLegs', src, o)) {
    flags.legs = false
    flags.coreT = TUNING.protoCore
    battle.push({ t: 'status', u: foe, text: 'Ноги сломаны!' })
    battle.push({ t: 'text', text: 'Голем сел. Ядро открыто, его можно украсть!' })
    return amount
  }
  return Math.max(1, Math.round(amount * TUNING.protoLegs))
}

/** What the shell of a golem will leave of a hit. */
function shellLeaves(battle: Battle, src: BattleUnit, { flags }: BattleUnit, amount: number, o: HitOptions): number {
  if (!flags.protoInit || flags.barrier) return battle.ask('burstsBarrier', src, o) ? amount : 0
  return flags.legs && !battle.ask('breaksLegs', src, o) ? Math.round(amount * TUNING.protoLegs) : amount
}

/** Whether nothing guards the core of a golem any more. */
export function coreOpen(foe: BattleUnit): boolean {
  const { data, flags } = foe
  return !!data.proto && alive(foe) && !!flags.protoInit && !flags.barrier && !flags.legs && !flags.coreStolen
}

/** Takes the open core out, which ends the golem. */
export function protoCore(battle: Battle, actor: BattleUnit, foe: BattleUnit): boolean {
  if (!coreOpen(foe)) return false
  foe.flags.coreStolen = true
  if (battle.ask('outlivesTheft', foe, actor)) return false
  foe.hp = 0
  foe.dead = true
  battle.push({ t: 'status', u: foe, text: 'Кража ядра!' })
  battle.push({ t: 'text', text: `${actor.name} уносит ядро голема!` })
  grantEnemyReward(battle, foe, 1)
  battle.push({ t: 'kill', u: foe })
  battle.cleanup()
  return true
}

always({
  armour(battle, foe, src, amount, o) {
    if (!foe.data.proto) return undefined
    const through = battle.ask('shellLets', foe, amount)
    if (through !== undefined) return { amount: through, o }
    const own = { ...o }
    return { amount: protoGuard(battle, src, foe, amount, own), o: own }
  },

  foresee(battle, _u, draft) {
    const { row, add } = draft
    draft.add = (src, foe, m, o) => {
      if (!foe.data.proto) return add(src, foe, m, o)
      const leaves = (amount: number) => battle.ask('shellLets', foe, amount) ?? shellLeaves(battle, src, foe, amount, o)
      const struck = row(foe)
      const { lo, hi, breakV } = struck
      add(src, foe, m, leaves(99) ? o : { ...o, tough: 0 })
      struck.lo = lo + leaves(struck.lo - lo)
      struck.hi = hi + leaves(struck.hi - hi)
      if (!breakV) struck.breakV = leaves(struck.breakV)
    }
  },

  /** The open core heats up until it strikes by itself. */
  ownMove(battle, { data, flags }) {
    if (!data.proto || !flags.protoInit || flags.barrier || flags.legs) return undefined
    flags.coreT = (flags.coreT ?? TUNING.protoCore) - 1
    if (flags.coreT === 1) battle.push({ t: 'text', text: 'Ядро голема раскаляется! Его ещё можно украсть.', warn: true })
    if (flags.coreT > 0) return undefined
    flags.coreT = TUNING.protoCore
    return data.skills.find(({ core }) => core)
  },
})

type Numbers = typeof numbers
declare module '../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../unit.ts' {
  interface UnitFlags {
    /** The shell: whether it was raised, what of it stands, and turns until the core strikes. */
    protoInit?: boolean
    barrier?: boolean
    legs?: boolean
    coreT?: number
    /** Action in which the barrier was last shown. */
    barrierMsg?: number
    coreStolen?: boolean
  }
}
declare module '../moments.ts' {
  interface OwnMoments {
    /** own: whether this hit bursts a golem's barrier, breaks its legs. */
    burstsBarrier(o: HitOptions): boolean
    breaksLegs(o: HitOptions): boolean
    /** How a golem differs in some fights: what its shell lets through; whether it goes on without its core; what is told of it. */
    shellLets(amount: number): number
    outlivesTheft(thief: BattleUnit): boolean
    shellTold(usual: ShellText): ShellText | undefined
  }
}
