// The keys on the touch screen: which ones each moment of the game offers.
import type { UI } from '../ui.ts'

export interface TouchKey {
  /** The physical code that it sends. */
  code: string
  /** The large text on it, and a small one below. */
  cap: string
  label?: string
  /** The first tap presses it, the second releases it. */
  latch?: boolean
}

const key = (code: string, cap: string, label?: string): TouchKey => ({ code, cap, label })
const latch = (cap: string, label?: string): TouchKey => ({ code: 'ShiftLeft', cap, label, latch: true })
const digits = [1, 2, 3, 4].map((n) => key(`Digit${n}`, String(n)))
const moreDigits = [5, 6, 7, 8, 9, 0].map((n) => key(`Digit${n}`, String(n)))

const FIELD = [key('KeyF', 'F', 'Удар'), key('KeyM', 'M', 'Карта'), key('Tab', 'Tab', 'Сцена')]
const BATTLE = [key('KeyT', 'T', 'Контакт'), key('KeyR', 'R', 'Слияние'), key('KeyV', 'V', 'Авто')]
const ARENA = [
  key('KeyR', 'R', 'Ульта'),
  key('KeyB', 'B', 'Лавка'),
  key('KeyF', 'F', 'Возврат'),
  key('KeyN', 'N', 'Волна'),
  key('KeyC', 'C', 'Герой'),
]
const ARENA_END = [key('KeyX', 'X', 'Стоять'), key('Tab', 'Tab', 'Карта'), latch('Shift', 'Навыки')]

export const QUICK = {
  title: [],
  field: [...FIELD, latch('Шаг', 'Шагом'), ...digits],
  field_g: [...FIELD, key('KeyG', 'G', 'Товрик'), ...digits],
  battle: [...BATTLE, latch('»', 'Быстрее'), ...digits],
  battle_g: [...BATTLE, key('KeyG', 'G', 'Рёв'), ...digits],
  menu: [
    key('Tab', 'Tab'),
    key('KeyF', 'F'),
    key('KeyX', 'X'),
    key('KeyA', 'A'),
    key('KeyV', 'V'),
    latch('Shift'),
    key('PageUp', 'PgUp'),
    key('PageDown', 'PgDn'),
  ],
  yurm: [
    key('KeyC', 'C', 'Герой'),
    key('KeyX', 'X', 'Место'),
    key('Delete', 'Del', 'Продать'),
    key('KeyB', 'B', 'Связи'),
    key('KeyI', 'I', 'Вещи'),
    key('Tab', 'Tab'),
  ],
  hd: [...ARENA, ...ARENA_END],
  hd_net: [...ARENA, key('KeyG', 'G', 'Метка'), key('KeyV', 'V', 'Фразы'), key('KeyP', 'P', 'Пауза'), ...ARENA_END],
  hd_draft: [key('KeyR', 'R', 'Новый'), key('KeyC', 'C', 'Герой')],
  visit: [key('KeyT', 'T', 'Фраза'), key('Tab', 'Tab', 'Меню'), latch('Шаг', 'Шагом')],
} satisfies Record<string, TouchKey[]>

/** Where a thumb rests. */
export const FACE: readonly TouchKey[] = [key('Enter', 'OK'), key('Escape', 'Назад'), key('KeyQ', 'Q'), key('KeyE', 'E')]

export type QuickMode = keyof typeof QUICK

/** Every key that the game knows, so that no hint names one in vain. */
export const PANEL: readonly TouchKey[] = [
  key('F9', 'F9', 'Сообщить об ошибке'),
  key('F8', 'F8', 'Меню отладки'),
  key('F7', 'F7', '+нефрит'),
  key('Tab', 'Tab'),
  latch('Shift'),
  ...[...'QEFMTRVXACLHZBDGIKNPSUWY'].map((letter) => key(`Key${letter}`, letter)),
  key('Delete', 'Del'),
  ...digits,
  ...moreDigits,
  key('Space', 'Пробел'),
  key('Home', 'Home'),
  key('End', 'End'),
  key('PageUp', 'PgUp'),
  key('PageDown', 'PgDn'),
  key('Backspace', '←'),
]

/** What the quick row offers now. */
export function quickMode(ui: UI | undefined): QuickMode {
  if (!ui) return 'title'
  const top = ui.top() as (object & { arena?: unknown; net?: unknown; draft?: unknown; yurm?: unknown }) | undefined
  if (top?.yurm === 'board') return 'yurm'
  if (top) return top.arena ? (top.net ? 'hd_net' : 'hd') : top.draft ? 'hd_draft' : 'menu'
  if (ui.mode === 'field' && ui.game) {
    const { foreign, map, state } = ui.game
    if (foreign) return 'visit'
    if (map.def.trails && state.flags.lf_tovrik) return 'field_g'
  }
  if (ui.mode === 'battle' && ui.game?.battle?.script?.assist) return 'battle_g'
  return ui.mode === 'credits' ? 'menu' : ui.mode
}
