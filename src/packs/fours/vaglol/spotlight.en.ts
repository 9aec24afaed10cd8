// The English of Vaglol's turn.
import { addEnDict } from '../../../core/english/record.ts'

// Translates her three spoken lines, one for each cut, and the separate quote, all keyed by the
// exact Russian in spotlight.ts.
addEnDict({
  'Лампы жёлтые? Значит, разгон!': 'Yellow lamps? That means speed up!',
  'Очередь, взлёт разрешаю!': 'Queue, you are cleared for take-off!',
  'Права отобрали. Змеев не нашли.': 'They took my licence. They never found the kites.',
  'За кулисами красная лампа. Не сигнал, это она меня узнала.':
    'There is a red lamp backstage. No signal: it blushed when it saw me.',
})
