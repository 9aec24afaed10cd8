// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The numbers in these texts are plain words, not read from the rules: the 50%, the 5 energy and
// the 2 or 3 answers are set in rules.ts and have to be changed in both places. Вспышка needs one
// entry though it names the Ultimate, the answer in rules.ts, the follow-up and the badge on
// screen. Versions three and five have titles here but no descriptions, because row.ts takes those
// from SKILL_UP and ULT_UP.
addEnDict({
  'Ледяной кадр': 'Frozen Frame',
  'Крупный план': 'Close-Up',
  'В кадре': 'In the Frame',
  Вспышка: 'Flash',
  'Когда враг бьёт союзника под щитом, Дашас отвечает ледяным уроном в 50% атаки и получает 5 энергии. Не больше 2 раз после каждого своего хода.':
    'When an enemy hits a shielded ally, Dashas answers with Ice DMG of 50% of ATK and gains 5 Energy. At most 2 times after each of her turns.',
  'Не моргать': "Don't Blink",
  'С базовым шансом 100% замораживает всех врагов в начале боя.':
    'Freezes all enemies at the start of battle with a 100% base chance.',
  'Сделать портрет': 'Take a Portrait',
  'Дубль два!': 'Take Two!',
  'Стереть лишнее': 'Crop It Out',
  'Длинная выдержка': 'Long Exposure',
  'Щит навыка держится на 1 ход дольше.': 'The shield of the Skill lasts 1 turn longer.',
  'Холодный свет': 'Cold Light',
  'Базовый шанс заморозки абсолютной техники +15%.': 'Base chance of the Ultimate to freeze +15%.',
  'Версия один: снег': 'Version One: Snow',
  'Абсолютная техника восстанавливает 6 энергии за каждого замороженного врага.':
    'The Ultimate restores 6 Energy for each frozen enemy.',
  'Версия два: щит': 'Version Two: A Shield',
  'Бой начинается со щита в 24% защиты +16 на самом раненом союзнике на 3 хода.':
    'Battles start with a shield of 24% of DEF +16 on the most wounded ally for 3 turns.',
  'Версия три: лёд': 'Version Three: Ice',
  'Версия четыре: сдача': 'Version Four: Payback',
  'Дашас отвечает до 3 раз за ход, каждый ответ сильнее на 30% защиты.':
    'Dashas answers up to 3 times a turn, each time harder by 30% of DEF.',
  'Версия пять: весна': 'Version Five: Spring',
  'Версия шесть: это я': 'Version Six: Me',
  'Союзники под щитом восстанавливают 4% макс. HP в начале своего хода.':
    'Shielded allies restore 4% of Max HP at the start of their turns.',
  Дашас: 'Dashas',
})
