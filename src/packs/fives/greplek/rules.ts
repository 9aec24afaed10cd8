// Greplek: one foe is in his debt, and Dethain, who has a turn of his own, collects.
import './row.ts'
import './row.en.ts'
import './dossier.ts'
import './dossier.en.ts'
import './texts.ts'
import type { Battle } from '../../../battle/battle.ts'
import type { HitOptions } from '../../../battle/hit-options.ts'
import { effects, kit, previews, techniques } from '../../../battle/kit.ts'
import { alive, bsum, coneP, coneSkill } from '../../../battle/stats.ts'
import { gift } from '../../../battle/trace-tools.ts'
import { bonusAttack } from '../../../battle/turns/after.ts'
import { type BattleUnit, makeBuff, makeSummon, type NewBuff } from '../../../battle/unit.ts'
import { inRussian } from '../../../core/english/switch.ts'
import { TUNING, tuning } from '../../../core/tuning.ts'
import { STEEP } from '../curves.ts'
import { DEBT, DETHAIN, WINDFALL } from '../titles.ts'
import { byLevel, fives, OWN } from '../tools.ts'

const numbers = tuning({
  gkSpd: 80,
  gkDethain: 1.5,
  /** What follow-ups gain against the debtor, and the share of a turn by which they hurry Dethain. */
  gkDebt: 0.5,
  gkAdvance: 0.5,
  /** The windfall: added multiplier, crit damage, strikes, and the energy of each. */
  gkWind: 1.5,
  gkWindCritD: 0.25,
  gkWindHits: 2,
  gkStonks: 10,
  gkFireWeak: 0.15,
  gkTech: 60,
})

/** Dethain's numbers: his strike in the skill and in his own turn, the windfall, the debt, resistance ignored. */
export interface DethainNumbers {
  skill: number
  talent: number
  wind: number
  windCrit: number
  debt: number
  pen: number
}

const inDebt = ({ buffs }: BattleUnit): boolean => buffs.some(({ s }) => s === 'debt')

function summonDethain(battle: Battle, owner: BattleUnit): void {
  const { gkSpd, avBase } = TUNING
  const u = makeSummon('dethain', owner, gkSpd, {
    name: DETHAIN,
    elem: 'fire',
    av: avBase / gkSpd,
    flags: { windfall: 0 },
  })
  battle.summons.push(u)
  battle.push({ t: 'dethain', u, owner, on: true, wind: 0 })
}

function dethainHit(battle: Battle, hero: BattleUnit, u: BattleUnit, target: BattleUnit, from: 'skill' | 'talent'): void {
  const left = u.flags.windfall ?? 0
  const { m, o } = strikeOf(battle, hero, u, from)
  const { acting } = battle
  battle.acting = u
  battle.hit(hero, target, m, o)
  battle.acting = acting
  bonusAttack(battle, hero, [target])
  tame(battle, hero, target)
  if (left > 0) {
    u.flags.windfall = left - 1
    if (battle.hasBonus(hero, 'a6')) battle.gainEnergy(hero, TUNING.gkStonks)
    battle.push({ t: 'dethain', u, owner: hero, wind: left - 1 })
  }
  if (!hero.flags.gkTech) return
  hero.flags.gkTech = false
  hero.energy = Math.min(hero.maxEnergy, hero.energy + TUNING.gkTech)
  battle.push({ t: 'status', u: hero, text: `Энергия +${TUNING.gkTech}` })
}

function dethainK(battle: Battle, hero: BattleUnit): DethainNumbers {
  const { gkDethain, gkWind: wind, gkWindCritD: windCrit, gkDebt: debt } = TUNING
  return { skill: gkDethain, talent: gkDethain, wind, windCrit, debt, pen: 0, ...battle.ask('dethainK', hero) }
}

export function dethainOf(battle: Battle, hero?: BattleUnit): BattleUnit | undefined {
  return hero && battle.summons.find((u) => u.id === 'dethain' && u.owner === hero && alive(u))
}

export function setDebt(battle: Battle, hero: BattleUnit, target: BattleUnit): void {
  if (!alive(target)) return
  for (const foe of battle.enemies) if (foe !== target) foe.buffs = foe.buffs.filter(({ s }) => s !== 'debt' && s !== 'execCrit')
  battle.addBuff(target, debtOf(battle, hero))
}

function dethainTurn(battle: Battle, u: BattleUnit): void {
  const { owner } = u
  if (!alive(owner)) return void battle.ask('ownerDown', u)
  const target = findDebtor(battle, owner)
  u.av = TUNING.avBase / u.base.spd
  if (!target) return
  battle.beginAction(u, 'summon')
  battle.push({ t: 'act', u, name: u.flags.windfall ? 'Детайн: Поразительный рост' : DETHAIN, kind: 'summon', fid: 'dethain' })
  battle.tell('dethainTurn', owner)
  dethainHit(battle, owner, u, target, 'talent')
  battle.tell('dethainDone', owner)
  battle.endAction()
  battle.cleanup()
}

export function debtor(battle: Battle): BattleUnit | undefined {
  return battle.enemies.find((foe) => alive(foe) && inDebt(foe))
}

const debtOf = (battle: Battle, hero: BattleUnit): NewBuff => ({
  ...{ s: 'debt', v: dethainK(battle, hero).debt, turns: 999, name: DEBT, debuff: true, src: hero },
})

/** The debtor. Where there is none, any foe becomes one. */
function findDebtor(battle: Battle, hero: BattleUnit): BattleUnit | undefined {
  const known = debtor(battle)
  if (known || !battle.living.length) return known
  const foe = battle.rng.pick(battle.living)
  setDebt(battle, hero, foe)
  return foe
}

function strikeOf(battle: Battle, hero: BattleUnit, u: BattleUnit, from: 'skill' | 'talent'): { m: number; o: HitOptions } {
  const k = dethainK(battle, hero)
  const [more, windCrit] = u.flags.windfall ? [k.wind, k.windCrit] : [0, 0]
  return {
    m: k[from] + more,
    o: { e: 'fire', kind: 'follow', tough: 20, label: DETHAIN, dethain: true, windCrit, resPen: k.pen },
  }
}

const shotOf = (battle: Battle, hero: BattleUnit): HitOptions => ({
  e: 'fire',
  kind: battle.hasBonus(hero, 'a2') ? 'follow' : 'basic',
  tough: TUNING.toughBasic,
  label: inRussian(hero.kit.basic.name),
})

/** His cone: every strike makes crits on the foe hurt more. */
function tame(battle: Battle, hero: BattleUnit, foe: BattleUnit): void {
  const step = coneP(hero, 'blissful', 3)
  if (!step) return
  const had = bsum(foe, 'tame')
  const stacks = Math.min(coneP(hero, 'blissful', 4), Math.round(had / step) + 1)
  battle.addBuff(foe, { s: 'tame', v: step * stacks, turns: 999, name: coneSkill(hero), debuff: true, src: hero }, had > 0)
}

/** A hit on the debtor hurries Dethain, once in an action. */
function hurry(battle: Battle, hero: BattleUnit, { kind, dethain }: HitOptions): void {
  const u = dethainOf(battle, hero)
  if (!u || dethain || u === battle.acting || u.flags.hurriedIn === battle.actN) return
  if (kind !== 'follow' && !(u.flags.windfall && OWN.has(kind))) return
  u.flags.hurriedIn = battle.actN
  battle.advance(u, TUNING.gkAdvance)
  battle.push({ t: 'status', u: hero, text: 'Детайн: вперёд!' })
  battle.push(battle.orderSnap(battle.current))
}

/** Follow-ups on the debtor crit harder and harder: one step in an action. */
function fine(battle: Battle, hero: BattleUnit, foe: BattleUnit): void {
  const key = `${battle.actSerial}:${foe.idx}`
  if (foe.flags.execKey === key) return
  foe.flags.execKey = key
  const buff = foe.buffs.find(({ s }) => s === 'execCrit')
  if (buff) buff.v = Math.min(0.5, buff.v + 0.25)
  else foe.buffs.push(makeBuff({ debuff: true, ...gift(hero, 1, 'execCrit', 0.25, 999) }))
}

kit('dethain', {
  summonTurn(battle, u) {
    dethainTurn(battle, u)
    return true
  },
})

kit('greplek', {
  // Once a battle: Dethain doesn't come back to an owner who has fallen.
  start(battle, u) {
    if (alive(u)) summonDethain(battle, u)
  },

  allyTurn: (battle, u) => void findDebtor(battle, u),

  allyHit(battle, u, _src, foe, o) {
    if (!alive(foe) || !inDebt(foe)) return
    hurry(battle, u, o)
    if (o.kind === 'follow' && battle.eidOn(u, 1)) fine(battle, u, foe)
  },

  dmg: (battle, u, foe) => (foe.weak.includes('fire') && battle.hasBonus(u, 'a4') ? TUNING.gkFireWeak : 0),
  critD: (_battle, _u, _foe, o) => o.windCrit ?? 0,

  dethainK(battle, u) {
    const [skill, ult] = [byLevel(u, 'skill', STEEP), byLevel(u, 'ult', STEEP)]
    return {
      skill: TUNING.gkDethain * skill,
      talent: TUNING.gkDethain * byLevel(u, 'talent', STEEP),
      wind: TUNING.gkWind * ult,
      windCrit: TUNING.gkWindCritD * ult,
      debt: TUNING.gkDebt * skill,
      pen: battle.eidOn(u, 6) ? 0.1 : 0,
    }
  },

  windHits: (battle, u) => (battle.eidOn(u, 6) ? 1 : 0),

  dethainTurn(battle, u) {
    if (battle.eidOn(u, 4)) battle.advance(u, 0.15)
  },

  dethainDone(battle, u) {
    if (battle.eidOn(u, 2)) battle.gainEnergy(u, 5)
  },

  ultReady: (battle, u) => (dethainOf(battle, u) ? undefined : 'no'),
  holdUlt: (battle, u) => dethainOf(battle, u)?.flags.windfall !== 0,

  auto(battle) {
    const known = debtor(battle)
    return { skill: battle.sp >= (known ? 2 : 1), strike: known }
  },
})

fives({
  vuln: (_battle, _src, tgt, o) => (tgt.side === 'enemy' && o.kind === 'follow' ? bsum(tgt, 'debt') : 0),
})

effects({
  greplekStrike(battle, { m = 1 }, src, { targets: { main }, hits }) {
    if (!alive(main)) return
    const shot = shotOf(battle, src)
    battle.hit(src, main, m, shot)
    if (shot.kind === 'follow') bonusAttack(battle, src, [main])
    hits.add(main)
    tame(battle, src, main)
  },

  debt(battle, _f, src, { targets: { main } }) {
    if (main) setDebt(battle, src, main)
  },

  dethainStrike(battle, _f, src, { targets: { main }, hits }) {
    const u = dethainOf(battle, src)
    if (!u || !alive(main)) return
    dethainHit(battle, src, u, main, 'skill')
    hits.add(main)
  },

  windfall(battle, _f, owner) {
    const u = dethainOf(battle, owner)
    if (!u) return
    u.flags.windfall = TUNING.gkWindHits + battle.sum('windHits', owner)
    battle.push({ t: 'dethain', u, owner, wind: u.flags.windfall })
    battle.push({ t: 'status', u: owner, text: WINDFALL })
  },
})

previews({
  debt(battle, _f, src, { action, lend }) {
    const { main } = action.targets
    if (main) lend(main, debtOf(battle, src))
  },

  greplekStrike(battle, { m = 1 }, src, { action, add }) {
    const { main } = action.targets
    if (main) add(src, main, m, shotOf(battle, src))
  },

  dethainStrike(battle, _f, src, { action, add }) {
    const { main } = action.targets
    const u = dethainOf(battle, src)
    if (!u || !main) return
    const { m, o } = strikeOf(battle, src, u, 'skill')
    add(src, main, m, o)
  },
})

techniques({
  gkTech(_battle, src) {
    src.flags.gkTech = true
  },
})

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
declare module '../../../battle/unit.ts' {
  interface UnitFlags {
    /** Of Dethain: strikes of the windfall that are left; the action that last hurried him. */
    windfall?: number
    hurriedIn?: number
    /** Dethain's first strike still brings energy. */
    gkTech?: boolean
    /** Of a foe: the action that last raised its fine. */
    execKey?: string
  }
}
declare module '../../../battle/hit-options.ts' {
  interface HitOptions {
    /** Dethain's own strike, and the crit damage of its windfall. */
    dethain?: boolean
    windCrit?: number
  }
}
declare module '../../../battle/events.ts' {
  interface BattleEvents {
    /** Dethain comes or goes (`on`), or his windfall changes. */
    dethain: { u: BattleUnit; owner: BattleUnit | null; on?: boolean; wind?: number }
  }
}
declare module '../../../core/content/stats.ts' {
  interface Stats {
    /** On a foe: damage of follow-ups, their crit damage, the crit damage of all hits. */
    debt: true
    execCrit: true
    tame: true
  }
}
declare module '../../../core/content/abilities.ts' {
  interface EffectKinds {
    /** His shot; the debt on the target; Dethain's strike on it; Dethain's next strikes are stronger. */
    greplekStrike: true
    debt: true
    dethainStrike: true
    windfall: true
  }
}
declare module '../../../battle/moments.ts' {
  interface OwnMoments {
    /** own, of Dethain's owner: his numbers; further strikes of a windfall; his turn begins, is over. */
    dethainK(): Partial<DethainNumbers>
    windHits(): number
    dethainTurn(): void
    dethainDone(): void
  }
}
