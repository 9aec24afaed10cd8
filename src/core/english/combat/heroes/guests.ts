// The teams of Maiskaizo and Shaskan.
import { addEnDict } from '../../record.ts'

// Similar words for cold are separate terms here: Изморозь is the resource Frost, иней is Rime,
// Ледяное пламя is Icefire, Обморожение is Frostbite and Ледяной ожог is Frostburn. Mixing them
// would make costs and effects unreadable. Fytry starts with two notes and Vebre's entrance needs
// 6, so four more must be written; at 2 notes a turn, 6 last three turns unless more are added.
// Afterglow at 2.5% and 24 times tops out at CRIT DMG +60%. Embers are fed by several of Lithux's
// entries and make a seal's burst stronger, so seal and ember should stay the same words
// throughout.
addEnDict({
  'Вежливый надрез': 'Polite Incision',
  'Первый иней': 'First Rime',
  'Тратит 2 Изморози: урон 190%.': 'Costs 2 Frost: 190% DMG.',
  'Второй иней': 'Second Rime',
  'Мгновение стоит': 'The Moment Stands Still',
  'Тратит 6 Изморози: урон 420%, соседним целям 180%.': 'Costs 6 Frost: 420% DMG, 180% to adjacent targets.',
  'Каверна закрыта': 'Cavern Closed',
  'Урон 160%, соседним целям 70%. Изморозь +2.': '160% DMG, 70% to adjacent targets. Frost +2.',
  Следующая: 'Next, Please',
  'Урон 180% всем врагам, Изморозь +3, ледяной урон Зизет +30% на 2 хода.':
    "180% DMG to all enemies, Frost +3, Zyzeth's Ice DMG +30% for 2 turns.",
  'Чистый срез': 'Clean Cut',
  'Ледяные удары Зизет зажигают на враге Ледяное пламя. Третье становится Обморожением: ледяной взрыв в 120% атаки, Ледяной ожог на 2 хода и 1 Изморозь.':
    "Zyzeth's Ice hits light Icefire on the enemy. The third stack becomes Frostbite: an Ice burst of 120% of ATK, Frostburn for 2 turns and 1 Frost.",
  'Спасибо за терпение': 'Thank You for Your Patience',
  'Зизет получает 3 Изморози и зажигает на каждом враге Ледяное пламя.':
    'Zyzeth gains 3 Frost and lights Icefire on every enemy.',
  'Вежливо поклониться': 'Bow Politely',
  'Придержать ножны': 'Steady the Scabbard',

  'Входящий номер': 'Reference Number',
  'Шутка. Смеяться здесь': 'Joke. Laugh Here',
  'Урон 140%, соседним целям 60%. Аномалии цели срабатывают, на неё ложится Шок 60% на 2 хода. Смена стойки, Бормелунта: 2 следующие обычные атаки усилены.':
    "140% DMG, 60% to adjacent targets. The target's anomalies burst, and it suffers Shock of 60% for 2 turns. Changes stance, Bormelunta: the next 2 Basic Attacks are enhanced.",
  'Годовой отчёт': 'Annual Report',
  'Урон 170% всем врагам. Смена стойки, аномалии каждой цели срабатывают сильнее.':
    "170% DMG to all enemies. Changes stance, and every target's anomalies burst harder.",
  'Полумесяц с печатью': 'Stamped Crescent',
  'Две стойки Гладрин усиливают её по-разному, прежняя стойка действует ещё 1 ход после смены.':
    "Gladryn's two stances boost her in different ways, and the old one lasts 1 more turn after a change.",
  'Ночная смена': 'Night Shift',
  'На всех врагов ложится Шок на 2 хода: 60% атаки Гладрин за ход.':
    "All enemies suffer Shock for 2 turns: 60% of Gladryn's ATK a turn.",
  'Рассказать анекдот': 'Tell a Joke',
  'Заполнить бланк': 'Fill In a Form',

  'Тише, третий ряд': 'Quiet in Row Three',
  'Урон 100%, записывает ноту струнных.': '100% DMG, writes a Strings note.',
  'С первой цифры': 'From the Top',
  'Урон 170%, соседним целям 60%. Записывает ноты струнных и духовых, следующая обычная атака усилена.':
    '170% DMG, 60% to adjacent targets. Writes a Strings and a Winds note, and the next Basic Attack is enhanced.',
  'На сцену, Вебре': 'On Stage, Vebre',
  'Нужно 6 нот. Урон 150% всем врагам. Вебре выходит и играет по 2 ноты за ход, пока они не кончатся.':
    'Needs 6 notes. 150% DMG to all enemies. Vebre enters and plays 2 notes a turn until they run out.',
  'Повтор с яростью': 'Da Capo con Furia',
  'Урон 220%, задерживает ход врага на 20%, записывает ноту каденции.':
    "220% DMG, delays the enemy's turn by 20%, writes a Cadenza note.",
  'Взмах вступления': 'Upbeat',
  'Каждая нота Вебре бьёт квантовым уроном. Ноты, пробития и сражённые враги дают Фитри Послезвучие: крит. урон +2,5%, не больше 24 раз. Оно усиливает последний поклон Вебре.':
    "Each of Vebre's notes deals Quantum DMG. Notes, Breaks and defeated enemies give Fytry Afterglow: CRIT DMG +2.5%, at most 24 times. It strengthens Vebre's last bow.",
  Настройка: 'Tuning Up',
  'Фитри начинает бой с двумя нотами каденции.': 'Fytry starts the battle with two Cadenza notes.',
  'Сделать замечание': 'Reprimand',
  'Дирижировать врагом': 'Conduct the Enemy',

  'Жили-были овцы': 'Once There Were Sheep',
  'А чёрная не спала': 'And the Black One Lay Awake',
  'Урон 170%, соседним целям 70%. Печати получают уголёк.': '170% DMG, 70% to adjacent targets. Seals gain an ember.',
  'Загон Элизиума': 'Elysium Pen',
  'Урон 180% и печать на 3 хода. Когда её расколют ударами 2 союзника, она взрывается огнём.':
    '180% DMG and a seal for 3 turns. When 2 allies have cracked it with their hits, it bursts into flames.',
  'Считать не советую': 'Better Not Count',
  'Урон 250%, соседним целям 100%. Ставит печать или даёт ей 2 уголька.':
    '250% DMG, 100% to adjacent targets. Sets a seal or feeds it 2 embers.',
  'Шесть жёлтых глаз': 'Six Yellow Eyes',
  'Урон 200% всем врагам. Литукс становится кошмаром на 2 хода: его атаки и навык усилены.':
    '200% DMG to all enemies. Lithux turns into the nightmare for 2 turns: his attacks and Skill are enhanced.',
  'Пока на врагах есть печать, Литукс получает на 20% меньше урона. Взрыв печати бьёт цель и соседей, продвигает Литукс на 50% и тем сильнее, чем больше угольков.':
    'While an enemy is sealed, Lithux takes 20% less DMG. The burst of a seal strikes the target and its neighbours, advances Lithux by 50% and grows with the embers.',
  'Сказка на ночь': 'Bedtime Tale',
  'Первый враг начинает бой под печатью с 2 угольками.': 'The first enemy starts the battle under a seal with 2 embers.',
  'Начать сказку': 'Begin a Tale',
  Зевнуть: 'Yawn',
})
