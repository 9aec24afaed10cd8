// Rebozhyx: Consecration for the party, a zone in which every attack strikes again, and an answer to her friends' ultimates.
import './row.ts'
import './cone.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import { dropHp } from '../../../battle/abilities/statuses.ts'
import type { Battle } from '../../../battle/battle.ts'
import { battleFields } from '../../../battle/fields.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive } from '../../../battle/stats.ts'
import { gift, giftName, setBuff } from '../../../battle/trace-tools.ts'
import { traceAb } from '../../../battle/traces.ts'
import { outOfTurn } from '../../../battle/turns/after.ts'
import { type BattleUnit, makeBuff } from '../../../battle/unit.ts'
import type { AbilityEffect } from '../../../core/content/abilities.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { lab } from '../tools.ts'

const numbers = tuning({
  rzNumTurns: 3,
  rzZoneTurns: 2,
  rzFollowHp: 0.18,
  rzFollowEnergy: 5,
  rzLamb: 0.72,
  rzLambMax: 3,
  rzLambTurns: 3,
  rzHpShare: 0.09,
  rzStartEnergy: 30,
  rzAllyEnergy: 1.5,
  rzE1True: 0.24,
  rzE2Add: 1.2,
  rzE4Def: 0.18,
  rzE6Bonus: 7.29,
})

const CONSECRATION = 'Освящение'
const ZONE = 'Зона'
const TRUE_DMG = 'Истинный урон'
const BUSY = 'У Ребожикс столько дел'

battleFields(() => ({ rebozhyxKeeper: null, rebozhyxSerial: 0, rebozhyxDealt: 0 }))

const globeOf = (tr: BattleUnit) => tr.buffs.find(({ name }) => name === giftName(tr, 'a4'))

/** The health that her zone brings her. */
function globeHp(battle: Battle, tr: BattleUnit): number {
  if (!battle.hasBonus(tr, 'a4')) return 0
  return Math.round(TUNING.rzHpShare * battle.livingAllies.reduce((sum, { maxHp }) => sum + maxHp, 0))
}

function rebozhyxTeam(battle: Battle): BattleUnit[] {
  return [...battle.allies, ...battle.summons]
}

/** Gives Consecration to everybody who is there now, or takes it from all. */
function rebozhyxNumSync(battle: Battle, tr: BattleUnit): void {
  const { rebozhyxNum, rebozhyxNumV = 0 } = tr.flags
  const on = alive(tr) && !!rebozhyxNum
  for (const u of rebozhyxTeam(battle)) {
    setBuff(u, CONSECRATION, 'resPen', on ? rebozhyxNumV : 0)
    setBuff(u, CONSECRATION, 'defIgnore', on && battle.eidOn(tr, 4) ? TUNING.rzE4Def : 0)
  }
}

/** Takes back the health that came with the zone. */
function rebozhyxGlassOff(battle: Battle, tr: BattleUnit): void {
  const globe = globeOf(tr)
  if (!globe) return
  dropHp(battle, tr, globe)
  tr.buffs = tr.buffs.filter((buff) => buff !== globe)
}

/** An attack of `u` has dealt `total` to these foes. */
function rebozhyxAttacked(battle: Battle, tr: BattleUnit, u: BattleUnit, hits: readonly BattleUnit[], total: number): void {
  if (!hits.length) return
  if (u !== tr && battle.hasBonus(tr, 'a6')) battle.gainEnergy(tr, TUNING.rzAllyEnergy * hits.length)
  if (!rebozhyxZoneOn(tr)) return
  const [healthiest] = hits.filter(alive).sort((a, b) => b.hp - a.hp)
  if (healthiest) rebozhyxZoneAdd(battle, tr, healthiest, hits.length, total)
}

function rebozhyxZoneAdd(battle: Battle, tr: BattleUnit, foe: BattleUnit, n: number, total: number): void {
  const more = battle.eidOn(tr, 2)
  const hpM = (tr.flags.rebozhyxAdd ?? 0) * (more ? TUNING.rzE2Add : 1)
  const { acting } = battle
  battle.acting = tr
  for (let left = more ? n + 1 : n; left > 0; left--) battle.hit(tr, foe, 0, { hpM, kind: 'add', label: ZONE })
  if (total > 0 && battle.eidOn(tr, 1)) battle.hit(tr, foe, 0, { raw: total * TUNING.rzE1True, kind: 'add', label: TRUE_DMG })
  battle.acting = acting
}

export function rebozhyxNumOn(battle: Battle, tr: BattleUnit, v: number): void {
  tr.flags.rebozhyxNum = TUNING.rzNumTurns
  tr.flags.rebozhyxNumV = v
  rebozhyxNumSync(battle, tr)
  battle.push({ t: 'status', u: tr, text: CONSECRATION })
}

export function rebozhyxZoneOpen(battle: Battle, tr: BattleUnit, { vuln, add }: AbilityEffect): void {
  rebozhyxGlassOff(battle, tr)
  battle.rebozhyxKeeper = tr
  Object.assign(tr.flags, {
    rebozhyxZone: TUNING.rzZoneTurns,
    rebozhyxVuln: vuln,
    rebozhyxAdd: add,
    rebozhyxUsed: new Set(),
  })
  const hpAdd = globeHp(battle, tr)
  if (hpAdd) {
    tr.maxHp += hpAdd
    tr.hp += hpAdd
    tr.buffs.push(makeBuff({ perm: true, hpAdd, ...gift(tr, 'a4', 'survival', 0, 999) }))
    battle.push({ t: 'heal', u: tr, v: hpAdd, hp: tr.hp })
  }
  battle.push({ t: 'status', u: tr, text: ZONE })
}

export function rebozhyxFollow(battle: Battle, tr: BattleUnit): void {
  const foes = battle.living
  if (battle.over || !alive(tr) || !foes.length) return
  const hpM = TUNING.rzFollowHp * battle.traceTalent(tr)
  const extraBonus = battle.eidOn(tr, 6) ? TUNING.rzE6Bonus : 0
  outOfTurn(battle, tr, { name: BUSY, fid: 'busy' }, () => {
    for (const foe of foes) battle.hit(tr, foe, 0, { hpM, kind: 'follow', tough: 5, label: BUSY, extraBonus })
    battle.gainEnergy(tr, TUNING.rzFollowEnergy)
    if (battle.hasBonus(tr, 'a2')) feedLamb(battle, tr)
    return foes
  })
}

export const rebozhyxZoneOn = (tr: BattleUnit | null | undefined): boolean => alive(tr) && !!tr.flags.rebozhyxZone

function feedLamb(battle: Battle, tr: BattleUnit): void {
  const { flags, buffs } = tr
  const had = buffs.some(({ name }) => name === giftName(tr, 'a2')) ? (flags.rzLamb ?? 0) : 0
  flags.rzLamb = Math.min(TUNING.rzLambMax, had + 1)
  battle.addBuff(tr, gift(tr, 'a2', 'dmgP', TUNING.rzLamb * flags.rzLamb, TUNING.rzLambTurns), true)
}

/** An action of the party is over: her own one, or a friend's. */
function answer(battle: Battle, tr: BattleUnit, actor: BattleUnit, kind: ActionKind, hits: readonly BattleUnit[]): void {
  const total = battle.rebozhyxSerial === battle.actSerial ? battle.rebozhyxDealt : 0
  if (kind !== 'contact') rebozhyxAttacked(battle, tr, actor, hits, total)
}

kit('rebozhyx', {
  start(battle, tr) {
    battle.rebozhyxKeeper = tr
    if (alive(tr) && battle.hasBonus(tr, 'a6')) battle.gainEnergy(tr, TUNING.rzStartEnergy)
  },

  turn(battle, tr) {
    const { flags } = tr
    if (flags.rebozhyxNum && !--flags.rebozhyxNum) rebozhyxNumSync(battle, tr)
    if (flags.rebozhyxZone && !--flags.rebozhyxZone) rebozhyxGlassOff(battle, tr)
  },

  allyTurn(battle, tr) {
    if (tr.flags.rebozhyxNum) rebozhyxNumSync(battle, tr)
  },

  down(battle, tr) {
    tr.flags.rebozhyxNum = 0
    tr.flags.rebozhyxZone = 0
    rebozhyxNumSync(battle, tr)
    rebozhyxGlassOff(battle, tr)
  },

  /** The hits of an action are answered when it is over, each one of a follow-up at once as well. */
  allyHit(battle, tr, src, foe, { kind }, dealt) {
    if (kind === 'add') return
    battle.rebozhyxDealt = (battle.rebozhyxSerial === battle.actSerial ? battle.rebozhyxDealt : 0) + dealt
    battle.rebozhyxSerial = battle.actSerial
    if (kind === 'follow') rebozhyxAttacked(battle, tr, src, [foe], dealt)
  },

  after: (battle, tr, kind, hits) => answer(battle, tr, tr, kind, hits),
  allyAfter: answer,

  auto: (_battle, u) => ({ skill: (u.flags.rebozhyxNum ?? 0) <= 1, target: u }),
})

effects({
  // Only she counts these down, so they do nothing for a hero who was taught her skill.
  rebozhyxNum(battle, { v }, src) {
    if (src.charId === 'rebozhyx') rebozhyxNumOn(battle, src, Number(v))
  },

  rebozhyxZone: (battle, f, src) => rebozhyxZoneOpen(battle, src, f),
})

previews({
  rebozhyxZone(battle, { vuln }, tr, { change }) {
    change(battle, { rebozhyxKeeper: tr })
    change(tr.flags, { rebozhyxZone: 1, rebozhyxVuln: vuln })
    change(tr, { maxHp: tr.maxHp - (globeOf(tr)?.hpAdd ?? 0) })
    change(tr, { maxHp: tr.maxHp + globeHp(battle, tr) })
  },
})

techniques({
  rebozhyxTech(battle, tr) {
    if (tr.charId === 'rebozhyx') rebozhyxNumOn(battle, tr, Number(traceAb(tr, tr.kit.skill, 'skill').fx[0].v))
  },
})

lab({
  vuln(battle, _src, tgt) {
    const { rebozhyxKeeper: tr } = battle
    return tr && tgt.side === 'enemy' && rebozhyxZoneOn(tr) ? (tr.flags.rebozhyxVuln ?? 0) : 0
  },

  ult(battle, u) {
    const { rebozhyxKeeper: tr } = battle
    if (!alive(tr) || (u === tr ? !battle.eidOn(tr, 6) : tr.flags.rebozhyxUsed?.has(u.key))) return
    if (u !== tr) tr.flags.rebozhyxUsed = new Set(tr.flags.rebozhyxUsed).add(u.key)
    rebozhyxFollow(battle, tr)
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** Consecration: the party's resistance penetration rises by `v`. */
    rebozhyxNum: true
    rebozhyxZone: true
  }
  interface AbilityEffect {
    /** Of the zone: the foes' vulnerability, and a hit of it as a share of the source's max hit points. */
    vuln?: number
    add?: number
  }
}
declare module '../../../battle/hit-options.ts' {
  interface ActionKinds {
    /** A hit that rides on another one's attack. */
    add: true
  }
}
declare module '../../../battle/fields.ts' {
  interface BattleFields {
    /** The party's Rebozhyx, standing or not. */
    rebozhyxKeeper: BattleUnit | null
    /** What the action `rebozhyxSerial` has dealt so far. */
    rebozhyxSerial: number
    rebozhyxDealt: number
  }
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Her turns for which Consecration lasts, and what it gives. */
    rebozhyxNum?: number
    rebozhyxNumV?: number
    /** The same of the zone. */
    rebozhyxZone?: number
    rebozhyxVuln?: number
    rebozhyxAdd?: number
    /** Keys of the allies whose ultimate she has answered since her own. */
    rebozhyxUsed?: Set<string>
    rzLamb?: number
  }
}
