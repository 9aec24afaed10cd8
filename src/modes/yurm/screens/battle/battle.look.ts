/*
 * Builds the named scenes of this mode's battle screens: fights at various moments, their endings,
 * the speed offer and the run report. Most go through `fight`, which sets the options, starts a
 * battle on a rich save and then lets the scene adjust it. The others prepare their screen
 * directly. Values are often written straight into the battle or its screen state, to reach a
 * moment that play would bring about late or seldom.
 */
import { workOff } from '../../../../battle/screen/warm-up.ts'
import type { Looks } from '../../../../look.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rich } from '../../../../world/test-rich-save.ts'
import { yurmClose, yurmEnterPlane } from '../../run/lifecycle.ts'
import { yurm } from '../../run/record.ts'
import { BOND_KEYS } from '../../tables/bonds.ts'
import { stand } from '../../test-run.ts'
import type { NodeKind, YurmRun } from '../../types.ts'
import type { BoardFill } from '../test-board.ts'
import { openYurmReport } from './report.ts'
import { offerSpeed } from './start.ts'
import { endShown, toFight } from './test-fights.ts'

interface Start {
  kind?: NodeKind
  more?: Partial<YurmRun>
  change?: (ui: UI, run: YurmRun) => void
  after?: (ui: UI) => void
  speed?: number
}

/**
 * `change` is handed to `toFight` and gets the run, so it can still shape the board. `after` is
 * called when `toFight` has returned, and so may rely on `ui.bt` and the battle being there.
 */
const fight = (fill: BoardFill, play: string, { kind, more, change, after, speed = 3 }: Start = {}) =>
  rich((ui) => {
    Object.assign(ui.options, { battleSpeed: speed, ultCine: 'off', skinCine: 'off', fusionCine: 'off' })
    toFight(ui, fill, kind, more, (run) => change?.(ui, run))
    after?.(ui)
  }, play)

/** Nine beside the field, of as many bonds as there can be. */
function crowd(_ui: UI, run: YurmRun): void {
  // Both rows are emptied before anybody is placed, so that nobody from the fill takes up a place.
  run.board.on = [null, null, null, null]
  run.board.off = Array(9).fill(null)
  stand(run, 'on', ['hook', 3], ['quadyk', 3], ['bigroth', 2], ['scar', 2])
  stand(run, 'off', 'taiplo', 'kusaith', 'brokefas', 'queblik', 'dashas', 'fogor', 'plagyl', 'drahubrem', 'baifam')
}

const lose = (ui: UI): void => endShown(ui, false, { left: 0 }, 0.62)
const win = (ui: UI): void => endShown(ui, true, { left: 143.2, near: 0 })

export default {
  'yurm-fight': fight('begun', '4', { speed: 1 }),
  'yurm-fight-full': fight('full', '4'),
  'yurm-fight-crowd': fight('full', '5', { change: crowd }),
  'yurm-fight-boss': fight('full', '5', { kind: 'boss', change: crowd }),
  'yurm-fight-aura': fight('full', '2.2', {
    kind: 'boss',
    speed: 1,
    more: { plane: 1, opps: ['bloreho', 'ironshield', 'deepsky'] },
    change: (_ui, run) => yurmEnterPlane(run),
    after(ui) {
      const battle = ui.game!.battle!
      // Throws away the events gathered so far. The second `drain` below then returns just those
      // of the foes' fall, and they become the queue to be shown.
      battle.drain()
      // Twice the full health as raw damage: a foe with 5,000 is hit for 10,000.
      for (const foe of battle.enemies) battle.hit(battle.allies[0], foe, 0, { raw: 2 * foe.maxHp })
      battle.cleanup()
      Object.assign(ui.bt!, { intro: 0, queue: battle.drain(), cur: null })
      workOff(ui.bt!.chores.now, Infinity)
    },
  }),
  'yurm-fight-finale': fight('full', '7', {
    kind: 'boss',
    speed: 2,
    after(ui) {
      Object.assign(ui.game!.battle!.yurmInfo!, { left: 29, finale: true })
    },
  }),
  'yurm-fight-tags': fight('full', '0.3', {
    kind: 'boss',
    speed: 2,
    change: crowd,
    after(ui) {
      const { yurm, yurmInfo } = ui.game!.battle!
      // Gives every bond a tier, whoever is on the board, so that all their tags have a reason to
      // show.
      for (const bond of BOND_KEYS) yurm!.tiers[bond] = 1
      const counts = {
        misfortune: 2,
        quelm: 1,
        applause: 5,
        wave: 3,
        ultE: 211,
        overQ: 4,
        arena: 1_204_300,
        combo: 0.24,
        dayT: 2,
      }
      Object.assign(yurmInfo!, { ...counts, left: 80, finale: true, aura: ui.game!.battle!.enemies[0] })
      yurm!.frenzy = true
      ui.bt!.intro = 0
      // With no intro and nothing queued, no waiting event can change the values set above before
      // they are seen.
      ui.bt!.queue = []
      workOff(ui.bt!.chores.now, Infinity)
    },
  }),
  'yurm-fight-phase': fight('full', '1.2', {
    kind: 'boss',
    after(ui) {
      const { bt } = ui
      bt!.queue = []
      // The event has to be applied first, since the next line writes to the `big` that must exist
      // by then.
      ui.applyEvent({ t: 'yurmPhase', k: 'cascade' })
      bt!.big!.t = 9
    },
  }),
  'yurm-fight-reward': fight('middling', '5', { kind: 'reward' }),
  'yurm-fight-won': fight('full', '0.4', { after: win }),
  'yurm-fight-lost': fight('full', '0.4', { after: lose }),
  'yurm-fight-speed': rich((ui) => {
    // The offer is meant for a low speed and a player who hasn't been asked, so both are set
    // before it is called.
    ui.options.battleSpeed = 1
    yurm(ui.game!).speedAsked = false
    ui.openYurmHub()
    offerSpeed(ui, () => {})
  }, '0.4'),
  'yurm-report': rich((ui) => {
    const run = toFight(ui, 'full', 'boss')
    ui.screens = []
    Object.assign(run, { spent: 412, earned: 451, wins: 14, losses: 3, hp: 0, envs: ['loyalty', 'rotation'] })
    // From 5 to over two million, so the report has to cope with very long and very short numbers
    // side by side.
    run.dmg = { scar: 2_413_220, rise: 1_204_511, hook: 640_200, dashas: 91_000, fogor: 44_000, gabesku: 20_100, nemok: 5 }
    // Closing comes after the figures are filled in, because the report shows the summary returned
    // here and not the run.
    const out = yurmClose(ui.game!, run, false)
    openYurmReport(ui, out)
  }, '0.4'),
} satisfies Looks
