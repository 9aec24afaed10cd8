// What the draw screen tells of a banner's prices, chances and guarantees. Every number is the one that the dice use.
import { BANNERS } from '../../core/content/banners.ts'
import { CONES } from '../../core/content/cones.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { fmt } from '../../core/format.ts'
import { inLang, t } from '../../core/language.ts'
import { counted } from '../../core/plural.ts'
import { percent } from '../../core/trace-texts.ts'
import { TUNING } from '../../core/tuning.ts'
import { warpJade } from '../../world/draws/warp.ts'
import type { Game } from '../../world/game.ts'
import { conBan, coneBan, rarityMark, TICKETS } from './tabs.ts'

/** The cone that a reward names; a hero's id gives none. */
export const coneOf = (pick: string): string | undefined => (pick.startsWith('cone:') ? pick.slice('cone:'.length) : undefined)

export function rewardName(pick: string): string {
  const cone = coneOf(pick)
  return inLang((cone ? CONES[cone] : CHARS[pick]).name)
}

export const quoted = (name: string): string => t(`«${name}»`, `"${name}"`)

/** The featured five-star as a sentence names it. */
function prizeName(game: Game, ban: string): string {
  const name = rewardName(game.bannerOf(ban).five ?? '')
  return coneBan(ban) ? quoted(name) : name
}

export interface Odds {
  /** Draws within which a five-star and a four-star are certain, and how many of them are left. */
  pity5: number
  pity4: number
  left5: number
  left4: number
  /** The next five-star is the featured one. */
  sure: boolean
  /** Shares of the featured results among those of their rarity. */
  five: number
  four: number
  /** On a party banner, where the other five-stars come from. */
  party: number
  standard: number
}

export function oddsOf(game: Game, ban: string): Odds {
  const { pity5 = TUNING.pity5, featRate: five = 1, featRate4: four = five } = game.bannerOf(ban)
  const { pity4, guildParty } = TUNING
  const pity = game.pityOf(ban)
  const party = (1 - five) * guildParty
  const [left5, left4] = [Math.max(0, pity5 - pity.five), Math.max(0, pity4 - pity.four)]
  return { pity5, pity4, left5, left4, sure: Boolean(pity.guar5), five, four, party, standard: 1 - five - party }
}

/** A gauge's word for the next five-star: certain, or its odds as in "75/25". */
export function splitLabel({ sure, five }: Odds): string {
  const hit = Math.round(100 * five)
  return sure ? t('Гарант', 'Certain') : `${hit}/${100 - hit}`
}

export function pityLine(game: Game, ban: string): string {
  const { left5, left4 } = oddsOf(game, ban)
  const [five, four] = [rarityMark(ban, 5), rarityMark(ban, 4)]
  return t(`До ${five}: ${left5} · до ${four}: ${left4}`, `To ${five}: ${left5} · to ${four}: ${left4}`)
}

/** `sure` marks a guarantee that waits. Banners whose five-stars never miss by design have no line. */
export function guaranteeLine(game: Game, ban: string): { text: string; sure: boolean } | undefined {
  if (ban === 'std' || ban === 'ev') return undefined
  const odds = oddsOf(game, ban)
  const [name, mark, rate] = [prizeName(game, ban), rarityMark(ban, 5), percent(odds.five)]
  const plain = (text: string) => ({ text: `${mark}: ${text}`, sure: false })
  if (ban === 'forge') return plain(t(`всегда ${name}`, `always ${name}`))
  if (odds.sure) {
    const text = t(`${conBan(ban) ? 'Следующая' : 'Следующий'} ${mark} точно ${name}`, `The next ${mark} is sure to be ${name}`)
    return { text, sure: true }
  }
  if (ban === 'conv') return plain(t(`${rate} шанс, что это ${name}`, `${rate} chance that it is ${name}`))
  if (ban !== 'guild') return plain(t(`${rate} на ${name}`, `${rate} for ${name}`))
  const [party, standard] = [percent(odds.party), percent(odds.standard)]
  return plain(
    t(`${rate} ${name} · ${party} отряд · ${standard} стандарт`, `${rate} ${name} · ${party} party · ${standard} standard`),
  )
}

/** Any four-star may turn out to be the uninvited guest, whatever the banner features. The party banners are spared. */
export function cameoLine(game: Game, ban: string): string | undefined {
  if (game.bannerOf(ban).party) return undefined
  const [rate, mark] = [percent(TUNING.pugrigreCameo), rarityMark(ban, 4)]
  return t(`Пугригре: ${rate} среди ${mark}`, `Pugrigre: ${rate} of ${mark}`)
}

/** What `n` draws take: passes as long as there are any, then jade. */
export function priceOf(game: Game, ban: string, n: number): { text: string; jade: number } {
  const jade = warpJade(game, n, BANNERS[ban].pass)
  const passes = n - jade / TUNING.warpCost
  const { ru, en } = TICKETS[ban]
  const parts = [passes && counted(passes, ru, en), jade && t(`${fmt(jade)} нефрита`, `${fmt(jade)} jade`)]
  return { text: parts.filter(Boolean).join(t(' и ', ' and ')), jade }
}

export function costLine(game: Game, ban: string): string {
  const { pity5, five } = oddsOf(game, ban)
  const jade = t(`или ${TUNING.warpCost} нефрита`, `or ${TUNING.warpCost} jade`)
  const own = t(`свой гарант: 5★ за ${pity5}`, `own guarantee: 5★ in ${pity5}`)
  const cost = (pass: string, rule?: string): string => `${inLang(pass)} ${jade}${rule ? ` · ${inLang(rule)}` : ''}`
  switch (ban) {
    case 'con':
    case 'alley':
      return cost('1 прыжок = 1 бейдж', 'свой гарант у сцены и Аллеи')
    case 'mid':
    case 'comp':
      return cost('1 прыжок = 1 мефайквский ключ', 'свой гарант у канала и Vadererodor')
    case 'wiz':
      return cost('1 покупка = 1 кервалит высшей пробы', 'гарант общий для трёх конусов')
    case 'guild':
      return cost('1 набор = 1 кервалит высшей пробы', 'гарант общий для всего отряда')
    case 'sig':
    case 'amp':
      return cost('1 поиск = 1 брельдина', 'свой гарант у каждого канала')
    case 'conv':
      return cost('1 призыв = 1 тульвесса', 'гарант общий для обоих резонаторов')
    case 'forge':
      return cost('1 призыв = 1 тевлика', own)
    case 'cone':
      return cost(
        '1 прыжок = 1 особый пропуск',
        t(`${own}, промах ${percent(five)} даёт гарант`, `${own}, a miss of the ${percent(five)} guarantees the next`),
      )
    case 'ev':
      return cost('1 прыжок = 1 особый пропуск', 'гарант общий для всех героев события')
    default:
      return cost('1 прыжок = 1 пропуск')
  }
}

export const chanceRule = (mark: string, rate: string, what: string): string =>
  t(
    `${mark} с шансом ${rate} окажется ${what}, а после промаха наверняка.`,
    `${mark} is ${what} with a chance of ${rate}, and surely after a miss.`,
  )

export const limitsRule = ({ pity5, pity4 }: Odds, draws: string): string =>
  t(`5★ придёт не позже чем за ${pity5} ${draws}, 4★ за ${pity4}.`, `A 5★ comes within ${pity5} ${draws}, a 4★ within ${pity4}.`)

/** The rules as a banner's page prints them. */
export function rulesOf(game: Game, ban: string): string[] {
  const odds = oddsOf(game, ban)
  const { pity5, pity4 } = odds
  const name = ban === 'std' ? '' : prizeName(game, ban)
  const [five, four, party, standard] = [odds.five, odds.four, odds.party, odds.standard].map(percent)
  const limits = (draws: string): string => limitsRule(odds, draws)
  switch (ban) {
    case 'std':
      return [`${limits(t('прыжков', 'warps'))} ${t('Прыжки тратят direravu diredizo.', 'Warps take direravu diredizo.')}`]
    case 'ev':
      return [
        t(`Любой 5★ из этого прыжка окажется ${name}.`, `Any 5★ from this warp is ${name}.`),
        t('Любой 4★ окажется одним из этих троих.', 'Any 4★ is one of these three.'),
      ]
    case 'cone':
      return [
        t(`4★ с шансом ${four} окажется среди этих трёх конусов.`, `A 4★ is one of these three cones with a chance of ${four}.`),
      ]
    case 'sig':
    case 'amp': {
      const featured = ban === 'amp' ? t('избранным конусом', 'a featured cone') : t('избранным агентом', 'a featured agent')
      const within = (mark: string, draws: number): string =>
        t(`Сигнал ${mark} придёт не позже чем за ${draws} поисков.`, `Signal ${mark} comes within ${draws} searches.`)
      return [
        chanceRule(t('Сигнал S', 'Signal S'), five, name),
        chanceRule(t('Сигнал A', 'Signal A'), four, featured),
        within(t('A или выше', 'A or better'), pity4),
        within('S', pity5),
      ]
    }
    case 'conv':
      return [chanceRule(t('5★', 'A 5★'), five, name), limits(t('призывов', 'summons'))]
    case 'forge':
      return [t(`Любой 5★ окажется ${name}.`, `Any 5★ is ${name}.`), limits(t('призывов', 'summons'))]
    case 'guild':
      return [
        t(
          `5★ с шансом ${five} окажется ${name}, ${party} другой героиней отряда, ${standard} героем стандарта. После промаха это точно ${name}.`,
          `A 5★ is ${name} with a chance of ${five}, another of the party with ${party}, a standard hero with ${standard}. After a miss it is surely ${name}.`,
        ),
        limits(t('наборов', 'recruitments')),
      ]
    case 'wiz':
      return [
        t(
          `5★ с шансом ${five} окажется ${name}, ${party} конусом другой героини, ${standard} конусом стандарта. После промаха это точно он.`,
          `A 5★ is ${name} at ${five}, another heroine's cone at ${party}, a standard cone at ${standard}. After a miss it is surely the first.`,
        ),
        `${limits(t('покупок', 'purchases'))} ${t('Гарант у Лавки свой.', 'Counted apart.')}`,
      ]
    default:
      return []
  }
}
