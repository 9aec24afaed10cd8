// The part of a player that clears its way: over containers, through screens, with lamps and beams.
import type { EntOf, FieldEnt } from '../src/world/field.ts'
import { Game } from '../src/world/game.ts'
import type { Tile } from '../src/world/map-def.ts'
import { pyxisDir } from '../src/world/other-worlds/grethax/beams.ts'
import { sconceLit } from '../src/world/other-worlds/grethax/seals.ts'
import { grethaxState } from '../src/world/other-worlds/grethax/state.ts'
import { aimBeam, mirrorsOf } from './beams.ts'
import { type Move, Surveyor } from './surveyor.ts'
import { keyOf, Walker } from './walker.ts'

export abstract class Crosser extends Walker {
  /** How it gets to another part of the map. */
  private moves: Move[] = []

  protected override clearWay(goals: readonly Tile[]): boolean {
    return this.cross(goals) || this.lightLamp() || this.shoot()
  }

  /** Goes over containers and through screens to another part of the map. */
  private cross(goals: readonly Tile[]): boolean {
    const { game } = this
    if (!game.map.ents.some(({ kind }) => kind === 'dispatch' || kind === 'screen')) return false
    if (!this.moves.length) this.moves = new Surveyor(this.copy()).explore(goals) ?? []
    const [move] = this.moves
    if (!move) return false
    const from = keyOf(game.player)
    const goes = this.goTo([move.at])
    if (!goes) this.forget()
    else if (move.at.kind === 'screen' && !this.way.length && keyOf(game.player) !== from) this.moves.shift()
    return goes
  }

  /** Shifts the container of the open console as far as planned. `push` tells whether it moved. */
  protected shiftCargo(push: (lane: string, by: 1 | -1) => boolean): void {
    const console = this.moves[0]?.at
    for (let [move] = this.moves; move && move.at === console; [move] = this.moves) {
      if (move.at.kind !== 'dispatch' || !move.by || !push(move.at.def.lane, move.by)) return this.forget()
      this.moves.shift()
    }
  }

  /** Whatever was planned for this map. */
  protected forget(): void {
    this.moves = []
  }

  /** Lights the lamps of a seal in their order. */
  private lightLamp(): boolean {
    const { game } = this
    const isNext = (ent: FieldEnt): ent is EntOf<'sconce'> =>
      ent.kind === 'sconce' && !sconceLit(game, ent) && ent.def.n === 1 + (grethaxState(game).sconce?.[ent.def.seal] ?? 0)
    return game.map.ents.filter(isNext).some((lamp) => this.goTo([lamp]) || this.cross([lamp]))
  }

  /** Turns the mirrors of a beam board, then fires. */
  private shoot(): boolean {
    const { game } = this
    for (const emitter of game.map.ents) {
      if (emitter.kind !== 'pyxis' || emitter.def.role !== 't' || game.state.flags[`lf_px_${emitter.def.board}`]) continue
      const solved = this.copy()
      if (!aimBeam(solved, emitter)) continue
      const wrong = mirrorsOf(game, emitter).filter((mirror) => pyxisDir(game, mirror) !== pyxisDir(solved, mirror))
      if (this.goTo(wrong.length ? wrong.slice(0, 1) : [emitter])) return true
    }
    return false
  }

  /** The game as it is, to try something out. */
  private copy(): Game {
    return new Game({ seed: 1, clock: () => this.game.now(), state: structuredClone(this.game.serialize()) })
  }
}
