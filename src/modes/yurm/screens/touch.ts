// The keys that a touch screen offers at the board.
import { key, quickRows } from '../../../shell/touch/keys.ts'

const KEYS = [
  key('KeyC', 'C', 'Герой'),
  key('KeyX', 'X', 'Место'),
  key('Delete', 'Del', 'Продать'),
  key('KeyB', 'B', 'Связи'),
  key('KeyI', 'I', 'Вещи'),
  key('Tab', 'Tab'),
]

quickRows({ yurm: KEYS }, (ui) => {
  const top: { yurm?: unknown } | undefined = ui.top()
  return top?.yurm === 'board' ? 'yurm' : undefined
})
