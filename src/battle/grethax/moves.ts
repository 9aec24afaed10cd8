// What the foes of the sky ship do to themselves, to each other and to a hero's mind.
import type { EnemyEffect } from '../../core/content/foes.ts'
import { inRussian } from '../../core/english/switch.ts'
import type { Battle } from '../battle.ts'
import { foeEffects } from '../foes/own-moves.ts'
import { always } from '../moments.ts'
import { alive } from '../stats.ts'
import type { BattleUnit } from '../unit.ts'
import { scriptBeat } from './encounters.ts'
import { FORMATION, STEEL } from './formation.ts'

/** The blow of a dominated hero, as a share of its own attack. */
const DOMINATE_HIT = 0.8
const DOMINATION = 'Подчинение'
/** What each fruit adds to the attack. */
const FRUIT = 0.25
const SWORDS_SPEED = 50
const SELF_BUFF = '#ffd060'

const here = (u: BattleUnit): boolean => alive(u) && !u.flags.away

/** The strongest hero hears another voice. */
function dominate(battle: Battle, { turns = 1, name }: EnemyEffect): void {
  const attack = (u: BattleUnit): number => u.base.atk ?? 0
  const heroes = battle.allies.filter(here)
  if (!heroes.length) return
  const u = heroes.reduce((best, hero) => (attack(hero) > attack(best) ? hero : best))
  const buff = name ? inRussian(name) : DOMINATION
  battle.addBuff(u, { s: 'dominated', v: 0, turns, name: buff, debuff: true })
  // Some heroes refuse to listen.
  if (!u.buffs.some(({ s }) => s === 'dominated')) return
  const text = name
    ? `${u.name} теряет голову от ярости. Снимите ослабление или уничтожьте ветвь.`
    : `${u.name} слышит только голос Флихуси. Снимите ослабление или дождитесь, пока оно пройдёт.`
  battle.push({ t: 'text', text, warn: true })
}

/** A dominated hero strikes a friend: the blow counts as the foes'. */
function strikeFriend(battle: Battle, u: BattleUnit, name: string): void {
  battle.push({ t: 'act', u, name, kind: 'enemy' })
  const friends = battle.allies.filter((ally) => ally !== u && here(ally))
  const [foe] = battle.living
  if (!friends.length || !foe) return
  battle.beginAction(foe, 'enemy')
  const raw = Math.round(DOMINATE_HIT * (u.base.atk ?? 0))
  battle.hit(foe, battle.rng.pick(friends), 0, { raw, e: 'elec', kind: 'enemy', label: DOMINATION })
  battle.endAction()
}

foeEffects({
  selfBuff(battle, foe, { s, v = 0, turns = 1, name = '' }) {
    if (!s) return
    battle.addBuff(foe, { s, v, turns, name: inRussian(name) }, true)
    battle.push({ t: 'status', u: foe, text: name, col: SELF_BUFF })
  },

  callSwords(battle, foe) {
    foe.flags.swordsAround = true
    battle.addBuff(foe, { s: 'spd', v: SWORDS_SPEED, turns: 99, name: FORMATION }, true)
    battle.push({ t: 'status', u: foe, text: FORMATION, col: STEEL })
    const text = 'Пока мечи живы, Бигар быстрее и его прочность не падает. Сначала мечи.'
    battle.push({ t: 'text', text, warn: true })
    scriptBeat(battle, 'swords')
  },

  healLord(battle, foe, { m = 0 }) {
    const lord = battle.living.find(({ data }) => data.boss) ?? foe
    const healed = Math.round(m * lord.maxHp)
    lord.hp = Math.min(lord.maxHp, lord.hp + healed)
    battle.push({ t: 'heal', u: lord, v: healed, hp: lord.hp })
  },

  dominated: (battle, _foe, effect) => dominate(battle, effect),

  hpCost(battle, foe, { v = 0 }) {
    foe.hp = Math.max(1, foe.hp - Math.round(v * foe.maxHp))
    battle.push({ t: 'text', text: `${foe.name} платит за призыв своим здоровьем.` })
  },
})

always({
  began(battle, u, begun) {
    if (u.flags.coverTurns) u.flags.coverTurns--
    const spell = begun === 'act' && u.side === 'ally' && !battle.over && u.buffs.find(({ s }) => s === 'dominated')
    if (!spell) return undefined
    strikeFriend(battle, u, spell.name)
    return 'skip'
  },

  foeDone(battle, foe) {
    if (battle.over) return
    const { drain, boss } = foe.data
    if (drain && alive(foe) && battle.living.some((u) => u !== foe && u.data.rebirth && !u.flags.reborn)) {
      const v = Math.round(drain.pct * foe.maxHp)
      foe.hp = Math.min(foe.maxHp, foe.hp + v)
      battle.push({ t: 'heal', u: foe, v, hp: foe.hp })
      battle.push({ t: 'text', text: `${drain.text}: пока рядом стоят солдаты, он тянет из них силы.`, warn: true })
    }
    if (!boss || !battle.script) return
    battle.bossTurns = (battle.bossTurns ?? 0) + 1
    scriptBeat(battle, 'bossTurn', battle.bossTurns)
  },

  // Told of every move before it is carried out.
  foeMove(battle, foe, skill) {
    if (foe.data.boss) scriptBeat(battle, 'skill', inRussian(skill.n))
    const fruits = skill.countsFruit ? battle.living.filter(({ data }) => data.fruitTwig).length : 0
    if (fruits) {
      battle.addBuff(foe, { s: 'atkP', v: FRUIT * fruits, turns: 1, name: 'Плоды' })
      const text = `Плодов на ветвях: ${fruits}. Атака выше на ${100 * FRUIT * fruits}%.`
      battle.push({ t: 'text', text, warn: true })
    }
  },
})

declare module '../../core/content/stats.ts' {
  interface Stats {
    /** The hero strikes its friends. */
    dominated: true
  }
}
