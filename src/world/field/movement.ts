// The frame of the field, and the hero's way from tile to tile.
import { extend } from '../../core/extend.ts'
import type { FieldInput } from '../field.ts'
import { Game } from '../game.ts'
import { speedMul } from '../other-worlds/baitre/swap.ts'
import { powerSync } from '../rewards/stamina.ts'
import { advanceScript } from '../scenes/begin.ts'
import { updateBarks, updateTram, updateWanderers, walkStep } from './bystanders.ts'
import { updateEnemies } from './foes.ts'
import { unlockAnchor } from './interaction.ts'
import { tileKey } from './layout.ts'
import { entAt, stepMarvel, tileAhead, useExit } from './obstacles.ts'
import { beginStep, carryOn, distance } from './steps.ts'
import { thingOf } from './things.ts'

/** Tiles a second. */
const SPEED = 5.5
const WALK_SPEED = 3.2

/** An anchor this near wakes up. */
const ANCHOR_REACH = 2

function movePlayer(game: Game, seconds: number, { dir, walk }: FieldInput): void {
  const { player } = game
  if (player.moving) {
    const speed = (walk ? WALK_SPEED : SPEED) * speedMul(game)
    if (!carryOn(player, speed * seconds)) return
    player.moving = false
    game.state.x = player.x
    game.state.y = player.y
    onStep(game)
    if (game.busy()) return
  }
  const { pushed } = game
  game.pushed = null
  if (!dir) return
  player.dir = dir
  game.state.dir = dir
  const ahead = tileAhead(game)
  if (!game.blocked(ahead.x, ahead.y)) {
    beginStep(player, ahead)
    player.moving = true
    player.step++
    return
  }
  const exit = entAt(game, ahead.x, ahead.y, (ent) => ent.kind === 'exit')
  game.pushed = exit
  if (exit?.kind === 'exit' && exit !== pushed) useExit(game, exit)
}

/** The hero has arrived on a tile. */
function onStep(game: Game): void {
  const { player } = game
  const standing = game.map.ents.filter((ent) => {
    if (ent.kind === 'anchor' && distance(ent, player) <= ANCHOR_REACH) unlockAnchor(game, ent)
    return ent.x === player.x && ent.y === player.y && ent.kind !== 'enemy' && game.visible(ent)
  })
  // All tiles of an exit count as one: whoever came through it may walk along it.
  const left = entAt(game, player.ox, player.oy, (ent) => ent.kind === 'exit')
  const along = standing.some((ent) => ent.kind === 'exit' && left?.kind === 'exit' && ent.def === left.def)
  game.lastExitTile = along ? tileKey(player.x, player.y) : null
  for (const ent of standing) if (ent.kind === 'marvel') stepMarvel(game, ent)
  for (const ent of standing) {
    const enter = thingOf(ent)?.enter
    if (enter) enter(game, ent)
    else if (ent.kind === 'exit' && !game.lastExitTile) useExit(game, ent)
    else if (ent.kind === 'trigger' && !(ent.def.once && game.state.flags[ent.def.once])) {
      game.runScript(ent.def.script, { again: true })
    } else continue
    return
  }
  const foe = entAt(game, player.x, player.y, (ent) => ent.kind === 'enemy')
  if (foe?.kind === 'enemy') game.encounter(foe)
}

/** One frame while nothing holds the hero up. */
function updateField(game: Game, seconds: number, input: FieldInput): void {
  movePlayer(game, seconds, input)
  if (game.busy()) return
  updateTram(game, seconds)
  updateBarks(game, seconds)
  if (!input.hidden) updateEnemies(game, seconds)
  if (!game.busy()) updateWanderers(game, seconds)
}

const movement = extend(Game, {
  /** One frame of the field. */
  update(seconds: number, input: FieldInput = {}): void {
    this.state.time += seconds
    powerSync(this)
    this.attackAnim = Math.max(0, this.attackAnim - seconds)
    // Nobody chats in passing while a scene is on.
    if (this.bark && this.busy()) this.bark = null
    if (this.pending?.type === 'walk') walkStep(this, seconds)
    else if (!this.battle && !this.pending) {
      if (this.script) advanceScript(this)
      else if (this.map) updateField(this, seconds, input)
    }
  },
})

type Movement = typeof movement
declare module '../game.ts' {
  interface Game extends Movement {}
}
