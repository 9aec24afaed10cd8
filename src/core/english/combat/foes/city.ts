// Foes of the two cities and the mines: machines, guards, vagrants and the company's men.
import { addEnDict } from '../../record.ts'

// Machines. Entries run foe by foe: the name, its moves and effects, then the description. A line
// announcing a charged move, such as 'Ловчий берёт след!', repeats the foe's name inside a
// separate string, so renaming the Hunter means editing both. The bear's warning also tells the
// player what to do, and "Break it" has to survive any rewording. Single words can stand as bare
// keys; a key with a space or punctuation needs quotes.
addEnDict({
  'Будка-обходчик': 'Patrol Cabinet',
  'Красный свет': 'Red Light',
  'Опустить шлагбаум': 'Lower the Barrier',
  'Пропускает только вагонетки. Вагонеток нет двенадцать лет.':
    'Lets only mine carts through. There have been no carts for twelve years.',
  'Подбиратель болтов': 'Bolt Collector',
  Наехать: 'Run Over',
  'Хвостовая пила': 'Tail Saw',
  'Собирает упавшие болты. Если болты не падают, помогает им.':
    'Collects bolts that have fallen. When none fall, it lends a hand.',
  Смазчик: 'Oiler',
  'Горячее масло': 'Hot Oil',
  'Масло на пол': 'Oil on the Floor',
  Скользко: 'Slippery',
  'Смазывает всё, что скрипит. Люди, по его данным, скрипят.': 'Oils whatever creaks. According to its data, people creak.',
  Ловчий: 'Hunter',
  'Зубчатый клинок': 'Toothed Blade',
  'Взять след': 'Pick Up the Scent',
  'Ловчий берёт след!': 'The Hunter picks up the scent!',
  Догнать: 'Catch Up',
  Свисток: 'Whistle',
  'Построен искать потерявшихся шахтёров. Всех нашёл, а приказ остался.':
    'Built to look for lost miners. It found them all; the order remained.',
  'Жестяной медведь': 'Tin Bear',
  'Лапа на довольствии': 'Paw on Rations',
  'Зарядить пушку': 'Load the Cannon',
  'Медведь заряжает наплечную пушку! Пробейте его.': 'The bear loads its shoulder cannon! Break it.',
  Салют: 'Salute',
  Присесть: 'Sit Down',
  'Стоит на учёте в гарнизоне: банка масла в день, ведро угля по праздникам.':
    'On the garrison books: a can of oil a day, a bucket of coal on holidays.',
})

// Garrison soldiers. Keys are whole strings in the exact grammatical form of the Russian:
// 'Прикладом' is in the instrumental, and 'Выговор' does not cover 'Выговор с занесением', which
// has its own entry. Numbers in the jokes agree with each other and should be changed together:
// fourteen years recur for the Cannoneer and Vaspel, and a password changed daily over that time
// gives 14 × 365 = 5110, the sentry's five thousand. "Break him" matches the wording of the bear's
// warning above.
addEnDict({
  'Рядовой Типлажу': 'Thyplazhu Private',
  'Алебарда по уставу': 'Halberd by the Book',
  'Широкий взмах': 'Wide Swing',
  'Шапка застёгнута, шарф заправлен. Ждёт завтрашнего дня, чтобы сдать пост.':
    'Hat buttoned, scarf tucked in. Waiting for tomorrow to be relieved.',
  'Стрелок Типлажу': 'Thyplazhu Rifleman',
  'Выстрел по команде': 'Shot on Command',
  'Оба ствола': 'Both Barrels',
  'Перед выстрелом извиняется. Так велит командир.': "Apologises before each shot. Commander's orders.",
  'Опалённый часовой': 'Scorched Sentry',
  'Тлеющая алебарда': 'Smouldering Halberd',
  'Прикурить от врага': 'Ask for a Light',
  'Грелся у негаснущей руды и уснул. Руда разбудила его уже такой.':
    'Warmed himself at the ore that never goes out, and fell asleep. The ore woke him like this.',
  'Обледенелый часовой': 'Iced Sentry',
  'Ледяная алебарда': 'Ice Halberd',
  'Стой, кто мёрзнет': 'Halt, Who Freezes There',
  'Пароль менялся пять тысяч раз. Он знает самый первый.':
    'The password has changed five thousand times. He knows the first one.',
  'Пушкарь Типлажу': 'Thyplazhu Cannoneer',
  Прикладом: 'Rifle Butt',
  'Заряжай!': 'Load!',
  'Пушкарь заряжает! Собьёте стойкость, и выстрела не будет.': 'The cannoneer is loading! Break him, and there will be no shot.',
  'Праздничный залп': 'Festive Volley',
  Картечь: 'Grapeshot',
  'Назначен на салют в честь праздника. Репетирует четырнадцать лет.':
    'Assigned to the salute for the feast. Has been rehearsing for fourteen years.',
  'Лейтенант Типлажу': 'Thyplazhu Lieutenant',
  'Хрустальная булава': 'Crystal Mace',
  'Щит с гербом': 'Crested Shield',
  'Смена караула': 'Changing of the Guard',
  'Начистил каждый кристалл на щите. Их двенадцать, по числу месяцев без праздника.':
    'Has polished every crystal on the shield. There are twelve, one for each month without a feast.',
  'Васпель, караульный офицер': 'Vaspel, Officer of the Watch',
  Замечание: 'Remark',
  Выговор: 'Reprimand',
  'Васпель открывает журнал взысканий!': 'Vaspel opens the book of penalties!',
  'Выговор с занесением': 'Reprimand on Record',
  'Записал в журнал каждое опоздание за четырнадцать лет. Завтрашний день опоздал больше всех.':
    'Has logged every late arrival for fourteen years. Tomorrow is the worst offender.',
})

// Diggers and the company's staff. 'Пыль в глаза' and 'Пыль в глазах' differ by one final letter
// but are two keys, and both are needed even though the English is the same; for that reason the
// table cannot be turned round to find the Russian from the English. Within one literal TypeScript
// rejects a repeated key, but it does not compare the separate addEnDict calls, so look through
// the other tables before adding a common word.
addEnDict({
  'Лопатой плашмя': 'Flat of the Shovel',
  'Пыль в глаза': 'Dust in the Eyes',
  'Пыль в глазах': 'Dust in the Eyes',
  'Копает там, где уже копали. Говорит, так честнее.': 'Digs where others have dug before. Calls it more honest.',
  'Охранник Гадригру': 'Gadrigru Guard',
  'Жезлом по пропуску': 'Baton Meets Pass',
  Пройдёмте: 'Come With Me',
  'Застрахован от вас. Вы от него нет.': 'Is insured against you. You are not insured against him.',
  'Агент Гадригру': 'Gadrigru Agent',
  'Расход боеприпаса': 'Ammunition Expense',
  Командировочные: 'Travel Allowance',
  'Каждый выстрел записывает в отчёт. Промахи оформляет как представительские расходы.':
    'Enters every shot in a report. Misses go down as entertainment.',
  'Управляющий Гадригру': 'Gadrigru Manager',
  'Рука рынка': 'Hand of the Market',
  'Премия отделу': 'Team Bonus',
  'Золотой щит': 'Golden Shield',
  Сокращение: 'Downsizing',
  'Щит оформлен на компанию. Царапины вычитают из жалованья тому, кто поцарапал.':
    'The shield belongs to the company. Scratches come off the pay of whoever scratched it.',
})
