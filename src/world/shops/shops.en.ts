// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'В наличии: 3.': 'In stock: 3.',
  'Отладка: +1600 нефрита': 'Debug: +1600 jade',
})

addEnPhrases({
  '{a} Путь: {b}.': '{a} Path: {b}.',
  'Реликвия уровня команды со случайными характеристиками. Комплект: 2 шт. {a}, 4 шт. бонус ×2.':
    "A relic of the party's level with random stats. Set: 2 pcs {a}; 4 pcs double the bonus.",
})
