/*
 * Gives the English for the captions and spoken lines that her television channels paint; a joke
 * is split into two entries because signal.ts draws its two rows as separate strings.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  АПЛОДИСМЕНТЫ: 'APPLAUSE',
  'ГЛАДРИН · МАЙСКАЙЗО': 'GLADRYN · MAISKAIZO',
  '«Шутка. В наш офис зашла каверна.': '"A joke. A cavern walks into our office',
  'Ушла сама: не тот бланк».': 'and walks out. Wrong form."',
  '«Почему никто не смеётся?': '"Why is nobody laughing?',
  'Смех внесён в график».': 'It is on the schedule."',
  'ВЫБОР ЗАМ. КОМАНДИРА': "THE DEPUTY'S CHOICE",
  ЧАЙНИК: 'THE KETTLE',
  'авторское кино · 3 ч 40 мин': 'art-house · 3 h 40 min',
  'КАМ 06 · ОФИС МАЙСКАЙЗО': 'CAM 06 · MAISKAIZO OFFICE',
  ГЛАДРИН: 'GLADRYN',
})
