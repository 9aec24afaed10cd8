// The train's crew.
import { addEnDict } from '../record.ts'

// Keys have to equal the game's Russian to the last full stop, so a change there needs the same
// change here. Numbers may change places between the languages as long as the values agree and
// differ from each other. In the burning text the Russian has 50%, 2, 30% and the English 2, 50%,
// 30%, so addTemplate writes the English places as {1}, {0}, {2}. A sign counts as part of its
// number: +25% on one side and 25% on the other would give no template. Titles with spelled-out
// numbers, such as the versions, have no places and match only as a whole.
addEnDict({
  'Без очереди': 'Skipping the Queue',
  'В начале боя восстанавливает 15 энергии.': 'Restores 15 Energy at the start of battle.',
  'Крепкая упаковка': 'Sturdy Packaging',
  'Каждое усиление таланта повышает и защиту на 10%.': 'Each boost of the Talent raises DEF by 10% too.',
  'Не кантовать': 'This Side Up',
  'Навык и абсолютная техника наносят пробитым врагам на 25% больше урона.':
    'The Skill and the Ultimate deal 25% more DMG to broken enemies.',
  'Ярлык без имени': 'A Nameless Label',
  'Сразив врага абсолютной техникой, восстанавливает 10 энергии.':
    'Restores 10 Energy after defeating an enemy with the Ultimate.',
  'Сдано под роспись': 'Signed For',
  'Пробив уязвимость врага, восстанавливает 5% макс. HP.': 'Restores 5% of Max HP after breaking a Weakness.',
  'Верхняя полка': 'Upper Berth',
  'Вес брутто': 'Gross Weight',
  'Шанс крита по пробитым врагам +25%.': 'CRIT Rate against broken enemies +25%.',
  'Груз пошёл дальше': 'The Cargo Moves On',
  'Адресат найден': 'Addressee Found',
  'Усиление таланта приходит и за сражённого врага.': 'Defeating an enemy brings the boost of the Talent too.',

  'Стена на всех': 'A Wall for Everybody',
  'После навыка все союзники получают на 15% меньше урона 1 ход.': 'After the Skill all allies take 15% less DMG for 1 turn.',
  'Тёплое место': 'A Warm Seat',
  'Усиленная атака восстанавливает 5% макс. HP.': 'The enhanced attack restores 5% of Max HP.',
  'Щит не остывает': 'The Shield Stays Hot',
  'В начале своего хода под щитом восстанавливает 5 энергии.': 'Restores 5 Energy at the start of a turn behind a shield.',
  'Искры летят': 'Sparks Fly',
  'Обычная атака наносит ещё огненный удар в 25% защиты, усиленная в 50%.':
    'The Basic Attack adds a Fire hit of 25% of DEF, the enhanced one of 50%.',
  'Обшивка толще': 'Thicker Plating',
  'Щит таланта прочнее на 2% защиты +10.': 'The shield of the Talent is stronger by 2% of DEF +10.',
  'Огнеупорный характер': 'A Fireproof Temper',
  'Топка растоплена': 'The Furnace Is Lit',
  'Бой начинается с 4 единицами Магмы.': 'Battles start with 4 Magma.',
  'Остановка в кратере': 'A Stop in the Crater',
  'Дно ещё цело': 'The Bottom Holds',
  'После усиленной атаки или абсолютной техники защита +10% до конца боя, не больше 3 раз.':
    'After an enhanced attack or the Ultimate DEF +10% until the end of battle, at most 3 times.',

  'Стереть лишнее': 'Crop It Out',
  'Навык снимает с союзника 1 ослабление.': 'The Skill removes 1 debuff from the ally.',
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

  Записано: 'Noted',
  'Обычная атака наносит замедленным врагам на 40% больше урона.': 'The Basic Attack deals 40% more DMG to slowed enemies.',
  'Вне кадра': 'Out of the Frame',
  'Пока здоровья не меньше 30%, враги атакуют Веклайт вдвое реже.': 'With at least 30% HP Veklaith is attacked half as often.',
  'Ветер в дверях': 'Wind in the Doorway',
  'После навыка скорость +10% на 2 хода.': 'After the Skill SPD +10% for 2 turns.',
  'Первый лист описи': 'First Page of the Inventory',
  'Шанс крита по врагам, у которых не меньше половины здоровья, +12%.':
    'CRIT Rate against enemies with at least half of their HP +12%.',
  Сквозняк: 'Draught',
  'Талант срабатывает повторно уже через 1 ход.': 'The Talent is ready again after 1 turn.',
  'Архив закрыт': 'The Archive Is Closed',
  'Короткая запись': 'A Short Entry',
  'Сразив врага абсолютной техникой, ходит сразу.': 'Acts at once after defeating an enemy with the Ultimate.',
  'Дом без адреса': 'A Home Without an Address',
  'Рога из воды': 'Horns of Water',
  'Замедление от навыка сильнее на 8%.': 'The Skill slows by 8% more.',

  'Кофе убежал': 'The Coffee Boiled Over',
  'Атаки с базовым шансом 50% поджигают врагов на 2 хода: 30% атаки за ход.':
    'Attacks burn enemies for 2 turns with a 50% base chance: 30% of ATK a turn.',
  'Тёмная обжарка': 'Dark Roast',
  'Навык наносит горящим врагам на 20% больше урона.': 'The Skill deals 20% more DMG to burning enemies.',
  'Полная чашка': 'A Full Cup',
  'Пока здоровья не меньше 80%, шанс крита +15%.': 'CRIT Rate +15% with at least 80% HP.',
  'До поворота две чашки': 'Two Cups to the Bend',
  'После бонус-атаки таланта скорость +20% на 2 хода.': 'After the follow-up attack of the Talent SPD +20% for 2 turns.',
  'Горький осадок': 'Bitter Dregs',
  'Урон врагам, у которых не больше половины здоровья, +15%.': 'DMG to enemies with at most half of their HP +15%.',
  'Тридцать лет спора': 'Thirty Years of Argument',
  'Старая карта': 'The Old Map',
  'Пробитие уязвимости навыком даёт ещё 1 заряд.': 'A Weakness Break with the Skill gives 1 more charge.',
  'Поезд помнит': 'The Train Remembers',
  'Конечная станция': 'Terminus',
  'Абсолютная техника бьёт ещё 2 раза по случайным врагам: 40% её урона.':
    'The Ultimate strikes random enemies 2 more times for 40% of its DMG.',

  'Зал затаил дыхание': 'The Audience Holds Its Breath',
  'Абсолютная техника с базовым шансом 100% повышает урон по врагам на 12% на 2 хода.':
    'The Ultimate raises DMG taken by enemies by 12% for 2 turns with a 100% base chance.',
  'Гонорар за серию': 'Paid per Episode',
  'Абсолютная техника восстанавливает ещё 10 энергии.': 'The Ultimate restores 10 more Energy.',
  'Крупный план, коллега': 'Your Close-Up, Colleague',
  'Урон замедленным врагам +20%.': 'DMG to slowed enemies +20%.',
  'Повторный показ': 'Rerun',
  'После абсолютной техники 2 действия бьют ещё раз: обычная атака на 50%, навык на 80%.':
    'After the Ultimate 2 actions strike once more: the Basic Attack for 50%, the Skill for 80%.',
  'Скрип трости': 'Creak of the Cane',
  'Каждый удар таланта восстанавливает 3 энергии.': 'Each hit of the Talent restores 3 Energy.',
  'Чернила на манжете': 'Ink on the Cuff',
  'Кадр за кадром': 'Frame by Frame',
  'Базовый шанс замедления от навыка +35%.': 'Base chance of the Skill to slow +35%.',
  'Чёрная дыра в кармане': 'A Black Hole in the Pocket',
  'Последняя серия': 'The Last Episode',
  'Навык бьёт случайного врага ещё раз и может замедлить его на 10%.':
    'The Skill strikes a random enemy once more and may slow it by 10%.',
})
