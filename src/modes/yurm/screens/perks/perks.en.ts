// The English of the perk board, the data bank and the bond links.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Установка преимуществ': 'Perk Installation',
  'Постоянные преимущества': 'Permanent perks',
  'Сезонные преимущества': 'Seasonal perks',
  Вкладка: 'Tab',
  'Сезонные открываются, когда установлены все постоянные.': 'Seasonal perks open once all permanent ones are installed.',
  'Не хватает банкнот.': 'Not enough banknotes.',
  'Уже установлено.': 'Already installed.',
  'Преимущества сброшены, банкноты возвращены.': 'The perks are reset, the banknotes are back.',

  Среды: 'Environments',
  Конкуренты: 'Rivals',
  'Записывается всё, что встречалось в партиях. Наград за эту вкладку нет.':
    'Everything met in your runs is recorded. This tab pays no rewards.',
  'Награды коллекции: 20 нефрита и 200 очков продвижения за ступень':
    'Collection rewards: 20 jade and 200 promotion points a step',
  'ВСЁ ПОЛУЧЕНО': 'ALL CLAIMED',

  'Связи фракций': 'Faction bonds',
  'Связи направлений': 'Directional bonds',
  'Засчитывается по связям в конце пройденной партии.': 'Counted by the bonds at the end of a cleared run.',
  'Не выполнено': 'Not done',
})
