// The cast, as it appears in the game.
import { CHARS } from '../../core/content/heroes.ts'
import { SPEAKERS } from '../../core/content/speakers.ts'
import type { Looks, Sheet } from '../../look.ts'
import { Gfx } from '../gfx.ts'
import type { Look } from './look.ts'
import { grobraxLook } from './look-of.ts'

/**
 * Each entry only holds a closure, so nothing is drawn until `paint` runs with a context.
 */
const sheet = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [360, 204],
    paint: (g) => {
      // The widths 48, 96 and 200 fill the row: the last portrait starts at 156 and ends at 356 of
      // 360, so another size needs a new `size` and new offsets.
      Gfx.drawPortrait(g, look, 2, 2, 48)
      Gfx.drawPortrait(g, look, 54, 2, 96)
      Gfx.drawPortrait(g, look, 156, 2, 200)
    },
  }))

/**
 * The position in this list picks the cell in the sheets below, so a new order moves the pictures.
 */
const DIRS = ['down', 'left', 'up', 'right'] as const
const FRAMES = [0, 1, 2, 3]

/** The bust, the figure and the standing sprite from all sides, to see whether they are the same person. */
const forms = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [400, 200],
    paint: (g) => {
      Gfx.drawPortrait(g, look, 4, 4, 96)
      Gfx.drawFigure(g, look, 152, 192, 2)
      g.drawImage(Gfx.figureCanvas(look), 226, 99)
      // Two columns by `i % 2` and two rows by `i >> 1`: `up`, at index 2, lands at 8, 160 and
      // `right`, at index 3, at 54, 160.
      for (const [i, dir] of DIRS.entries()) Gfx.drawSprite(g, look, dir, 0, 8 + 46 * (i % 2), 126 + 34 * (i >> 1))
      // Must come before the doubled sprite, which would be blurred by smoothing when it is
      // scaled.
      g.imageSmoothingEnabled = false
      const sprite = Gfx.spriteCanvas(look, 'down', 0)
      g.drawImage(sprite, 300, 8, sprite.width * 2, sprite.height * 2)
    },
  }))

/** All steps of the walk from all sides. */
const walks = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [340, 144],
    paint: (g) => {
      for (const [i, dir] of DIRS.entries()) {
        for (const frame of FRAMES) {
          // A block of four frames for each direction, 42 apart, with blocks 168 apart: frame 3 of
          // `left` is at x = 6 + 126 + 168 = 300.
          Gfx.drawSprite(g, look, dir, frame, 6 + 42 * frame + 168 * (i % 2), 32 + 70 * (i >> 1))
        }
      }
    },
  }))

/** Standing and in mid-step, three times as large. */
const closeWalks = (looks: readonly (readonly [label: string, look: Look])[]): ReturnType<Sheet> =>
  looks.map(([label, look]) => ({
    label,
    size: [330, 176],
    paint: (g) => {
      g.imageSmoothingEnabled = false
      for (const [i, dir] of DIRS.entries()) {
        const sprite = Gfx.spriteCanvas(look, dir, 0)
        g.drawImage(sprite, 4 + 81 * i, 4, sprite.width * 2, sprite.height * 2)
        // Four frames at a pitch of 18 take 72 of the 81 that a direction has, so neighbouring
        // columns stay apart.
        for (const frame of FRAMES) Gfx.drawSprite(g, look, dir, frame, 4 + 81 * i + 18 * frame, 138)
      }
    },
  }))

/**
 * Read once, when the module loads: a hero who is added to `CHARS` afterwards appears in no sheet.
 */
const HEROES = Object.getOwnPropertyNames(CHARS).map((id) => [id, CHARS[id].look] as const)
/**
 * Needs `CHARS.grobrax` at load time, because `grobraxLook` reads its look at once.
 */
const WOMAN = ['grobrax, a woman', grobraxLook('f')] as const
/**
 * The empty list drops speakers without a look of their own, such as those who only borrow a
 * hero's through `char`.
 */
const SPOKEN = Object.entries(SPEAKERS).flatMap(([id, { look }]) => (look ? [[id, look] as const] : []))

/**
 * The keys serve as labels, so one `style` can stand here several times with different coats.
 */
const CREATURES: Readonly<Record<string, Look>> = {
  hidreskan: { style: 'hidreskan', hair: '#f4ece2', ear: '#4a4660', eye: '#3a78e8', top: '#b82a34', trim: '#e8b848' },
  pajamas: {
    style: 'hidreskan',
    coat: 'pajamas',
    hair: '#f4ece2',
    ear: '#4a4660',
    eye: '#3a78e8',
    top: '#6a9ae0',
    trim: '#e8c870',
    stripe: '#f2f6fc',
    cap: '#7aa8e8',
    bib: '#f4f4fa',
    gem: '#4a90e0',
  },
  chef: {
    style: 'hidreskan',
    coat: 'chef',
    hair: '#f4ece2',
    ear: '#4a4660',
    eye: '#3a78e8',
    top: '#f8f6f0',
    trim: '#e8b848',
    apron: '#b8503a',
    scarf: '#c8303a',
    cap: '#ffffff',
  },
  tresodrun: { style: 'tresodrun' },
  terminal: { style: 'terminal', hair: '#5ae8a8' },
  cookbot: { style: 'cookbot', top: '#c8d0dc', trim: '#d8703a', eye: '#5ae8f8', hair: '#f8f6f2' },
  dog: { style: 'dog', hair: '#f2ece4', trim: '#a8683a', top: '#c8303a' },
  beetlebot: { style: 'beetlebot', top: '#8a929e', trim: '#d8b050', eye: '#ffd84a' },
  gulvet: { style: 'gulvet', top: '#e8b838', trim: '#fff0a0' },
}

/**
 * Functions, so that a sheet's entries are made only when it is asked for; `satisfies` checks the
 * table and still keeps its exact keys.
 */
export default {
  creatures: () => sheet(Object.entries(CREATURES)),
  heroes: () => sheet([...HEROES, WOMAN]),
  speakers: () => sheet(SPOKEN),
  'creature-forms': () => forms(Object.entries(CREATURES)),
  'hero-forms': () => forms([...HEROES, WOMAN]),
  'speaker-forms': () => forms(SPOKEN),
  'creature-walks': () => walks(Object.entries(CREATURES)),
  'hero-sprites': () => closeWalks([...HEROES, WOMAN]),
  'creature-sprites': () => closeWalks(Object.entries(CREATURES)),
  'speaker-sprites': () => closeWalks(SPOKEN),
  'hero-walks': () => walks([...HEROES, WOMAN]),
} satisfies Looks
