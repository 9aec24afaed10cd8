// The English of Drahubrem in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  разведчица: 'scout',
  СЕКРЕТНО: 'CLASSIFIED',
  'РАПОРТ: ОТРЯД ПУГРИГРЕ': "REPORT: PUGRIGRE'S PARTY",
  'Должна всем.': 'Owes everyone.',
  'Один взрыв. Лежит.': 'One blast. Then a nap.',
  'Бьёт мимо. Довольна.': 'Always misses. Loves it.',
  'Виновен. Случайно.': 'Guilty. By accident.',
  'ЗАЩИТА −40%': 'DEFENCE −40%',
  'ПОПАДАНИЕ!': 'A HIT!',
  'Я попала?!': 'I hit it?!',
  'Параграф два: бить сюда.': 'Paragraph two: strike here.',
  'Слабое место найдено у всех. Своё засекретила.': "I found everyone's weak point. Mine is classified.",
})
