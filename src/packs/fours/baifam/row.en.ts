// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Реакция выживания': 'Survival',
  'Банкой, не вскрывая': 'Tin, Unopened',
  'Урон выбранному врагу в 50% макс. HP Байфам.': "DMG of 50% of Baifam's Max HP to a single enemy.",
  'Тушёнка тёплая': 'The Stew Is Warm',
  'Лечит союзника на 10% макс. HP Байфам +16 и даёт Реакцию выживания на 2 хода: его макс. HP растёт на 7,5% HP Байфам +40. Героев Путей Шихакс и Глайква враги при этом бьют чаще.':
    "Heals an ally for 10% of Baifam's Max HP +16 and grants Survival for 2 turns: their Max HP grows by 7.5% of Baifam's HP +40. Heroes on the Paths of Shyhax and Glaiqua then draw more blows.",
  'Спасаю до шести': 'Rescues Until Six',
  'Снимает со всех союзников по 1 ослаблению и лечит их на 11% макс. HP Байфам +18.':
    "Removes 1 debuff from every ally and heals them for 11% of Baifam's Max HP +18.",
  'Навык и абсолютная техника согревают на 2 хода: в начале хода союзник лечится на 3,8% макс. HP Байфам +10, с Реакцией выживания ещё на 4,8%.':
    "The Skill and the Ultimate keep allies warm for 2 turns: as their turn starts they heal 3.8% of Baifam's Max HP +10, and 4.8% more with Survival.",
  'Шоколад по дольке': 'One Square Each',
  'Все союзники согреты талантом Байфам на 2 хода.': "Baifam's Talent keeps all allies warm for 2 turns.",
  'Оставить тушёнку': 'Leave Some Stew',
  'Режим радиомолчания': 'Radio Silence',
  'Слышу вас хорошо': 'Reading You Loud and Clear',
  'Когда союзник с Реакцией выживания получает удар или тратит HP, Байфам восстанавливает 2 энергии.':
    'When an ally with Survival is struck or pays HP, Baifam regains 2 Energy.',
  'Три пары носков': 'Three Pairs of Socks',
  'Шанс заморозить Байфам ниже на 35%.': 'Chance to freeze Baifam −35%.',
  'Запасной баллон': 'A Spare Gas Canister',
  'Лечение таланта длится на 1 ход дольше.': 'The Talent heals for 1 turn longer.',
  'Сигнал бедствия принят': 'Distress Call Received',
  'Лечение союзников, у которых не больше половины здоровья, +20%.': 'Healing of allies at half HP or less +20%.',
  'Полог застёгнут': 'Tent Flap Zipped',
  'Реакция выживания отражает 1 ослабление.': 'Survival wards off 1 debuff.',
  'Край карты': 'The Edge of the Map',
  'Двойная порция': 'A Double Helping',
  'Реакция выживания на 1 ход повышает атаку союзника на 3% макс. HP Байфам.':
    "Survival raises the ally's ATK by 3% of Baifam's Max HP for 1 turn.",
  'Сияние без зрителей': 'An Aurora with No Audience',
  'Спасаю и после шести': 'Rescues After Six, Too',
  'Реакция выживания повышает сопротивление эффектам на 30% на 2 хода.': 'Survival raises Effect RES by 30% for 2 turns.',
  агро: 'aggro',
  'Тепло примуса': 'Stove Warmth',
})
