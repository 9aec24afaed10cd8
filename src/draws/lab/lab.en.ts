// The English of this folder.
import { addEnDict } from '../../core/english/record.ts'

// The Russian text is the key and must match what page.ts and screen.ts show letter for letter, as
// with 'Выдать +10' in the key hints. When a text changes there, change its key here.
addEnDict({
  'ЗАКРЫТЫЙ ТЕСТ · Klusaihax': 'CLOSED TEST · Klusaihax',
  '5★: только эта пара, строго по очереди.': '5★: only this pair, strictly in turn.',
  '3★ и 4★: статисты, в сохранение не идут.': '3★ and 4★: extras, never saved.',
  'Эйдолоны и наложения открыты, дальше только копии.': 'Eidolons and superimpositions are complete; only copies from here on.',
  'Не хватает секретных пропусков. Нажмите «+10».': 'Not enough secret passes. Press "+10".',
  '1 прыжок = 1 секретный пропуск · нефрит не принимается': '1 warp = 1 secret pass · jade is not accepted',
  Выдать: 'Grant',
  'Выдать +10': 'Grant +10',
})
