// The keys that a touch screen offers on a visit.
import { key, latch, quickRows } from '../../shell/touch/keys.ts'

quickRows({ visit: [key('KeyT', 'T', 'Фраза'), key('Tab', 'Tab', 'Меню'), latch('Шаг', 'Шагом')] }, (ui) =>
  ui.mode === 'field' && !ui.top() && ui.game?.foreign ? 'visit' : undefined,
)
