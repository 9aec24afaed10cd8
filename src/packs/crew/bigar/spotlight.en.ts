// The English of Bigar's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'МЕЧИ · ПОРОЛОН': 'SWORDS · FOAM',
  'Последний! И запасной последний.': 'My last one! And a spare last one.',
  'Ножны не мечи. Они не считаются!': "Sheaths aren't swords. They don't count!",
  'Ой. У меня есть запасной! Дать?': 'Oops. I have a spare! Want it?',
  'Честно, больше ни одного. Сегодня.': 'Honest, not one more. Today.',
  'На обеде я сэкономил. Из него вышли отличные ножны.': 'I saved on lunch. It made a splendid sheath.',
})
