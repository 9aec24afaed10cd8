// How the third world's pieces take part in the field: what is there, what the hero acts on, what moves with each frame.
import { wrap } from '../../../core/extend.ts'
import { entAt, tileAhead } from '../../field/obstacles.ts'
import type { EntKind, FieldEnt } from '../../field.ts'
import { Game } from '../../game.ts'
import type { Dir } from '../../map-def.ts'
import { RING_PUZZLES } from '../../scenes/flow.ts'
import { askRide } from '../../scenes/interpreter.ts'
import { endRun, jumpTo } from '../../scenes/run.ts'
import { grethaxAfterBeam, usePyxis } from './beams.ts'
import { grethaxLeadStep, grethaxMateStep } from './companions.ts'
import { useSconce, useScreen } from './seals.ts'
import type { MateEnt } from './types.ts'

const SOLID: ReadonlySet<EntKind> = new Set(['dispatch', 'screen', 'pyxis', 'foeactor', 'lfdog', 'sconce'])

const OPPOSITE: Readonly<Record<Dir, Dir>> = { up: 'down', down: 'up', left: 'right', right: 'left' }

/** The strength of the fog here, 0 to 1. */
export function grethaxFogLevel(game: Game): number {
  const { fog } = game.map.def
  return fog?.levels[fog.flags.filter((flag) => game.state.flags[flag]).length] ?? 0
}

/** The piece or the companion in front of the hero. */
export function grethaxAhead(game: Game): FieldEnt | null {
  const { x, y } = tileAhead(game)
  const isMate = (ent: FieldEnt): ent is MateEnt => ent.kind === 'companion' && ent.x === x && ent.y === y
  return entAt(game, x, y, ({ kind }) => SOLID.has(kind)) ?? game.map.ents.find(isMate) ?? null
}

wrap(
  Game,
  'solidEnt',
  (previous) =>
    function (ent) {
      return SOLID.has(ent.kind) || previous.call(this, ent)
    },
)

wrap(
  Game,
  'visible',
  (previous) =>
    function (ent) {
      const { flags } = this.state
      switch (ent.kind) {
        case 'enemy':
          // During the hunt for the deer no other foe shows in the deer's own world. Elsewhere somebody may wait for one.
          if (flags.lf_dh3_on && this.map.id.startsWith('lf_')) return false
          return this.cond(this.map.def.enemyIf) && previous.call(this, ent)
        case 'pyxis':
          return ent.def.role !== 'c' || !flags[`lf_px_${ent.def.board}`]
        case 'foeactor':
        case 'lfdog':
          return this.cond(ent.def.if)
        default:
          return previous.call(this, ent)
      }
    },
)

wrap(
  Game,
  'interact',
  (previous) =>
    function (how) {
      const ent = this.busy() || this.player.moving ? null : grethaxAhead(this)
      switch (ent?.kind) {
        case 'dispatch':
          this.pending = { type: 'ui', ui: 'lfdispatch', lane: ent.def.lane }
          return true
        case 'screen':
          return useScreen(this, ent)
        case 'pyxis':
          return usePyxis(this, ent)
        case 'sconce':
          return useSconce(this, ent)
        case 'companion':
          ent.dir = OPPOSITE[this.player.dir]
          if (ent.def.script) this.runScript(ent.def.script)
          return true
        default:
          return previous.call(this, how)
      }
    },
)

wrap(
  Game,
  'update',
  (previous) =>
    function (seconds, input) {
      previous.call(this, seconds, input)
      if (!this.map || this.busy()) return
      const { lf } = this.state
      if (this.map.def.mate) grethaxMateStep(this, seconds)
      if (lf?.lead) grethaxLeadStep(this, seconds)
      if (lf?.pyxisThen && !this.busy()) grethaxAfterBeam(this)
    },
)

wrap(
  Game,
  'resume',
  (previous) =>
    function (value) {
      const { pending, script } = this
      if (pending?.type === 'ui' && RING_PUZZLES.has(pending.ui)) {
        const { id, fail } = pending
        if (value) this.state.flags[`lf_pz_${id}`] = true
        else if (script && fail && script.labels.has(fail)) jumpTo(script, fail)
        else if (script) endRun(script)
      }
      previous.call(this, value)
    },
)

wrap(
  Game,
  'mapMusic',
  (previous) =>
    function (def) {
      const { flags } = this.state
      return def.giftWalk && flags.lf_gifts_on && !flags.lf_ceremony ? 'serene' : previous.call(this, def)
    },
)

wrap(
  Game,
  'openLift',
  (previous) =>
    function (exit) {
      if (!exit.def.skiff) return previous.call(this, exit)
      askRide(this, exit, {
        name: 'skiff',
        title: 'Звёздный ялик',
        closed: 'Этот маршрут закрыт.',
        before: [{ cine: 'c_lf_skiff' }],
      })
    },
)
