// The keys of a battle.
import { extend } from '../../core/extend.ts'
import type { Key } from '../../shell/keys.ts'
import { storeOptions } from '../../shell/options.ts'
import { UI } from '../../shell/ui.ts'
import { availableFusions, basicLocked, ultReady } from '../turns/commands.ts'
import { switchAuto } from './auto.ts'
import { aimNext, confirmAct, doUlt, pickAct, refuseCommand, whyNoUlt } from './choosing.ts'
import { skipFilm } from './film-gates.ts'
import { choiceOf } from './hud/selectors.ts'
import { openQuestion } from './on-screen.ts'
import { type SubMenu, takesCommands } from './state.ts'
import { BATTLE_SPEEDS } from './timing.ts'

/**
 * The element type admits undefined so that `includes` accepts a key with no meaning of its own.
 */
const ARROWS: readonly (Key | undefined)[] = ['up', 'down', 'left', 'right']

function resultKey(ui: UI, key: Key | undefined): void {
  const { bt } = ui
  if (!bt?.result) return
  // A won battle can only be closed, by either key. A lost one ignores `back`, because one of its
  // options has to be chosen.
  if (!bt.result.lost) {
    if (key === 'ok' || key === 'back') ui.closeResult()
    return
  }
  const count = ui.loseOptions(bt.result).length
  if (key === 'ok') ui.loseChoice(bt.loseSel)
  else if (count > 1 && ARROWS.includes(key)) {
    // Every arrow moves forward and wraps: with three options, 2 goes to 0.
    bt.loseSel = (bt.loseSel + 1) % count
    ui.sfx('select')
  }
}

function openSub(ui: UI, type: SubMenu['type']): void {
  if (!ui.bt) return
  ui.bt.sub = { type, sel: 0 }
  ui.sfx('confirm')
}

function cycleBattleSpeed(ui: UI): void {
  // An unset or zero speed counts as 1, so the first press looks for a speed above 1. Past the
  // highest one the search finds nothing and starts over from the first, which relies on the list
  // ascending.
  const now = ui.options.battleSpeed || 1
  ui.options.battleSpeed = BATTLE_SPEEDS.find((speed) => speed > now) ?? BATTLE_SPEEDS[0]
  storeOptions(ui.options)
  ui.sfx('select')
}

/**
 * The order of the branches in `battleKey` is the priority. An open page or a result takes every
 * key; auto and speed come next, so they work even during an ultimate's film or a question.
 * Commands come last.
 */
const commands = extend(UI, {
  /** Every key of the battle while no screen lies over it. */
  battleKey(key: Key | undefined, code: string): void {
    const { bt } = this
    if (!bt) return
    const question = openQuestion(this)
    if (bt.page) bt.page.key(this, key)
    else if (bt.result) resultKey(this, key)
    else if (code === 'KeyV') {
      switchAuto(bt)
      this.sfx('select')
    } else if (code === 'KeyX') cycleBattleSpeed(this)
    else if (bt.ult) {
      if (key === 'ok' || key === 'back') skipFilm(this)
    } else if (question) question.key(this, key, code)
    else if (takesCommands(this)) {
      if (bt.sub) this.subKey(key, code)
      else this.commandKey(key, code)
    }
  },

  /** A key while a command is awaited and no menu is open. */
  commandKey(key: Key | undefined, code: string): void {
    const { bt } = this
    const battle = this.game?.battle
    const u = battle?.current
    if (!bt || !battle || !u) return
    if (key === 'left' || key === 'right') aimNext(this, key === 'left' ? -1 : 1)
    else if (key === 'up' || key === 'down') choiceOf(u, bt.pick)?.step(this, u, key === 'up')
    else if (code === 'KeyQ') pickAct(this, 'basic')
    else if (code === 'KeyE') pickAct(this, 'skill')
    else if (key === 'ok') confirmAct(this)
    else if (/^Digit[1-4]$/.test(code)) {
      // Digit1 means index 0. In a smaller party the ally is undefined, and the key is merely
      // denied.
      const ally = battle.allies[Number(code.at(-1)) - 1]
      const refusal = ally && whyNoUlt(battle, ally)
      if (ally && ultReady(battle, ally)) doUlt(this, ally)
      else if (refusal) refuseCommand(this, refusal, 1.2)
      else this.sfx('deny')
    } else if (code === 'KeyT') openSub(this, 'contact')
    else if (code === 'KeyR') {
      // The menu never opens empty; a refusal explains why instead.
      if (availableFusions(battle).length) openSub(this, 'fusion')
      else refuseCommand(this, 'Нет пар для слияния в команде.', 1.2)
    } else if (key === 'back') {
      // Back first retreats from the skill to the basic attack, and pauses only when there is
      // nothing to retreat to or the basic attack is locked.
      if (bt.pick === 'skill' && !basicLocked(battle, u)) pickAct(this, 'basic')
      else openSub(this, 'pause')
    }
  },
})

type Commands = typeof commands
/**
 * Declaration merging makes the methods added by `extend` known to the type checker wherever `UI`
 * is used.
 */
declare module '../../shell/ui.ts' {
  interface UI extends Commands {}
}
