// The English of the special units and the hacks.
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'

// Turns the line that a paid fight adds for a free copy into English. The name in front is
// captured and translated by itself, so the rule needs no entry for each hero. The anchors make it
// fit the whole text, and a longer sentence that merely contains the word is left alone. The
// ending is written here and in the paid handler of hacks.ts, with the same space and brackets,
// and the two have to change together.
addEnPatterns([[/^(.+) \(копия\)$/, (_, hero) => `${tr(hero)} (copy)`, ' (копия)']])

// The keys are the Russian texts themselves, so a changed comma or quotation mark in the game's
// text needs the same change here. A placeholder such as {0} stands for the same value on both
// sides and may move within the sentence, but its number must be kept. Other texts have their
// numbers written out, like the 10/20/40% of the first copier, and do not follow the tables: a new
// value has to be entered in both languages by hand. The last entries with a placeholder belong to
// short lines put together during and after a fight.
addEnDict({
  'Игрок номер один': 'Player One',
  'Первая Скофиблак, собранная до 2★, ставит вас перед выбором: повысить её или взять компонент взлома.':
    'The first Skofyblak put together to 2★ gives you a choice: promote her, or take a hack component.',
  'Повышенная Скофиблак стоит 5 и начинает с 1★, а на 3★ открывает «Консоль ГМ». Читы, но официальные.':
    'A promoted Skofyblak costs 5 and starts again at 1★, and at 3★ she opens the GM Console. Cheats, but official ones.',
  'Копилка Детайн': "Dethain's Piggy Bank",
  'Детайн берёт вклад до {0}/{1}/{2} монет и через {3} узла возвращает его с доходом {4}/{5}/{6}.':
    'Dethain takes up to {0}/{1}/{2} coins and returns them after {3} nodes with a gain of {4}/{5}/{6}.',
  'Если продать всех Греплек, вклад вернётся сразу, но без дохода.':
    'Sell every Greplek, and the coins come back at once, without the gain.',
  'Дикая карта': 'Wild Card',
  'Пажаглин считается членом выбранной связи-направления, а на 3★ двух сразу.':
    'Pazhaglyn counts for a directional bond of your choice, and at 3★ for two at once.',
  'Первая смена в узле бесплатна, каждая следующая стоит {0} монеты.':
    'The first change at a node is free, every further one costs {0} coins.',
  'Поводок Лайдут': "Laiduth's Lead",
  'Лайдут носит до {0}/{1}/{2}/{3} эмблем, и связи отряда считают его своим.':
    "Laiduth wears up to {0}/{1}/{2}/{3} emblems, and the team's bonds count him in.",
  'На {0}★ каждая победа над соперником приносит ещё {1} монету. Где он её откопал, Лайдут не говорит.':
    'At {0}★ every victory over a rival brings {1} more coin. Laiduth does not say where he dug it up.',
  'Две хранительницы': 'Two Keepers',
  'Габеску стоит за город Мабреску, а если людей Бригевро в отряде больше, то за Бригевро.':
    'Gabesku stands up for Mabreska, or for Brigevro when more of its people are in the team.',
  'На поле ей помогает Трирасом: раз в {0}/{1}/{2} действий героев бьёт всех врагов, всегда критически. Мнимый урон: {3}/{4}/{5} атаки и {6}/{7}/{8} HP Габеску.':
    "On the field Trirasom helps her: every {0}/{1}/{2} actions of the heroes she strikes all enemies, always critically. Imaginary DMG: {3}/{4}/{5} of Gabesku's ATK and {6}/{7}/{8} of her HP.",

  'Новая копия Скофиблак с шансом 25% приводит ещё одну, и каждый пятый бой с соперником приносит копию даром. Урон Скофиблак выше на 10/20/40%.':
    "Every new copy of Skofyblak has a 25% chance to bring another, and every fifth battle against a rival brings one for free. Skofyblak's DMG is 10/20/40% higher.",
  'Сразу копия Скофиблак. Каждая новая с шансом 35% приводит ещё одну, а каждый четвёртый бой с соперником приносит копию даром. Урон Скофиблак выше на 15/30/60%.':
    "A copy of Skofyblak at once. Every new one has a 35% chance to bring another, and every fourth battle against a rival brings one for free. Skofyblak's DMG is 15/30/60% higher.",
  'Сразу копия Скофиблак 2★. Каждая новая с шансом 50% приводит ещё одну, а каждый третий бой с соперником приносит копию даром. Урон Скофиблак выше на 20/40/80%.':
    "A 2★ copy of Skofyblak at once. Every new one has a 50% chance to bring another, and every third battle against a rival brings one for free. Skofyblak's DMG is 20/40/80% higher.",
  'Огненная стена наоборот': 'Firewall, Inside Out',
  'Защищает всех, кроме врагов: они получают на 10% больше урона.':
    'Protects everyone except the enemies: they take 10% more DMG.',
  'Стена с дверью': 'Wall with a Door',
  'Враги получают на 15% больше урона и наносят на 10% меньше. Дверь открывается только внутрь.':
    'Enemies take 15% more DMG and deal 10% less. The door only opens inwards.',
  'Стена падает на врагов': 'Wall Falls on Enemies',
  'Враги получают на 25% больше урона и наносят на 15% меньше. Так её и проектировали.':
    'Enemies take 25% more DMG and deal 15% less. Working as designed.',
  'Вирус-копилка': 'Piggy Virus',
  'Каждый обычный враг с шансом {0} оказывается копилкой: победите его и получите {1} монеты.':
    'Every common enemy has a {0} chance to be a piggy bank: beat it and get {1} coins.',
  'Эпидемия бережливости': 'Outbreak of Thrift',
  'Пандемия щедрости': 'Pandemic of Generosity',
  'Очки на двоих': 'Glasses for Two',
  'Сразу копия Скофиблак. Пока в бою их две или больше, каждая бьёт на 20% сильнее и на 20% быстрее.':
    'A copy of Skofyblak at once. While two or more of her fight, each deals 20% more DMG and is 20% faster.',
  'Сетевая игра': 'LAN Party',
  'Сразу копия Скофиблак 2★. Пока в бою их две или больше, каждая бьёт на 35% сильнее и на 35% быстрее.':
    'A 2★ copy of Skofyblak at once. While two or more of her fight, each deals 35% more DMG and is 35% faster.',
  'Перчатки чемпионки': "Champion's Gloves",
  'Повышают Скофиблак и остаются у неё. На 3★ её сила, урон, скорость, удача и защита от урона выше ещё на 25%.':
    'They promote Skofyblak and stay on. At 3★ her power, DMG, speed, luck and damage reduction gain another 25%.',
  'Пыльный картридж': 'Dusty Cartridge',
  'Подуйте и вставьте: в связи «Шожам» на одного члена больше.':
    'Blow on it and plug it in: the Shozham bond counts one more member.',
  'Картридж с продолжением': 'Cartridge: The Sequel',
  'В связи «Шожам» на одного члена больше, а урон её членов выше на 25%.':
    'The Shozham bond counts one more member, and its members deal 25% more DMG.',
  'Картридж с секретным боссом': 'Cartridge with a Secret Boss',
  'В связи «Шожам» на одного члена больше, урон её членов выше на 35%, и сами они бьют на одну атаку раньше. Босс тут вы.':
    'The Shozham bond counts one more member, its members deal 35% more DMG, and they strike unasked one attack earlier. The boss is you.',
  'Чип с сюрпризом': 'Chip with a Surprise',
  'В следующих 4 боях с соперником у врагов на 15% меньше HP и атаки и на 10% меньше скорости. Сюрприз ждал в прошивке.':
    'For the next 4 battles against rivals enemies have 15% less HP and ATK and 10% less speed. The surprise was in the firmware.',
  'Чип по подписке': 'Chip by Subscription',
  'В следующих 8 боях с соперником у врагов на 15% меньше HP и атаки и на 10% меньше скорости. Отменить подписку враги не могут.':
    'For the next 8 battles against rivals enemies have 15% less HP and ATK and 10% less speed. Enemies cannot unsubscribe.',
  'Чип из радужной руды': 'Rainbow Ore Chip',
  'Сразу открывает радужную руду. В следующих 8 боях с соперником у врагов на 15% меньше HP и атаки и на 10% меньше скорости.':
    'Opens a rainbow ore at once. For the next 8 battles against rivals enemies have 15% less HP and ATK and 10% less speed.',

  'Огненная стена': 'Firewall',
  Наследие: 'Legacy',
  'Копилка: {0} мон.': 'Piggy bank: {0} coins',
  'Лайдут: {0} монета': 'Laiduth: {0} coin',
})
