// The foes that only the auto-chess knows: repaired bosses, and what they send ahead. The lists of known foes leave them out.
import { ENEMIES, type EnemySkill, type FoeRow, foes } from '../../../core/content/foes.ts'
import { labHide } from '../../../core/lab.ts'

/**
 * Rows that the new foes borrow skills or whole definitions from, so a change to one of these
 * known foes reaches its variant here as well.
 */
const { dazazar, doomsday, thequenes2, trirasom2 } = ENEMIES

/** The Great Full Stop has found work: it takes in what others have not finished. */
const [paw, charge, volley, call, choose, stop] = doomsday.skills
/**
 * Only names and texts are replaced; what the skills do comes from doomsday. The order must stay
 * the same, because kashtorn also takes over doomsday's pattern, which picks skills by position.
 */
const kashtorn: EnemySkill[] = [
  { ...paw, n: 'Приём до закрытия' },
  { ...charge, text: 'Кашторн набирает антиматерию! Пробейте его раньше залпа.' },
  volley,
  { ...call, n: 'Вызвать грузчика' },
  { ...choose, n: 'Списание', text: 'Кашторн решает, кого списать! Пробейте его.' },
  { ...stop, n: 'Акт о списании' },
]

/**
 * Numbers in pat, and next in a charge, are positions in the finished skill list. For trirasom_x
 * the borrowed skills come first, the charge is 5 and the blow it leads to is 6; the pattern names
 * 5 but not 6, since the charge brings it on. Adding a skill to trirasom2 would shift both. In
 * dazazar_big the fields after the spread win, so flee has to stay below it to cancel the one it
 * inherits.
 */
const ROWS: Record<string, FoeRow> = {
  kashtorn: {
    ...{ name: 'Кашторн, точка приёма', fam: 'boss', shape: 'doomsday', col: ['#241a3a', '#b07aff'], boss: true },
    ...{ hp: 14, atk: 1.9, spd: 96, tough: 150, exp: 12, credits: 10, noContact: true },
    ...{ weak: ['phys', 'fire', 'wind'], resist: ['quant'] },
    ...{ skills: kashtorn, pat: doomsday.pat },
  },
  trirasom_x: {
    ...{ name: 'Трирасом (исправная)', fam: 'boss', shape: 'trirasom2', col: ['#0e1a44', '#f0f8ff'], boss: true },
    ...{ hp: 22, atk: 2.3, spd: 110, tough: 220, exp: 22, credits: 22, noContact: true },
    ...{ weak: ['fire', 'elec', 'quant'], resist: ['ice', 'phys', 'wind'] },
    skills: [
      ...trirasom2.skills,
      { n: 'Ксевора сердится', t: 'charge', next: 6, text: 'Ксевора в гневе: следом придёт «Год без весны»! Пробейте её.' },
      { n: 'Год без весны', t: 'all', m: 2.2, e: 'ice' },
    ],
    pat: [0, 3, 5, 1, 4, 0, 5, 3],
  },
  thequenes_x: {
    ...{ name: 'Теквенес Неумирающая (исправная)', fam: 'boss', shape: 'thequenes', col: ['#141024', '#ffd08a'], boss: true },
    ...{ hp: 16, atk: 2.2, spd: 124, tough: 200, exp: 18, credits: 16, noContact: true },
    ...{ weak: ['elec', 'wind', 'imag'], resist: ['phys', 'fire', 'ice', 'quant'] },
    skills: [...thequenes2.skills, { n: 'Рассада', t: 'summon', summon: ['lotus_ga', 'lotus_sh'], max: 3 }],
    pat: [0, 4, 1, 0, 3, 1, 4],
  },
  tresodrun_hand: {
    ...{ name: 'Вспомогательный манипулятор', fam: 'automaton', shape: 'hand', col: ['#3a3048', '#ff4aa8'] },
    ...{ hp: 2.4, atk: 1.2, spd: 105, tough: 40, noContact: true, weak: ['fire', 'ice', 'imag'], resist: ['phys'] },
    skills: [
      { n: 'ЗАЖИМ', w: 2, t: 'single', m: 1.3 },
      { n: 'ПРОШУ НЕ ДВИГАТЬСЯ', w: 1, t: 'single', m: 0.8, fx: [{ k: 'delay', v: 0.25 }] },
    ],
    pat: [0, 1],
  },
  timekiller: {
    ...{ name: 'Убийца времени', fam: 'tydem', shape: 'ranger3', col: ['#1a1030', '#c88aff'] },
    ...{ hp: 1.3, atk: 1.1, spd: 130, tough: 30, noContact: true, weak: ['wind', 'imag'], resist: ['quant'] },
    skills: [
      { n: 'Убить минуту', w: 2, t: 'single', m: 1.1, e: 'quant' },
      { n: 'Оставайтесь на линии', w: 1, t: 'single', m: 0.8, e: 'imag', fx: [{ k: 'delay', v: 0.15 }] },
    ],
    pat: [0, 1],
  },
  // It stays until the time is up, whoever strikes it.
  dazazar_big: {
    ...dazazar,
    name: 'Большая свинка-копилка',
    col: ['#f0c838', '#fff4b0'],
    elite: true,
    noContact: true,
    flee: undefined,
  },
}

// Runs on import, so these ids are known only once this module has been loaded. labHide gets the
// shared table together with the id and the finished foe, instead of a plain assignment that would
// treat them like the rest.
for (const [id, foe] of Object.entries(foes(ROWS))) labHide(ENEMIES, id, foe)
