/*
 * Sets up named views of the databank and the bookshelf, pairing a prepared game with the keys to
 * play once the screen is open. One builder starts from the rich save and fills in foes, fusions,
 * rumours, books and draws; the other starts a new game, where the screens have little or nothing
 * to show. Both take a callback that opens the screen, and they call it last, when the state is
 * ready.
 */
import { ENEMIES } from '../../core/content/foes.ts'
import { FUSIONS } from '../../core/content/fusions.ts'
import { RUMORS } from '../../core/content/rumors.ts'
import type { Looks } from '../../look.ts'
import type { UI } from '../../shell/ui.ts'
import { warp } from '../../world/draws/warp.ts'
import { rich } from '../../world/test-rich-save.ts'
import { BOOK_SERIES } from './content/books.ts'
import { openBank } from './doors.ts'
import { openBookshelf } from './shelf/shelf-screen.ts'

/** The rich save of somebody who has fought, read and drawn a good part of what there is. */
const travelled = (open: (ui: UI) => unknown, play = '0.3') =>
  rich((ui) => {
    const game = ui.game!
    const { bank, flags } = game.state
    // Drops indexes 2, 6, 10 and so on, so about a quarter of a long list stays undiscovered and
    // the gaps are the same on each run.
    const most = <T>(all: readonly T[]): T[] => all.filter((_, i) => i % 4 !== 2)
    for (const [i, id] of most(Object.keys(ENEMIES)).entries()) {
      // Here i counts the kept foes. The first gets 9 seen and 7 kills, the second 12 and 9, so
      // kills stay below sightings. Odd ones have no contacts, which shows that case too.
      bank.enemies[id] = { seen: 9 + 3 * i, kills: 7 + 2 * i, contacts: i % 2 ? {} : { eager: 2, happy: 11, angry: 1 } }
    }
    bank.fusions = most(Object.keys(FUSIONS))
    for (const { id } of most(RUMORS)) flags[id] = true
    // Volumes are flattened before the thinning, so the gaps fall across series and some may be
    // left partly found.
    for (const { id } of most(BOOK_SERIES.flatMap(({ vols }) => vols))) flags[`doc_${id}`] = true
    for (let i = 0; i < 9; i++) warp(game, 10, 'sig')
    // Drops whatever the setup has queued before the screen opens.
    game.events = []
    open(ui)
  }, play)

/**
 * Leaving out `play` passes undefined on, and that brings in the default of travelled().
 */
const section = (id: string, entry?: string, play?: string) => travelled((ui) => openBank(ui, undefined, id, entry), play)

const fresh = (open: (ui: UI) => unknown, play = '0.3') => ({
  show(ui: UI) {
    ui.newGame()
    open(ui)
  },
  play,
})

/**
 * The chronicle of foes is opened by the number 0, because the name "foes" leads to the
 * collection.
 */
export default {
  databank: travelled((ui) => openBank(ui)),
  'databank-new': fresh((ui) => openBank(ui)),
  'databank-article': section('aeons', undefined, 'ArrowDown 0.3'),
  'databank-closed': fresh((ui) => openBank(ui, undefined, 'terms'), 'ArrowUp 0.3'),
  'databank-hero': section('chars', 'dashas'),
  'databank-stories': fresh((ui) => openBank(ui, undefined, 'chars', 'lablun'), 'ArrowRight 0.3'),
  'databank-skills': section('chars', 'veklaith', 'ArrowLeft 0.3'),
  'databank-cone': section('cones', 'databank', 'KeyR*2 0.3'),
  'databank-foe': section('foes', 'vagrant'),
  'databank-moves': section('foes', 'doomsday', 'ArrowRight 0.3'),
  'databank-relics': section('relics', 'musketeer', 'ArrowRight 0.3'),
  'databank-planar': fresh((ui) => openBank(ui, undefined, 'relics', 'boklil')),
  'chronicle-foes': travelled((ui) => openBank(ui, undefined, 0)),
  'chronicle-fusions': section('fusions'),
  'chronicle-rumors': section('rumors'),
  'chronicle-draws': section('warps'),
  'chronicle-story': section('story'),
  'chronicle-empty': fresh((ui) => openBank(ui, undefined, 0)),
  bookshelf: travelled((ui) => openBookshelf(ui, undefined, 'queklim')),
  'bookshelf-new': fresh((ui) => openBookshelf(ui, undefined, 'kaiskyn')),
} satisfies Looks
