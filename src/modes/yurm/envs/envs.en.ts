// The English of the environments.
import { addEnDict } from '../../../core/english/record.ts'

// Each key is the complete Russian text, punctuation and quotation marks included, so rewording
// that text means changing its key here as well. The numbers are written out in both languages and
// don't follow the code: EVO in compile.ts has 0.04 and 0.02 for the +4% power and −2% DMG taken
// of an evolution step, and RESERVE has 0.22 and 0.11, then 0.66 and 0.33, for the reserve heroes
// at 2★ and from 3★ on. Whoever retunes those has to update the key and the translation together.
addEnDict({
  'Круговорот кадров': 'Staff Rotation',
  'Мода на героев ходит по кругу: после каждого обновления магазина чаще попадаются герои следующей стоимости.':
    'Fashion goes round: after every refresh of the shop, heroes of the next cost turn up more often.',
  'Вечная распродажа': 'Everlasting Sale',
  'Платное обновление магазина стоит 1 монету. Вывеска «Последний день» висит с прошлой эпохи.':
    'A paid refresh of the shop costs 1 coin. The sign "Last day" has hung there since the previous era.',
  'Карта постоянного клиента': "Regular's Card",
  'Каждое пятое платное обновление магазина приносит базовый предмет. Печать ставят прямо на ладонь.':
    'Every fifth paid refresh of the shop brings a basic item. They stamp the palm of your hand.',
  'Честный возврат': 'Honest Refund',
  'Каждое третье платное обновление магазина возвращает 4 монеты. Продавец сам не знает, как это вышло.':
    'Every third paid refresh of the shop returns 4 coins. The seller has no idea how.',
  'Мелочь под автоматом': 'Change under the Machine',
  'Обновляя магазин, вы с шансом 25% находите под ним 3 монеты.':
    'When you refresh the shop, there is a 25% chance to find 3 coins under it.',
  'Читатели объявлений': 'Readers of Small Ads',
  'Каждое обновление магазина даёт 1 опыт. Объявления тоже литература.':
    'Every refresh of the shop gives 1 experience. Small ads are literature, too.',
  Абонемент: 'Subscription',
  'Каждый следующий узел начинается с бесплатного обновления магазина. Отписаться нельзя.':
    'Every further node begins with a free refresh of the shop. There is no way to unsubscribe.',
  'Стартовый капитал': 'Seed Capital',
  'Сразу 24 монеты, но первые 2 узла магазин закрыт: продавцы пересчитывают.':
    '24 coins at once, but for the first 2 nodes the shop is closed: the sellers are counting theirs.',
  'Зарплата по расписанию': 'Payday on Schedule',
  'Каждый четвёртый узел приносит 8 монет. Расписание составлял человек со своими расходами.':
    'Every fourth node brings 8 coins. The schedule was drawn up by somebody with expenses.',
  'Длинные деньги': 'Long Money',
  'Проценты за узел доходят до 8 монет вместо 5. Деньги любят, когда их не трогают.':
    'Interest rises to 8 coins a node in place of 5. Money likes to be left alone.',
  'Плечо друга': "A Friend's Leverage",
  'Сразу 30 монет. Друг просит взамен 30 HP команды и не объясняет зачем.':
    "30 coins at once. The friend wants 30 of the team's HP in return and won't say why.",
  'Страховка от всего': 'Insurance against Everything',
  'У команды на 25 HP больше. От самой страховки страховки нет.':
    'The team has 25 more HP. There is no insurance against the insurance.',
  'Лицензия старателя': "Prospector's Licence",
  'Сразу открываются две золотые кристальные руды. Копать можно, шуметь нельзя.':
    'Two golden crystal ores open at once. Digging is allowed, noise is not.',
  'Ускоренный курс': 'Crash Course',
  'Сразу 10 опыта. Диплом напечатают, когда найдут бумагу.':
    '10 experience at once. The diploma will be printed when somebody finds paper.',
  'Склад без кладовщика': 'Warehouse without a Keeper',
  'Сразу три случайных базовых предмета. Кладовщик вышел, и кто-то должен за ними присмотреть.':
    'Three random basic items at once. The keeper has stepped out, and somebody must look after them.',
  'Образец без ценника': 'Sample without a Price Tag',
  'Сразу случайный продвинутый предмет. Испытывать на себе и на других.':
    'A random advanced item at once. To be tested on yourself and others.',
  'Два камня с дороги': 'Two Stones off the Road',
  'Сразу красный и синий алмаз. Дорогу теперь перекрыли.': 'A red and a blue diamond at once. The road is now closed.',
  'Раздельный сбор': 'Sorted Waste',
  'Каждый третий узел приносит мусорный мешок. Соседи смотрят с уважением.':
    'Every third node brings a trash bag. The neighbours look on with respect.',
  'Открытый офис': 'Open-Plan Office',
  'Половина зоны подготовки закрыта на ремонт, зато под плиткой нашли самоцвет богатства.':
    'Half of the bench is closed for repairs, but a gem of wealth was found under the tiles.',
  'Маленькая гордая фирма': 'Small Proud Company',
  'Уровень не поднимется выше 8, зато сразу два случайных продвинутых предмета.':
    'The level never rises above 8, but you get two random advanced items at once.',
  'Запасной состав': 'The Reserves',
  'Стартовые герои уходят, вместо них выходят трое стоимости 3. Каждый из этих героев со 2★ наносит на 22% больше урона и быстрее на 11%, с 3★ на 66% и на 33%.':
    'The starting heroes leave, and three of cost 3 come in their place. Each of these heroes deals 22% more DMG and is 11% faster at 2★, and 66% and 33% from 3★ on.',
  'Повышение без экзамена': 'Promotion without an Exam',
  'В зону подготовки приходит герой стоимости 2, и сразу 2★. Экзаменатор его боится.':
    'A hero of cost 2 joins the bench, at 2★ already. The examiner is afraid of them.',
  'Отдел клонирования': 'Cloning Department',
  'Каждый стартовый герой получает копию. Кто из них пришёл первым, решит суд.':
    'Every starting hero gets a copy. Who was here first is for the court to decide.',
  'Герой под проценты': 'A Hero on Deposit',
  'В зону подготовки приходит герой стоимости 5, но он заперт на 8 узлов: ни в бой, ни на продажу.':
    'A hero of cost 5 joins the bench but stays locked for 8 nodes: not to be fielded, not to be sold.',
  'Ученик за дверью': 'Apprentice behind the Door',
  'В зону подготовки приходит герой стоимости 3, сразу 2★. Четыре узла он дочитывает учебник и никуда не идёт.':
    'A hero of cost 3 joins the bench, at 2★ already. For four nodes they finish their textbook and go nowhere.',
  'Лидер роста': 'Growth Leader',
  'Каждый узел герой на первом месте поля растёт: +4% силы, +1% скорости и +2% HP, до 10 раз.':
    'Every node the hero in the first place of the field grows: +4% power, +1% speed and +2% HP, up to 10 times.',
  'Зал для запасных': 'Gym for Substitutes',
  'Кто встречает узел в зоне подготовки, тот качается: +5% силы, до 50%. Гантели общие.':
    'Whoever greets a node on the bench works out: +5% power, up to 50%. The dumbbells are shared.',
  'Эволюция по плану': 'Evolution to Plan',
  'Каждый узел герои 2★ и выше в отряде делают шаг эволюции: +4% силы и −2% получаемого урона, до 6 шагов.':
    'Every node the heroes of the team at 2★ and above take a step of evolution: +4% power and −2% DMG taken, up to 6 steps.',
  'Естественный отбор': 'Natural Selection',
  'Каждый узел герой отряда, который нанёс больше всех урона, делает шаг эволюции: +4% силы и −2% получаемого урона, до 12 шагов.':
    'Every node the hero of the team who has dealt the most DMG takes a step of evolution: +4% power and −2% DMG taken, up to 12 steps.',
  'Три масти': 'Three Suits',
  'Каждый выбор стратегии приносит по карте каждого качества, и любую можно заменить дважды.':
    'Every choice of a strategy brings a card of each quality, and each can be replaced twice.',
  'Служебная собака': 'Service Dog',
  'Лайдут получает три случайные эмблемы и уже не отдаст. Связи считают его своим.':
    "Laiduth gets three random emblems and won't give them back. The bonds count him as one of theirs.",
  'Билет в один конец': 'One-Way Ticket',
  'Сразу эмблема Вуплимского экспресса. Проводник уверен, что она настоящая.':
    'The emblem of the Vuplim Express at once. The conductor is sure that it is genuine.',
  'Архив «Зомат»': 'Zomat Archive',
  'Общество «Зомат» уже записало для вас 20 ДНК и прислало своего героя. Чья это ДНК, лучше не спрашивать.':
    'The Zomat Society has recorded 20 DNA for you already and sent one of its heroes. Better not ask whose DNA it is.',
  'Трумбитовая лихорадка': 'Trumbit Fever',
  'В жиле Бригевро уже 16 трумбит, и шахтёр при ней. Температура не спадает.':
    "The Brigevro vein holds 16 trumbit already, with a miner beside it. The temperature isn't going down.",
  'Техника безопасности': 'Safety Regulations',
  'Отключает один случайный аффикс врагов. Враги расписались в журнале.':
    'Switches off one random affix of the enemies. The enemies have signed the register.',
  'Дорогие юристы': 'Expensive Lawyers',
  'Отключают два случайных аффикса врагов и берут за это 15 HP команды.':
    "They switch off two random affixes of the enemies and take 15 of the team's HP for it.",
})
