// Zantruvel, the spirit of Klehogyth: he has a turn of his own, with as many strikes as the general has earned.
import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { kit } from '../../../battle/kit.ts'
import { alive, coneP } from '../../../battle/stats.ts'
import { bonusAttack } from '../../../battle/turns/after.ts'
import { type BattleUnit, makeSummon } from '../../../battle/unit.ts'
import { plural } from '../../../core/plural.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { LORD } from '../titles.ts'

const numbers = tuning({
  /** Strikes of a turn: after a reset, at most. */
  klBase: 3,
  klMax: 10,
  /** The spirit's speed, and what each further strike adds to it. */
  klSpd: 60,
  klSpdStep: 10,
  /** A strike, and the share of it that the neighbours take. */
  klHit: 0.66,
  klAdj: 0.25,
  klTechHits: 3,
  klCritD: 0.25,
  klEnergy: 15,
})

/** From so many strikes on they crit harder. */
const LONG = 6

export function summonLord(battle: Battle, owner: BattleUnit): void {
  const { klBase: hits, klSpd } = TUNING
  const u = makeSummon('lord', owner, klSpd, {
    name: LORD,
    elem: 'elec',
    av: TUNING.avBase / klSpd,
    flags: { hits },
  })
  battle.summons.push(u)
  battle.push({ t: 'lord', u, owner, on: true, hits })
}

function lordReset(battle: Battle, u: BattleUnit): void {
  u.flags.hits = TUNING.klBase
  u.base.spd = TUNING.klSpd
  u.av = TUNING.avBase / TUNING.klSpd
  battle.push({ t: 'lord', u, owner: u.owner, hits: TUNING.klBase })
}

function lordTurn(battle: Battle, u: BattleUnit): void {
  const { owner } = u
  if (!alive(owner)) return void battle.ask('ownerDown', u)
  if (owner.frozen || owner.stun || owner.flags.collapse || owner.swallowed) {
    battle.push({ t: 'status', u: owner, text: 'Зантрувел ждёт генерала' })
    u.av = TUNING.avBase / u.base.spd
    return
  }
  const count = u.flags.hits ?? TUNING.klBase
  battle.beginAction(u, 'summon')
  battle.push({ t: 'act', u, name: `Зантрувел × ${count}`, kind: 'summon', hits: count })
  const hits = salvo(battle, owner, count)
  if (hits.length) bonusAttack(battle, owner, hits)
  battle.tell('lordDone', owner, hits)
  battle.endAction()
  battle.cleanup()
  if (!battle.over) lordReset(battle, u)
}

export function lordOf(battle: Battle, hero: BattleUnit): BattleUnit | undefined {
  return battle.summons.find((u) => u.id === 'lord' && u.owner === hero && alive(u))
}

/** More strikes, and the same way to go at a higher speed. */
export function lordHits(battle: Battle, owner: BattleUnit, n: number): void {
  const u = lordOf(battle, owner)
  if (!u) return
  const hits = Math.min(TUNING.klMax, (u.flags.hits ?? 0) + n)
  const spd = TUNING.klSpd + TUNING.klSpdStep * (hits - TUNING.klBase)
  u.av *= u.base.spd / spd
  u.base.spd = spd
  u.flags.hits = hits
  battle.push({ t: 'lord', u, owner, hits })
  const strikes = plural(hits, 'удар', 'удара', 'ударов') // no English: it has one together with the number
  battle.push({ t: 'status', u: owner, text: `Зантрувел: ${hits} ${strikes}` })
  battle.push(battle.orderSnap(battle.current))
}

/** The strikes of one turn. Returns those that they were aimed at. */
function salvo(battle: Battle, owner: BattleUnit, count: number): BattleUnit[] {
  const lordCrit = count >= LONG && battle.hasBonus(owner, 'a2') ? TUNING.klCritD : 0
  const lordSleep = owner.flags.somnus ? coneP(owner, 'dawn', 3) : 0
  owner.flags.somnus = false
  const o: HitOptions = { e: 'elec', kind: 'follow', tough: 5, label: LORD, lordCrit, lordSleep }
  const m = TUNING.klHit * battle.traceTalent(owner)
  const splash = TUNING.klAdj + battle.sum('lordAdj', owner)
  const targets = new Set<BattleUnit>()
  for (let i = 0; i < count && !battle.over; i++) {
    const foes = battle.living
    if (!foes.length) break
    const foe = battle.rng.pick(foes)
    targets.add(foe)
    battle.hit(owner, foe, m, o)
    for (const other of battle.adjacent(foes, foe)) battle.hit(owner, other, m * splash, { ...o, tough: 0 })
    if (alive(foe)) battle.tell('lordHit', owner, foe)
  }
  return [...targets]
}

kit('lord', {
  summonTurn(battle, u) {
    lordTurn(battle, u)
    return true
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Of the spirit: the strikes of its next turn. */
    hits?: number
    /** His cone strengthens that turn. */
    somnus?: boolean
  }
}
declare module '../../../battle/hit-options.ts' {
  interface HitOptions {
    /** Of the spirit's strikes: added to the crit damage, to the damage bonus. */
    lordCrit?: number
    lordSleep?: number
  }
}
declare module '../../../battle/events.ts' {
  interface ActMarks {
    /** Strikes of the spirit's turn. */
    hits?: number
  }
  interface BattleEvents {
    /** The spirit comes or goes (`on`), or its count changes. */
    lord: { u: BattleUnit; owner: BattleUnit | null; on?: boolean; hits?: number }
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own, of the spirit's owner: added to the neighbours' share; a foe has outlived a strike; the turn is over. */
    lordAdj(): number
    lordHit(foe: BattleUnit): void
    lordDone(foes: readonly BattleUnit[]): void
  }
}
