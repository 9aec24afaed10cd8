import { expect, test } from 'vitest'
import '../../rules.ts'
import { ITEMS } from '../../core/content/items.ts'
import { setLang } from '../../core/english/switch.ts'
import { Game } from '../game.ts'
import { traceNodes } from '../growth/trace-tree.ts'
import { traceOf } from '../growth/traces.ts'
import { setGrobraxLevel } from '../rewards/experience.ts'
import { equipCone } from '../roster/cones.ts'
import { coneWornBy, relicsOf } from '../roster/stats.ts'
import { richGame } from '../test-rich-save.ts'
import { guideTarget, guideTargets, guideWarpHeroes, guideWarpInfo, setGuideTarget } from './chosen.ts'
import { guideIndexList, guideTargetIds, targetCost, targetNeeds, targetScore } from './target.ts'

function withDashas(): Game {
  const game = new Game({ seed: 1 })
  game.addChar('dashas', 1)
  game.state.inv.items = {}
  game.state.credits = 0
  return game
}

test('what the guide says is missing is exactly enough to grow a hero and the cone to the end', () => {
  const game = withDashas()
  const { state } = game
  setGrobraxLevel(game, 70)
  const cone = game.addCone(coneWornBy(richGame(), 'dashas')!.id)
  equipCone(game, 'dashas', cone.uid)
  const needs = targetNeeds(game, 'dashas')
  expect(needs.slice(-3).map(({ id }) => id)).toEqual(['exp3', 'aether3', 'credits'])
  for (const { id, miss } of needs) game.give(id === 'credits' ? { credits: miss } : { items: { [id]: miss } })
  expect(targetNeeds(game, 'dashas')).toEqual([])

  expect([game.applyUp('dashas', 80), game.coneApply(cone, 80)]).not.toContain(null)
  while (traceNodes('dashas').some(({ id }) => game.trace('dashas', id)));
  expect(targetCost(game, 'dashas')).toEqual({ items: {}, credits: 0, exp: 0, coneExp: 0 })
  expect([state.credits, needs.filter(({ id }) => ITEMS[id]?.mat && state.inv.items[id])]).toEqual([0, []])
})

test('a hero who is not owned, or only a guest, is counted from nothing', () => {
  const game = withDashas()
  const fresh = targetCost(game, 'dashas')
  Object.assign(game.state.roster.dashas, { lvl: 50, asc: 3, guest: true })
  expect(targetCost(game, 'dashas')).toEqual(fresh)
  delete game.state.roster.dashas
  expect(targetCost(game, 'dashas')).toEqual(fresh)
})

test('what is held counts against the need, books by their worth', () => {
  const game = withDashas()
  const [first] = targetNeeds(game, 'dashas')
  const spare = targetCost(game, 'dashas').exp - ITEMS.exp3.use!.exp! - 1
  game.state.inv.items = { [first.id]: first.need - 2, exp1: Math.floor(spare / ITEMS.exp1.use!.exp!) }
  const missing = Object.fromEntries(targetNeeds(game, 'dashas').map(({ id, miss }) => [id, miss]))
  expect(missing).toMatchObject({ [first.id]: 2, exp3: 2 })
})

test('with the switch on, the basic attack and the stat nodes cost nothing', () => {
  const game = withDashas()
  const recommended = targetCost(game, 'dashas', true)
  expect(recommended.credits).toBeLessThan(targetCost(game, 'dashas').credits)
  const traces = traceOf(game, 'dashas')
  traces.lv.basic = 6
  traces.on = traceNodes('dashas').flatMap(({ kind, id }) => (kind === 'stat' ? id : []))
  expect(targetCost(game, 'dashas', false)).toEqual(recommended)
})

test('every candidate has an account with a source for each need, and the target marks its rows', () => {
  const game = new Game({ seed: 1 })
  const keys = guideTargets(game)
  expect([keys[0], new Set(keys).size]).toEqual(['grobrax', keys.length])
  expect(keys.flatMap((key) => targetNeeds(game, key).filter(({ id, src }) => !src || (id !== 'credits' && !ITEMS[id])))).toEqual(
    [],
  )
  setGuideTarget(game, 'dashas')
  expect(guideIndexList(game, 'crimson').filter(({ forTarget }) => forTarget)).toHaveLength(1)
  setGuideTarget(game, 'nobody')
  expect([guideTarget(game), guideTargetIds(game).size]).toEqual([undefined, 0])
})

test('relics are graded by the sub-stats that suit the hero', () => {
  const game = richGame()
  const worn = relicsOf(game, 'dashas')
  for (const relic of worn)
    relic.subs = [
      ['defP', 1],
      ['spd', 1],
      ['critD', 1],
    ]
  expect(targetScore(game, 'dashas')).toEqual({ useful: 12, worn: 6, grade: 'B' })
  expect(targetScore(withDashas(), 'dashas')).toEqual({ useful: 0, worn: 0, grade: '—' })
})

test('the banner of a hero is named in the language of the moment', () => {
  const [hero] = guideWarpHeroes()
  expect(guideWarpInfo(hero)).toMatchObject({ five: true, src: expect.stringMatching(/[а-я]/) })
  setLang('en', {})
  const english = guideWarpInfo(hero)?.src
  setLang('ru', {})
  expect(english).toMatch(/^[\w' -]+$/)
})
