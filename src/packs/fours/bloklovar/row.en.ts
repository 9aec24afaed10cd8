// The English of row.ts, and of this hero's rules.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Раз — в корпус': 'One: to the Body',
  'Урон 100% выбранному врагу, Воля +1.': '100% DMG to a single enemy, Will +1.',
  'Два — в челюсть': 'Two: to the Jaw',
  'Урон 120%, Воля +1 и с базовым шансом 100% Кровотечение на 3 хода: 24% макс. HP цели за ход (у элиты и боссов меньше), но не больше 338% атаки.':
    "120% DMG, Will +1 and, with a 100% base chance, Bleed for 3 turns: 24% of the target's Max HP a turn (less for elites and bosses), up to 338% of ATK.",
  'Считаю до десяти': 'Counting to Ten',
  'Воля +2. С базовым шансом 100% цель 3 хода получает на 20% больше урона. Затем урон 330%.':
    'Will +2. With a 100% base chance the target takes 20% more DMG for 3 turns. Then 330% DMG.',
  'Серия с паром': 'Full Steam Combination',
  'Тратит 2 Воли: от 3 до 6 джебов по 20% и апперкот в 80% атаки, от которого сразу срабатывает Кровотечение.':
    'Spends 2 Will: 3 to 6 jabs of 20% each and an uppercut of 80% of ATK that sets off Bleed at once.',
  'Копит Волю: 1 в начале боя, не больше 4. При 2 Воли обычная атака становится серией, и апперкот сразу наносит 85% урона Кровотечения за ход.':
    'Gathers Will: 1 as the battle starts, 4 at most. At 2 Will the Basic Attack becomes a combination whose uppercut at once deals 85% of what Bleed deals in a turn.',
  'Удар до гонга': 'Before the Bell',
  'Случайный враг получает физический урон в 50% атаки Блокловар и с базовым шансом 100% Кровотечение. Даёт 1 Волю.':
    "A random enemy takes Physical DMG of 50% of Bloklovar's ATK and, with a 100% base chance, Bleed. Gives 1 Will.",
  'Размять кулак': 'Flex the Fist',
  'Отдать свои овощи': 'Give Away the Greens',
  'Сбить стойку': 'Break Their Stance',
  'Навык снимает с цели 1 усиление.': 'The Skill removes 1 buff from the target.',
  'Дыши носом': 'Breathe Through Your Nose',
  'Каждая полученная Воля восстанавливает 3 энергии.': 'Each Will gained restores 3 Energy.',
  'Сбился со счёта': 'Lost Count',
  'За каждым джебом с шансом 50% следует ещё один.': 'Each jab has a 50% chance to be followed by another.',
  'Большой палец снаружи': 'Thumb on the Outside',
  'Урон врагам с Кровотечением +15%.': 'DMG to bleeding enemies +15%.',
  'Вижу, где тонко': "I See Where It's Thin",
  'Навык по врагу, уязвимому к физическому урону, даёт ещё 1 Волю.':
    'The Skill grants 1 more Will against an enemy weak to Physical DMG.',
  'Красная заклёпка': 'The Red Rivet',
  'На одном мясе': 'On Meat Alone',
  'Каждая накопленная Воля повышает атаку на 5%.': 'Each Will held raises ATK by 5%.',
  'Пояс финалиста': "The Runner-Up's Belt",
  Реванш: 'The Rematch',
  'Апперкот наносит ещё 8% урона Кровотечения за каждый джеб серии.':
    "The uppercut deals another 8% of the Bleed's DMG for each jab before it.",
  Воля: 'Will',
  'Воля +1': 'Will +1',
  'Ударов: 3': 'Hits: 3',
  'Открытая челюсть': 'Guard Down',
})
