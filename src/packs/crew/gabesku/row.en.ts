// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Предупредительный: 'Warning Shot',
  'Огонь по моей команде': 'Fire on My Command',
  'Приказ Габеску': "Gabesku's Order",
  'Многоуважаемый залп': 'A Most Esteemed Volley',
  Строй: 'Formation',
  'Обычная атака Габеску продвигает её следующее действие вперёд на 25%.':
    "Gabesku's Basic Attack advances her next action by 25%.",
  'Знамя впереди': 'Banner Ahead',
  'Торжественная речь': 'Solemn Speech',
  'Приказ сдаться': 'Order to Surrender',
  'Прицел по уставу': 'Aim as Prescribed',
  'Шанс крита обычной атаки +50%.': 'CRIT Rate of the Basic Attack +50%.',
  'Сомкнуть ряды': 'Close Ranks',
  'Бой начинается с защитой союзников +20% на 2 хода.': 'Battles start with DEF of allies +20% for 2 turns.',
  'Знамя Хранительницы': "The Keeper's Banner",
  'Пока Габеску в строю, урон всех союзников +10%.': 'DMG of all allies +10% as long as Gabesku stands.',
  'Приказ краток': 'A Short Order',
  'Навык с шансом 50% возвращает очко навыка.': 'The Skill returns a Skill Point with a 50% chance.',
  'Бегом, достопочтенные': 'Run, Honourable Ones',
  'Навык повышает скорость союзника на 30% на 1 ход.': "The Skill raises the ally's SPD by 30% for 1 turn.",
  'Фотография в форте': 'The Photograph in the Fort',
  'Второй залп': 'Second Volley',
  'Раз между своими ходами бьёт вслед за обычной атакой союзника врага, уязвимого к ветру: 80% атаки. Это даёт ей 5 энергии.':
    "Once between her turns she follows an ally's Basic Attack on an enemy weak to Wind: 80% of ATK. It gives her 5 Energy.",
  'Уважаемый сугроб': 'The Esteemed Snowdrift',
  'Ворота открыты': 'The Gates Are Open',
  'Прибавка к урону от навыка держится на 1 ход дольше.': 'The DMG boost of the Skill lasts 1 turn longer.',
  Габеску: 'Gabesku',
})
