/*
 * Gives the English for the captions painted on her television channels in signal.ts.
 */
import { addEnDict } from '../../../core/english/record.ts'

// The negation moves between two captions: «РАБОТА» takes the "no" and «НЕ ДЛЯ КУКОЛ» loses it, so
// these two only work as a pair.
addEnDict({
  РОЗЫСК: 'WANTED',
  'ПОРАЖЁН СКИРНОЙ': 'HAS THE SKIRNA',
  'КОМИССИЯ ХУЖИЗУ': 'HUZHYZU COMMISSION',
  РАБОТА: 'NO JOB',
  'НЕ ДЛЯ КУКОЛ': 'FOR A PUPPET',
  'ПО РЕАЛЬНЫМ СОБЫТИЯМ': 'BASED ON A TRUE STORY',
})
