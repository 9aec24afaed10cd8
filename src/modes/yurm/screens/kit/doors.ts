// The way into a fight of the run, the mode's music, and what a refusal says.
import { extend } from '../../../../core/extend.ts'
import { inLang } from '../../../../core/language.ts'
import { UI } from '../../../../shell/ui.ts'
import { offerSpeed } from '../battle/start.ts'
import { dropRun, openMark } from './marks.ts'

/** Why a rule refuses, by its answer. */
const REFUSALS: Readonly<Record<string, string>> = {
  phase: 'Героев переставляют только во время подготовки.',
  team: 'Команда заполнена. С новым уровнем в ней станет больше мест.',
  locked: 'Условия партии этого сейчас не дают.',
  replay: 'Пока бой переигрывается, магазин, опыт и продажа закрыты.',
  gold: 'Не хватает монет.',
  bench: 'Зона подготовки заполнена.',
  max: 'Уровень уже наибольший.',
  field: 'Поставьте на поле хотя бы одного героя.',
  empty: 'Здесь никого нет.',
  full: 'Для этого героя нет свободного места.',
}

const doors = extend(UI, {
  yurmMusic(): void {
    this.audio.music('sim')
  },

  /** The music of the place where the player stands. */
  yurmLeaveMusic(): void {
    const { game } = this
    if (this.mode === 'field' && game?.map) this.audio.music(game.mapMusic(game.map.def) ?? '')
  },

  /** Starts a fight of the run: its screens go, and a scene that waits for the terminal goes on. */
  yurmLaunch(start: () => void): void {
    offerSpeed(this, () => {
      const waits = !!openMark(this, 'hub')?.onClose
      dropRun(this)
      if (waits) this.finishPending()
      // What was said over the board is out of date after the fight.
      this.toasts = []
      start()
      this.drainGameEvents()
    })
  },

  /** Tells why something can't be done. */
  yurmSay(refusal: string): void {
    const why = REFUSALS[refusal]
    // The same answer again takes the place of the one on show.
    this.toasts = this.toasts.filter(({ text }) => text !== inLang(why))
    if (why) this.toast(why)
    this.sfx('deny')
  },
})

type Doors = typeof doors
declare module '../../../../shell/ui.ts' {
  interface UI extends Doors {}
}
