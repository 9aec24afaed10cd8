// The end of a battle on the screen: its result, and the way back to the field or into the battle again.
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { BattleOutcome } from '../../world/battle-options.ts'
import { giveUpBattle, retryBattle } from '../../world/battles/ending.ts'
import { advanceScript } from '../../world/scenes/begin.ts'
import { keepAuto } from './auto.ts'

export interface LoseOption {
  label: string
  run(): void
}

/** Settles the finished battle and shows what came of it. */
export function finishBattle(ui: UI): void {
  const { game, bt } = ui
  if (!game || !bt) return
  ui.lastBattle = game.battle ?? undefined
  bt.result = game.endBattle()
  if (bt.result?.levelUps.length) setTimeout(() => ui.running && ui.sfx('levelup'), 400)
}

const outcome = extend(UI, {
  /** Back to the field after a victory or a flight. */
  closeResult(): void {
    const { game, bt } = this
    const result = bt?.result
    if (!game || !result || result.lost) return
    this.mode = 'field'
    keepAuto(this)
    bt.result = null
    this.lastBattle = undefined
    this.audio.music(game.mapMusic(game.map.def))
    game.afterBattle()
  },

  /** What the player can do after a defeat. */
  loseOptions(_result: BattleOutcome): LoseOption[] {
    const { game } = this
    return [
      { label: 'Повторить бой (полное лечение)', run: () => void (game && retryBattle(game)) },
      { label: 'Вернуться к якорю', run: () => void (game && giveUpBattle(game)) },
    ]
  },

  loseChoice(index: number): void {
    const { game, bt } = this
    if (!game || !bt?.result) return
    const options = this.loseOptions(bt.result)
    const option = options[index] ?? options[0]
    bt.result = null
    bt.loseSel = 0
    option.run()
    this.drainGameEvents()
    if (game.battle) return
    this.mode = 'field'
    this.lastBattle = undefined
    this.audio.music(game.mapMusic(game.map.def))
    if (game.script) advanceScript(game)
  },
})

type Outcome = typeof outcome
declare module '../../shell/ui.ts' {
  interface UI extends Outcome {}
}
