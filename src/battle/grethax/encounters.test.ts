import { expect, test, vi } from 'vitest'
import '../../rules.ts'
import type { ScriptedFight } from '../../core/content/encounters.ts'
import { setLang } from '../../core/english/switch.ts'
import { Game } from '../../world/game.ts'
import type { Battle } from '../battle.ts'
import type { BattleEvent } from '../events.ts'
import { enemyTurn } from '../foes/foes.ts'
import { heroSpec } from '../test-fights.ts'
import { afterAction } from '../turns/after.ts'
import { autoStep } from '../turns/auto.ts'
import { canAct, inputBack, ultReady } from '../turns/commands.ts'
import type { BattleUnit } from '../unit.ts'
import { assistReady, assistUse } from './assist.ts'

const PARTY = ['dashas', 'veklaith', 'quainyk']

/** A fight that nobody loses by accident. */
function fight(script: ScriptedFight, enemies: string[], party = PARTY) {
  const battle = new Game({ seed: 3 }).startBattle({ kind: 'field', party: party.map((id) => heroSpec(id, 20)), enemies, lvl: 1 })
  battle.script = script
  for (const u of battle.allies) u.hp = u.maxHp = 1e6
  const events = battle.start()
  const boss = battle.enemies[0]
  const strike = (u: BattleUnit, raw: number) => battle.hit(battle.allies[0], u, 0, { raw, tough: 10, anyTough: true })
  return { battle, events, boss, strike }
}

const said = (events: readonly BattleEvent[]): string[] => events.flatMap((event) => (event.t === 'text' ? event.text : []))

const bossTurn = (battle: Battle, boss: BattleUnit): string[] => {
  battle.drain()
  enemyTurn(battle, boss)
  return said(battle.drain())
}

test.each(['ru', 'en'] as const)('a beat comes once, at its moment and its value (%s)', (lang) => {
  setLang(lang)
  const { battle, boss, events } = fight(
    {
      beats: [
        { on: 'start', say: ['first', 'second'] },
        { on: 'bossTurn', n: 2, say: ['twice'] },
        { on: 'skill', n: 'Последний вопрос', say: ['asked'] },
        { on: 'wave', say: ['never'] },
      ],
    },
    ['glaho'],
  )
  expect(said(events).slice(0, 2)).toEqual(['first', 'second'])
  battle.bossTurns = 0
  const lines = Array.from({ length: 12 }, () => bossTurn(battle, boss).filter((text) => /^(twice|asked|never)$/.test(text)))
  setLang('ru')
  expect(lines.flat().sort()).toEqual(['asked', 'twice'])
  expect(lines[1]).toContain('twice')
})

test('the help strikes everybody and leaves the ally its turn; a lotus and every action fill it', () => {
  const assist = { name: 'Рог', max: 100, act: 10, kill: 25, pct: 0.1, e: 'imag', tough: 60 } as const
  const { battle, boss, strike } = fight({ assist }, ['ebon', 'lotus_ga', 'mara'])
  const [, lotus, soldier] = battle.enemies
  battle.assistGauge = 64
  strike(lotus, 1e6)
  expect([battle.assistGauge, assistUse(battle)]).toEqual([89, false])
  const { current } = battle
  afterAction(battle, battle.allies[0], 'skill', new Set())
  afterAction(battle, battle.allies[0], 'ult', new Set())
  afterAction(battle, battle.allies[0], 'basic', new Set())
  expect([battle.assistGauge, assistReady(battle)]).toEqual([100, true])
  const before = boss.hp
  expect([autoStep(battle), battle.assistGauge, battle.current, canAct(battle)]).toEqual([true, 0, current, true])
  expect([before - boss.hp, boss.tough, soldier.dead || soldier.hp < soldier.maxHp]).toEqual([
    Math.round(boss.maxHp / 10),
    boss.maxTough - 60,
    true,
  ])
})

test('a wounded boss takes cover: for that time its toughness holds, and the screen is told no other', () => {
  const deerPhase = { at: 0.5, cover: 1, adds: ['twig_leaf', 'twig_bloom'], low: 0.1 }
  const { battle, boss, strike } = fight({ deerPhase }, ['glaho', 'mara', 'mara'])
  strike(boss, 0.6 * boss.maxHp)
  battle.cleanup()
  expect(battle.enemies.map(({ id }) => id)).toEqual(['glaho', 'mara', 'mara', 'twig_leaf'])
  battle.drain()
  const { hp, tough } = boss
  strike(boss, 5)
  expect([boss.hp, boss.tough, battle.drain().some(({ t }) => t === 'tough')]).toEqual([hp - 5, tough, false])
  enemyTurn(battle, boss)
  strike(boss, 5)
  expect(boss.tough).toBe(tough - 10)
})

test('a boss who rises again leaves after the last time, unbeaten', () => {
  const { battle, boss, strike } = fight({ deerRebirth: { n: 2, text: 'Растёт' } }, ['ebon'])
  for (const over of [false, true]) {
    boss.broken = true
    strike(boss, 1e6)
    battle.cleanup()
    expect([boss.hp, boss.broken, battle.over]).toEqual([boss.maxHp, false, over])
  }
  expect([battle.result?.win, battle.reward.foes]).toEqual([true, []])
})

test.each([
  ['the hero who must live falls', { must: 'veklaith' }, 1, false],
  ['somebody else falls', { must: 'veklaith' }, 0, undefined],
  ['one fallen hero is enough', { allyFloor: true }, 2, true],
] as const)('%s', (_what, script, fallen, win) => {
  const { battle, boss } = fight(script, ['glaho'])
  battle.hit(boss, battle.allies[fallen], 0, { raw: 1e9 })
  battle.cleanup()
  expect(battle.result?.win).toBe(win)
})

test('who had fallen before the fight does not end it', () => {
  const party = PARTY.map((id, i) => heroSpec(id, 20, i ? {} : { hp: 0 }))
  const battle = new Game({ seed: 3 }).startBattle({ kind: 'field', party, enemies: ['glaho'], lvl: 1 })
  battle.script = { allyFloor: true }
  battle.start()
  expect(battle.over).toBe(false)
})

test('an ally acts by itself, alone for hundreds of turns, and nobody else fires its ultimate', () => {
  const { battle } = fight({ autoAlly: 'dashas' }, ['geskomom'], ['dashas', 'veklaith'])
  const [self, other] = battle.allies
  const [foe] = battle.enemies
  foe.hp = foe.maxHp = 1e9
  self.energy = self.maxEnergy
  expect([battle.current, ultReady(battle, self)]).toEqual([other, false])
  battle.hit(foe, other, 0, { raw: 1e9 })
  battle.drain()
  inputBack(battle)
  for (let n = 0; n < 10; n++) autoStep(battle)
  const acts = battle.drain().filter((event) => event.t === 'act' && event.u === self)
  expect(acts.length).toBeGreaterThan(400)
  expect(acts[0]).toMatchObject({ kind: 'ult' })
})

test('fruit on the twigs lifts exactly the attack that counts it', () => {
  const { battle, boss } = fight({}, ['ebon', 'twig_fruit'])
  const lifted = vi.spyOn(battle, 'addBuff')
  boss.charging = boss.data.skills.findIndex(({ countsFruit }) => countsFruit)
  enemyTurn(battle, boss)
  expect(lifted.mock.calls).toContainEqual([boss, expect.objectContaining({ s: 'atkP', v: 0.25 })])
  expect(boss.buffs.filter(({ s }) => s === 'atkP')).toEqual([])
})

test('the music of a wave follows its banner', () => {
  const game = new Game({ seed: 1 })
  const battle = game.startBattle({ kind: 'scene', encId: 'lf_furnace' })
  battle.start()
  for (const u of battle.enemies) Object.assign(u, { dead: true })
  battle.drain()
  battle.cleanup()
  const kinds = battle.drain().map(({ t }) => t)
  expect(kinds.indexOf('lfmusic')).toBeGreaterThan(kinds.indexOf('wave'))
})
