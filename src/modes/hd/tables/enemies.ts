// The foes that are met in the arena alone. The lists of known foes leave them out: nobody could ever meet them there.
import { ENEMIES, type EnemySkill, type FoeRow, foes } from '../../../core/content/foes.ts'
import type { ElementId } from '../../../core/elements.ts'
import { labHide } from '../../../core/lab.ts'

/** A move: its name, the multiplier of the foe's attack, its element, and the warning of those that are announced. */
const move = (n: string, m: number, e: ElementId = 'phys', text?: string): EnemySkill => ({
  n,
  t: 'single',
  m,
  e,
  ...(text && { text }),
})

/** What stops or calls somebody and strikes with a later move. */
const sign = (n: string, e?: ElementId, text?: string): EnemySkill => move(n, 0, e, text)

/** A picture of its own goes by the foe's id. */
type Rows = Readonly<Record<string, Omit<FoeRow, 'fam' | 'shape'> & { fam?: string }>>

/** Voma: the marks of a text that nobody finished. */
const voma = {
  quorvex: {
    name: 'Запятая Вома',
    col: ['#141458', '#5a6ee4'],
    hp: 0.6,
    atk: 1.1,
    spd: 104,
    tough: 10,
    weak: ['phys', 'elec', 'wind'],
    skills: [move('Запинка', 1, 'quant')],
  },
  plintar: {
    name: 'Многоточие Вома',
    col: ['#3a2a6a', '#b98cff'],
    hp: 1,
    atk: 1.3,
    spd: 94,
    weak: ['fire', 'wind', 'imag'],
    skills: [move('И так далее', 1, 'quant')],
  },
  drossik: {
    name: 'Восклицатель Вома',
    col: ['#3c3d4e', '#ffc44a'],
    hp: 1.5,
    atk: 1.3,
    spd: 94,
    tough: 30,
    weak: ['phys', 'ice', 'quant'],
    skills: [move('Ударение', 1), move('На повышенных тонах', 1.9)],
  },
  vantrel: {
    name: 'Тире Вома',
    col: ['#45475e', '#e2e2ee'],
    hp: 1.1,
    atk: 1.3,
    spd: 98,
    weak: ['phys', 'elec', 'quant'],
    skills: [move('Короткое тире', 1, 'wind'), move('Длинное тире', 1.4, 'wind')],
  },
  skelbory: {
    name: 'Вопрошатель Вома',
    col: ['#4a2a9a', '#f4eeff'],
    hp: 1.1,
    atk: 1.3,
    spd: 106,
    weak: ['wind', 'ice', 'imag'],
    skills: [sign('Вопрос ребром', 'quant'), move('Ответ по существу', 2, 'quant')],
  },
  mirrund: {
    name: 'Сноска Вома',
    col: ['#2a2c9c', '#ffe060'],
    hp: 1.05,
    atk: 1.35,
    spd: 92,
    weak: ['phys', 'fire', 'imag'],
    skills: [move('Смотри внизу', 1, 'imag'), move('Мелким шрифтом', 1.4, 'imag')],
  },
  grodhak: {
    name: 'Абзац Вома',
    col: ['#2e2c56', '#78f08a'],
    elite: true,
    hp: 4.8,
    atk: 1.6,
    spd: 88,
    tough: 70,
    weak: ['phys', 'fire', 'wind'],
    skills: [move('С новой строки', 1.4), move('Полный абзац', 2)],
  },
  gorvanel: {
    name: 'Горванел, последнее слово Вома',
    fam: 'boss',
    col: ['#241a3a', '#ff5ad0'],
    boss: true,
    hp: 7.5,
    atk: 1.5,
    spd: 92,
    tough: 110,
    weak: ['phys', 'fire', 'wind'],
    resist: ['quant'],
    skills: [
      move('Когти в полях', 1.4),
      sign('Позвать знаки'),
      sign('Последнее слово', 'quant', 'Горванел набирает воздух для последнего слова! Отойдите от него.'),
      move('Сказано', 2.2, 'quant'),
      move('Через строчку', 1.3),
    ],
    pat: [0, 4, 1, 0, 2, 4, 0, 1, 4, 2],
  },
} satisfies Rows

const thyplazhu = {
  tavrisk: {
    name: 'Щитоносец Типлажу',
    col: ['#141c3a', '#d8b860'],
    hp: 1.35,
    atk: 1.3,
    spd: 94,
    tough: 30,
    weak: ['fire', 'elec', 'quant'],
    skills: [move('Разрешите подвинуть', 1), sign('За щит не заглядывать')],
  },
  pelmork: {
    name: 'Гренадёр Типлажу',
    col: ['#141c3a', '#ff8a3a'],
    hp: 1.05,
    atk: 1.4,
    spd: 100,
    weak: ['phys', 'ice', 'wind'],
    skills: [move('Снежок', 1, 'ice'), move('Снежок с фитилём', 1.5, 'fire')],
  },
  brumlek: {
    name: 'Бомбардир Типлажу',
    col: ['#2a2d36', '#d8a850'],
    elite: true,
    hp: 4.8,
    atk: 1.6,
    spd: 86,
    tough: 70,
    weak: ['phys', 'elec', 'imag'],
    skills: [sign('Поправка на ветер', 'fire'), move('Салют досрочно', 2.1, 'fire'), move('Банником', 1.2)],
  },
  orvanth: {
    name: 'Знаменосец Типлажу',
    col: ['#1e4a9e', '#f0d890'],
    elite: true,
    hp: 5.2,
    atk: 1.5,
    spd: 96,
    tough: 80,
    weak: ['phys', 'fire', 'quant'],
    skills: [sign('Равнение на знамя'), move('Древком', 1), move('Строевой шаг', 1.4)],
  },
} satisfies Rows

/** Machines of a railway station that was closed long ago. */
const automaton = {
  zarnip: {
    name: 'Компостер',
    col: ['#16304a', '#ffd23a'],
    hp: 0.95,
    atk: 1.15,
    spd: 112,
    weak: ['ice', 'elec', 'imag'],
    skills: [move('Контроль билетов', 1), move('Пробить дважды', 1.8)],
  },
  kruvvel: {
    name: 'Турникет',
    col: ['#14264a', '#ff5a3a'],
    hp: 1.3,
    atk: 1.15,
    spd: 86,
    tough: 30,
    weak: ['elec', 'wind', 'quant'],
    skills: [move('Проход закрыт', 1), sign('Перерыв на обед')],
  },
  nibbash: {
    name: 'Перекипевший самовар',
    col: ['#7a4a1a', '#ffb040'],
    hp: 0.6,
    atk: 1.2,
    spd: 108,
    tough: 30,
    weak: ['ice', 'elec', 'wind'],
    skills: [move('Чай готов', 2.4, 'fire')],
  },
  stegrim: {
    name: 'Ревизор',
    col: ['#14244a', '#ff4a5a'],
    elite: true,
    hp: 4.2,
    atk: 1.4,
    spd: 108,
    tough: 80,
    weak: ['ice', 'elec', 'imag'],
    skills: [move('Замечание', 1.1), move('Стоп-кран', 1.1), sign('Ваш билет?'), move('Высадить на ходу', 2.1)],
  },
  tresodrun_hand: {
    name: 'Вспомогательный манипулятор',
    col: ['#3a3048', '#ff4aa8'],
    hp: 2.4,
    atk: 1.2,
    spd: 105,
    tough: 40,
    weak: ['fire', 'ice', 'imag'],
    resist: ['phys'],
    skills: [move('ЗАЖИМ', 1.3), move('ПРОШУ НЕ ДВИГАТЬСЯ', 0.8)],
  },
  brakkum: {
    name: 'Браккум, погрузчик',
    fam: 'boss',
    col: ['#6a4a14', '#ffc23a'],
    boss: true,
    hp: 10,
    atk: 1.9,
    spd: 90,
    tough: 120,
    weak: ['ice', 'elec', 'wind'],
    resist: ['phys'],
    skills: [
      move('Ручная разгрузка', 1.4),
      sign('Вызвать бригаду'),
      sign('Хрупкий груз', 'phys', 'Браккум принял кого-то за груз! Под меткой не стойте рядом.'),
      move('Погрузка без квитанции', 2.3),
      move('Утрамбовать', 1.8),
    ],
  },
} satisfies Rows

/** The long winter of Bloreho. */
const winter = {
  lumbrod: {
    name: 'Снеговик на посту',
    col: ['#10303a', '#c0e8ff'],
    hp: 1.6,
    atk: 1.4,
    spd: 90,
    tough: 30,
    weak: ['fire', 'elec', 'quant'],
    resist: ['ice'],
    skills: [move('Метлой', 1, 'ice'), move('Снег за шиворот', 1.3, 'ice')],
  },
  koltrav: {
    name: 'Застывший фонарщик',
    col: ['#1a2a4a', '#ff9a4a'],
    hp: 1.35,
    atk: 1.5,
    spd: 92,
    weak: ['ice', 'wind', 'imag'],
    resist: ['fire'],
    skills: [move('Огонёк на фитиль', 1.2, 'fire')],
  },
  yskarn: {
    name: 'Седой мамонт',
    col: ['#3a86b8', '#f0faff'],
    elite: true,
    hp: 6,
    atk: 1.7,
    spd: 84,
    tough: 80,
    weak: ['fire', 'wind', 'elec'],
    resist: ['ice'],
    skills: [move('Навалиться', 1.2, 'ice'), move('Топнуть по льду', 1.6, 'ice')],
  },
} satisfies Rows

/** Their purse is paid for by the arena. */
const piggy = { ...ENEMIES.dazazar!, flee: undefined }

const groups: Readonly<Record<string, Rows>> = {
  tydem: voma,
  thyplazhu,
  automaton,
  shade: winter,
  dazazar: { pimbrel: piggy, pimbrel_big: { ...piggy, name: 'Большая свинка-копилка' } },
}

for (const [fam, rows] of Object.entries(groups)) {
  for (const [id, row] of Object.entries(rows)) {
    if (Object.hasOwn(ENEMIES, id)) continue
    labHide(ENEMIES, id, foes({ [id]: { fam, ...row, shape: id, arena: true } })[id]!)
  }
}
