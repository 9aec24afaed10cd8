// Grethax Rupagar, the sky city.
import { addEnDict } from '../record.ts'

// The text about 80% health shows why order matters: the Russian gives 80% and then +15%, the
// English +15% and then 80%. Both lists hold the same two distinct values, so addTemplate stores
// 'DMG {1} with at least {0} HP.', and a text with 70% and +20% would read 'DMG +20% with at least
// 70% HP.' Had the two values been equal, only the same order would give a template. Единение is
// rendered as Unity and Оживление as Invigoration throughout, so a new text about either should
// keep that word. Values with an apostrophe are in double quotes.
addEnDict({
  'Заточен под лёд': 'Honed for Ice',
  'Урон врагам, уязвимым к льду, +15%.': 'DMG to enemies weak to Ice +15%.',
  'Строй клинков': 'Blades in Line',
  'В Единении сопротивление эффектам +20%.': 'Effect RES +20% in Unity.',
  'Лёгкая рука': 'A Light Hand',
  'После критического удара скорость +10% на 2 хода.': 'After a critical hit SPD +10% for 2 turns.',
  'Пятый последний': 'The Fifth Last One',
  'Урон замороженным врагам +20%.': 'DMG to frozen enemies +20%.',
  'Меч в рассрочку': 'A Sword on Instalments',
  'В Единении восстановление энергии +10%.': 'Energy Regeneration +10% in Unity.',
  'Деньги на еду': 'Money for Food',
  'Острый глаз': 'A Sharp Eye',
  'Пока здоровья не меньше 80%, урон +15%.': 'DMG +15% with at least 80% HP.',
  'Подпись поручителя': "The Guarantor's Signature",
  'Коллекция неделима': 'The Collection Stays Together',
  'Первый удар врага не прерывает Единение.': "The enemies' first hit does not end Unity.",

  'Запас здоровья': 'Health in Reserve',
  'Лечение сверх меры повышает макс. HP союзника на 10% на 2 хода.':
    "Healing beyond full HP raises the ally's Max HP by 10% for 2 turns.",
  'Ещё глоток': 'Another Sip',
  'Оживление срабатывает на 1 раз больше.': 'Invigoration heals 1 more time.',
  'Постельный режим': 'Bed Rest',
  'Союзники с Оживлением получают на 10% меньше урона.': 'Invigorated allies take 10% less DMG.',
  Выписаны: 'Discharged',
  'Союзник, который здоров в конце Оживления, восстанавливает 8 энергии.':
    'An ally with full HP at the end of Invigoration restores 8 Energy.',
  'Слушаться старших': 'Respect Your Elders',
  'После абсолютной техники лечение +15% на 2 хода.': 'After the Ultimate healing +15% for 2 turns.',
  'Прошение об отставке': 'Letter of Resignation',
  'Горькое помогает': 'Bitter Works Better',
  'Лечение навыком повышает урон союзника на 10% на 2 хода, не больше 30%.':
    "Healing with the Skill raises the ally's DMG by 10% for 2 turns, up to 30%.",
  'Облако для осмотров': 'A Cloud for House Calls',
  'Вторая тыква': 'The Second Gourd',
  'Талант спасает союзников на 1 раз больше.': 'The Talent saves allies 1 more time.',
})
