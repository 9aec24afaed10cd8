// What a party that has lost a fight can do to grow, the most telling thing first.
import { CHARS } from '../../core/content/heroes.ts'
import { t } from '../../core/language.ts'
import type { Game } from '../game.ts'
import { PARTY } from '../levels.ts'
import { calyxList } from '../quests/domains.ts'
import { relicWearers } from '../relics/stock.ts'
import { coneLvlOf, coneOf, coneReach } from './cone-levels.ts'
import { ascInfo, ascReady } from './hero-ascension.ts'
import { upReach } from './hero-levels.ts'
import { traceNodes } from './trace-tree.ts'
import { traceNode } from './traces.ts'

const MOST_LINES = 3

type Advice = (game: Game, party: readonly string[]) => string | false

const levels: Advice = (game, party) => {
  const atCap = (key: string): boolean => ascInfo(game, key).atCap
  const reaching = party.filter((key) => upReach(game, key) > game.state.roster[key].lvl)
  if (reaching.some((key) => !atCap(key))) {
    return t('В сумке есть книги опыта: поднимите героям уровень.', 'There are EXP books in your bag: level your heroes up.')
  }
  if (party.some((key) => ascReady(game, key))) {
    return t('Герой упёрся в потолок уровня, и его уже можно возвысить.', 'A hero has hit the level cap and is ready to ascend.')
  }
  if (party.some((key) => ascInfo(game, key).why === 'mats')) {
    return t(
      'Для возвышения не хватает материалов: их оставляют враги и дают Чашелисты.',
      'You are short of ascension materials: foes drop them, and so do the Chashelists.',
    )
  }
  return false
}

const cones: Advice = (game, party) => {
  const { roster, inv } = game.state
  const worn = party.flatMap((key) => coneOf(game, roster[key].cone) ?? [])
  if (worn.length < Math.min(party.length, inv.cones.length)) {
    return t('Не у всех есть световой конус: наденьте свободные.', 'Not everyone has a Light Cone: equip the spare ones.')
  }
  const raisable = worn.some((cone) => coneReach(game, cone) > coneLvlOf(game, cone).lvl)
  return raisable && t('Световым конусам можно поднять уровень.', 'Your Light Cones can be levelled up.')
}

const relics: Advice = (game, party) => {
  const worn = relicWearers(game)
  const { roster, inv } = game.state
  const fits = inv.relics.some(({ uid, slot }) => !worn.has(uid) && party.some((key) => !roster[key].relics[slot]))
  return fits && t('Реликвии лежат без дела: наденьте их.', 'You have relics lying idle: put them on.')
}

const traces: Advice = (game, party) =>
  party.some((key) => traceNodes(game.kitOf(key)).some(({ id }) => traceNode(game, key, id)?.ok)) &&
  t('Хватает материалов на Следы: они усиливают способности.', 'You can afford Traces: they make abilities stronger.')

const healer: Advice = (game, party) => {
  const heals = (key: string): boolean => CHARS[game.kitOf(key)].path === 'gadrates'
  const benched = !game.state.guest && !party.some(heals) && Object.keys(game.state.roster).some(heals)
  return benched && t('Лекарь остался в запасе: возьмите его в отряд.', 'Your healer is on the bench: bring them along.')
}

const domains: Advice = (game) =>
  calyxList(game).some(({ open }) => open) &&
  t(
    'Книги опыта и материалы дают Чашелисты и симулятор в поезде.',
    'The Chashelists and the train’s simulator pay EXP books and materials.',
  )

/** The last line is always about the fight itself. */
export function adviceAfterDefeat(game: Game): string[] {
  const party = game.state.party.slice(0, PARTY).filter((key) => !game.state.roster[key].guest)
  const growth = party.length
    ? [levels, healer, cones, relics, traces, domains].flatMap((advice) => advice(game, party) || [])
    : []
  const plan = t(
    'Бейте по уязвимостям и не копите зря навыки и абсолютные техники.',
    'Strike at weaknesses, and don’t sit on your Skills and Ultimates.',
  )
  return [...growth.slice(0, MOST_LINES), plan]
}
