// The way into a fight of the run, the mode's music, and what a refusal says.
import type { UI } from '../../../../shell/ui.ts'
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

export function yurmMusic(ui: UI): void {
  ui.audio.music('sim')
}

/** Starts a fight of the run: its screens go, and a scene that waits for the terminal goes on. */
export function yurmLaunch(ui: UI, start: () => void): void {
  offerSpeed(ui, () => {
    const waits = !!openMark(ui, 'hub')?.onClose
    dropRun(ui)
    if (waits) ui.finishPending()
    start()
    ui.drainGameEvents()
  })
}

/** Tells why something can't be done. */
export function yurmSay(ui: UI, refusal: string): void {
  const why = REFUSALS[refusal]
  if (why) ui.toast(why)
  ui.sfx('deny')
}
