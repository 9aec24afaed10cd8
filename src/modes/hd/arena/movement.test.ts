/*
 * Checks where units end up after walking, being shoved or hunting a target, on a hand-drawn grid
 * for the way search and on a real arena for the rest. Most tests put units at chosen points, call
 * one arena method or let time pass, and compare positions. The long walks depend on the order
 * within a step, so they run the whole arena instead of calling the movers directly.
 */
import { expect, test } from 'vitest'
import '../../../rules.ts'
import type { HdFoe, HdMap, HdPoint } from '../types.ts'
import type { Arena } from './arena.ts'
import { astar, makeGrid } from './grid.ts'
import { arenaOf, pass } from './test-arena.ts'

/**
 * The width comes from the first row, so the rows must be equally long. The base covers cells 0 to
 * 1 both ways, ends included, which is why `flow` is 0 at cells 1 and 6 below.
 */
const room = (...tiles: string[]): HdMap => ({
  id: 'room',
  def: { name: '', rows: [] },
  w: tiles[0].length,
  h: tiles.length,
  tiles,
  rifts: { n: { x: 0, y: 0 }, w: { x: 0, y: 0 }, e: { x: 0, y: 0 } },
  turrets: [],
  base: { x0: 0, y0: 0, x1: 1, y1: 1 },
  spawn: { x: 0, y: 0 },
  shop: { x: 0, y: 0 },
  plaza: { x0: 0, y0: 0, x1: 0, y1: 0 },
})

test('ways go round corners and never between two of them', () => {
  const grid = makeGrid(room('X....', '..#..', '.#...', '...#?'))
  const cells = (way?: HdPoint[]) => way?.map(({ x, y }) => [(x - 16) / 32, (y - 16) / 32])
  expect(cells(astar(grid, 1, 1, 2, 2, 99))).toEqual(cells(astar(grid, 1, 1, 2, 2, 12)))
  // A way leaves out its starting cell. The diagonal from 1,1 to 2,0 would be shorter, but it cuts
  // the corner of the wall at 2,1.
  expect(cells(astar(grid, 1, 1, 3, 1, 99))).toEqual([
    [1, 0],
    [2, 0],
    [3, 0],
    [3, 1],
  ])
  // An empty way means already there; undefined means a walled goal or a limit that ran out.
  expect([astar(grid, 1, 1, 1, 1, 9), astar(grid, 1, 1, 1, 2, 9), astar(grid, 1, 1, 3, 1, 3)]).toEqual([[], undefined, undefined])
  expect([grid.flow[1], grid.flow[6], grid.flow[2], grid.flow[19]]).toEqual([0, 0, 1, Infinity])
})

/** Foes on open ground, far from everybody. */
const foesAt = (A: Arena, ...places: HdPoint[]): HdFoe[] =>
  places.map((place) => {
    const foe = A.spawnFoe('plintar', 'n')
    A.place(foe, place)
    return foe
  })

test('units part along the line between them, and bosses and turrets stand firm', () => {
  const A = arenaOf(['grobrax'])
  const at = A.rift('n')
  const [a, b] = foesAt(A, at, at)
  A.separate()
  // Two foes on the same point have no line between them, so they part along x, each taking half
  // of the 22 pixels.
  expect([a.x - at.x, b.x - at.x, a.y - at.y]).toEqual([11, -11, 0])

  const boss = A.spawnFoe('gorvanel', 'n')
  A.place(boss, { x: at.x, y: at.y + 60 })
  A.place(a, { x: at.x, y: at.y + 90 })
  A.place(b, A.turrets[0])
  A.separate()
  // The boss takes no share, so the foe alone makes up the 7 missing pixels, from 30 apart to 37.
  expect([boss.y, a.y]).toEqual([at.y + 60, at.y + 97])
  expect(A.gap(b, A.turrets[0])).toBeGreaterThanOrEqual(b.r - 1e-9)
})

test('no dash, push or step ends in a wall', () => {
  const A = arenaOf(['grobrax'])
  const { hero, M } = A
  // Probes a hundredth of a pixel inside the rim, so that merely touching a wall does not count.
  const inWall = (): boolean =>
    [-1, 1].some((s) => A.solidAt(hero.x + s * (hero.r - 0.01), hero.y) || A.solidAt(hero.x, hero.y + s * (hero.r - 0.01)))
  for (const [dx, dy] of [
    [-1, 0.1],
    [1, -0.3],
    [0.2, 1],
    [0.4, -1],
    [1, 1],
  ]) {
    A.dash(hero, hero.x + dx * 2000, hero.y + dy * 2000, 2000)
    expect(inWall()).toBe(false)
    // The push comes from a point at right angles to the dash, so the hero slides along whatever
    // wall the dash ended at.
    A.push(hero, hero.x + dy, hero.y - dx, 700)
    expect(inWall()).toBe(false)
  }
  // The centre lies inside the solid cell, 4 pixels right of its middle, so there is no nearest
  // edge point to push from and the hero leaves by the right side.
  A.place(hero, { x: M.turrets[0].x * 32 + 20, y: M.turrets[0].y * 32 + 16 })
  A.collide(hero)
  expect(hero.x).toBe(M.turrets[0].x * 32 + 32 + hero.r)
})

test('a hero whose goal something stands on stops beside it, however often it was held up on the way', () => {
  const A = arenaOf(['grobrax'])
  const { hero, M } = A
  const boss = A.spawnFoe('gorvanel', 'n')
  A.addFx(boss, { n: 'стан', k: 'stun', v: 1, t: 99 })
  A.place(boss, { x: hero.x + 250, y: hero.y })
  const beside = (x: number, y: number): HdPoint => ({ x: 32 * M.turrets[0].x + x, y: 32 * M.turrets[0].y + y })
  for (const goal of [beside(35, 16), { x: boss.x - 8, y: boss.y + 20 }, beside(10, 35)]) {
    A.cmd({ t: 'goto', ...goal })
    pass(A, 0.5)
    A.addFx(hero, { n: 'стан', k: 'stun', v: 1, t: 1 })
    A.push(hero, goal.x, goal.y, 90)
    pass(A, 1.4)
    // A stun skips `walk`, and a shove beyond `PUSHED` starts its count afresh, so neither may use
    // up the patience and end the way early.
    expect(hero.path).toBeDefined()
    pass(A, 10)
    expect([hero.path, Math.hypot(hero.x - goal.x, hero.y - goal.y) < 30]).toEqual([undefined, true])
  }
})

test('foes walk down to the base from every rift', () => {
  const A = arenaOf(['grobrax'])
  A.hero.dead = true
  A.hero.respawn = 999
  for (const turret of A.turrets) turret.dead = true
  const foes = (['n', 'w', 'e'] as const).map((rift) => A.spawnFoe('plintar', rift))
  A.phase = 'wave'
  // An empty entry far ahead keeps the schedule from running out while the foes walk.
  A.sched = [{ t: 999, rift: 'n', ids: [] }]
  pass(A, 35)
  expect(foes.map((f) => [f.tgt, A.inRange(f, A.base)])).toEqual(foes.map(() => [A.base.uid, true]))
  expect(A.base.hp).toBeLessThan(A.base.hpMax)
  expect(A.leaked).toBe(true)
})

test('a foe goes for the heaviest near ally, gives a long chase up, and obeys a taunt', () => {
  const A = arenaOf(['grobrax', 'vegyx'])
  const [h, other] = A.heroes
  const at = A.rift('n')
  const [foe] = foesAt(A, at)
  A.place(h, { x: at.x + 150, y: at.y })
  A.place(other, { x: at.x + 60, y: at.y })
  expect(A.pickTarget(foe)).toBe(other)
  A.addFx(h, { n: 'вызов', k: 'aggroP', v: 9, t: 9 })
  expect(A.pickTarget(foe)).toBe(h)
  A.addFx(h, { n: 'тень', k: 'invis', v: 1, t: 9 })
  A.thinkFoes()
  expect([foe.tgt, foe.leashAt]).toEqual([other.uid, at])

  A.place(foe, { x: at.x, y: at.y + 330 })
  A.place(other, { x: at.x, y: at.y + 380 })
  const taunt = A.addFx(foe, { n: 'насмешка', k: 'taunt', v: 1, t: 9, src: other })!
  A.thinkFoes()
  expect(foe.tgt).toBe(other.uid)
  // Changing the effect in place ends the taunt at once; the foe, now 330 pixels from where its
  // chase began, lets go.
  taunt.k = 'mark'
  A.thinkFoes()
  expect([foe.tgt, foe.leashAt, foe.ignore]).toEqual([undefined, undefined, 2])
})

test('a piggy bank runs to its rift, faster once after three hits, and pays nothing there', () => {
  const A = arenaOf(['grobrax'])
  const pig = A.spawnFoe('pimbrel', 'w', { goal: 'n' })
  for (let i = 0; i < 3; i++) A.hit(undefined, pig, { amt: 1 })
  const { gold } = A.hero
  A.step()
  // The speed is read after the step because `moveFoe` takes it before `movePig` adds the burst.
  expect([pig.fled, A.moveSpd(pig)]).toEqual([true, 390])
  pass(A, 12)
  expect([A.byId(pig.uid), A.hero.gold, A.stats.kills]).toEqual([undefined, gold, 0])
})

test('a shape takes in whoever it touches', () => {
  const A = arenaOf(['grobrax'])
  const at = A.rift('n')
  const [foe] = foesAt(A, { x: at.x + 100, y: at.y })
  const line = { shape: 'line', ...at, ang: 0, len: 88, w: 20 } as const
  const cone = { shape: 'cone', ...at, r: 120, ang: Math.PI / 2, arc: Math.PI - 0.3 } as const
  // The foe's centre is 100 away, yet a line of 90 reaches it: its radius counts. The cone points
  // down, so its edge likewise stops short of the centre by 0.1 radians and still touches.
  expect([A.inShape(line, foe), A.inShape({ ...line, len: 90 }, foe)]).toEqual([false, true])
  expect([A.inShape(cone, foe), A.inShape({ ...cone, arc: Math.PI - 0.2 }, foe)]).toEqual([false, true])
  const { rect } = A.base
  const circle = { shape: 'circle', x: rect.x0 + 50, y: rect.y0 - 30 } as const
  // The base is measured from its rectangle, 30 pixels below the circle's centre, and bare contact
  // is enough.
  expect([A.inShape({ ...circle, r: 29 }, A.base), A.inShape({ ...circle, r: 30 }, A.base)]).toEqual([false, true])
})
