// The emblems that can be made, as cards: each alone with a hero, or as a set with an item, too.
import type { Game } from '../../../../world/game.ts'
import { yurmInvAdd } from '../../items/inventory.ts'
import { CRAFTED, ITEMS } from '../../items/table.ts'
import { bondName } from '../../tables/bonds.ts'
import type { BondId, YurmRun } from '../../types.ts'
import { ANY, advRec, giveAdv, giveHero, giveMember } from '../blocks.ts'
import type { StratCards, YurmStratDef } from '../types.ts'

/**
 * Makes two cards for each bond whose emblem can be crafted: a gold one with the emblem and a
 * member, and a prism one that adds an item. The list of bonds comes from the crafted items, so a
 * new craftable emblem gets its cards without a change here. The code counts on every crafted item
 * having a bond, and on the emblem's item id being "em_" and the bond's id.
 */
const EMBLEM_BONDS: readonly BondId[] = CRAFTED.map((id) => ITEMS[id].bond!)

/** Her city sends always the same two: they can't be parted. */
const CITY = { bond: 'brigevro', hero: 'hook', item: 'bloodlust' }

function giveSet(game: Game, run: YurmRun, bond: BondId): void {
  yurmInvAdd(game, run, `em_${bond}`)
  // This bond has a fixed hero and item, and the return keeps the random gifts below from being
  // added on top.
  if (bond === CITY.bond) {
    giveHero(game, run, CITY.hero)
    yurmInvAdd(game, run, CITY.item)
    return
  }
  const given = giveMember(game, run, bond)
  // The item is chosen for the hero who actually came. If nobody came, or there is no
  // recommendation for that hero, giveAdv() supplies an advanced item instead, so the set still
  // has its third part.
  const item = given && advRec(given.u.id)
  if (item) yurmInvAdd(game, run, item)
  else giveAdv(game, run)
}

const emblemSet = (bond: BondId): YurmStratDef => ({
  q: 'p',
  pl: ANY,
  bond,
  name: `Набор эмблем «${bondName(bond)}»`,
  text:
    bond === CITY.bond
      ? 'Сразу эмблема этой связи, Тодрем и её «Кровожадность».'
      : 'Сразу эмблема этой связи, случайный герой из неё и продвинутый предмет, который ему идёт.',
  take: (game, run) => giveSet(game, run, bond),
})

const emblem = (bond: BondId): YurmStratDef => ({
  q: 'g',
  pl: ANY,
  bond,
  name: `Эмблема «${bondName(bond)}»`,
  text: 'Сразу эмблема этой связи и случайный герой из неё.',
  take(game, run) {
    yurmInvAdd(game, run, `em_${bond}`)
    // The returned hero is not needed here, since this card adds no item to suit them.
    giveMember(game, run, bond)
  },
})

/**
 * Flattens the pairs into one table: the bond brigevro yields the keys set_brigevro and
 * em_brigevro. The prefixes keep the two cards of a bond from overwriting each other.
 */
export const emblems: StratCards = Object.fromEntries(
  EMBLEM_BONDS.flatMap((bond) => [
    [`set_${bond}`, emblemSet(bond)],
    [`em_${bond}`, emblem(bond)],
  ]),
)
