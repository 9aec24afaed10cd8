// The English of doll.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Даю одно слово. Торгую.': 'One word. Buy.',
  'Даю два слова. Хозяйка обедает.': 'Two words. Madam lunches.',
  'Даю четыре слова. Фрагменты сюда. Руки туда.': 'Four words. Fragments here. Hands there.',
  'Даю пять слов. Ещё не ушли? Странно. Покупайте.': 'Four words. Still here? Odd. Buy.',
  'Даю три слова. Лежачих поднимаю. Платно.': 'Four words. I raise. You pay.',
  'Даю пять слов. Дальше босс. Сдачу не храню.': 'Five words. Boss next. No change given.',
  'Даю шесть слов. Любое благословение усилю. Покажите, какое. Быстро.': 'Six words. I enhance any blessing. Point. Quickly.',
})
