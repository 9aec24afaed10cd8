// How the build mode tells of its pieces. A piece may sit in anybody's body, so its text names no hero and no element; and it
// says what the piece leans on, what it works with and how it does without that.
import { CHARS } from '../../../core/content/heroes.ts'
import { isEn, t } from '../../../core/language.ts'
import { kitPartOf } from '../arena/holdings.ts'
import { customHeal } from '../arena/stats.ts'
import { GIFTS, KITS, PIECES } from '../registry.ts'
import { TUN } from '../tables/constants.ts'
import type { HdPart, HdSlot } from '../types.ts'
import { SPARE } from './spare.ts'

const { abilLvl, custom, kE } = TUN
const percent = (share: number): string => `${Math.round(share * 100)}%`

/** A piece and the one that it works with. */
const LINKS: Readonly<Record<string, string>> = {
  'skazhegy.q': 'skazhegy.t',
  'quavrol.e': 'quavrol.t',
  'klehogyth.q': 'klehogyth.t',
  'klehogyth.e': 'klehogyth.t',
  'klehogyth.r': 'klehogyth.t',
  'greplek.q': 'greplek.t',
  'greplek.e': 'greplek.t',
  'greplek.r': 'greplek.t',
  'bigroth.q': 'bigroth.t',
  'bigroth.r': 'bigroth.t',
  'vegyx.t': 'vegyx.q',
  'vegyx.e': 'vegyx.t',
  'gabesku.q': 'gabesku.e',
  'dashas.t': 'dashas.q',
}

const list = (pieces: string): ReadonlySet<string> =>
  new Set(
    pieces.split(' ').flatMap((entry) => {
      const [kit, parts] = entry.split('.')
      return [...parts].map((part) => `${kit}.${part}`)
    }),
  )

/** Pieces that grow with the hit points, and those that grow with nothing. */
const BY_HP = list('skazhegy.qert nemok.r dashas.q trikeshal.er vaiho.qr zhiragan.qrt')
const BY_NOTHING = list(
  'gabesku.qer fogor.rt rotodram.qert vegyx.e kaiskyn.e veklaith.et greplek.e zhiragan.e quavrol.e nemok.qet vaiho.et lablun.e trikeshal.t grobrax.e skofyblak.t',
)

/** What tells how much it heals. */
const HEALING: ReadonlySet<string> = new Set([
  ...list('grobrax.e nemok.r vaiho.qr zhiragan.qrt quavrol.qt'),
  ...['dashas.ei1', 'vaiho.ei0', 'quavrol.tr1'],
])

type Phrase = readonly [from: string | RegExp, to: string]

// no English: phrases of the Russian texts, and how they read when another hero holds the piece
const HERO_PHRASES: Readonly<Record<string, readonly Phrase[]>> = {
  bigroth: [
    ['бьют только Бигрот', 'бьют только героя'],
    ['Бигрот', 'Герой'],
  ],
  vegyx: [
    ['не видят Вегикс', 'не видят героя'],
    ['удары Вегикс', 'удары героя'],
    ['удар Вегикс', 'удар героя'],
  ],
  dashas: [
    ['HP Дашас', 'HP героя'],
    ['от Дашас', 'от героя'],
  ],
  trikeshal: [
    ['HP Трикешал', 'HP героя'],
    ['выбирают целью Трикешал', 'выбирают целью героя'],
    ['за волну Трикешал', 'за волну герой'],
    ['Трикешал', 'Герой'],
  ],
  nemok: [
    ['Немок приняла', 'герой принял'],
    ['Немок уже ждала', 'Герой уже ждал'],
    ['Немок потратила заряд и вернула', 'герой потратил заряд и вернул'],
    ['HP Немок', 'HP героя'],
    ['мимо Немок', 'мимо героя'],
  ],
  vaiho: [
    ['Вайхо лечит', 'герой лечит'],
    ['HP Вайхо', 'HP героя'],
  ],
  zhiragan: [
    ['за волну Жираган', 'за волну герой'],
    ['Жираган', 'Герой'],
  ],
  quavrol: [
    ['следом за Кваврол', 'следом за героем'],
    ['атаки Кваврол', 'атаки героя'],
  ],
  fogor: [
    ['задетый Фогор', 'задетый героем'],
    ['пока Фогор', 'пока герой'],
  ],
  gabesku: [['Габеску', 'герой']],
  lablun: [
    ['удару Лаблун', 'удару героя'],
    ['Лаблун', 'герой'],
  ],
  rotodram: [['вокруг Ротодрам', 'вокруг героя']],
}

// no English: the same, for what the kit's own element, skill or shield is to others
const RULE_PHRASES: Readonly<Record<string, readonly Phrase[]>> = {
  'skofyblak.q': [[/к квантовому урону и получает его на (\d+%) больше/, 'к урону стихии героя и получает его на $1 больше']],
  'quainyk.e': [['огненного урона', 'урона стихии героя']],
  'lablun.t': [['добавляется мнимый', 'добавляется ещё один']],
  'veklaith.t': [['После навыка и техники', 'После любых навыка и техники']],
  'gabesku.t': [['навык и технику', 'любые навык и технику']],
  'gabesku.q': [['сразу возвращает технику', 'сразу возвращает другую способность']],
  'vegyx.t': [
    [
      'возвращает навык, если гасил не он,',
      `возвращает парный навык, а без него последнюю способность с перезарядкой до ${custom.vegyxCd} с, если гасили не ими,`,
    ],
  ],
  'dashas.t': [['по щиту от Дашас, ловит ледяную стрелу', 'по герою или любому щиту, ловит стрелу']],
  'rotodram.t': [['ледяного урона пробития', 'урона пробития стихии героя']],
  'rotodram.ei1': [['ледяная добавка таланта', 'добавка таланта']],
  'fogor.tr1': [['Огненный урон союзников', 'Урон стихии героя у союзников']],
  'gabesku.ei1': [['уязвимого к ветру', 'уязвимого к стихии героя']],
}

/** How a piece does without the talent of its kit, what else the build mode changes, and what a gift needs beside its piece. */
const ALONE: Readonly<Record<string, () => string>> = {
  'skazhegy.q': () =>
    t(
      `Без таланта отдаёт ${percent(custom.skazhegyAlone)} HP, а взмахи ничего не стоят.`,
      `Without the talent it gives up ${percent(custom.skazhegyAlone)} HP, and the swings cost nothing.`,
    ),
  'klehogyth.q': () => salvo('q'),
  'klehogyth.e': () => salvo('e'),
  'klehogyth.r': () => salvo('r'),
  'greplek.q': () =>
    t(
      'Без таланта Детайн взыскивает первый взнос и уходит, пока его не позовут снова.',
      'Without the talent Dethain collects the first instalment and leaves until he is called again.',
    ),
  'greplek.e': () =>
    t(
      'Без таланта Детайн работает, пока идёт аванс: 6 с.',
      'Without the talent Dethain works for as long as the advance lasts: 6 s.',
    ),
  'greplek.r': () =>
    t('Без таланта Детайн работает, пока растёт рынок.', 'Without the talent Dethain works for as long as the market rises.'),
  'bigroth.q': () =>
    t(
      'Без таланта Тресодрун метит врагов только во время своей абсолютной техники.',
      'Without the talent Tresodrun marks foes only during his own ultimate.',
    ),
  'bigroth.r': () =>
    t(
      'Без таланта Тресодрун отвечает обидчикам только эти 6 с.',
      'Without the talent Tresodrun answers attackers for these 6 s only.',
    ),
  'quavrol.q': () => t('Зону открывают два Цветка, и без таланта тоже.', 'Two Flowers open the Zone, without the talent too.'),
  'quavrol.r': () =>
    t(
      'Цветок отсюда открывает Зону и без таланта: нужно два.',
      'The Flower from here opens the Zone without the talent too: it takes two.',
    ),
  'quavrol.e': () =>
    t(`Без таланта Зона открыта ${custom.quavrolZone} с.`, `Without the talent the Zone stays open for ${custom.quavrolZone} s.`),
  'lablun.e': () => {
    const [least, most] = [abilLvl[0], abilLvl.at(-1)!].map((k) => percent(custom.lablunPrison * kE * k))
    return t(
      `В сборке ещё и бьёт: от ${least} до ${most} атаки, смотря по уровню техники.`,
      `In a build it strikes too: ${least} to ${most} ATK, depending on the technique's level.`,
    )
  },
  'veklaith.tr1': () => t('Нужна оболочка ближнего боя.', 'It takes a melee shell.'),
  'quainyk.tr1': () =>
    t(
      'Враги горят от пробития огненным героем, а в любой оболочке от Следов «Кофе убежал» и «Искры на память».',
      'Foes burn when a fire hero breaks them, and in any shell from the traces "The Coffee Boiled Over" and "Sparks to Remember".',
    ),
  'greplek.tr0': () => t('Должники бывают только у навыка этой записи.', "Only this entry's skill puts a foe in debt."),
  'klehogyth.tr0': () =>
    t('Столько дают техника и абсолютная техника этой записи.', "It takes this entry's technique or ultimate to gather them."),
  'nemok.ei1': () => t('Нужна абсолютная техника этой записи.', "It takes this entry's ultimate."),
  'zhiragan.tr0': () =>
    t(
      'Нужны талант этой записи и её техника или абсолютная техника.',
      "It takes this entry's talent, and its technique or ultimate.",
    ),
  'zhiragan.tr1': () => t('Нужна техника или абсолютная техника этой записи.', "It takes this entry's technique or ultimate."),
}

/** A cast heals with the factor of its piece, a talent or a gift with that of the kit. */
function healing(id: string): string {
  const share = customHeal(PIECES[id] && partOf(id) !== 't' ? id : kitPartOf(id))
  const [ally, structure] = [percent(share), percent(share * custom.baseHeal)]
  if (share === 1 || id === 'nemok.r')
    return t(
      `В сборке турели и базу лечит на ${structure} от этого.`,
      `In a build it heals turrets and the base ${structure} of that.`,
    )
  return t(
    `В сборке лечит на ${ally} от этого, турели и базу на ${structure}.`,
    `In a build it heals ${ally} of that, turrets and the base ${structure}.`,
  )
}

function salvo(slot: 'q' | 'e' | 'r'): string {
  const n = custom.klehogythSalvo[slot]
  return t(
    `Без таланта Зантрувел сразу наносит ${n} ${n < 5 ? 'удара' : 'ударов'}.`,
    `Without the talent Zantruvel strikes ${n} times at once.`,
  )
}

/** The text as it reads in any body. English texts stay as they are. */
function anybodys(id: string, text: string): string {
  if (isEn()) return text
  let out = text
  for (const [from, to] of RULE_PHRASES[id] ?? []) out = out.replace(from, to)
  for (const [from, to] of HERO_PHRASES[kitPartOf(id)] ?? []) out = out.replaceAll(from, to)
  return out
}

const partOf = (id: string): HdPart => PIECES[id].part

/** The name of a piece, a gift or a spare gift. */
export function pieceName(id: string): string {
  if (SPARE[id]) return SPARE[id].name
  if (GIFTS[id]) return GIFTS[id].name
  const { skill, tech, ult } = CHARS[kitPartOf(id)]
  const names = { q: skill.name, e: tech.name, r: ult.name, t: 'Талант' }
  return names[partOf(id)]
}

/** What it does; `k` is the factor of the ability's level. */
export function pieceText(id: string, k = 1): string {
  if (SPARE[id]) return SPARE[id].text
  return anybodys(id, GIFTS[id]?.text ?? KITS[kitPartOf(id)].text[partOf(id)](k))
}

/** Seconds; 0 for a talent. */
export const pieceCd = (id: string): number => custom.cd[id] ?? (PIECES[id].spec as Partial<HdSlot>).cd ?? 0

/** What the piece grows with. */
export const pieceScale = (id: string): 'hp' | 'atk' | undefined =>
  BY_HP.has(id) ? 'hp' : BY_NOTHING.has(id) ? undefined : 'atk'

/** The pieces that it works with. */
export const pieceLinks = (id: string): string[] => [
  ...(LINKS[id] ? [LINKS[id]] : []),
  ...Object.keys(LINKS).filter((other) => LINKS[other] === id),
]

/** How it does in a build or alone; empty for most. */
export const pieceAlone = (id: string): string =>
  [...(HEALING.has(id) ? [healing(id)] : []), ...(ALONE[id] ? [ALONE[id]()] : [])].join(' ')
