// Klehogyth: his spirit has a turn of its own, which comes sooner and strikes more often with every move of the general.
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, techniques } from '../../../battle/kit.ts'
import { alive, coneP } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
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

function summonLord(battle: Battle, owner: BattleUnit): void {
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
  if (hits.length) battle.tell('followed', owner, hits)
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

kit('klehogyth', {
  // Once a battle: a general who gets up again fights without his spirit.
  start(battle, u) {
    if (!alive(u)) return
    if (battle.hasBonus(u, 'a4')) battle.gainEnergy(u, TUNING.klEnergy)
    summonLord(battle, u)
  },

  acted(_battle, u, kind) {
    if ((kind === 'skill' || kind === 'ult') && coneP(u, 'dawn', 3)) u.flags.somnus = true
  },

  act(battle, u, kind, { all }) {
    if (kind === 'ult' && battle.hasBonus(u, 'a6')) for (const foe of all) battle.delay(foe, 0.1)
  },

  dmg: (_battle, _u, _foe, o) => o.lordSleep ?? 0,
  critD: (_battle, _u, _foe, o) => o.lordCrit ?? 0,
  lordAdj: (battle, u) => (battle.eidOn(u, 1) ? 0.2 : 0),

  lordHit(battle, u, foe) {
    if (battle.eidOn(u, 4)) battle.delay(foe, 0.02)
  },

  lordDone(battle, u, foes) {
    if (battle.eidOn(u, 2)) battle.advance(u, 0.2)
    if (battle.eidOn(u, 6)) for (const foe of foes) battle.addBuff(foe, { debuff: true, ...gift(u, 6, 'vuln', 0.2, 2) })
  },
})

effects({
  lordHits(battle, { v }) {
    const u = battle.ally('klehogyth')
    if (u) lordHits(battle, u, Number(v))
  },
})

techniques({ klehogythTech: (battle, src) => lordHits(battle, src, TUNING.klTechHits) })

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
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** The spirit gains `v` strikes. */
    lordHits: true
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
