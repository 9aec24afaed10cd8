// The part of a player who looks into everything: goes to the door of each mode, and plays a round there.

import { drelm } from '../src/modes/drelm/season.ts'
import { playHeroes } from '../src/modes/hd/heroes/test-player.ts'
import { hdRun } from '../src/modes/hd/run/solo.ts'
import type { ArenaScreen } from '../src/modes/hd/screens/arena/screen.ts'
import { rangeOf } from '../src/modes/range/record.ts'
import { yurmRun } from '../src/modes/yurm/run/record.ts'
import type { Game } from '../src/world/game.ts'
import { Diver } from './diver.ts'
import { FRAME } from './walker.ts'

const MOST_TURNS = 200_000

export interface Round {
  /** The missions that lead there, by the beginning of their ids. */
  errand?: string
  /** The step of the errand at which the door is to be used; else that comes after the errand. */
  step?: string
  /** The door itself. */
  door?: { map: string; mark: string }
  /** What is pressed on a screen, one key after another and again from the first. */
  keys: Readonly<Record<string, string>>
  /** What a player would tell of the round; nothing until it is over. */
  over(game: Game): unknown
}

export const ROUNDS = {
  // Kaiskyn asks for it on the platform already.
  'blessing run': {
    errand: 'quov_beta',
    step: 'enter',
    door: { map: 'vo_office', mark: 'm' },
    keys: {},
    over: ({ state }) => state.quests.quov_beta === 'done',
  },
  'training range': {
    door: { map: 'express_lab', mark: 'r' },
    keys: { 'range table': 'Space', result: 'Escape' },
    over: (game) => rangeOf(game).log.length,
  },
  'hero defence': {
    door: { map: 'express_lab', mark: 'h' },
    keys: { 'arena hub': 'Enter', 'hero draft': 'Enter', 'ability roll': 'Enter' },
    over: (game) => (hdRun(game)?.wave ?? 0) > 1,
  },
  'auto-chess': {
    door: { map: 'express_lab', mark: 'y' },
    keys: {
      'auto-chess hub': 'Enter',
      'auto-chess mode': 'Enter',
      'auto-chess rank': 'Enter',
      'auto-chess rivals': 'Enter',
      'environment pick': 'Enter',
      'strategy pick': 'Enter',
      'speed offer': 'Enter',
      'auto-chess board': 'Digit1 Digit2 Digit3 Tab KeyX Space',
      'auto-chess defeat': 'ArrowDown Enter',
      supply: 'Enter',
      encounter: 'Enter',
    },
    over: (game) => (yurmRun(game)?.step ?? 0) > 0,
  },
  'memory challenge': {
    errand: 'vusk_lights',
    keys: { 'memory hall': 'Enter Escape', 'memory team': 'KeyF', 'memory run': 'Enter', 'memory clear': 'Escape' },
    over: ({ state }) => state.quests.vusk_lights === 'done',
  },
  'score attack': {
    errand: 'drelm_tale',
    door: { map: 'lf_alley', mark: 'f' },
    keys: { season: 'Enter', 'tale tutorial': 'Escape', 'tale map': 'Enter', 'tale team': 'KeyF' },
    over: (game) => drelm(game).st[1]?.best,
  },
} satisfies Record<string, Round>

export class Visitor extends Diver {
  private round?: Round
  private readonly pressed = new Map<string, number>()

  override turn(): void {
    const { ui } = this
    const top = ui.top()
    const screen = top?.name ?? (ui.bt?.result ? 'result' : '')
    const keys = this.round?.keys[screen]?.split(' ')
    if (top && 'arena' in top) return this.defend(top as unknown as ArenaScreen)
    if (!keys) return super.turn()
    const at = this.pressed.get(screen) ?? 0
    this.pressed.set(screen, at + 1)
    this.press(keys[at % keys.length])
  }

  protected override goOn(): void {
    if (this.game.state.quov) this.explore()
    else super.goOn()
  }

  private defend({ arena }: ArenaScreen): void {
    playHeroes(arena)
    this.habits.pass(FRAME)
  }

  /** Goes to the mode, plays there and comes back out. */
  play(round: Round): unknown {
    const { game, ui } = this
    this.round = round
    this.errand = round.errand ?? ''
    // An errand that nobody has given yet begins at the door.
    const led = (): boolean => !round.errand || [undefined, round.step, 'done'].includes(game.state.quests[round.errand])
    for (let turns = 0; !round.over(game); turns++) {
      if (turns > MOST_TURNS) throw new Error(`No end at ${ui.top()?.name ?? game.map.id}`)
      this.place = round.door && led() ? { text: round.door.mark, ...round.door } : undefined
      this.turn()
    }
    // The last fight still shows its result.
    while (ui.mode === 'battle') this.turn()
    this.round = undefined
    this.errand = ''
    this.place = undefined
    const top = ui.top()
    // Out of the live arena it goes by the last row of its menu.
    if (top && 'arena' in top) for (const key of ['Escape', 'ArrowUp', 'Enter']) this.press(key)
    this.settle()
    return round.over(game)
  }
}
