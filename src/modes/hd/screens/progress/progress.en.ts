// The English of the ascension, the week and the trials.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Плашка: 'Plate',
  'Все уровни пройдены': 'All levels reached',
  'Продвижение Рубежа': 'Promotion on the Line',
  'Награда получена': 'Reward claimed',
  'Испытания Рубежа': 'Trials of the Line',
  'Победа каждым героем': 'A win with every hero',
  'Другие испытания': 'Other trials',
  Ступень: 'Tier',
})
