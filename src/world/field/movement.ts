// The frame of the field, and the hero's way from tile to tile.
import { extend } from '../../core/extend.ts'
import type { FieldInput } from '../field.ts'
import { Game } from '../game.ts'
import { tileKey } from './layout.ts'
import { beginStep, carryOn, distance } from './steps.ts'
import { thingOf } from './things.ts'

/** Tiles a second. */
const SPEED = 5.5
const WALK_SPEED = 3.2

/** An anchor this near wakes up. */
const ANCHOR_REACH = 2

const movement = extend(Game, {
  /** One frame of the field. */
  update(seconds: number, input: FieldInput = {}): void {
    this.state.time += seconds
    this.powerSync()
    this.attackAnim = Math.max(0, this.attackAnim - seconds)
    // Nobody chats in passing while a scene is on.
    if (this.bark && this.busy()) this.bark = null
    if (this.pending?.type === 'walk') this.walkStep(seconds)
    else if (!this.battle && !this.pending) {
      if (this.script) this.advanceScript()
      else if (this.map) this.updateField(seconds, input)
    }
  },

  /** One frame while nothing holds the hero up. */
  updateField(seconds: number, input: FieldInput): void {
    this.movePlayer(seconds, input)
    if (this.busy()) return
    this.updateTram(seconds)
    this.updateBarks(seconds)
    if (!input.hidden) this.updateEnemies(seconds)
    if (!this.busy()) this.updateWanderers(seconds)
  },

  movePlayer(seconds: number, { dir, walk }: FieldInput): void {
    const { player } = this
    if (player.moving) {
      const speed = (walk ? WALK_SPEED : SPEED) * this.speedMul()
      if (!carryOn(player, speed * seconds)) return
      player.moving = false
      this.state.x = player.x
      this.state.y = player.y
      this.onStep()
      if (this.busy()) return
    }
    const { pushed } = this
    this.pushed = null
    if (!dir) return
    player.dir = dir
    this.state.dir = dir
    const ahead = this.front()
    if (!this.blocked(ahead.x, ahead.y)) {
      beginStep(player, ahead)
      player.moving = true
      player.step++
      return
    }
    const exit = this.entAt(ahead.x, ahead.y, (ent) => ent.kind === 'exit')
    this.pushed = exit
    if (exit?.kind === 'exit' && exit !== pushed) this.useExit(exit)
  },

  /** The hero has arrived on a tile. */
  onStep(): void {
    const { player } = this
    const here = tileKey(player.x, player.y)
    if (this.lastExitTile !== here) this.lastExitTile = null
    const standing = this.map.ents.filter((ent) => {
      if (ent.kind === 'anchor' && distance(ent, player) <= ANCHOR_REACH) this.unlockAnchor(ent)
      return ent.x === player.x && ent.y === player.y && ent.kind !== 'enemy' && this.visible(ent)
    })
    for (const ent of standing) if (ent.kind === 'marvel') this.stepMarvel(ent)
    for (const ent of standing) {
      const enter = thingOf(ent)?.enter
      if (enter) enter(this, ent)
      else if (ent.kind === 'exit' && !this.lastExitTile) this.useExit(ent)
      else if (ent.kind === 'trigger' && !(ent.def.once && this.state.flags[ent.def.once])) {
        this.runScript(ent.def.script, { again: true })
      } else continue
      return
    }
    const foe = this.entAt(player.x, player.y, (ent) => ent.kind === 'enemy')
    if (foe?.kind === 'enemy') this.encounter(foe)
  },
})

type Movement = typeof movement
declare module '../game.ts' {
  interface Game extends Movement {}
}
