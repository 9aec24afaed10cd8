import { expect, test, vi } from 'vitest'
import '../../../../load.ts'
import { useUi } from '../../../../shell/test-ui.ts'
import { runOf, seat } from '../../arena/test-arena.ts'
import { hd } from '../../run/record.ts'
import type { HdCommand, HdEvent, HdFoe, HdPlayer, HdRun } from '../../types.ts'
import { openHdPause } from '../pause/pause.ts'
import { FY, HALF_H } from './layout.ts'
import type { ArenaScreen } from './screen.ts'

const page = useUi()

/** Opens the arena behind whose curtain everything is painted, and collects the orders that it gets. */
function open(player: Partial<HdPlayer> = {}, run: Partial<HdRun> = {}): { S: ArenaScreen; orders: HdCommand[] } {
  const { ui } = page
  ui.newGame()
  ui.screens.length = 0
  hd(ui.game!).run = runOf([seat('grobrax', player)], run)
  const S = ui.openHdArena()!
  while (S.curtain > 0) S.tick(0.5)
  S.arena.events = []
  page.sounds.length = 0
  const orders: HdCommand[] = []
  const { cmd } = S.arena
  S.arena.cmd = (command) => {
    orders.push(command)
    cmd.call(S.arena, command)
  }
  return { S, orders }
}

/** A foe so far from the hero. */
function foe(S: ArenaScreen, dx: number, dy = 0): HdFoe {
  const u = S.arena.spawnFoe('quorvex', 'n')!
  S.arena.place(u, { x: S.hero.x + dx, y: S.hero.y + dy })
  return u
}

const feed = (S: ArenaScreen, ...events: HdEvent[]): void => {
  S.arena.events.push(...events)
  S.drain()
}

test('Held keys steer the hero; only a change of direction is sent', () => {
  const { S, orders } = open()
  const { ui } = page
  for (const held of [['KeyW'], ['KeyW', 'KeyS'], ['KeyW', 'ArrowRight'], ['KeyD', 'KeyW'], []]) {
    ui.held = held
    S.input()
  }
  expect(orders.map((c) => c.t === 'move' && [c.dx, c.dy])).toEqual([
    [0, -1],
    [0, 0],
    [1, -1],
    [0, 0],
  ])
})

test('Each key gives its order', () => {
  const { S, orders } = open({ lvl: 10, pts: 2 })
  const { ui } = page
  const near = foe(S, 60)
  foe(S, 200)
  const given = (keys: string): HdCommand | undefined => {
    const codes = keys.split('+')
    ui.held = codes
    orders.length = 0
    page.press(codes.at(-1)!)
    return orders[0]
  }
  for (const [keys, order] of [
    ['KeyQ', { t: 'cast', slot: 'q' }],
    ['ShiftLeft+KeyQ', { t: 'up', slot: 'q' }],
    ['KeyT', undefined],
    ['ShiftRight+KeyT', { t: 'up', slot: 't' }],
    ['Digit2', { t: 'use', i: 1 }],
    ['ShiftLeft+Digit2', { t: 'pick', i: 1 }],
    ['ShiftLeft+Digit3', undefined],
    ['Space', { t: 'target', id: near.uid }],
    ['KeyX', { t: 'hold' }],
    ['KeyF', { t: 'recall' }],
    ['KeyN', { t: 'early' }],
    ['Enter', undefined],
  ] as const)
    expect([keys, given(keys)]).toEqual([keys, order])

  S.arena.turrets[1].dead = true
  S.arena.place(S.hero, S.arena.turrets[1])
  expect(given('Enter')).toEqual({ t: 'restore', i: 1 })
  S.hero.dead = true
  expect(given('Enter')).toEqual({ t: 'buyback' })
})

test('The open shop takes the keys, and only opens near its counter', () => {
  const { S, orders } = open()
  page.press('KeyB')
  expect(S.shop).toMatchObject({ sel: 0, slot: -1, tab: 0 })
  page.press('KeyE Digit3 KeyU')
  expect([S.shop, orders.at(-1)]).toEqual([expect.objectContaining({ sel: 0, slot: 2, tab: 1 }), { t: 'upgrade', i: 2 }])
  page.press('Escape')
  expect(S.shop).toBeUndefined()
  S.arena.place(S.hero, S.arena.rift('n'))
  page.press('KeyB')
  expect([S.shop, page.sounds.at(-1)]).toEqual([undefined, 'deny'])
})

test('Clicks choose a target, the right button and taps send the hero', () => {
  const { S, orders } = open()
  const { ui } = page
  const u = foe(S, 100)
  S.follow(1)
  const at = (x: number, y: number) => ({ x: x - S.cam.x, y: y - S.cam.y + FY })
  const order = (point: { x: number; y: number }, button: number, tap = false): HdCommand | undefined => {
    orders.length = 0
    ui.touchTap = tap
    S.click(button, point)
    ui.touchTap = false
    return orders[0]
  }
  const onFoe = at(u.x, u.y - 12)
  const floor = at(S.hero.x - 90, S.hero.y - 60)
  expect(order(onFoe, 0)).toEqual({ t: 'target', id: u.uid })
  expect(order(floor, 0)).toEqual({ t: 'target', id: undefined })
  expect(order(onFoe, 2)).toEqual({ t: 'attack', id: u.uid })
  expect(order(onFoe, 0, true)).toEqual({ t: 'attack', id: u.uid })
  expect(order(floor, 0, true)).toEqual({ t: 'goto', x: S.hero.x - 90, y: S.hero.y - 60 })

  const { shop } = S.arena.M
  S.arena.place(S.hero, S.arena.rift('n'))
  expect(order(at(shop.x * 32, shop.y * 32), 0, true)?.t).toBe('goto')
  expect([order(at(shop.x * 32, shop.y * 32), 0), S.shop]).toEqual([undefined, undefined])
})

test.each<[string, (S: ArenaScreen) => { x: number; y: number }]>([
  ['a fallen turret', ({ arena }) => Object.assign(arena.turrets[1], { dead: true })],
  ['the keeper of the shop', ({ arena: { M } }) => ({ x: M.shop.x * 32, y: M.shop.y * 32 })],
])('A finger on a foe at %s means the foe', (_, place) => {
  const { S, orders } = open()
  const { x, y } = place(S)
  const u = foe(S, 0)
  S.arena.place(u, { x: x - 10, y: y + 10 })
  page.ui.touchTap = true
  S.click(0, { x: u.x - S.cam.x, y: u.y - 12 + FY - S.cam.y })
  page.ui.touchTap = false
  expect([orders, S.shop]).toEqual([[{ t: 'attack', id: u.uid }], undefined])
})

test('Casts follow the mouse while it is fresh', () => {
  const { S } = open()
  const { ui } = page
  const u = foe(S, 100)
  S.follow(1)
  ui.mouse = { x: u.x - S.cam.x, y: u.y - 12 - S.cam.y + FY, t: ui.t }
  expect(S.aim()).toEqual({ id: u.uid, x: u.x, y: u.y })
  ui.mouse = { x: 320, y: FY + HALF_H - 100, t: ui.t }
  expect(S.aim()).toEqual({ x: S.cam.x + 320, y: S.cam.y + HALF_H - 100 })
  ui.t += 4
  expect(S.aim()).toEqual({})
  hd(ui.game!).opts.aim = 'cursor'
  expect(S.aim()).toHaveProperty('x')
  ui.mouse = { x: 320, y: 450, t: ui.t }
  expect(S.aim()).toEqual({})
})

test('The arena runs thirty steps a second, and a slow frame makes no burst', () => {
  const { S } = open()
  const steps = (dt: number): number => {
    const before = S.arena.tick
    S.tick(dt)
    return S.arena.tick - before
  }
  S.acc = 0
  expect([0.05, 0.05, 0.05, 0.05].map(steps)).toEqual([1, 2, 1, 2])
  expect([steps(1), steps(0.001)]).toEqual([3, 1])
  openHdPause(page.ui, S)
  expect(steps(0.1)).toBe(0)
})

test('Quick hits on a foe grow one number, crits have their own', () => {
  const { S } = open()
  const hit = (v: number, more: object = {}): HdEvent => ({ t: 'num', kind: 'dmg', x: 0, y: 0, uid: 9, v, ...more })
  feed(S, hit(10), hit(20), hit(50, { crit: true }), hit(5), hit(7, { uid: 8 }))
  expect(S.nums.map(({ v }) => v)).toEqual([35, 50, 7])
  for (let i = 0; i < 8; i++) S.drain()
  feed(S, hit(3))
  expect(S.nums.map(({ v }) => v)).toEqual([35, 50, 7, 3])
  expect(page.sounds).toEqual(['hit', 'crit'])
  feed(S, ...Array.from({ length: 60 }, (_, uid) => hit(1, { uid: 100 + uid })))
  expect(S.nums).toHaveLength(40)
})

test('What happens to the other players of a table is not told', () => {
  const { S } = open()
  feed(
    S,
    { t: 'gold', p: 1, x: 0, y: 0, v: 50, raid: false },
    { t: 'deny', p: 1, why: 'Мало золота' },
    { t: 'msg', p: 1, text: 'Возврат на площадь' },
    { t: 'gold', p: 0, x: 0, y: 0, v: 4, raid: false },
  )
  expect([S.nums, S.flashes, page.sounds]).toEqual([[], [], []])
  feed(S, { t: 'msg', p: 1, text: 'Турель восстановлена', x: 5, y: 5 }, { t: 'gold', p: 0, x: 0, y: 0, v: 5, raid: false })
  expect([S.nums.length, S.flashes.length]).toEqual([1, 1])
})

test('A cast that was heard at the key is not heard again, and a strike at the base takes over the alarm', () => {
  const { S } = open()
  S.echo = 1
  const cast: HdEvent = { t: 'cast', slot: 'q', uid: 1, x: 0, y: 0 }
  feed(S, cast)
  expect(page.sounds).toEqual([])
  feed(S, cast)
  expect(page.sounds).toEqual(['swing'])
  const struck = (uid: number, sx: number): HdEvent => ({ t: 'struck', uid, x: 0, y: 0, sx, sy: 0 })
  const [turret] = S.arena.turrets
  feed(S, struck(turret.uid, 10), struck(turret.uid, 20))
  expect(S.alarm?.x).toBe(10)
  feed(S, struck(S.arena.base.uid, 30))
  expect([S.alarm?.x, S.alarm?.base]).toEqual([30, true])
})

test('The last words of a fallen hero are read', () => {
  const { S } = open()
  S.arena.hit(foe(S, 40), S.hero, { amt: 1e7 })
  S.drain()
  const text = vi.spyOn(page.ui, 'text')
  S.draw(page.ui.ctx)
  const shown = text.mock.calls.map(([line]) => line)
  text.mockRestore()
  expect(S.says).toHaveLength(1)
  expect(shown).toContain(page.ui.clip(S.says[0].text, 252, 10))
})

test('A game that is over is booked, and its result is shown', () => {
  const { S } = open()
  S.arena.over = 'lose'
  S.tick(0.01)
  expect(page.ui.screens).toMatchObject([{ name: 'arena result', sum: { win: false, hero: 'grobrax' } }])
  expect(hd(page.ui.game!).run).toBeUndefined()
})
