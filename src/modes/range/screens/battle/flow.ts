// A battle of the range on the battle screen: its menus open when it comes to rest, it begins anew, and it leads back to the table.
import { extend, wrap } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'
import { rangeBattle } from './running.ts'

const flow = extend(UI, {
  /** The range remembers whether it fights by itself. */
  rangeKeepAuto(): void {
    const { bt, game } = this
    if (bt && game) game.range().cond.auto = this.keepsAuto()
  },

  /** Begins the fight again, with a seed or as the conditions say. What was fought so far isn't entered. */
  rangeRestart(seed?: number): void {
    this.rangeKeepAuto()
    this.game!.rangeDrop()
    this.lastBattle = undefined
    this.game!.rangeFight(seed)
    this.drainGameEvents()
  },

  rangeToTable(): void {
    this.rangeKeepAuto()
    this.game!.rangeDrop()
    this.lastBattle = undefined
    this.mode = 'field'
    this.openRangeTable()
  },

  /** Opens a menu as soon as the battle can wait for it, or closes it. */
  rangeAsk(type: 'range' | 'pause'): void {
    this.askMenu({ type, sel: 0, skill: 0 })
  },
})

wrap(
  UI,
  'startBattleUI',
  (previous) =>
    function (event) {
      previous.call(this, event)
      if (this.bt && rangeBattle(this)) this.bt.auto = this.game!.range().cond.auto
    },
)

wrap(
  UI,
  'battleKey',
  (previous) =>
    function (key, code) {
      const { bt } = this
      const report = bt?.result?.range
      if (report) {
        if (key === 'ok') this.rangeRestart()
        else if (key === 'back') this.closeResult()
        else if (code === 'KeyF') this.rangeLockSeed(report)
        return
      }
      if (!bt || bt.result || bt.elHelp || !rangeBattle(this)) return previous.call(this, key, code)
      if (code === 'Tab') return this.rangeAsk('range')
      const busy = !bt.ult && !bt.sub && !this.takesCommands() && !this.chainOpen()
      if (key === 'back' && busy) return this.rangeAsk('pause')
      const aside = code === 'KeyQ' || key === 'left' ? -1 : code === 'KeyE' || key === 'right' ? 1 : 0
      if (!aside || !this.rangeTurnSkill(aside)) previous.call(this, key, code)
    },
)

wrap(
  UI,
  'closeResult',
  (previous) =>
    function () {
      const { bt } = this
      if (!bt?.result?.range) return previous.call(this)
      // Whether the next ordinary battle begins by itself is none of the range's business.
      const { autoSticky } = bt
      this.rangeKeepAuto()
      previous.call(this)
      bt.autoSticky = autoSticky
      this.openRangeTable()
    },
)

/** The fight goes on without films. */
const filmless = (ui: UI): boolean => !!rangeBattle(ui) && ui.game?.range().cond.cine === 'off'

wrap(
  UI,
  'ultCineOn',
  (previous) =>
    function (...about) {
      return !filmless(this) && previous.apply(this, about)
    },
)
wrap(
  UI,
  'fusionCineOn',
  (previous) =>
    function (...about) {
      return !filmless(this) && previous.apply(this, about)
    },
)
wrap(
  UI,
  'skinCineOn',
  (previous) =>
    function (...about) {
      return !filmless(this) && previous.apply(this, about)
    },
)
wrap(
  UI,
  'followCineOn',
  (previous) =>
    function (...about) {
      return !filmless(this) && previous.apply(this, about)
    },
)

type Flow = typeof flow
declare module '../../../../shell/ui.ts' {
  interface UI extends Flow {}
}
declare module '../../../../battle/screen/state.ts' {
  interface SubMenuTypes {
    /** What can be changed in a battle of the training range. */
    range: true
  }
  interface SubMenu {
    /** The skill that the range's panel would give to a foe. */
    skill?: number
  }
}
