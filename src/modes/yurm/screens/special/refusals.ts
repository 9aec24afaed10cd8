// Why a special unit does nothing.
import type { UI } from '../../../../shell/ui.ts'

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

export function yurmSpecialSay(ui: UI, refusal: string): void {
  if (REFUSALS[refusal]) ui.toast(REFUSALS[refusal])
  ui.sfx('deny')
}
