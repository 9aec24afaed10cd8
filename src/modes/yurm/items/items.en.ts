// The English of the items.
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'

// Each entry holds a regular expression, a function that builds the English, and a piece of
// literal text found in whatever the expression matches. Captured parts go through tr() again, so
// a name needs just one entry: 'Кинетический меч (особая)' gives tr('Кинетический меч') plus '
// (special)', hence 'Kinetic Sword (special)'. The third pattern mirrors the sentence that
// emblem() in table.ts builds. Its lazy group ends at the first '».', and the optional group takes
// what follows the space, which is an emblem's own effect, or stays undefined when there is none.
// Rewording the sentence there means changing both the expression and the literal here.
addEnPatterns([
  [/^Эмблема: (.+)$/, (_, bond) => `Emblem: ${tr(bond)}`, 'Эмблема: '],
  [/^(.+) \(особая\)$/, (_, item) => `${tr(item)} (special)`, ' (особая)'],
  [
    /^Носитель становится членом связи «(.+?)»\.(?: (.+))?$/,
    (_, bond, more) => `The wearer joins the bond ${tr(bond)}.${more ? ` ${tr(more)}` : ''}`,
    'Носитель становится членом связи',
  ],
])

// Keys have to equal the Russian strings of table.ts letter for letter, because the Russian text
// is itself the lookup key. The first group holds labels from ITEM_STAT_NAMES, the second the
// names of the eight basic items, which have no rule text and so need a single entry each. Speed,
// HP, plain damage and the two break stats have no key in this call. Correcting a typo in a
// Russian name therefore takes the same edit here, or the name no longer finds its English.
addEnDict({
  'Общая сила': 'Overall Power',
  'Сила на поле': 'Power on the Field',
  'Сила вне поля': 'Power off the Field',
  'Энергия на поле': 'Energy on the Field',
  'Шанс счастливого удара': 'Lucky Hit Chance',
  'Урон счастливого удара': 'Lucky Hit DMG',
  'Снижение урона': 'DMG Reduction',
  'Сила лечения': 'Healing Power',
  'Сила щита': 'Shield Power',

  'Роликовые коньки': 'Roller Skates',
  'Перочинный нож': 'Pocket Knife',
  'Пистолет мира': 'Pistol of Peace',
  'Счастливая звезда': 'Lucky Star',
  'Цветок жизни': 'Flower of Life',
  'Броня массового производства': 'Mass-Produced Armour',
  'Эфирное сверло': 'Aether Drill',
  'Фотонная ячейка': 'Photon Cell',
})

// Each advanced item has its name, then its rule. itemText() translates first and fills in numbers
// afterwards, so '#', '@' and '#00%' must come through unchanged, though their order is free:
// bloomStep with 0.3 and 0.7 reads 'DMG is 30% higher while HP is above 70%'. Every '#' and '@'
// gets replaced, so neither can serve as ordinary punctuation. Numbers written out, such as '2
// turns' or 'Five jokes', don't follow the table and need editing in both languages. The '#rd' of
// the Perpetual Motion Engine fits because its value is 3 in both forms; another value may need
// another ending.
addEnDict({
  'Антигравитационные ботинки': 'Anti-Gravity Boots',
  'С каждым своим ходом герой всё меньше верит в тяготение: скорость +#% до конца боя.':
    'With every turn the hero believes in gravity a little less: speed +#% until the end of the battle.',
  'Огненная буря': 'Firestorm',
  'Каждая атака подливает масла в огонь: сила +#% до конца боя.':
    'Every attack adds fuel to the fire: power +#% until the end of the battle.',
  'Электромагнитная катапульта': 'Electromagnetic Catapult',
  'Вне поля первый ход наступает раньше на #%. Пункт назначения: враг.':
    'Off the field, the first turn comes #% sooner. Destination: the enemy.',
  'Погоня за звёздами': 'Star Chase',
  'Враги, попавшие под атаку, получают на #% больше урона 2 хода. Звёзды врагов не любят.':
    'Enemies hit by an attack take #% more DMG for 2 turns. The stars have taken sides.',
  'Цветущий шаг': 'Blooming Step',
  'На поле, пока HP больше @%, урон выше на #%. Цветёт только там, где здоровы.':
    'On the field, DMG is #% higher while HP is above @%. It only blooms for the healthy.',
  'Метеоритные крылья': 'Meteorite Wings',
  'После абсолютной техники на поле очки навыка +@, а весь отряд быстрее на #% на 2 хода.':
    'After an Ultimate on the field: +@ Skill Points, and the whole team is #% faster for 2 turns.',
  'Сверхскоростной пропеллер': 'Hyperspeed Propeller',
  'За каждые 10 скорости сила растёт на #%, а вне поля на @%. Руками не трогать.':
    'Every 10 speed adds #% power, or @% off the field. Keep your fingers clear.',
  'Молниевые ботинки': 'Lightning Boots',
  'В начале хода на поле герой получает #% энергии. Шнурки под напряжением, поэтому одна пара на героя.':
    "On the field, the hero's turn starts with #% energy. The laces are live, so one pair per hero.",
  'Разбивающий звёзды клинок': 'Star-Shattering Blade',
  'Сильно повышает силу на поле. Звёзды уже пишут жалобу.':
    'Strongly raises power on the field. The stars are drafting a complaint.',
  'Мастер по оружию': 'Weapon Master',
  'Мастер учит всех сразу: сила всего отряда +#%.': "The master teaches everyone at once: the whole team's power +#%.",
  'Высокочастотная бензопила': 'High-Frequency Chainsaw',
  'На поле счастливые удары сильнее на #%. Соседи снизу просили передать, что уже поздно.':
    'On the field, lucky hits deal #% more. The neighbours downstairs ask if you know what time it is.',
  Кровожадность: 'Bloodlust',
  'Каждый добитый враг повышает урон героя на #% до конца боя.':
    "Every enemy the hero finishes off raises the hero's DMG by #% until the end of the battle.",
  'Инъектор уверенности': 'Confidence Injector',
  'Кого герой впервые за бой лечит или закрывает щитом, тот верит в себя: сила +#% до конца боя, полученный урон −@% на 2 хода.':
    'The first heal or shield an ally gets from the hero in a battle makes them believe in themselves: power +#% until the end, and @% less DMG taken for 2 turns.',
  'Кинетический меч': 'Kinetic Sword',
  'На поле возвращает очки навыка: одно в начале хода и по одному, когда герой их тратит. За ход не больше #.':
    "On the field, returns Skill Points: one at the start of the hero's turn and one whenever the hero spends some. At most # a turn.",
  'Кодекс эволюции боя': 'Codex of Battle Evolution',
  'Каждая звезда героя даёт +#% к скорости и урону. Эволюция, глава первая: расти.':
    "Each of the hero's stars adds #% speed and DMG. Evolution, chapter one: grow.",
  'Орбитальный рельсотрон': 'Orbital Railgun',
  'Сильно повышает силу вне поля. Отправитель неизвестен, доставка мгновенная.':
    'Strongly raises power off the field. Sender unknown, delivery instant.',
  'Противоспутниковая винтовка': 'Anti-Satellite Rifle',
  'Вне поля счастливые удары сильнее на #%. Спутники просят перемирия.':
    'Off the field, lucky hits deal #% more. The satellites are asking for a truce.',
  'Генератор блиндажа': 'Dugout Generator',
  'В начале хода герой строит блиндаж на всех: щит в #% его HP на 2 хода.':
    'Each turn the hero builds a dugout for everybody: a shield of #% of their own HP for 2 turns.',
  'Адаптивный экзоскелет': 'Adaptive Exoskeleton',
  'Подстраивается. На поле герой получает на #% меньше урона, но враги чаще целятся в него. Вне поля сила и скорость +@%.':
    'It adapts. On the field: #% less DMG taken, though enemies aim here more often. Off the field: power and speed +@%.',
  'Обезоруживающий удар': 'Disarming Blow',
  'Урон по элите и боссам выше на #%. Чем больше шкаф, тем громче падает.':
    'Deals #% more DMG to elites and bosses. The bigger they are, the louder the thud.',
  'Зарядный парус': 'Charging Sail',
  'На поле за каждые 10 единиц времени боя даёт энергии: #. Парус большой, поэтому один на героя.':
    "On the field, every 10 units of battle time bring # energy. It's a big sail, so one per hero.",
  'Кость произвольности': 'Die of Whims',
  'В начале узла герой находит в карманах случайные базовые предметы, до #, пока есть куда повесить.':
    'At the start of a node the hero finds random basic items in their pockets, up to #, while there is room.',
  'Кулак ярости': 'Fist of Fury',
  'За каждые 10% HP от снаряжения шанс счастливого удара +#%, но не больше @%.':
    'Every 10% HP from gear adds #% to the chance of a lucky hit, up to @%.',
  'Зуб за зуб': 'Tooth for a Tooth',
  'Отряд начинает со щитом в #00% защиты героя на 2 хода. Кто ударит героя, получит сдачи: защита ×@, не насмерть.':
    "The team starts with a shield: #00% of the hero's DEF for 2 turns. Whoever hits the hero gets it back: DEF ×@. Never kills.",
  'Знамя победы': 'Banner of Victory',
  'Под знаменем везёт всем: шанс счастливого удара отряда +#%.':
    "Everyone is luckier under the banner: the team's chance of a lucky hit +#%.",
  'Шуточный двигатель': 'Joke Engine',
  'Каждая абсолютная техника героя на поле заканчивается шуткой: шанс счастливого удара +#%. Запас: 5 шуток за бой.':
    'On the field, every Ultimate of the hero ends in a joke: lucky hit chance +#%. Five jokes a battle, no encores.',
  'Кольцо жизни': 'Ring of Life',
  'Кольцо одно, а сердец много: HP всего отряда +#%.': "One ring, many hearts: the whole team's HP +#%.",
  'Чип анальгезии': 'Painkiller Chip',
  'Кого герой лечит или закрывает щитом, тот 2 хода получает на #% меньше урона. Боль занесена в спам.':
    'Whoever the hero heals or shields takes #% less DMG for 2 turns. Pain has been moved to spam.',
  'Расщепление материи': 'Matter Splitter',
  'Раз за ход, после атаки, случайный враг теряет #% HP на молекулярном уровне.':
    'Once a turn, after an attack, a random enemy loses #% HP on the molecular level.',
  'Чистая калорийность': 'Pure Calories',
  'После каждого действия отряда герой на поле восстанавливает #% HP, а после своей абсолютной техники получает энергии: @. Одна порция на героя.':
    'On the field, the hero restores #% HP after every action of the team, and gains @ energy after their own Ultimate. One serving per hero.',
  'Крепкая броня': 'Sturdy Armour',
  'За такой спиной спокойно: весь отряд получает на #% меньше урона.':
    'A broad back to stand behind: the whole team takes #% less DMG.',
  'Ручная граната': 'Hand Grenade',
  'Бой начинается с громкого приветствия: враги первой волны наносят на #% меньше урона.':
    'The battle opens with a loud hello: enemies of the first wave deal #% less DMG.',
  'Фотонный щит': 'Photon Shield',
  'Товарищ, чьи HP упали ниже половины, получает щит в #00% защиты героя на 2 хода. Света хватит на @ раз за бой.':
    "An ally whose HP falls below half gets a shield of #00% of the hero's defence for 2 turns. There is light for @ of them a battle.",
  'Бур червоточины': 'Wormhole Borer',
  'Очень сильно повышает эффект пробития. Короткий путь проходит сквозь врага.':
    'Raises Break Effect enormously. The shortcut goes through the enemy.',
  'Планетарная боеголовка': 'Planetary Warhead',
  'Враги, попавшие под атаку, получают на #% больше урона 2 хода. Планета в комплект не входит.':
    'Enemies hit by an attack take #% more DMG for 2 turns. Planet not included.',
  'Вечный двигатель': 'Perpetual Motion Engine',
  'Герой на поле начинает бой с полной энергией и снова полон после каждой #-й абсолютной техники там же, если применил её не он. Физики просили не показывать.':
    "On the field, the hero starts the battle with full energy and is full again after every #rd Ultimate there, unless it was the hero's own. Physicists asked us not to show this.",
})

// In a fight.
addEnDict({
  Антигравитация: 'Anti-Gravity',
  Хрупкость: 'Brittle',
  'Снаряжение: защита': 'Gear: Defence',
  'Снаряжение: пробитие': 'Gear: Break',
})

// Diamonds, gem, trash bags and use items come first, with their numbers written out, since their
// rows carry no values to fill in. The last group holds effects of emblems without the sentence
// about joining a bond: the third pattern above cuts that off and hands over the rest, so a key
// here must be exactly the `text` of an entry in EMBLEMS. Emblems have no '#' or '@' either, so
// changing the 10% of the healing emblem, say, means editing the Russian text, the key and the
// English together. The rules of the two diamonds differ in one word, faction or direction, and so
// need separate keys.
addEnDict({
  'Красный алмаз': 'Red Diamond',
  'Превращает базовый предмет в эмблему фракции, другой алмаз в самоцвет богатства, а мусорный мешок в эмблему, от которой никто не ожидал блеска.':
    'Turns a basic item into the emblem of a faction, another diamond into a gem of wealth, and a trash bag into an emblem that nobody expected to shine.',
  'Синий алмаз': 'Blue Diamond',
  'Превращает базовый предмет в эмблему направления, другой алмаз в самоцвет богатства, а мусорный мешок в эмблему, от которой никто не ожидал блеска.':
    'Turns a basic item into the emblem of a direction, another diamond into a gem of wealth, and a trash bag into an emblem that nobody expected to shine.',
  'Самоцвет богатства': 'Gem of Wealth',
  'В отряде на одно место больше, даже если самоцвет лежит в сумке. Надетый приносит ещё и монету каждый третий узел.':
    'The team has room for one more, even while the gem lies in the bag. Worn, it also brings a coin every third node.',
  'Мусорный мешок': 'Trash Bag',
  'Всего понемногу, и всё чужое. Три мешка, если их соединить, оказываются золотым и 15 монетами.':
    'A bit of everything, none of it yours. Put three together and they turn out to be a golden one and 15 coins.',
  'Золотой мусорный мешок': 'Golden Trash Bag',
  'Кто-то выбросил самое ценное. Спасибо ему.': 'Somebody threw out the good stuff. Our thanks to them.',

  'Ключ для разборки': 'Dismantling Key',
  'Снимает с героя всё снаряжение и ломается. Герой делает вид, что так и задумано.':
    'Takes all gear off a hero and breaks. The hero pretends that this was the plan.',
  'Точный ключ для разборки': 'Precise Dismantling Key',
  'Снимает с героя всё снаряжение, сколько угодно раз. Ни одного лишнего винтика.':
    'Takes all gear off a hero, as often as you like. Not one screw left over.',
  'Плавильная печь': 'Furnace',
  'Переплавляет предмет в случайный того же рода, а у героя сразу всё надетое. Жалобы печь тоже плавит.':
    'Melts an item into a random one of its kind, or everything that a hero wears. It melts complaints, too.',
  'Карта привилегии': 'Privilege Card',
  'Делает продвинутый предмет особым, а мусорный мешок золотым. Очередь расступается.':
    'Makes an advanced item special, or a trash bag golden. The queue parts before it.',
  'Проектор сотрудника': 'Employee Projector',
  'Копирует героя стоимости до 3. Копия 1★ приходит в зону подготовки и тоже просит зарплату.':
    'Copies a hero of cost 3 or less. The 1★ copy reports to the bench and wants a salary as well.',
  'Идеальный проектор': 'Perfect Projector',
  'Копирует любого героя. Копия 1★ приходит в зону подготовки и уверена, что оригинал она.':
    'Copies any hero. The 1★ copy reports to the bench, convinced that it is the original.',
  'Талисман удачи': 'Lucky Charm',
  'Шепчет, чего герою не хватает: выберите один из четырёх продвинутых предметов.':
    'It whispers what a hero is missing: choose one of four advanced items.',
  'Ящик с простым вооружением': 'Box of Simple Arms',
  'Внутри три базовых предмета. Взять можно один, остальные обидятся.':
    'Three basic items inside. You may take one; the others will take it personally.',
  'Ящик с продвинутым вооружением': 'Box of Advanced Arms',
  'Внутри три продвинутых предмета и одна ваша рука.': 'Inside: three advanced items and one hand, yours.',
  'Ящик с особым вооружением': 'Box of Special Arms',
  'Внутри три особых предмета. Берите один и не оглядывайтесь.': "Three special items inside. Take one and don't look back.",
  'Кодекс эмблем': 'Emblem Codex',
  'Открывается на трёх эмблемах. Одну разрешается вырезать.': 'It opens at three emblems. You are allowed to cut out one.',
  'Контракт стоимостью 3': 'Contract of Cost 3',
  'Трое героев стоимости 3 ждут одной подписи.': 'Three heroes of cost 3 are waiting for one signature.',
  'Контракт стоимостью 4': 'Contract of Cost 4',
  'Трое героев стоимости 4 ждут одной подписи, и у каждого своя ручка.':
    'Three heroes of cost 4 are waiting for one signature, each with a pen of their own.',
  'Контракт стоимостью 5': 'Contract of Cost 5',
  'Трое героев стоимости 5 пришли сами. Мелкий шрифт читать не обязательно.':
    'Three heroes of cost 5 came of their own accord. No need to read the small print.',

  'Его следующий ход наступает раньше на 10%, а весь его урон считается бонус-атаками.':
    'Their next turn comes 10% sooner, and all their DMG counts as follow-up attacks.',
  'Чем больше врагов, тем веселее: +8% силы за каждого живого.': 'The more enemies, the merrier: +8% power for each one alive.',
  'После его атаки первая цель 2 хода горит: 30% его атаки за ход.':
    'After their attack the first target burns for 2 turns: 30% of their ATK a turn.',
  'Он не замечает 20% защиты врагов.': "They don't notice 20% of the enemies' DEF.",
  'После каждого его действия весь отряд восстанавливает 10% его HP.':
    "After each of their actions the whole team regains 10% of the wearer's HP.",
  'В начале боя весь отряд получает щит, равный его защите, на 2 хода.':
    "The whole team starts the battle with a shield equal to the wearer's DEF for 2 turns.",
  'За каждое ослабление на враге его урон выше на 5%, но не больше чем на 25%.':
    'Their DMG is 5% higher for each debuff on the enemy, up to 25%.',
  'Абсолютная техника на поле возвращает ему 10 энергии, а весь его урон считается уроном абсолютных техник.':
    'An Ultimate on the field gives them back 10 energy, and all their DMG counts as Ultimate DMG.',
  'Его сила +40%, но каждая атака на поле стоит 20% оставшихся HP.':
    'Their power is 40% higher, but every attack on the field costs 20% of the HP they have left.',
})
