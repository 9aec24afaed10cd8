import { expect, test } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { runOf, seat } from '../../arena/test-arena.ts'
import { hd } from '../../run/record.ts'
import { SUPPLIES } from '../../tables/goods.ts'
import type { HdPlayer, HdRun } from '../../types.ts'
import { FY, MINI } from '../arena/layout.ts'
import type { ArenaScreen } from '../arena/screen.ts'

const page = useUi()

function open(player: Partial<HdPlayer> = {}, run: Partial<HdRun> = {}): ArenaScreen {
  const { ui } = page
  ui.newGame()
  ui.screens.length = 0
  hd(ui.game!).run = runOf([seat('nemok', player)], run)
  const S = ui.openHdArena()!
  while (S.curtain > 0) S.tick(0.5)
  page.sounds.length = 0
  return S
}

/** Carries out what was ordered and shows what comes of it. */
function step(S: ArenaScreen): void {
  S.arena.step()
  S.drain()
}

const notes = (S: ArenaScreen): string[] => S.flashes.flatMap((flash) => (flash.kind === 'note' ? [flash.text] : []))

/** The place of a text that a frame has drawn. */
function placeOf(S: ArenaScreen, wanted: string): { x: number; y: number } {
  const { ui } = page
  const { text } = ui
  let place: { x: number; y: number } | undefined
  ui.text = (line, x, y, style) => {
    if (line === wanted) place = { x: x + 2, y: y + 3 }
    text.call(ui, line, x, y, style)
  }
  S.draw(ui.ctx)
  ui.text = text
  return place!
}

test('the shop is used with keys alone, and says why it refuses', () => {
  const S = open({ gold: 500 })
  page.press('KeyB ArrowUp')
  expect(S.shop).toMatchObject({ tab: 0, sel: S.shopRows(0).length - 1 })
  page.press('KeyA Enter Enter')
  step(S)
  const { price } = SUPPLIES.medkit
  expect([S.hero.items[0], S.hero.gold]).toMatchObject([{ id: 'medkit', n: 2 }, 500 - 2 * price])
  page.press('KeyU')
  page.press('KeyD Enter Enter')
  step(S)
  expect(notes(S)).toEqual(['Эта часть уже надета'])
  page.press('Digit1 Delete Escape')
  step(S)
  expect([S.hero.items[0], S.hero.items[1]?.id, S.shop]).toEqual([null, 'relic', undefined])
})

test('a first click on goods chooses them, a second one buys; a right click on a cell sells it', () => {
  const S = open({ gold: 300 })
  S.toggleShop()
  S.shop!.tab = 3
  const coffee = placeOf(S, 'Кофе')
  page.click(coffee.x, coffee.y)
  step(S)
  expect([S.shop!.sel, S.hero.items[0]]).toEqual([2, null])
  page.click(coffee.x, coffee.y)
  step(S)
  expect(S.hero.items[0]).toMatchObject({ id: 'coffee' })
  const cell = page.ui.hits.findLast(({ w, h }) => w === 28 && h === 28)!
  const first = page.ui.hits.find(({ y, w, h }) => y === cell.y && w === 28 && h === 28)!
  page.click(first.x + 5, first.y + 20, 2)
  step(S)
  expect([S.hero.items[0], S.hero.gold]).toEqual([null, 300])
})

test('goods stay under the pointer that chooses them, and the wheel moves the choice', () => {
  const S = open({ gold: 300 })
  S.toggleShop()
  const [low, next] = S.shopRows(0).slice(7)
  const last = placeOf(S, low.name)
  page.click(last.x, last.y)
  page.click(last.x, last.y)
  step(S)
  expect([S.shop!.sel, S.hero.items[0]]).toMatchObject([7, { id: 'relic', slot: 'slot' in low && low.slot }])
  const { fn } = page.ui.wheels.findLast(({ x, y, w, h }) => last.x >= x && last.x < x + w && last.y >= y && last.y < y + h)!
  fn(1)
  // What the wheel chooses stands in the fourth row.
  expect([S.shop!.sel, placeOf(S, next.name).y]).toEqual([8, last.y - 4 * 19])
})

test('the line below the cells asks before it sells or upgrades, and says what U does', () => {
  const S = open({ gold: 2000, items: [{ id: 'relic', set: 'knight', slot: 'head', up: 1 }], cone: { id: 'nowhere', sup: 2 } })
  const { ui } = page
  S.toggleShop()
  page.press('Digit1')
  const sell = placeOf(S, 'Delete: продать за 150')
  /** Clicks there and tells whether anything was ordered. */
  const click = ({ x, y }: { x: number; y: number }, after: number): boolean => {
    ui.looked += after
    page.click(x, y)
    return S.arena.queue.some(({ t }) => t === 'sell' || t === 'upgrade')
  }
  expect([click(sell, 1), click(sell, 0.25), click(sell, 0.25)]).toEqual([false, false, false])
  // What was asked of one cell is not answered at another.
  page.press('Digit2 Digit1 ArrowDown')
  expect(click(sell, 1)).toBe(false)
  S.shop!.tab = 1
  const up = placeOf(S, 'U: наложение S3 за 400')
  expect([click(up, 1), click(up, 0.4)]).toEqual([false, true])
  step(S)
  expect([S.hero.cone!.sup, S.hero.items[0]?.up]).toEqual([3, 1])
  page.press('KeyU')
  step(S)
  const last = placeOf(S, 'U: наложение S5 за 400')
  expect(S.hero.cone!.sup).toBe(4)
  // Whoever clicks on without a pause means it after a second.
  expect([1, 0.25, 0.25, 0.25, 0.25].map((after) => click(last, after))).toEqual([false, false, false, false, true])
})

test('a point is spent with Shift and the ability, as long as there is one', () => {
  const S = open()
  page.ui.held = ['ShiftLeft']
  page.press('KeyR KeyQ KeyE')
  step(S)
  expect(S.hero.abil).toEqual({ q: 1, e: 0, t: 0, r: 0 })
})

test('a fallen hero is bought back once a wave', () => {
  const S = open({ gold: 1000 })
  S.arena.startWave()
  const foe = S.arena.spawnFoe('quorvex', 'n')
  const fall = (): number => S.arena.hit(foe, S.hero, { amt: 1e7 })
  fall()
  step(S)
  const { x, y } = placeOf(S, 'Срочный вызов: 75 золота (Enter)')
  page.click(x, y)
  step(S)
  expect([S.hero.dead, S.hero.bought]).toEqual([false, true])
  fall()
  step(S)
  expect(placeOf(S, 'Срочный вызов уже был в этой волне')).toBeDefined()
})

test('only the finder shows the piggy bank on the map', () => {
  const seen = (items: HdPlayer['items']): string => {
    const S = open({ items })
    const pig = S.arena.spawnFoe('pimbrel', 'n')
    S.arena.place(pig, { x: S.hero.x, y: S.hero.y - 500 })
    const { ui } = page
    S.draw(ui.ctx)
    const { w, h } = S.arena.M
    const x = ui.right - MINI.fromRight + (pig.x * MINI.w) / (32 * w)
    const y = FY + MINI.drop + (pig.y * MINI.h) / (32 * h)
    return ui.ctx.getImageData(Math.round(x), Math.round(y), 1, 1).data.join()
  }
  const empty = [null, null, null, null, null, null]
  const finder = [{ id: 'quyples' }, ...empty.slice(1)]
  expect(seen(finder)).not.toBe(seen(empty))
})
