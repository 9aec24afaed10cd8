// Why a special unit does nothing.
import { extend } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'

const REFUSALS: Readonly<Record<string, string>> = {
  owner: 'Нужен владелец связи.',
  emblem: 'Лайдут носит только эмблемы.',
  slots: 'У Лайдут больше нет места. Поднимите звёздность Перетрайн.',
  unique: 'Такая эмблема у Лайдут уже есть.',
  busy: 'Вклад уже лежит в копилке.',
  cap: 'Предел исчерпан.',
  used: 'В этом узле уже было.',
  same: 'Эта связь уже выбрана.',
  phase: 'Сейчас нельзя.',
  target: 'Сюда нельзя.',
  gold: 'Не хватает монет.',
}

const refusals = extend(UI, {
  yurmSpecialSay(refusal: string): void {
    if (REFUSALS[refusal]) this.toast(REFUSALS[refusal])
    this.sfx('deny')
  },
})

type Refusals = typeof refusals
declare module '../../../../shell/ui.ts' {
  interface UI extends Refusals {}
}
