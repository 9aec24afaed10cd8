// A battle of the range on the battle screen: all that it does in another way than any other.
import { battleScreen } from '../../../../battle/screen/kinds.ts'
import { openQuestion } from '../../../../battle/screen/on-screen.ts'
import { takesCommands } from '../../../../battle/screen/state.ts'
import { keptPage } from '../../../../shell/kept-page.ts'
import type { UI } from '../../../../shell/ui.ts'
import { rangeOf } from '../../record.ts'
import { openRangeTable } from '../table.ts'
import { rangeAsk, rangeRestart } from './flow.ts'
import { rangeHud } from './hud.ts'
import { drawRangePanel, rangePanelItems, rangeTurnSkill } from './panel.ts'
import { pauseRows } from './pause.ts'
import { drawRangeResult, rangeLockSeed } from './report.ts'
import { rangeBattle } from './running.ts'

const filmless = ({ game }: UI): boolean => (game && rangeOf(game))?.cond.cine === 'off'

battleScreen('range', {
  auto: {
    get: ({ game }) => rangeOf(game!).cond.auto,
    set({ game }, on) {
      rangeOf(game!).cond.auto = on
    },
  },
  resultAsks: true,

  battleKey: (previous) =>
    function (key, code) {
      const bt = this.bt!
      const report = bt.result?.range
      if (report) {
        if (key === 'ok') rangeRestart(this)
        else if (key === 'back') this.closeResult()
        else if (code === 'KeyF') rangeLockSeed(this, report)
        return
      }
      if (bt.page) return previous.call(this, key, code)
      if (code === 'Tab') return rangeAsk(this, 'range')
      const busy = !bt.ult && !bt.sub && !takesCommands(this) && !openQuestion(this)
      if (key === 'back' && busy) return rangeAsk(this, 'pause')
      const aside = code === 'KeyQ' || key === 'left' ? -1 : code === 'KeyE' || key === 'right' ? 1 : 0
      if (!aside || !rangeTurnSkill(this, aside)) previous.call(this, key, code)
    },
  subOptions: (previous) =>
    function () {
      const type = this.bt?.sub?.type
      const battle = rangeBattle(this)
      if (type === 'range') return rangePanelItems(this)
      return type === 'pause' && battle ? pauseRows(this, battle) : previous.call(this)
    },
  drawSub: (previous) =>
    function (c) {
      if (this.bt?.sub?.type === 'range') drawRangePanel(this, c)
      else previous.call(this, c)
    },

  drawBattle: (previous) =>
    function (c) {
      const bt = this.bt!
      // The report hides the stage.
      if (bt.result) return this.drawResult(c)
      // Under the panel the battle stands still.
      if (bt.sub?.type === 'range' && !bt.floats.length) {
        bt.rangeStill ??= keptPage(this, (page) => previous.call(this, page))
        return bt.rangeStill(c)
      }
      previous.call(this, c)
      const battle = rangeBattle(this)
      if (battle && !bt.ult && !bt.sub) rangeHud(this, c, battle)
    },
  // The fight can go on without films.
  makeFilm: (previous) =>
    function (e) {
      return filmless(this) ? null : previous.call(this, e)
    },
  followCineOn: (previous) =>
    function (e) {
      return !filmless(this) && previous.call(this, e)
    },
  glaiklorFilmOn: (previous) =>
    function (id) {
      return !filmless(this) && previous.call(this, id)
    },

  drawResult: () =>
    function (c) {
      const bt = this.bt!
      const { result } = bt
      if (!result) return
      bt.rangePage ??= keptPage(this, (page) => drawRangeResult(this, page, result))
      bt.rangePage(c)
    },
  loseOptions: null,
  closeResult: (previous) =>
    function () {
      previous.call(this)
      openRangeTable(this)
    },
})
