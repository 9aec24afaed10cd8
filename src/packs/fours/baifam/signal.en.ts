/*
 * Supplies the English for the Russian captions on Baifam's television channels, keyed by the
 * exact Russian text.
 */
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'НОВОСТИ МАБРЕСКА': 'MABRESKA NEWS',
  'ВЫХОД ЗА СТЕНУ': 'BEYOND THE WALL',
  '1. КОНСЕРВЫ': '1. TINNED FOOD',
  '2. ПЕЧКА': '2. STOVE',
  '3. СПАЛЬНИК': '3. SLEEPING BAG',
  'ВЫЖИВАНИЕ ЗА СТЕНОЙ': 'SURVIVAL BEYOND THE WALL',
})
