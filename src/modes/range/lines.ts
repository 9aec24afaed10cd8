// What the hostess of the training range says: of a finished battle, and of a strange line-up.
import { IDLE_ACT } from './foes.ts'
import type { RangeKind, RangeRow } from './types.ts'
import { numOf } from './values.ts'

export const QUIPS: Readonly<Record<RangeKind | 'zero' | 'hack', readonly string[]>> = {
  zero: ['Ноль урона. Кнопки нажимать {пробовал|пробовала}?'],
  hack: ['С такими галочками легко. В сравнение не пишу.'],
  win: [
    'Список изменений: были враги. Исправлено.',
    'Рекорд всё ещё мой. Но я обернулась.',
    'Чистый заход. У меня даже жвачка не лопнула.',
  ],
  left: ['Враг вышел из игры. Победа засчитана, овация нет.', 'Опять соперник отключился. Хоть ты не выходи.'],
  lose: [
    'Найдена ошибка: команда легла раньше врагов.',
    'Откат к прошлой версии. В прошлой версии вы ещё стояли.',
    'Party wiped. Snacks survived.',
  ],
  limit: ['Время вышло. Враги остались, им тут понравилось.', 'Циклы кончились. Остальной урон обещают в следующем патче.'],
  abort: ['Выход без сохранения. Я никому не скажу, только в журнал.'],
}

/** Remarks on the rows of a wave; the first that fits is made. */
export const TIPS: readonly { when: (row: RangeRow) => boolean; text: string }[] = [
  { when: ({ lvl }) => lvl >= 120, text: 'Смело. На таких уровнях даже я включаю читы.' },
  { when: ({ act }) => act === IDLE_ACT, text: 'Манекен стоит и терпит. Всё его резюме.' },
  { when: (row) => numOf(row, 'hp') >= 50, text: 'Столько здоровья до утра не снять. Поставь предел циклов.' },
  { when: (row) => numOf(row, 'atk') === 0, text: 'Атака ноль, а по единичке всё равно снимает. Принципиальный.' },
]
