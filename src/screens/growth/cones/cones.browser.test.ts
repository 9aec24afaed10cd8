import { expect, test, vi } from 'vitest'
import '../../../load.ts'
import { CONES } from '../../../core/content/cones.ts'
import { useUi } from '../../../shell/test-ui.ts'
import type { ConeItem } from '../../../world/goods.ts'
import { coneAscCost } from '../../../world/growth/cone-levels.ts'
import { coneInvestedExp, coneSalvage } from '../../../world/growth/cone-salvage.ts'
import { upQuick } from '../../../world/growth/hero-levels.ts'
import type { Items } from '../../../world/growth/material-lines.ts'
import { BEST, giveCone, PLAIN, playerWith, RARE } from '../../../world/growth/test-growth.ts'
import { equipCone } from '../../../world/roster/cones.ts'

const it = useUi()
const { press, click } = it

/** The screen of the only cone so far. */
function open(items: Items = {}, fields: Partial<ConeItem> = {}, id = RARE) {
  const game = playerWith(items)
  game.state.inv.cones = []
  it.ui.game = game
  const cone = giveCone(game, id, fields)
  return { game, cone, inv: game.state.inv, screen: it.ui.openConeUp(cone.uid)! }
}

test('aether and plain fodder are spent at once; locked and worn cones are not offered', () => {
  const { game, cone, inv, screen } = open({ aether1: 3 })
  const [locked, worn] = [giveCone(game, PLAIN, { lock: true }), giveCone(game, PLAIN)]
  equipCone(game, 'dashas', worn.uid)
  giveCone(game, PLAIN)
  press('ArrowUp KeyC Enter ArrowRight KeyC Enter')
  expect([inv.cones, inv.items, coneInvestedExp(cone)]).toEqual([[cone, locked, worn], { aether1: 2 }, 1000])
  expect([game.state.credits, screen.feed, screen.picks, screen.fx?.text]).toEqual([99_900, [], {}, 'Уровень 6!'])
})

test('valuable fodder goes only when the player agrees, and no more is taken beyond the cap', () => {
  const { game, cone, inv, screen } = open()
  const [best, plain] = [giveCone(game, BEST), giveCone(game, PLAIN)]
  press('KeyC Enter ArrowRight Enter Escape')
  expect([screen.feed, it.toasts()]).toEqual([[best.uid], ['Опыта уже хватает до предела.']])
  press('Enter Enter')
  expect([inv.cones.length, it.ui.top()]).toEqual([3, screen])
  press('Enter ArrowLeft Enter')
  expect([inv.cones, cone.lvl]).toEqual([[cone, plain], 20])
})

test('fodder that was merged meanwhile leaves the choice', () => {
  const { game, cone, inv } = open({}, { lvl: 50, asc: 4 })
  giveCone(game, RARE, { sup: 2 })
  giveCone(game, PLAIN)
  const before = coneInvestedExp(cone)
  press('KeyC Enter ArrowRight Enter KeyC Tab Enter Enter Tab Enter')
  expect([inv.cones, cone.sup, coneInvestedExp(cone) - before]).toEqual([[cone], 3, 500])
})

test('a merge takes the copy that was clicked, and never passes S5', () => {
  const { game, cone, inv } = open({}, { sup: 3 })
  const [high, , last] = [
    giveCone(game, RARE, { sup: 3 }),
    giveCone(game, RARE, { sup: 2, lvl: 5 }),
    giveCone(game, RARE, { lvl: 9 }),
  ]
  press('Tab Enter')
  expect(it.toasts()).toEqual(['Выше S5 наложить нельзя.'])
  click(450, 294)
  click(450, 294)
  press('ArrowRight Enter')
  expect(inv.cones).toHaveLength(4)
  press('Enter Enter')
  expect([inv.cones, cone.sup, it.toasts().at(-1)]).toEqual([[cone, high, last], 5, 'Наложение: теперь S5.'])
})

test.each([
  ['none', [], 'Копий нет. Получите'],
  ['locked', [{ lock: true }, { lock: true }], 'Копий под замком: 2.'],
  ['worn', [{ lock: true, worn: true }], 'Надетую копию'],
  ['locked, but one is free', [{ lock: true }, {}], 'Надетую копию'],
])('the line under the copies tells why they are not listed: %s', (_, copies: { lock?: boolean; worn?: boolean }[], line) => {
  const { game, cone } = open({}, { lock: true })
  giveCone(game, BEST, { lock: true })
  for (const { lock, worn } of copies) {
    const { uid } = giveCone(game, cone.id, { lock })
    if (worn) equipCone(game, 'dashas', uid)
  }
  press('Tab')
  const text = vi.spyOn(it.ui, 'text')
  it.ui.render()
  expect(text.mock.calls.map(([drawn]) => drawn).filter((drawn) => drawn.startsWith(line))).toHaveLength(1)
})

test('a special order takes its item and leaves its copies', () => {
  const id = Object.keys(CONES).find((id) => CONES[id].kaiskyn)
  const { game, cone, inv } = open({ kaiskyn_sup: 2 }, { sup: 4 }, id)
  giveCone(game, cone.id)
  press('Tab Enter Enter Enter')
  expect([cone.sup, inv.items, inv.cones.length, it.toasts().at(-1)]).toEqual([
    5,
    { kaiskyn_sup: 1 },
    2,
    'Выше S5 наложить нельзя.',
  ])
})

test('a quick step across an ascension pays the plan on show and reports it', () => {
  const { game, cone, inv, screen } = open({ aether2: 40 }, { lvl: 20 })
  Object.assign(inv.items, coneAscCost(game, cone)!.items)
  press('KeyT ArrowDown')
  const plan = screen.plan()
  press('Enter')
  expect([cone.lvl, cone.asc, game.state.credits]).toEqual([plan.to, 1, 100_000 - plan.credits])
  expect([inv.items, it.ui.top()?.name, upQuick(game, 'cone')]).toEqual([{ aether2: 40 - plan.books.aether2 }, 'ascended', true])
})

test('another cone starts with an empty choice, and a cone that is gone closes its screen', () => {
  const { game, screen } = open({ aether1: 3 })
  press('ArrowUp KeyE')
  expect([it.sounds.at(-1), screen.picks]).toEqual(['deny', { aether1: 1 }])
  const other = giveCone(game, PLAIN)
  press('KeyQ')
  expect([screen.coneUid, screen.picks]).toEqual([other.uid, {}])
  coneSalvage(game, [other.uid])
  it.ui.update(0.01)
  expect(it.ui.screens).toEqual([])
})
