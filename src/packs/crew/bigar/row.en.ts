// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Проба баланса': 'Balance Test',
  'Этот тоже последний': 'This One Is the Last, Too',
  'Урон 210% и состояние Единение: криты чаще и сильнее, мечи следуют за атаками.':
    '210% DMG and the state Unity: more and stronger CRITs, and the swords follow his attacks.',
  'Вся коллекция': 'The Whole Collection',
  'В Единении после атаки с шансом 60% следует удар мечей: ледяной урон в 50% атаки и заморозка с базовым шансом 65%. Удар врага прерывает Единение.':
    "In Unity an attack is followed by the swords with a 60% chance: Ice DMG of 50% of ATK and Freeze with a 65% base chance. An enemy's hit ends Unity.",
  'Заточено с утра': 'Sharpened This Morning',
  'Урон Бигар по врагам, у которых не меньше половины здоровья, повышается на 30% на 2 хода.':
    "Bigar's DMG to enemies with at least half of their HP rises by 30% for 2 turns.",
  'Похвалить оружие': 'Praise Their Weapon',
  'Честное слово': 'Word of Honour',
  Единение: 'Unity',
  'Единение: скрытность': 'Unity: stealth',
  'Удар мечей': 'Sword Strike',
  'Заточен под лёд': 'Honed for Ice',
  'Урон врагам, уязвимым к льду, +15%.': 'DMG to enemies weak to Ice +15%.',
  'Строй клинков': 'Blades in Line',
  'В Единении сопротивление эффектам +20%.': 'Effect RES +20% in Unity.',
  'Лёгкая рука': 'A Light Hand',
  'После критического удара скорость +10% на 2 хода.': 'After a critical hit SPD +10% for 2 turns.',
  'Пятый последний': 'The Fifth Last One',
  'Урон замороженным врагам +20%.': 'DMG to frozen enemies +20%.',
  'Меч в рассрочку': 'A Sword on Instalments',
  'В Единении восстановление энергии +10%.': 'Energy Regen +10% in Unity.',
  'Деньги на еду': 'Money for Food',
  'Острый глаз': 'A Sharp Eye',
  'Пока здоровья не меньше 80%, урон +15%.': 'DMG +15% with at least 80% HP.',
  'Подпись поручителя': "The Guarantor's Signature",
  'Коллекция неделима': 'Not Sold Separately',
  'Первый удар врага не прерывает Единение.': "The enemies' first hit does not end Unity.",
  Бигар: 'Bigar',
})
