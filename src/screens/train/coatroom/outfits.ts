// The conductor's outfits: which of them he has, and which one he wears.
import { HIDRESKAN_OUTFITS, type MascotOutfitDef } from '../../../core/content/wardrobe.ts'
import { wrap } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { id, listOf, recordLike } from '../../../world/saves/checks.ts'
import { ownRecord } from '../../../world/state.ts'

const UNIFORM = 'uniform'

// Fills the shared table in place, so modules that import HIDRESKAN_OUTFITS see these entries. The
// coatroom takes its cards from Object.keys of the table, so the order written here is the order
// on screen. The uniform has no `how`, since it is owned from the start.
Object.assign(HIDRESKAN_OUTFITS, {
  uniform: {
    name: 'Форма проводника',
    rarity: 4,
    text: 'Красный китель, фуражка и четыре пуговицы, каждая со своим инвентарным номером. Выдана на вырост. Хидрескан не вырос и полвека подшивал рукава, пока форма не сдалась.',
    wear: [
      'Хидрескан снова при исполнении. Билетики, пожалуйста!',
      'Все четыре пуговицы на месте. Хидрескан пересчитал дважды.',
      'В форме Хидрескан выше. Это фуражка, но всё равно приятно.',
    ],
  },
  pajamas: {
    name: 'Тихий час',
    rarity: 4,
    text: 'Полосатая рубашка и колпак с помпоном, подарок прежней проводницы. Много лет лежали без дела: Хидрескан укладывал всех, а Хидрескан укладывать было некому.',
    how: 'Награда за приключение «Пластинка наоборот».',
    wear: [
      'Хидрескан не спит. Хидрескан проверяет веки изнутри.',
      '{name}, отбой через час. Хидрескан уже подаёт пример.',
      'Полоски идут вдоль, как рельсы. Это служебная пижама.',
    ],
    look: { coat: 'pajamas', top: '#6a9ae0', trim: '#e8c870', stripe: '#f2f6fc', cap: '#7aa8e8', bib: '#f4f4fa', gem: '#4a90e0' },
  },
  chef: {
    name: 'Суп по расписанию',
    rarity: 5,
    text: 'Белый китель, фартук и колпак от вагона-ресторана, который отцепили ещё до Квайник. В кармане нашёлся заказ: «Суп, один». Хидрескан варит его каждый вечер, вдруг за ним придут.',
    how: 'Награда за полностью обустроенную комнату Гробракс.',
    wear: [
      'Суп прибывает на первый стол! Стоянка пять минут.',
      '{name}, руки мыты? Хидрескан верит. Хидрескан посмотрит.',
      'Уши в кастрюлю не попадали. Хидрескан сообщает заранее.',
    ],
    look: { coat: 'chef', top: '#f8f6f0', apron: '#b8503a', scarf: '#c8303a', cap: '#ffffff' },
  },
} satisfies Record<string, MascotOutfitDef>)

export interface MascotWardrobe {
  /** Besides the uniform. */
  owned: string[]
  /**
   * An id that hidreskanWorn checks again on every read, so one that is no longer owned or defined
   * shows as the uniform.
   */
  worn: string
  /** Films and broadcasts show the worn outfit too. */
  scenes: boolean
}

/**
 * A function rather than a constant, so that each call makes a fresh `owned` array; a shared one
 * would let a grant in one game appear in another.
 */
const first = (): MascotWardrobe => ({ owned: [], worn: UNIFORM, scenes: true })
/**
 * The list gets a check of its own because the empty array in first() cannot tell what its
 * elements should be.
 */
const wardrobeOf = ownRecord('hidreskan', first, recordLike(first(), { owned: listOf(id), worn: id }))

/**
 * The writers below go through this accessor. The readers use state.hidreskan with `?.` instead
 * and give the uniform as their answer when there is no record.
 */
export function hidreskanState(game: Game): MascotWardrobe {
  return wardrobeOf(game.state)
}

export function hidreskanOwns(game: Game, outfit: string): boolean {
  // Object.hasOwn keeps out inherited names such as 'toString' as well as ids whose definition is
  // gone. An id that passes can therefore be looked up in the table by callers.
  if (!Object.hasOwn(HIDRESKAN_OUTFITS, outfit)) return false
  return outfit === UNIFORM || !!game.state.hidreskan?.owned.includes(outfit)
}

export function hidreskanWorn(game: Game): string {
  const worn = game.state.hidreskan?.worn
  // Ownership is tested at reading time too, not just in hidreskanWear, because a loaded save can
  // name an outfit that is not in `owned`.
  return worn && hidreskanOwns(game, worn) ? worn : UNIFORM
}

export function hidreskanInScenes(game: Game): string {
  // A missing record also ends in the uniform, which agrees with hidreskanWorn: without a record
  // nothing else can be worn.
  return game.state.hidreskan?.scenes ? hidreskanWorn(game) : UNIFORM
}

export function hidreskanWear(game: Game, outfit: string): void {
  // Does nothing, without a word to the caller, in a foreign game or for an outfit not owned; the
  // screen checks ownership itself in order to explain the refusal.
  if (!game.foreign && hidreskanOwns(game, outfit)) hidreskanState(game).worn = outfit
}

export function hidreskanSetScenes(game: Game, on: boolean): void {
  if (!game.foreign) hidreskanState(game).scenes = on
}

/** True when the outfit is new. */
export function hidreskanGive(game: Game, outfit: string): boolean {
  // Since hidreskanOwns is true for the uniform and for anything already in the list, this
  // function never pushes the uniform or a duplicate.
  if (game.foreign || !Object.hasOwn(HIDRESKAN_OUTFITS, outfit) || hidreskanOwns(game, outfit)) return false
  hidreskanState(game).owned.push(outfit)
  return true
}

// Adds outfits to the rewards Game.give can hand out. The inner function is not an arrow because
// it needs the game as `this`.
wrap(
  Game,
  'give',
  (previous) =>
    function (pack) {
      const lines = previous.call(this, pack)
      // Accepts one id, a list or nothing: 'chef' becomes ['chef'], ['chef', 'pajamas'] is
      // flattened from a nested list, and a missing value becomes [[]] and then an empty list, so
      // the loop does not run.
      for (const outfit of [pack?.hidreskan ?? []].flat()) {
        // The name is read after hidreskanGive has returned true, which proves that the id has an
        // entry in the table.
        if (hidreskanGive(this, outfit)) lines.push(`костюм Хидрескан «${HIDRESKAN_OUTFITS[outfit].name}»`)
      }
      return lines
    },
)

/**
 * Optional, because a state may have no wardrobe record; that is why the readers above use `?.`.
 */
declare module '../../../world/state.ts' {
  interface GameState {
    hidreskan?: MascotWardrobe
  }
}
