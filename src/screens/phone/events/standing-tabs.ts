// The two events that never end: the comet's hourly gifts and the rewards for account levels.
import { COMET_GIFT, GROBRAX_WILL } from '../../../core/content/rewards.ts'
import { inLang, t } from '../../../core/language.ts'
import { clamp } from '../../../core/math.ts'
import { isDirection } from '../../../shell/keys.ts'
import { claimComet, cometAllGot, cometOpen, cometOpensAt, cometRenewAt, cometTick } from '../../../world/events/comet.ts'
import { claimWill } from '../../../world/events/will.ts'
import type { Game } from '../../../world/game.ts'
import { grobraxLevel } from '../../../world/rewards/experience.ts'
import { clockText } from './formats.ts'
import type { EventsScreen, EventTab } from './tabs.ts'

const TAKEN = 'Эта награда уже получена.'

/** Where an arrow leads from each gift: two rows of three, and the large card to their right. */
const COMET_MOVES = {
  right: [1, 2, 6, 4, 5, 6, 6],
  left: [0, 0, 1, 3, 3, 4, 2],
  up: [0, 1, 2, 0, 1, 2, 6],
  down: [3, 4, 5, 3, 4, 5, 6],
} as const

export const cometOpenText = (game: Game): string =>
  t(`Открыто: ${cometOpen(game)} из ${COMET_GIFT.length}`, `Open: ${cometOpen(game)} of ${COMET_GIFT.length}`)

export const COMET_TAB: EventTab = {
  id: 'comet',
  title: 'Подарок кометы',
  icon: 'spass',
  page: 'cometPage',
  still: true,
  done(game) {
    // The round also begins anew while another page is shown.
    cometTick(game)
    return cometAllGot(game)
  },
  sub: cometOpenText,
  doneSub: (game) => t('Снова через ', 'Again in ') + clockText(cometRenewAt(game) - game.now()),
  claim: (game, i) => claimComet(game, i),
  refusal(game, i) {
    const left = clockText(cometOpensAt(game, i) - game.now())
    return game.state.comet.got[i] ? TAKEN : t(`Подарок откроется через ${left}.`, `The gift opens in ${left}.`)
  },
  key(_ui, scr, key) {
    if (key === 'ok') scr.claim(scr.pick)
    else if (isDirection(key)) scr.select(COMET_MOVES[key][scr.pick])
  },
}

/** Stations on a page. */
export const WILL_PAGE = 4
export const WILL_PAGES = Math.ceil(GROBRAX_WILL.length / WILL_PAGE)

export const willPageOf = ({ pick }: EventsScreen): number => Math.floor(pick / WILL_PAGE)

export function turnWillTo(scr: EventsScreen, page: number): void {
  if (page >= 0 && page < WILL_PAGES && page !== willPageOf(scr)) scr.select(page * WILL_PAGE)
}

const firstUnclaimed = ({ state }: Game): number => GROBRAX_WILL.findIndex(({ lvl }) => !state.will.includes(lvl))

export const WILL_TAB: EventTab = {
  id: 'will',
  title: 'Воля Гробракс',
  icon: 'pass',
  page: 'willPage',
  still: true,
  hints: [
    ['←→', 'Награда'],
    ['PgUp/PgDn', 'Страница'],
  ],
  first: (game) => Math.max(0, firstUnclaimed(game)),
  done: (game) => firstUnclaimed(game) < 0,
  sub: (game) => inLang('Ур. освоения ') + grobraxLevel(game),
  claim: (game, i) => claimWill(game, i),
  refusal(game, i) {
    const { lvl } = GROBRAX_WILL[i]
    return game.state.will.includes(lvl) ? TAKEN : t(`Нужен уровень освоения ${lvl}.`, `Rarorezo Level ${lvl} is needed.`)
  },
  key(_ui, scr, key, code) {
    if (code === 'PageUp' || code === 'PageDown') turnWillTo(scr, willPageOf(scr) + (code === 'PageUp' ? -1 : 1))
    else if (key === 'ok') scr.claim(scr.pick)
    else if (key === 'left' || key === 'right')
      scr.select(clamp(scr.pick + (key === 'left' ? -1 : 1), 0, GROBRAX_WILL.length - 1))
  },
}
