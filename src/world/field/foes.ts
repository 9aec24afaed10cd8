// Enemies that roam the field: they keep near home, chase the hero for a while, and strike first when they catch him.
import { extend } from '../../core/extend.ts'
import type { EnemyEnt, FieldEnt } from '../field.ts'
import { Game } from '../game.ts'
import { DIRS, type Dir } from '../map-def.ts'
import { entAt } from './obstacles.ts'
import { beginStep, carryOn, distance, towards } from './steps.ts'

const SPEED = 1.6
const CHASE_SPEED = 3.4
/** Steps within which it notices the hero, from which it turns back home, and that it roams on either axis. */
const SIGHT = 4
const LEASH = 6
const ROAM = 2

const CHOICES: readonly (Dir | null)[] = ['right', 'left', 'down', 'up', null]

const stopsFoe = (ent: FieldEnt): boolean => ent.kind === 'enemy' || ent.kind === 'exit'

export function updateEnemies(game: Game, seconds: number): void {
  for (const foe of game.map.ents) {
    if (foe.kind !== 'enemy' || !game.visible(foe)) continue
    if (moveFoe(game, foe, seconds)) {
      game.encounter(foe, 'enemy')
      return
    }
  }
}

/** One frame of one enemy; true when it catches the hero. */
function moveFoe(game: Game, foe: EnemyEnt, seconds: number): boolean {
  const { player } = game
  if (foe.prog < 1) return carryOn(foe, (foe.chase ? CHASE_SPEED : SPEED) * seconds) && !distance(foe, player)
  foe.t -= seconds
  if (foe.t > 0) return false

  const home = { x: foe.hx, y: foe.hy }
  foe.chase = distance(foe, player) <= SIGHT && distance(foe, home) <= LEASH
  foe.t = foe.chase ? 0.35 : 1 + game.rng() * 1.6
  let dir: Dir | null
  if (foe.chase) {
    dir = towards(foe, player)
    if (distance(foe, player) === 1 && !player.moving) {
      foe.dir = dir
      return true
    }
  } else {
    dir = game.rng.pick(CHOICES)
    const [dx, dy] = dir ? DIRS[dir] : [0, 0]
    if (Math.abs(foe.x + dx - foe.hx) > ROAM || Math.abs(foe.y + dy - foe.hy) > ROAM) {
      if (foe.x !== foe.hx) dir = foe.x < foe.hx ? 'right' : 'left'
      else dir = foe.y < foe.hy ? 'down' : 'up'
    }
  }
  if (!dir) return false
  foe.dir = dir
  const to = { x: foe.x + DIRS[dir][0], y: foe.y + DIRS[dir][1] }
  if (!game.blocked(to.x, to.y, true) && !entAt(game, to.x, to.y, stopsFoe)) beginStep(foe, to)
  return false
}

const foes = extend(Game, {
  /** Starts the battle with an enemy of the field. */
  encounter(foe: EnemyEnt, side?: 'enemy' | 'player'): void {
    const { g, lvl } = foe.def
    this.startBattle({ kind: 'field', ent: foe, ambush: side, enemies: g.map((id) => `${id}:${lvl}`), lvl })
  },
})

type Foes = typeof foes
declare module '../game.ts' {
  interface Game extends Foes {}
}
