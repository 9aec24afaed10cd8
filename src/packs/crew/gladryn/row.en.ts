// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys must repeat the Russian strings of the two files character for character, so a change
// of wording or of a number there needs the same change here. Two entries are pieces of strings
// that rules.ts puts together while it runs. The lingering stance is named by the stance, a colon
// and 'эхо', and here the stance names and that word stand as separate entries. The status text of
// Clarity is built with a count, and the entry here shows it with the count 1. The percentages in
// the values are typed by hand too: 140% and 60% mirror m: 1.4 and adj: 0.6 of the skill.
addEnDict({
  'Входящий номер': 'Reference Number',
  'Шутка. Смеяться здесь': 'Joke. Laugh Here',
  'Урон 140%, соседним целям 60%. Аномалии цели срабатывают, все задетые с базовым шансом 100% получают Шок 60% на 2 хода. Смена стойки, Бормелунта: 2 следующие обычные атаки усилены.':
    "140% DMG, 60% to adjacent targets. The target's anomalies burst, and with a 100% base chance all who were hit suffer Shock of 60% for 2 turns. Changes stance, Bormelunta: the next 2 Basic Attacks are enhanced.",
  'Годовой отчёт': 'Annual Report',
  'Урон 170% всем врагам. Смена стойки, аномалии каждой цели срабатывают сильнее.':
    "170% DMG to all enemies. Changes stance, and every target's anomalies burst harder.",
  'Полумесяц со штампом': 'Stamped Crescent',
  'В стойке Растущей луны Гладрин наносит на 20% больше электрического урона, в стойке Тёмной луны её Хаос и Полярность сильнее на 40%. Прежняя стойка действует ещё 1 ход после смены.':
    'In the stance of the Waxing Moon Gladryn deals 20% more Electric DMG, in that of the Dark Moon her Chaos and Polarity are 40% stronger. The old stance still holds for 1 turn after a change.',
  'Ночная смена': 'Night Shift',
  'На всех врагов ложится Шок на 2 хода: 60% атаки Гладрин за ход.':
    "All enemies suffer Shock for 2 turns: 60% of Gladryn's ATK a turn.",
  'Рассказать анекдот': 'Tell a Joke',
  'Заполнить бланк': 'Fill In a Form',
  'Растущая луна': 'Waxing Moon',
  'Тёмная луна': 'Dark Moon',
  эхо: 'echo',
  'Взаимное согласование': 'Mutual Approval',
  'С героем Пути Зебрат или стихии электричества после смены стойки обычная атака с базовым шансом 100% накладывает Шок на 2 хода.':
    'With a hero of the Path of Zebrath or an Electric one, the Basic Attack after a change of stance inflicts Shock for 2 turns with a 100% base chance.',
  'Лунная пометка': 'Moonlit Note',
  'Навык метит врагов на 2 хода: Гладрин наносит им на 20% больше урона.':
    'The Skill marks enemies for 2 turns: Gladryn deals 20% more DMG to them.',
  'Перерыв на булочку': 'Bun Break',
  'Смена стойки восстанавливает 5 энергии.': 'A change of stance restores 5 Energy.',
  'Ясность в делах': 'Clarity in All Matters',
  'Каждый периодический урон, наложенный на врага союзником или самой Гладрин, даёт Ясность. Ясность отменяет один удар по ней.':
    'Each DoT that an ally or Gladryn herself puts on an enemy gives Clarity. Clarity cancels one hit on her.',
  'Ясность 1': 'Clarity 1',
  'Ясность: удар отменён': 'Clarity: hit cancelled',
  'Приложение к отчёту': 'Appendix to the Report',
  'Полярность навыка сильнее на 50%.': 'Polarity of the Skill is 50% stronger.',
  'Гвоздика на столе': 'A Carnation on the Desk',
  'Недостатки выявлены': 'Shortcomings Identified',
  'Её периодический урон, навык и абсолютная техника снижают защиту врагов с аномалиями на 15% на 2 хода.':
    'Her DoTs, Skill and Ultimate lower the DEF of enemies with anomalies by 15% for 2 turns.',
  'Смех в протоколе': 'Laughter in the Minutes',
  Сверхурочные: 'Overtime',
  'Бормелунта усиливает ещё 1 атаку. Пока она действует, атака +15%, урон навыка +20%.':
    'Bormelunta enhances 1 more attack. While it lasts, ATK +15%, Skill DMG +20%.',
  Гладрин: 'Gladryn',
  Полярность: 'Polarity',
})
