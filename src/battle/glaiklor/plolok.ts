// Plolok: the summon of the Glaiklor Path. He comes when there is humour, and his turn is everybody's.
import { TUNING } from '../../core/tuning.ts'
import type { Battle } from '../battle.ts'
import { release } from '../foes/captives.ts'
import { kit } from '../kit.ts'
import { alive, spdOf } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { glaiklorDmg } from './damage.ts'
import { PINK } from './formulas.ts'
import { addBanger, glaiklorHeroes, glaiklorState, plolokEnsure, plolokSpd, plolokUnit, punchOf } from './humour.ts'
import { useGlaiklorSkill } from './skill.ts'

function plolokLeave(battle: Battle, u: BattleUnit | null): void {
  if (!u || u.gone) return
  u.gone = true
  battle.summons = battle.summons.filter((other) => other !== u)
  battle.push({ t: 'plolok', u, on: false })
  battle.push(battle.orderSnap(battle.current))
}

/** Brings him without humour, too. */
function plolokForce(battle: Battle): BattleUnit | null {
  const el = glaiklorState(battle)
  const { punch } = el
  el.punch = Math.max(1, punch)
  plolokEnsure(battle)
  el.punch = punch
  return plolokUnit(battle)
}

export function plolokAdvance(battle: Battle, share: number): void {
  const u = plolokUnit(battle)
  if (!u) return
  battle.advance(u, share)
  const [hero = battle.livingAllies[0]] = glaiklorHeroes(battle)
  if (hero) battle.push({ t: 'status', u: hero, text: 'Плолок ходит раньше', col: PINK })
  battle.push(battle.orderSnap(battle.current))
}

/** The humour is gone, and failures are funny again. */
function spendPunch(battle: Battle): void {
  const el = glaiklorState(battle)
  const add = -el.punch
  el.punch = 0
  el.fails = 0
  battle.push({ t: 'punch', v: 0, add, quiet: true })
}

function refillPunch(battle: Battle): void {
  const v = TUNING.punchPerHero * glaiklorHeroes(battle).length
  if (!v) return
  glaiklorState(battle).punch = v
  battle.push({ t: 'punch', v, add: v, quiet: true })
}

/** The heroes of the Path shake off what holds them and act one after another. */
function crewTurn(battle: Battle, h: BattleUnit, crew: readonly BattleUnit[]): void {
  const el = glaiklorState(battle)
  battle.push({ t: 'act', u: h, name: 'Миг Плолок', kind: 'plolok' })
  battle.push({ t: 'plolokStart', u: h, punch: el.punch, crew: [...crew] })
  for (const u of glaiklorHeroes(battle)) {
    const held = u.frozen || u.stun || u.swallowed
    Object.assign(u, { frozen: 0, frozenDmg: 0, frozenSrc: null, stun: 0 })
    if (u.swallowed) release(u)
    if (held) battle.push({ t: 'status', u, text: 'Плолок снимает контроль', col: PINK })
  }
  el.tally = 0
  for (const u of crew) {
    const { glaiklorSkill } = u.kit
    if (battle.over || !battle.enemies.some(alive)) break
    if (!alive(u) || !glaiklorSkill) continue
    battle.push({ t: 'act', u, name: glaiklorSkill.name, kind: 'glaiklor' })
    battle.push({ t: 'elCut', u, id: u.charId })
    useGlaiklorSkill(battle, u, glaiklorSkill)
    battle.cleanup()
  }
  const { tally: total, punch } = el
  el.tally = null
  battle.push({ t: 'plolokEnd', u: h, total, punch })
  if (!battle.over) for (const u of crew) addBanger(battle, u, punch)
}

/** Nobody of the Path is left, and Plolok laughs at everybody else. */
function laughter(battle: Battle, h: BattleUnit): void {
  battle.push({ t: 'act', u: h, name: 'Да будет смех', kind: 'plolok' })
  battle.push({ t: 'laugh', u: h })
  for (let n = 0; n < TUNING.laughHits && !battle.over; n++) {
    const pool = [...battle.living, ...battle.livingAllies.filter(({ flags }) => !flags.away)]
    if (!pool.length) return
    const u = battle.rng.pick(pool)
    battle.push({ t: 'laughHit', u })
    if (u.side === 'enemy') {
      const count = punchOf(battle)
      battle.hit(h, u, TUNING.laughM, { formula: glaiklorDmg, kind: 'glaiklor', e: 'quant', count, label: 'Смех', tough: 0 })
      battle.cleanup()
      continue
    }
    if (u.hp > 1) {
      u.hp--
      const { hp, shield } = u
      battle.push({ t: 'dmg', u, src: h, v: 1, crit: false, e: 'quant', hp, shield, label: 'Смех', el: true })
    }
    battle.gainEnergy(u, TUNING.laughEnergy)
  }
}

/** His turn: every hero of the Path uses its Glaiklor skill, and the humour becomes hits. */
function plolokTurn(battle: Battle, h: BattleUnit): void {
  const { glaiklor: el } = battle
  if (!el) {
    plolokLeave(battle, h)
    return
  }
  battle.beginAction(h, 'plolok')
  const { forced, punch: before } = el
  el.forced = null
  if (forced !== null) el.punch = forced
  const crew = glaiklorHeroes(battle)
    .filter(({ kit }) => kit.glaiklorSkill)
    .sort((a, b) => (a.kit.glaiklorSkill?.order ?? 0) - (b.kit.glaiklorSkill?.order ?? 0))
  if (crew.length) crewTurn(battle, h, crew)
  else laughter(battle, h)
  battle.endAction()
  if (forced !== null) el.punch = before + Math.max(0, el.punch - forced)
  else spendPunch(battle)
  battle.cleanup()
  if (battle.over) return
  if (forced === null) refillPunch(battle)
  if (el.punch <= 0) {
    plolokLeave(battle, h)
    return
  }
  h.base.spd = plolokSpd(battle)
  h.av = TUNING.avBase / spdOf(h)
}

/** He acts next and counts so much humour, whatever there is. */
export function plolokNow(battle: Battle, count: number): void {
  const u = plolokUnit(battle) ?? plolokForce(battle)
  if (!u) return
  glaiklorState(battle).forced = count
  u.av = 0
  battle.push(battle.orderSnap(battle.current))
}

kit('plolok', { summonTurn: (battle, u) => plolokTurn(battle, u) })

declare module '../events.ts' {
  interface BattleEvents {
    /** Plolok comes or leaves. */
    plolok: { u: BattleUnit; on: boolean }
    /** His turn begins, with the humour that counts and the heroes who will act; one of them does; it is over. */
    plolokStart: { u: BattleUnit; punch: number; crew: BattleUnit[] }
    elCut: { u: BattleUnit; id: string }
    plolokEnd: { u: BattleUnit; total: number; punch: number }
    /** He laughs; the laughter reaches `u`. */
    laugh: { u: BattleUnit }
    laughHit: { u: BattleUnit }
  }
}
declare module '../hit-options.ts' {
  interface ActionKinds {
    /** Plolok's turn, and what a hero does in it. */
    plolok: true
    glaiklor: true
  }
}
