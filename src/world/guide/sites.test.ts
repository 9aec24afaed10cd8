import { expect, test } from 'vitest'
import '../../rules.ts'
import { CALYX } from '../../core/content/calyx.ts'
import { MISSION_CHAPTERS } from '../../core/content/missions.ts'
import { mapLayout } from '../field/layout.ts'
import { Game } from '../game.ts'
import { MAPS } from '../tables.ts'
import { richGame } from '../test-rich-save.ts'
import { areaOf } from '../travel/areas.ts'
import { navPoints } from '../travel/points.ts'
import { travel } from '../travel/travel.ts'
import { CHAPTER_PHOTOS, GUIDE_ACTS } from './acts.ts'
import { guideActs } from './chapters.ts'
import { guideHop, guideSite } from './sites.ts'
import { guideIndexRows } from './sources.ts'

test('a seasoned traveller reaches every domain and mode, and lands on a free tile', () => {
  const game = richGame()
  game.state.flags.lf_arrived = true
  game.state.anchors = Object.keys(MAPS).flatMap((map) => mapLayout(map)!.anchors.map(({ key }) => key))
  const sites = [...CALYX.map(({ id }) => guideSite(game, 'calyx', id)), guideSite(game, 'quov'), guideSite(game, 'vusk')]
  for (const site of sites) {
    game.loadMap(site!.map)
    game.loadMap('express_cabin', 'v')
    const hop = guideHop(game, site)
    if (!hop.ok || hop.here) throw new Error(`No way to ${site!.map}: ${JSON.stringify(hop)}`)
    travel(game, hop.dest)
    expect([game.state.map, game.blocked(game.player.x, game.player.y)]).toEqual([site!.map, false])
  }
})

test('a domain behind an anchor that was never found is played in the simulator; no way leads to a mark that is not there', () => {
  const game = richGame()
  game.loadMap('u_mine')
  game.loadMap('express_cabin', 'v')
  game.state.anchors = mapLayout('u_mine')!.anchors.map(({ key }) => key)
  const { id } = CALYX.find((domain) => guideSite(game, 'calyx', domain.id)!.map === 'u_mine')!
  const site = guideSite(game, 'calyx', id)
  game.state.anchors = []
  expect(guideHop(game, site)).toEqual({ ok: false, why: expect.stringMatching(/^Якорь ещё не активирован/) })
  expect(guideSite(game, 'calyx', id)).toMatchObject({ sim: true })
  expect(guideHop(game, { map: 'express', ch: '§' })).toEqual({ ok: false, why: 'Сюда не проложен путь.' })
})

test('a domain is played in the simulator until the hero has been to its area; a mode keeps its place', () => {
  const game = new Game({ seed: 1 })
  Object.assign(game.state.flags, { express_intro: true })
  game.loadMap('express_cabin', 'v')
  const rows = guideIndexRows(game, 'golden')
  expect(rows.map(({ open, id }) => open && guideHop(game, guideSite(game, 'calyx', id)).ok)).toEqual([true, true, true])
  expect(new Set(rows.map(({ place }) => place))).toEqual(new Set(['Rudazara, Симулятор']))
  game.state.flags.queklim_arrive = true
  expect(guideSite(game, 'calyx', 'cx_exp')).toMatchObject({ sim: true })
  game.loadMap('j_plains')
  expect(guideSite(game, 'calyx', 'cx_exp')).toMatchObject({ map: 'j_plains' })
  expect(guideHop(game, guideSite(game, 'drelm'))).toEqual({ ok: false, why: expect.stringMatching(/^Якорь ещё не активирован/) })
})

test('a map without anchors is entered at the site, once it is known', () => {
  const game = new Game({ seed: 1 })
  const map = Object.keys(MAPS).find((id) => areaOf(id) && !navPoints(game, id).some(({ kind }) => /anchor|landing/.test(kind)))!
  const site = { map, ch: Object.keys(MAPS[map].marks!)[0] }
  expect(guideHop(game, site)).toEqual({ ok: false, why: 'В этой зоне нет якоря пространства.' })
  game.loadMap(map, site.ch)
  expect(guideHop(game, site)).toEqual({ ok: true, here: true })
  game.loadMap('express', 'v')
  expect(guideHop(game, site)).toMatchObject({ ok: true, dest: { kind: 'map', map, at: site.ch } })
})

test('every chapter of the story stands in an act and has a photo', () => {
  const told = GUIDE_ACTS.flatMap(({ parts }) => parts.map(([ch]) => ch))
  const chapters = Object.keys(MISSION_CHAPTERS).filter((ch) => MISSION_CHAPTERS[ch].type === 'grobrax')
  expect(chapters.filter((ch) => !told.includes(ch) || !CHAPTER_PHOTOS[ch])).toEqual([])
})

test('chapters begin and end with their missions', () => {
  const game = new Game({ seed: 1 })
  const [station, snow] = guideActs(game)
  expect([station.open, snow.open, ...station.parts.map(({ started }) => started)]).toEqual([true, false, true, false])
  game.state.quests.rotodram_star = 'done'
  expect(guideActs(game)[0]).toMatchObject({ done: 1, finished: false })
  expect(guideActs(richGame())[1]).toMatchObject({ open: true, done: 3, finished: true })
})
