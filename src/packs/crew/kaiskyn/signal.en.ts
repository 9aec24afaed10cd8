/*
 * Gives the English for captions in signal.ts. A sentence painted on two lines has one entry for
 * each, so the halves must still read on together.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ЗОМАТ · № 83': 'ZOMAT · No. 83',
  '«Госпожа Кайскин, зачем вам': '"Madam Kaiskyn, why do you need',
  'целая космическая станция?»': 'a whole space station?"',
  '«Даю четыре слова.': '"You get four words.',
  'Дома кончилось место. Дальше».': 'No shelves left. Next."',
  'Скучно.': 'Dull.',
  'Дальше.': 'Next.',
  'Дверь там.': 'Door. There.',
  'Занята.': 'Busy.',
  'Я кукла.': "I'm a doll.",
  'Глава 2': 'Chapter 2',
})
