// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the fixed Russian texts of the bond shop, each entry keyed by the Russian
// text itself. A key has to match the string in the drawing code to the letter, ticks and full
// stops included. Texts with a number inside are missing here because they pass both languages to
// t() where they are drawn.
addEnDict({
  'Очки симуляции': 'Simulation points',
  'Этот световой конус уже выкуплен.': 'You have bought this light cone already.',
  'Запас этого товара исчерпан.': 'This item is sold out.',
  '✓ В коллекции': '✓ In your collection',
  '✓ Запас выкуплен': '✓ Sold out',
  '✓ Куплено': '✓ Bought',
  'Обмен без ограничения': 'Unlimited exchange',
  'Нажмите V — полный осмотр': 'Press V for a closer look',
  'Спецзаказ станции «Кайскин»': "Kaiskyn Station's special order",
  'Пропуск Dadurovud ovarozodu': 'A pass of Dadurovud ovarozodu',
  'Накладывается до S5 предметом «Наложитель (спецзаказ)».': 'Superimposed up to S5 with the Superimposer (Special Order).',
  'Количество к обмену:': 'Amount to exchange:',
  'Диковинный обмен Кайскин': "Kaiskyn's Curious Exchange",
  'Подходит ко всем 5★ конусам из Магазина Кайскин.': "Fits every 5★ cone from Kaiskyn's Shop.",
  'Уже в коллекции': 'In your collection',
  'Запас выкуплен': 'Sold out',
  'Не хватает облигаций': 'Not enough bonds',
  Витрина: 'Showcase',
})
