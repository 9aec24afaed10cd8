// The keys that a touch screen offers in the arena, alone or at a table, and where heroes are drafted.
import { key, latch, quickRows } from '../../../shell/touch/keys.ts'

const ARENA = [
  key('KeyR', 'R', 'Ульта'),
  key('KeyB', 'B', 'Лавка'),
  key('KeyF', 'F', 'Возврат'),
  key('KeyN', 'N', 'Волна'),
  key('KeyC', 'C', 'Герой'),
]
const TABLE = [key('KeyG', 'G', 'Метка'), key('KeyV', 'V', 'Фразы'), key('KeyP', 'P', 'Пауза')]
const END = [key('KeyX', 'X', 'Стоять'), key('Tab', 'Tab', 'Карта'), latch('Shift', 'Навыки')]

quickRows(
  {
    hd: [...ARENA, ...END],
    hd_net: [...ARENA, ...TABLE, ...END],
    hd_draft: [key('KeyR', 'R', 'Новый'), key('KeyC', 'C', 'Герой')],
  },
  (ui) => {
    const top: { arena?: unknown; net?: unknown; draft?: unknown } = ui.top() ?? {}
    return top.arena ? (top.net ? 'hd_net' : 'hd') : top.draft ? 'hd_draft' : undefined
  },
)
