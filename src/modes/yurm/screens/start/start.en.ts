// The English of what stands around a run: its mode and rank, its rivals, its rules.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Три измерения, 23 узла.': 'Three planes, 23 nodes.',
  'Проценты с накоплений.': 'Savings earn interest.',
  'Встречи с ранга A2.': 'Encounters from rank A2.',
  'Три измерения, 16 узлов.': 'Three planes, 16 nodes.',
  'Старт: уровень 4, 8 монет.': 'Start: level 4, 8 coins.',
  'Каждый узел: +3 монеты, +2 опыта.': 'Every node: +3 coins, +2 EXP.',
  'Процентов нет.': 'No interest.',
  ГАДРИГРУ: 'GADRIGRU',
  Измерений: 'Planes',
  Узлов: 'Nodes',
  Старт: 'Start',
  'да, до 5 за узел': 'yes, up to 5 a node',
  'Повышение ранга': 'Rank advance',
  'на наивысшем ранге': 'at the highest rank',
  'Очки за прохождение': 'Points for a clear',
  'Побед подряд': 'Wins in a row',
  'К выбору ранга': 'Choose the rank',

  'Выбор ранга': 'Choose a rank',
  Подуровень: 'Sub-level',
  'К наивысшему': 'To the highest',
  'Сложность противников {0}': 'Foe difficulty {0}',
  'Правила ранга (эффект может складываться)': 'Rank rules (effects can add up)',
  Аффиксы: 'Affixes',
  'Начать матч продвижения': 'Start the promotion match',
  'Начать партию': 'Start the run',

  'Конкуренты партии': 'Rivals of the run',
  'ИЗМЕРЕНИЕ {0}': 'PLANE {0}',
  неизвестен: 'unknown',
  ДОСЬЕ: 'FILE',
  'Битвы измерения ведут все три конкурента, босс измерения от своего.':
    "All three rivals fight on every plane; the plane's boss is its own rival's.",

  'Прогресс {0}%. Что дальше?': 'Progress {0}%. What now?',
  'Принять результат': 'Accept the result',
  'Партия закончится сейчас. Продолжить её будет нельзя.': "The run ends now. It can't be continued.",

  'Партия идёт от узла к узлу. Перед каждым узлом есть подготовка: купите героев в магазине, расставьте их и начните узел.':
    'A run goes from node to node. Before each node you prepare: buy heroes in the shop, place them and start the node.',
  'На поле сами сражаются до четырёх героев. Остальные выставленные стоят вне поля: врагам их не достать, но они ходят по шкале действий и помогают отряду.':
    "Up to four heroes fight on the field by themselves. The others stand off the field: foes can't reach them, but they take their turns and help the team.",
  'Выставить можно столько героев, каков уровень партии. Опыт покупают за монеты, и ещё немного его приходит после каждого боя с соперником.':
    "As many heroes can take part as the run's level. Experience is bought with coins, and a little more comes after every battle against a rival.",
  'Три одинаковых героя с одним числом звёзд сразу соединяются в одного, у которого на звезду больше.':
    'Three of the same hero with the same number of stars become one at once, with one more star.',
  'Связи считают разных выставленных героев и растут ступенями: чем больше в связи членов, тем она сильнее.':
    'Bonds count the different heroes that take part and grow in tiers: the more members, the stronger the bond.',
  'Победить нужно до конца отсчёта. Смертельный удар не убивает героя, а отнимает у отсчёта 15, с ранга A3 уже 35. Проигранный отсчёт стоит команде НР.':
    "You have to win before the countdown ends. A deadly blow doesn't kill a hero, it takes 15 off the countdown, 35 from rank A3 on. A lost countdown costs the team HP.",
  'После боя с соперником приходят базовые монеты, доплата за серию побед и проценты: 1 монета за каждые 10 накопленных, но не больше 5.':
    'After a battle against a rival come the base coins, a bonus for a winning streak and interest: 1 coin for every 10 held, 5 at most.',
})
