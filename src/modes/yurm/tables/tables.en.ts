// The English of the auto-chess's tables: bonds, ranks, rivals, ores.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  атака: 'attack',
  поддержка: 'support',
  щит: 'shield',
  'на поле': 'on the field',
  'вне поля': 'off the field',
  'на поле и вне поля': 'on and off the field',

  Награды: 'Rewards',
  Босс: 'Boss',
  'Стандартная игра': 'Standard Game',
  'Быстрая игра': 'Quick Game',

  'Профсоюз «Вечная зима»': 'Everwinter Union',
  'Вечная зима': 'Everwinter',
  'Охранный корпус «Железный щит»': 'Iron Shield Guard Corps',
  'Железный щит': 'Iron Shield',
  'Технологии «Глубокое небо»': 'Deep Sky Technologies',
  'Глубокое небо': 'Deep Sky',
  'Утилизация «Кашторн»': 'Kashtorn Disposal',
  Кашторн: 'Kashtorn',
  'Инкубатор «Рой»': 'Swarm Incubator',
  'Лига «Бессмертные»': 'Deathless League',
  Бессмертные: 'Deathless',
  'Гильдия «Байтре»': 'Baitre Guild',
  'Независимое предприятие': 'Independent Venture',
  'Аура гарнизона': 'Garrison Aura',
  'Щит босса держит стойкость всех врагов. Разбейте его, и они потеряют HP и окажутся пробиты.':
    "The boss's shield holds up the Toughness of all enemies. Shatter it, and they lose HP and are broken.",
  'Гнев зимних святых': 'Wrath of the Winter Saints',
  'Урон босса выше на 30%.': 'The boss deals 30% more DMG.',
  'Лавина из календаря': 'Calendar Avalanche',
  'Через 2 хода босс сорвёт все листки разом: лёд ударит каждого героя на 250% атаки. Тёплый сезон не спасёт.':
    'In 2 turns the boss tears off every page at once: ice hits every hero for 250% of its ATK. No season will help.',
  'Перенасыщенная бомбардировка': 'Oversaturated Bombardment',
  'Каждый третий ход босс добавляет 12 случайных ударов по 18% атаки. После залпа защита отряда ниже на 20% на 3 хода, и это складывается.':
    "Every third turn the boss throws in 12 random hits of 18% of its ATK. Each volley lowers the party's DEF by 20% for 3 turns, and they add up.",
  'Вспомогательный манипулятор': 'Auxiliary Manipulator',
  'Потеряв половину НР, босс ходит сразу и протягивает до 4 рук помощи. Помогают они ему.':
    'At half its HP the boss acts at once and lends up to 4 helping hands. They help the boss.',
  'Каждый третий ход босс набирает антиматерию для залпа. В первый раз на запах приходит Зверь Вома.':
    'Every third turn the boss takes in antimatter for a volley. The first time, the smell brings a Voma beast.',
  'Каждый третий ход босс выбирает, кого списать. После удара приходит ещё один грузчик.':
    'Every third turn the boss chooses whom to write off. After the blow another loader turns up.',
  'Семейный подряд': 'Family Business',
  'Скорость босса выше на 50%, с ним 4 родственника. Без последнего из них он пробит и отстаёт на 2 хода.':
    'The boss is 50% faster and brings 4 relatives. When the last of them falls, it is broken and set back by 2 turns.',
  'Сад в цвету': 'Garden in Bloom',
  'Пока босс держит цель, каждый Лотос грозы после его хода бьёт весь отряд на 30% атаки. Поливать не нужно.':
    'While the boss holds a target, every Lotus of Thunder hits the whole party for 30% of its ATK after its turn. No watering required.',
  'Голем получает лишь 30% урона. Барьер ломают 3 пробития или один удар Зибек.':
    'The golem takes only 30% of all DMG. 3 breaks or a single blow from Zibek shatter the barrier.',
  'Голем встал: ядра не достать, зато урон проходит целиком.':
    'The golem stands up: its core is out of reach, but it takes full DMG.',
  Ядро: 'Core',
  'Каждое третье действие голема перегревает ядро. Кража ядра отнимает 25% НР, но удаётся один раз.':
    "Every third action overheats the golem's core. Stealing it takes 25% of its HP, but works only once.",
  'Миг финала': 'Final Moment',
  'До конца отсчёта меньше 100: урон отряда удвоен. Экономить больше не на чем.':
    'Less than 100 left on the countdown: the party deals double DMG. There is nothing left to save up for.',

  'Обычная кристальная руда': 'Common Crystal Ore',
  'Золотая кристальная руда': 'Golden Crystal Ore',
  'Радужная кристальная руда': 'Rainbow Crystal Ore',
  'Монеты и опыт': 'Coins and experience',
  'Монеты и бесплатные обновления': 'Coins and free refreshes',
  'Герой стоимости 4 и монеты': 'A hero of cost 4 and coins',
  'Герой стоимости 5 и монеты': 'A hero of cost 5 and coins',
  '3★ Флихуси, Скажеги и Скофиблак': '3★ Flyhusi, Skazhegy and Skofyblak',
  'Точный ключ и 9 карт привилегии': 'Precise key and 9 privilege cards',
  '3 кодекса эмблем и 99 плавильных печей': '3 emblem codices and 99 furnaces',
  '999 опыта и 3 самоцвета богатства': '999 experience and 3 gems of wealth',
  '3 красных и 3 синих алмаза': '3 red and 3 blue diamonds',

  'Чёрное железо': 'Black Iron',
  'Зелёная бронза': 'Green Bronze',
  'Нефритовое железо': 'Jade Iron',
  'Кобальтовое серебро': 'Cobalt Silver',
  'Ледяной титан': 'Ice Titanium',
  'Фиолетовое золото': 'Purple Gold',
  'Мастер инвестиций': 'Investment Master',
  'Монарх капитала': 'Monarch of Capital',
  'Творец благ': 'Maker of Wealth',
  'Старт с «Точным ключом для разборки».': 'You start with a Precise Dismantling Key.',
  'Звёздность врагов растёт по узлам.': 'Enemies gain stars from node to node.',
  '1 аффикс у врагов.': 'Enemies have 1 affix.',
  'Появляются узлы встречи.': 'Encounter nodes appear.',
  'Минимальный прогресс в узлах босса.': 'Boss nodes ask for a minimum progress.',
  '«О гибели» отнимает 35.': 'Every rescue from death costs 35.',
  '2 аффикса у врагов.': 'Enemies have 2 affixes.',
  'Награда встречи требует прогресса 40%.': 'An encounter pays from 40% progress on.',
  'Старт с 80 НР команды.': 'The team starts with 80 HP.',
  'Опыта до уровня нужно больше.': 'Levels take more experience.',
  '3 аффикса у врагов.': 'Enemies have 3 affixes.',
  'Старт с обычным «Ключом для разборки».': 'You start with a plain Dismantling Key.',
  'Неистовые узлы: до двух битв в измерении сильнее и щедрее.':
    'Frenzied nodes: up to two battles of a plane are harder and pay more.',
  '4 аффикса у врагов.': 'Enemies have 4 affixes.',

  'Пробить врагов не меньше 4 раз': 'Break enemies at least 4 times',
  'Победить, пока на отсчёте осталось 60': 'Win with 60 left on the countdown',
  'Добить элиту или босса «Атакой цепью» от связи': "Finish an elite or a boss with the bond's own Chain Attack",
  'Победить так, чтобы никто не был на грани гибели': 'Win without anybody coming close to death',
  'Нанести не меньше 30% урона теми, кто вне поля': 'Deal at least 30% of the DMG from off the field',
})

// The bonds.
addEnDict({
  'Вуплимский экспресс': 'Vuplim Express',
  'Экспресс проносится через поле боя и оставляет светлую колею. Каждый след колеи усиливает весь отряд.':
    'The Express rushes across the battlefield and leaves a shining track. Every mark of the track strengthens the whole team.',
  'В начале боя экспресс наносит всем врагам {0}-кратный базовый урон. Сила отряда {1} за каждый след колеи.':
    'At the start of the battle the Express deals {0} times the base DMG to all enemies. {1} team power for each mark of the track.',
  'Экспресс возвращается снова и снова, его урон {0}-кратный. Следов до {1}, по {2} силы, членам связи вдвое больше.':
    'The Express returns again and again and deals {0} times the base DMG. Up to {1} marks of {2} power each, twice that for members.',
  'Урон {0}-кратный, следов до {1}, по {2} силы. Каждый след снижает защиту врагов на {3}.':
    "{0} times the base DMG, up to {1} marks of {2} power each. Every mark lowers the enemies' DEF by {3}.",

  'Общество «Зомат»': 'Zomat Society',
  'Члены общества выводят кошек-пирожных. Чем выше их звёзды, тем крепче отряд. После боя они записывают ДНК, и за неё приходят награды.':
    'The society breeds cake-cats. The higher its stars, the tougher the team. After each battle it records DNA, which brings rewards.',
  'Сила членов связи {0}. Герои получают на {1} меньше урона и лечатся в начале хода на {2} HP, и ещё больше с каждой звездой общества. ДНК за бой ×{3}.':
    '{0} power for members. Heroes take {1} less DMG and regain {2} HP as their turn begins, and more with each star of the society. DNA per battle ×{3}.',

  'Город за снежной стеной заводит двигатель. Каждый ход членов связи даёт ему заряд, и после {0} зарядов двигатель бьёт всех врагов.':
    'The city behind the snow wall starts its engine. Every turn of a member charges it, and after {0} charges the engine strikes all enemies.',
  'Урон членов связи {0}. Двигатель наносит {1}-кратный базовый урон и {2} того, что члены связи успели нанести.':
    '{0} DMG for members. The engine deals {1} times the base DMG and {2} of what the members have dealt since.',

  'Шахтёры подземного города находят трумбит после каждого боя с соперником. Если в бою никто не был на грани гибели, жила даёт вдвое больше.':
    'The miners of the city underneath find trumbit after every battle against a rival. If nobody came close to death, the vein gives twice as much.',
  'Сила членов связи {0}. Трумбит за бой: {1}.': '{0} power for members. Trumbit per battle: {1}.',

  'Трое, которых ищет полгалактики. Лучше всех снаряжённый из них бьёт сам, когда члены связи атаковали достаточно раз.':
    'Three people wanted by half the galaxy. The best equipped of them strikes unasked once the members have attacked often enough.',
  'HP членов связи {0}, урон {1}. Сам бьёт один герой.': '{0} HP and {1} DMG for members. One hero strikes unasked.',
  'HP членов связи {0}, урон {1}. Сами бьют двое героев.': '{0} HP and {1} DMG for members. Two heroes strike unasked.',

  'Над полем просыпается дух грозы Мелдрувин. Ходы членов связи приближают его удар и добавляют ему молний.':
    'Meldruvin, the spirit of the storm, wakes above the field. Turns of members bring his strike closer and add to his bolts.',
  'Скорость членов связи {0}, сила {1}. Мелдрувин бьёт всех и бросает молнии, не меньше {2}.':
    '{0} speed and {1} power for members. Meldruvin strikes everybody and throws at least {2} bolts.',
  'Скорость членов связи {0}, сила {1}. Мелдрувин бьёт всех и бросает молнии, не меньше {2}, и так дважды за ход, а первый ход делает сразу.':
    '{0} speed and {1} power for members. Meldruvin strikes everybody and throws at least {2} bolts, twice a turn, and takes his first turn at once.',

  Глуси: 'Glusy',
  'Глуси слышат тех, кого победили. Эхо врагов, павших от членов связи, сражается за отряд в следующих боях.':
    'The Glusy hear those whom they have beaten. Echoes of enemies felled by members fight for the team in later battles.',
  'Сила членов связи {0}. Эхо в запасе: до {1}, базовый урон каждого {2}-кратный.':
    '{0} power for members. Up to {1} echoes in store, each dealing {2} times the base DMG.',
  'Сила членов связи {0}. Эхо в запасе: до {1}, базовый урон каждого {2}-кратный. Эхо босса бьёт всех врагов.':
    '{0} power for members. Up to {1} echoes in store, each dealing {2} times the base DMG. The echo of a boss strikes all enemies.',

  'Дополнительные ходы членов связи готовят общую атаку. Она начинается после {0} таких ходов, а если пробиты все враги, то сразу после первого.':
    'Extra turns of members prepare an all-out attack. It comes after {0} of them, or after the very first if every enemy is broken.',
  'Сила членов связи {0}. Общая атака наносит {1}-кратный базовый урон.':
    '{0} power for members. The all-out attack deals {1} times the base DMG.',
  'Сила членов связи {0}. Общая атака наносит {1}-кратный базовый урон и снимает {2} стойкости при любых уязвимостях.':
    '{0} power for members. The all-out attack deals {1} times the base DMG and removes {2} Toughness whatever the weaknesses.',
  'Сила членов связи {0}. Общая атака наносит {1}-кратный базовый урон и снимает {2} стойкости при любых уязвимостях. С Тутуврак в отряде враги получают на {3} больше урона по своим слабостям.':
    '{0} power for members. The all-out attack deals {1} times the base DMG and removes {2} Toughness whatever the weaknesses. With Thutuvrak in the team, enemies take {3} more DMG of the types they are weak to.',

  'Перед боем агентство предлагает заказы и платит за выполненный. Когда член связи пробивает врага, товарищ бьёт вслед за ним.':
    'Before a battle the agency offers orders and pays for the one fulfilled. When a member breaks an enemy, a comrade strikes after them.',
  'Сила членов связи {0}. Монет за заказ: {1}.': '{0} power for members. Coins per order: {1}.',
  'Сила членов связи {0}. Монет за заказ: {1}, бесплатных обновлений: {2}. Раз в измерение можно взять аванс в {3} монет.':
    '{0} power for members. Coins per order: {1}, free refreshes: {2}. Once a plane you can take an advance of {3} coins.',

  'Аномалии врагов взрываются хаосом, и к каждому взрыву добавляется ледяной удар.':
    'Anomalies on enemies burst into chaos, and an icy blow joins every burst.',
  'Сила членов связи {0}. Ледяной удар наносит {1}-кратный базовый урон.':
    '{0} power for members. The icy blow deals {1} times the base DMG.',
  'Сила членов связи {0}. Ледяной удар наносит {1}-кратный базовый урон. Третий взрыв между ходами врагов обрушивает последний снег: {2}-кратный базовый урон всем.':
    '{0} power for members. The icy blow deals {1} times the base DMG. The third burst between enemy turns brings down the last snow: {2} times the base DMG to all.',

  'Отряд Пугригре': "Pugrigre's Party",
  'С этим отрядом всё идёт не так. Когда неудач накопится достаточно, наступает удачный день.':
    'With this party everything goes wrong. Once enough has, a lucky day dawns.',
  'Шанс счастливого удара членов связи {0}. После {1} неудач урон отряда растёт на {2}, а шанс удачи на {3}.':
    '{0} chance of a lucky hit for members. After {1} mishaps the team deals {2} more DMG, with {3} more luck.',
  'Шанс счастливого удара членов связи {0}. После {1} неудач урон отряда растёт на {2}, а шанс удачи на {3}. Пугригре крадёт у каждого врага по усилению.':
    '{0} chance of a lucky hit for members. After {1} mishaps the team deals {2} more DMG, with {3} more luck. Pugrigre steals a buff from every enemy.',
  'Шанс счастливого удара членов связи {0}. После {1} неудач урон отряда растёт на {2}, а шанс удачи на {3}. Враги теряют по усилению, а Гроракс раз за бой взрывает всех.':
    '{0} chance of a lucky hit for members. After {1} mishaps the team deals {2} more DMG, with {3} more luck. Every enemy loses a buff, and once a battle Grorax blows everyone up.',

  'Зал аплодирует каждому ходу членов связи. После {0} аплодисментов все они ходят сразу: это бис.':
    'The hall applauds every turn of a member. After {0} rounds of applause they all act at once: that is an encore.',
  'Сила членов связи {0} и ещё {1} за каждый бис, до {2} за бой.':
    '{0} power for members and {1} more for each encore, up to {2} a battle.',
  'Сила членов связи {0} и ещё {1} за каждый бис, до {2} за бой. Жюри следит за уроном и после босса дарит руду.':
    '{0} power for members and {1} more for each encore, up to {2} a battle. The jury watches their DMG and gives ore after the boss.',

  Путешественники: 'Travellers',
  'Каждый привёз отряду подарок. Квеблик защиту, Нефет силу тем, кто вне поля, Литукс силу тем, кто на поле, Греплек скорость, Фитри удачу.':
    'Each has brought the team a gift: Queblik protection, Nefeth power off the field, Lithux power on it, Greplek speed, Fytry luck.',
  'Подарки членов связи действуют на весь отряд. Силы, скорости и удачи самим путешественникам достаётся вдвое больше.':
    'The gifts of members work for the whole team. The travellers themselves get twice the power, speed and luck.',
  'Подарки членов связи действуют на весь отряд, в {0} раза сильнее. Силы, скорости и удачи самим путешественникам достаётся вдвое больше.':
    'The gifts of members work {0} times as well for the whole team. The travellers themselves get twice the power, speed and luck.',

  'Навыков хватает на всех. Каждое очко, потраченное членом связи, участвует в лотерее.':
    'There are Skill Points for everybody. Each one that a member spends takes part in a lottery.',
  'Предел очков {0}. Обычные атаки и навыки отряда сильнее на {1}, скорость {2}.':
    'Skill Point limit {0}. Basic attacks and Skills of the team deal {1} more DMG, {2} speed.',
  'Предел очков {0}. Обычные атаки и навыки отряда сильнее на {1}, скорость {2}. В лотерее есть большой приз.':
    'Skill Point limit {0}. Basic attacks and Skills of the team deal {1} more DMG, {2} speed. The lottery has a big prize.',
  'Предел очков {0}. Обычные атаки и навыки отряда сильнее на {1}, скорость {2}. В лотерее есть и особый приз: монета.':
    'Skill Point limit {0}. Basic attacks and Skills of the team deal {1} more DMG, {2} speed. The lottery has a special prize, too: a coin.',

  'Горящая кровь': 'Burning Blood',
  'Потерянное HP членов связи заряжает арену, и она бьёт всех врагов. Вместо щитов члены связи лечатся.':
    'HP that members lose charges an arena, which strikes all enemies. Members are healed in place of shields.',
  'HP членов связи {0}, урон {1} и растёт с потерянным HP. Арена наносит {2}-кратный базовый урон и {3} своего заряда.':
    '{0} HP and {1} DMG for members, growing as they lose HP. The arena deals {2} times the base DMG and {3} of its charge.',

  'Двое врагов отмечены заёмной силой: часть урона по ним получают и остальные.':
    'Two enemies are marked with borrowed power: the others take a share of the DMG dealt to them.',
  'Остальным достаётся {0} урона. Удача членов связи {1}.': 'The others take {0} of it. {1} luck for members.',
  'Остальным достаётся {0} урона. Удача членов связи {1}. Каждые {2} ударов по отмеченным вызывают лучи: {3}.':
    'The others take {0} of it. {1} luck for members. Every {2} hits on the marked call down beams: {3}.',
  'Остальным достаётся {0} урона. Удача членов связи {1}. Каждые {2} ударов по отмеченным вызывают лучи: {3}. Боссы получают на {4} больше урона.':
    'The others take {0} of it. {1} luck for members. Every {2} hits on the marked call down beams: {3}. Bosses take {4} more DMG.',

  'Стойкость врагов ниже, а удары членов связи по пробитым врагам наносят ещё и урон пробития.':
    'Enemies have less Toughness, and hits of members on broken enemies deal Break DMG as well.',
  'Сила членов связи {0}, стойкость врагов {1}.': '{0} power for members, {1} Toughness for enemies.',
  'Сила членов связи {0}, стойкость врагов {1}. Пробития копят ударную волну, она ломает всех врагов и наносит {2}-кратный базовый урон.':
    '{0} power for members, {1} Toughness for enemies. Breaks build up a shockwave that breaks all enemies and deals {2} times the base DMG.',
  'Сила членов связи {0}, стойкость врагов {1}. Пробития копят ударную волну, она ломает всех врагов и наносит {2}-кратный базовый урон. После волны герои на поле получают {3} энергии.':
    '{0} power for members, {1} Toughness for enemies. Breaks build up a shockwave that breaks all enemies and deals {2} times the base DMG. After the wave the heroes on the field gain {3} Energy.',

  'Квантовый резонанс': 'Quantum Resonance',
  'Враги хрупче. С Немок в отряде счастливые удары сильнее на {0} за каждую ступень.':
    'Enemies are more fragile. With Nemok in the team, lucky hits deal {0} more DMG for each tier.',
  'Враги получают на {0} больше урона.': 'Enemies take {0} more DMG.',

  'Щиты складываются, пока не сравняются с HP героя.': "Shields add up until they match the hero's HP.",
  'Урон отряда {0}, щиты членов связи крепче на {1}.': '{0} team DMG, and the shields of members hold {1} more.',

  'Носители клеток энергии бьют сильнее, а на поле ещё и получают по {0} энергии от каждой абсолютной техники членов связи.':
    'Whoever carries an energy cell hits harder, and on the field also gains {0} Energy from each Ultimate of a member.',
  'Абсолютные техники членов связи сильнее на {0}.': 'Ultimates of members deal {0} more DMG.',
  'Абсолютные техники членов связи сильнее на {0}. Клетки получают герои на первых местах, на поле и вне поля. Разряд энергии наносит всем врагам {1}-кратный базовый урон.':
    'Ultimates of members deal {0} more DMG. The heroes in the first slots, on the field and off it, get a cell. An energy discharge deals {1} times the base DMG to all enemies.',
  'Абсолютные техники членов связи сильнее на {0}. Клетка есть у каждого. Разряд энергии наносит всем врагам {1}-кратный базовый урон.':
    'Ultimates of members deal {0} more DMG. Everybody has a cell. An energy discharge deals {1} times the base DMG to all enemies.',

  'После своего хода каждый член связи бьёт ещё раз. Пока враги не ходят, отряд разгоняется.':
    'After their turn every member strikes once more. As long as no enemy acts, the team gathers pace.',
  'Бонус-атаки сильнее на {0}. Каждый ход подряд даёт членам связи {1} урона, до {2}.':
    'Follow-up attacks deal {0} more DMG. Each turn in a row gives members {1} DMG, up to {2}.',
  'Бонус-атаки сильнее на {0}. Каждый ход подряд даёт членам связи {1} урона, до {2}. После пяти ходов подряд следует общий удар.':
    'Follow-up attacks deal {0} more DMG. Each turn in a row gives members {1} DMG, up to {2}. Five turns in a row end in a joint strike.',

  'В начале хода врагов периодический урон срабатывает ещё раз: это сверхвозбуждение.':
    'As an enemy turn begins, DoT strikes once more: that is overexcitation.',
  'Периодический урон членов связи выше на {0}. Сверхвозбуждений за ход врага: {1}.':
    'Members deal {0} more DoT. Overexcitations per enemy turn: {1}.',
  'Периодический урон членов связи выше на {0}. Сверхвозбуждений за ход врага: {1}, и ещё одно за каждого павшего обычного врага.':
    'Members deal {0} more DoT. Overexcitations per enemy turn: {1}, and one more for each ordinary enemy felled.',

  Ослабления: 'Debuffs',
  'Ослабления членов связи оставляют на врагах остаточный жар. Упавший враг передаёт его соседу.':
    'Debuffs of members leave lingering heat on enemies. Whoever falls passes it on.',
  'Сила членов связи {0}. Каждый жар, до {1}, повышает урон по врагу на {2} и снижает его собственный.':
    "{0} power for members. Each heat, up to {1}, makes the enemy take {2} more DMG and lowers the enemy's own.",

  'HP всего отряда выше на {0}.': 'The whole team has {0} more HP.',
  'Урон отряда {0}, члены связи лечат сильнее на {1}.': '{0} team DMG, and members heal {1} more.',

  'Плолок тянет лотерею. После его хода члены связи веселятся и бьют сильнее на {0}, а с главным призом ещё и удачнее.':
    'Plolok draws a lottery. After his turn members are merry and deal {0} more DMG, and with the main prize they are luckier, too.',
  'Шанс счастливого удара членов связи {0}.': '{0} chance of a lucky hit for members.',

  Наставник: 'Mentor',
  'Члены связи делят друг с другом силу.': 'Members share their power.',
  'Каждый прибавляет к своей силе силу всех остальных.': 'Everyone adds the power of all the others to their own.',
  'После навыка или абсолютной техники остальные ходят раньше на {0} и получают наследие: {1} урона, до {2} раз.':
    'After a Skill or an Ultimate the others act {0} sooner and gain a legacy: {1} DMG, up to {2} times.',
})
