import { afterAll, beforeAll, expect, test } from 'vitest'
import '../../rules.ts'
import { QUESTS } from '../../core/content/quests.ts'
import { DESTINATIONS, WORLDS, type WorldDef } from '../../core/content/worlds.ts'
import { giveUpBattle } from '../battles/ending.ts'
import { Game } from '../game.ts'
import type { MapDef } from '../map-def.ts'
import type { QuovRun } from '../state.ts'
import { useRows } from '../test-rows.ts'
import { useTestWorld, yardGame } from '../test-world.ts'
import { areaOpen, chestCount, currentWorld, expressWorld } from './areas.ts'
import { navPoints, routeExit } from './points.ts'
import { destinations, travel } from './travel.ts'

const hall: MapDef = {
  name: 'Проба: Зал: Верхний',
  rows: ['#########', '#v.a...e#', '#.......#', '#########'],
  marks: {
    v: { type: 'spawn' },
    e: { type: 'exit', lift: [['t_yard', 'v', 't_never']], need: 't_never', lockText: 'Лифт стоит.' },
  },
  anchors: ['У входа'],
}
useTestWorld({ maps: { t_hall: hall, t_island: { name: 'Остров', rows: ['...'] } } })
useRows(QUESTS, { t_quest: { name: '', giver: '', steps: { go: { text: '', at: 't_cellar:q' } } } })

const rows = [{ map: 't_hall', at: 'v', name: 'Зал', need: 't_open' }]
const world = (id: string, map: string, express: string): WorldDef => ({
  id,
  name: id,
  open: '',
  express,
  groups: [{ name: '', areas: [{ map, name: '', text: '' }] }],
})
const worlds = [world('t_one', 't_yard', 't_rail'), world('t_two', 't_hall', 't_open')]
beforeAll(() => {
  DESTINATIONS.push(...rows)
  WORLDS.push(...worlds)
})
afterAll(() => {
  DESTINATIONS.splice(DESTINATIONS.indexOf(rows[0]), 1)
  WORLDS.splice(WORLDS.indexOf(worlds[0]), 2)
})

test('the chart shows the passage that leads to a mission, also through closed ones', () => {
  const game = yardGame()
  game.setQuest('t_quest', 'go')
  expect(navPoints(game, 't_yard').find(({ kind }) => kind === 'exit')).toMatchObject({
    to: 't_cellar',
    locked: false,
    questRoute: 't_quest',
  })
  expect(navPoints(game, 't_cellar').find(({ quest }) => quest)).toMatchObject({ kind: 'quest', x: 3, y: 1, name: 'Цель миссии' })
  expect([
    routeExit(game, 't_hall', 't_cellar'),
    routeExit(game, 't_hall', 't_hall'),
    routeExit(game, 't_yard', 't_island'),
  ]).toEqual(['e', null, null])
  expect(navPoints(game, 't_hall').find(({ kind }) => kind === 'exit')).toMatchObject({ locked: true, lockText: 'Лифт стоит.' })
})

test('the chart shows what somebody opens only by way of another scene, and once', () => {
  const kinds = (map: string) => navPoints(new Game({ seed: 1 }), map).map(({ kind }) => kind)
  expect(kinds('express')).toContain('shop')
  expect(kinds('lf_alley').filter((kind) => kind === 'drelm')).toHaveLength(1)
})

test('one can go to landings that are open and to anchors that were found', () => {
  const game = yardGame()
  const { state } = game
  const [anchor] = navPoints(game, 't_hall')
  expect(anchor).toMatchObject({ kind: 'anchor', on: false, landing: 'v' })
  expect(game.teleportFor(anchor)).toMatchObject({ ok: false, why: 'Сейчас сюда не переместиться.' })
  expect(game.teleportFor({ ...anchor, landing: undefined }).why).toMatch(/^Якорь ещё не активирован/)
  state.anchors = ['t_hall:0']
  expect(destinations(game)).toEqual([])
  state.flags.t_open = true
  expect(destinations(game).map(({ name }) => name)).toEqual(['Зал', 'Верхний — У входа'])
  const { dest } = game.teleportFor(navPoints(game, 't_hall')[0])
  expect(dest).toMatchObject({ kind: 'anchor', idx: 0 })
  travel(game, dest!)
  expect([game.map.id, game.player, game.events.at(-1)]).toMatchObject([
    't_hall',
    { x: 3, y: 2, dir: 'up' },
    { t: 'sfx', id: 'warp' },
  ])
  state.quov = { d: 0, dom: { used: {} } } as QuovRun
  const asleep = { ...anchor, landing: undefined }
  expect([destinations(game), game.teleportFor(asleep).why]).toEqual([[], 'Сейчас сюда не переместиться.'])
})

test('areas are known once visited, and the train stands where the story left it', () => {
  const game = yardGame()
  expect(['t_yard', 't_hall'].map((map) => areaOpen(game, { map }))).toEqual([true, false])
  game.loadMap('t_hall')
  game.loadMap('t_yard')
  expect(areaOpen(game, { map: 't_hall' })).toBe(true)
  game.state.flags.t_rail = true
  expect([currentWorld(game).id, expressWorld(game).id]).toEqual(['t_one', 't_one'])
  game.state.flags.t_open = true
  expect(expressWorld(game).id).toBe('t_two')
  expect(chestCount(game, 't_yard')).toEqual({ got: 0, total: 1 })
})

test('whoever gives up a fight does not wake up in another world', () => {
  const game = yardGame()
  game.state.lastAnchor = { map: 't_hall', x: 1, y: 1 }
  giveUpBattle(game)
  expect(game.map.id).toBe('t_yard')
})
