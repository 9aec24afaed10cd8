// A run on the field: its things, its foes and crates, and how its steps and scenes go on.
import { wrap } from '../../core/extend.ts'
import { tileKey } from '../../world/field/layout.ts'
import { thing } from '../../world/field/things.ts'
import type { EntOf } from '../../world/field.ts'
import { Game } from '../../world/game.ts'
import { jumpTo } from '../../world/scenes/run.ts'
import { stepRule } from '../../world/scenes/steps.ts'
import { quovResolve } from './answers.ts'
import { quovEncounter } from './battles.ts'
import { fixQuov, quovGoOn, quovStart } from './begin.ts'
import { fixKaiskynBonds } from './bond/rules.ts'
import { quovDestr, quovFrame, quovGroup, quovNext, quovPortal, quovUseObject } from './domains.ts'
import { quovFlush } from './queue.ts'
import { quovHpOf } from './run.ts'
import { quovCond, quovOp } from './steps.ts'
import { cosmicChange } from './told.ts'

/**
 * Registers the things that stand in a run's domains and its two step rules, then wraps methods of
 * Game so that they answer for the run. The wrappers branch on def.quov, which marks a map of the
 * run, on state.quov, which is the run under way, or on both, and otherwise hand over to the
 * previous method. Ending a script, repairing a save and entering the game call the previous
 * method first and add the run's part after it.
 */
const left = ({ state }: Game, { x, y }: EntOf<'quov_heal' | 'quov_tp'>): boolean => !state.quov?.dom.used[tileKey(x, y)]
const use = (game: Game, ent: EntOf<'quov_heal' | 'quov_tp'>): void => void quovUseObject(game, ent)

thing('quov_heal', { solid: true, there: left, use })
thing('quov_tp', { solid: true, there: left, use })

thing('quov_frame', {
  solid: true,
  use(game) {
    const script = quovFrame(game)
    if (!script) return game.toast('Рама пуста.')
    game.sfx('select')
    game.runScript(script)
  },
})

thing('portal', {
  // The same slot decides whether the portal stands and where it leads, so a portal that is shown
  // has a domain behind it.
  there: (game, { def }) => !!quovPortal(game, def.slot),
  enter: (game, { def }) => void quovNext(game, def.slot),
})

wrap(
  Game,
  'foesOf',
  (previous) =>
    function (def, ch) {
      return def.quov ? quovGroup(this, ch) : previous.call(this, def, ch)
    },
)

wrap(
  Game,
  'encounter',
  (previous) =>
    function (foe, side) {
      if (this.map.def.quov) quovEncounter(this, foe, side)
      else previous.call(this, foe, side)
    },
)

// The crates of every domain are new.
wrap(
  Game,
  'cratesOf',
  (previous) =>
    function (def, id) {
      // At d 3 the id is 'quov3', which starts broken-crate keys such as 'quov3:4,4'. forgetCrates
      // clears them by the prefix 'quov', so both must change together.
      return def.quov ? `quov${this.state.quov?.d ?? ''}` : previous.call(this, def, id)
    },
)

wrap(
  Game,
  'crateLoot',
  (previous) =>
    function () {
      // Both tests are needed: quovDestr reads the run, and crates on other maps keep their usual
      // loot even while a run exists.
      return this.map.def.quov && this.state.quov ? cosmicChange(quovDestr(this)) : previous.call(this)
    },
)

wrap(
  Game,
  'hpHere',
  (previous) =>
    function (key) {
      return this.state.quov ? quovHpOf(this, key) : previous.call(this, key)
    },
)

wrap(
  Game,
  'energyHere',
  (previous) =>
    function (key) {
      const { quov } = this.state
      const { cur, max } = previous.call(this, key)
      // The maximum stays the usual one, and the current energy comes from the run. A hero without
      // an entry has 0, and a stored 150 with a maximum of 120 shows as 120.
      return { cur: quov ? Math.min(max, quov.en[key] ?? 0) : cur, max }
    },
)

stepRule('quovIf', (game, step, run) => {
  if (quovCond(game, step.quovIf)) jumpTo(run, step.jump)
})

stepRule('quov', (game, step) => {
  if (step.quov !== 'start') return quovOp(game, step)
  // A step that names no world or Path starts world 1 on 'glaiqua', with the current party as the
  // team.
  quovStart(game, step.world ?? 1, step.path ?? 'glaiqua', game.state.party, { tut: !!step.tut })
})

wrap(
  Game,
  'endScript',
  (previous) =>
    function () {
      previous.call(this)
      // The previous method runs first because it may leave another script running. What waits in
      // the run's queue is then held back until a script ends with none after it.
      if (!this.script && this.state.quov) quovFlush(this)
    },
)

/**
 * The screens whose answers belong to the run. An id missing here would send its answer to the
 * previous answerUi.
 */
const SCREENS: ReadonlySet<string> = new Set(['quov_bless', 'quov_curio', 'quov_end', 'quov_enhance'])

wrap(
  Game,
  'answerUi',
  (previous) =>
    function (pending, value) {
      if (SCREENS.has(pending.ui)) quovResolve(this, pending, value)
      else previous.call(this, pending, value)
    },
)

wrap(
  Game,
  'repair',
  (previous) =>
    function (stored) {
      previous.call(this, stored)
      fixQuov(this)
      fixKaiskynBonds(this)
    },
)

wrap(
  Game,
  'enter',
  (previous) =>
    function (fresh) {
      previous.call(this, fresh)
      quovGoOn(this)
    },
)
