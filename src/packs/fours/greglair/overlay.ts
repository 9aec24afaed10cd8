// Greglair's hand of tiles on her card, and her Kong.
import type { Context } from '../../../art/canvas.ts'
import { dark } from '../../../art/colours.ts'
import { pct } from '../../../battle/formats.ts'
import { shout } from '../../../battle/screen/cues.ts'
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'
import { buffName, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { KONG, SUITS } from './row.ts'
import { tileDmg } from './rules.ts'

const IVORY = '#f2eee0'
const EMPTY = '#20263e'
/**
 * Runs parallel to SUITS, so one suit index finds both the colour and its darker ink.
 */
const INKS = SUITS.map(({ col }) => dark(col, 0.45))

/**
 * Fills with the colour set by the caller. `beginPath` is needed: without it the second disc of a
 * circle tile would fill the first one again in the lighter colour.
 */
function disc(c: Context, x: number, y: number, r: number): void {
  c.beginPath()
  c.arc(x, y, r, 0, 2 * Math.PI)
  c.fill()
}

/** The sign of a suit on a tile of 9 by 11 with its corner at (x, y). */
function tileFace(c: Context, suit: number, x: number, y: number): void {
  // `suit` has to be an index of SUITS, as drawn by rules.ts; any other number would throw here.
  const { id, col } = SUITS[suit]
  // The dark ink draws the body of the sign. The branches then go over to the plain colour for the
  // small accents.
  c.fillStyle = INKS[suit]
  if (id === 'bamboo') {
    c.fillRect(x + 2, y + 2, 2, 6)
    c.fillRect(x + 5, y + 2, 2, 6)
    c.fillStyle = col
    c.fillRect(x + 2, y + 4, 2, 1)
    c.fillRect(x + 5, y + 5, 2, 1)
  } else if (id === 'circle') {
    disc(c, x + 4.5, y + 5, 3)
    c.fillStyle = col
    disc(c, x + 4.5, y + 5, 1.3)
  } else {
    // This branch takes whatever is neither bamboo nor circle, so a suit added to SUITS would get
    // this sign until it had its own.
    c.fillRect(x + 4, y + 2, 1, 6)
    for (const row of [2, 5, 7]) c.fillRect(x + 2, y + row, 5, 1)
  }
  // Set again because the last branch leaves the dark ink on.
  c.fillStyle = col
  c.fillRect(x + 1, y + 9, 7, 1)
}

// Two sources feed these parts. The card and the Kong tag go by `dTiles` and `dKong`, which the
// `tiles` event sets, while the damage tag and the states read the unit's flags directly.
onScreen('greglair', {
  /** A Kong stands before all other tags. */
  anyCard(_ui, _c, { dKong }, _x, _y, tags) {
    // `unshift` puts it in front of tags that are already there.
    if (dKong) tags.unshift('Конг')
  },
  // With no skill used the stack is 0 and the entry is falsy. Two uses at the base 0.28 give 56%.
  tags: (u, battle) => [u.flags.tileStack && `Урон +${Math.round(100 * tileDmg(battle, u) * u.flags.tileStack)}%`],

  card(_ui, c, u, x, y) {
    // Before the first `tiles` event there is no shown hand, so the flags stand in, and then an
    // empty hand.
    const hand = u.dTiles ?? u.flags.tiles ?? []
    for (let slot = 0; slot < TUNING.tilesMax; slot++) {
      // Tiles 9 wide with gaps of 2: the four begin at x + 6, 17, 28 and 39.
      const left = x + 6 + 11 * slot
      c.fillStyle = slot < hand.length ? IVORY : EMPTY
      c.fillRect(left, y + 88, 9, 11)
      if (slot < hand.length) tileFace(c, hand[slot], left, y + 88)
    }
    // The fourth tile ends at x + 48, which leaves 4 free. The number is fixed and doesn't follow
    // `tilesMax`.
    return x + 52
  },

  events: {
    // Takes over the hand sent by `show` in rules.ts. `kong` has three values: true when a Kong
    // begins, false when it ends, and absent when just the tiles have changed.
    tiles(ui, { u, tiles, kong }, bt) {
      // A Kong arrives with an empty hand, because `enterKong` clears the tiles before it shows
      // them. The four alike are seen through the event sent just before it.
      u.dTiles = tiles
      // `??` and not `||`: a false has to clear the tag, while an absent value keeps it as it was.
      u.dKong = kong ?? u.dKong
      // Stops both for a plain change of hand and for the end of a Kong, so the shout and its
      // sound come at the beginning alone.
      if (!kong) return
      shout(bt, 'ЗАКРЫТЫЙ КОНГ', `${buffName(u.name)}: ${t('четыре одной масти', 'four of a suit')}`, SUITS[0].col, 0.9)
      ui.sfx('star4')
    },
  },

  states(u, battle) {
    const { tiles = [], tileStack, autarky } = u.flags
    // The names follow the order of the hand. The closing dot and space join them to the sentence
    // after; an empty hand adds nothing.
    const hand = tiles.length ? `${tiles.map((suit) => SUITS[suit].name).join(', ')}. ` : ''
    // One skill's bonus times the skills used this turn: three at 0.28 make 0.84.
    const bonus = `Урон +${pct(tileDmg(battle, u) * (tileStack ?? 0))} до конца хода.`
    // The tile gauge stands even at 0. The other three entries are falsy while their flag is
    // unset.
    return [
      gauge(
        'Фишки',
        tiles.length,
        TUNING.tilesMax,
        hand + t('Четыре одной масти в её ход дают Закрытый конг.', 'Four of a suit on her turn make a Concealed Kong.'),
      ),
      tileStack && { ...gauge('Игра пошла', tileStack, TUNING.tileStacks, bonus), group: 'buff', icon: 'dmgP' },
      autarky && { name: 'Само сыгралось', group: 'buff', text: 'Следующая обычная или усиленная атака повторится.' },
      u.flags.kong && { name: KONG, count: 'до атаки', text: 'Обычная атака усилена, навык недоступен.' },
    ]
  },
})

/**
 * These two belong to the display. The rules keep the real hand and Kong in `flags`, and setting
 * these changes nothing in the battle.
 */
declare module '../../../battle/unit.ts' {
  interface BattleUnit {
    dTiles?: number[]
    dKong?: boolean
  }
}
