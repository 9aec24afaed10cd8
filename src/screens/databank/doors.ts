// The ways into the databank and to the bookshelf.
import { extend } from '../../core/extend.ts'
import { PHONE_MENU, PHONE_TILES } from '../../shell/menu/phone-doors.ts'
import { UI } from '../../shell/ui.ts'
import type { PendingOf } from '../../world/script.ts'
import { PROFILE_WAYS } from '../phone/profile/ways.ts'
import { DB } from './model/databank.ts'
import { isSection } from './model/sections.ts'
import { BankScreen } from './screen/bank-screen.ts'
import { openBookshelf } from './shelf/shelf-screen.ts'

/**
 * Tab 0 has no name here: "foes" already means the collection, so that chronicle is reached by
 * number.
 */
const CHRONICLES: Readonly<Record<string, number | undefined>> = { fusions: 1, rumors: 2, warps: 3, story: 4 }

// Loading this module is what adds the tile, the menu line and the profile ways.
PHONE_TILES.push({ at: 5, plan: (ui) => ({ label: 'База данных', sub: 'и книги', icon: 'archive', fn: () => openBank(ui) }) })
PHONE_MENU.push({ at: 6, plan: (ui) => ({ label: 'Книги', icon: 'archive', fn: () => openBookshelf(ui) }) })

PROFILE_WAYS.boss = { go: (ui) => openBank(ui) }
PROFILE_WAYS.foes = { go: (ui) => openBank(ui) }
PROFILE_WAYS.fusions = { go: (ui) => openBank(ui, undefined, 'fusions') }

/** `section` is a collection, "books", or a chronicle by its name or number; with anything else the hub opens. */
export function openBank(ui: UI, close?: () => void, section: string | number = '', entry?: string): void {
  // The shelf is a screen of its own, so this leaves before a BankScreen is made; `entry` has no
  // effect here.
  if (section === 'books') {
    openBookshelf(ui, close)
    return
  }
  // The record is brought up to date before the screen is built on it.
  DB.sync(ui.game)
  const screen = new BankScreen(ui, close)
  const tab = typeof section === 'number' ? section : CHRONICLES[section]
  // Compared with undefined because tab 0 is a valid tab and would fail a test for truth. "warps"
  // gives 3; "nowhere" gives undefined, fails isSection too, and leaves the hub.
  if (tab !== undefined) screen.setTab(tab)
  else if (isSection(section)) screen.openSection(section, entry)
  ui.push(screen)
}

const doors = extend(UI, {
  openUi_databank({ section, entry, world, series }: PendingOf<'ui'>): void {
    // Finishes the pending step when the player leaves; the ways from the phone pass no such
    // callback.
    const close = (): void => this.finishPending()
    // Called directly because openBank has no way to pass on a world and a series.
    if (section === 'books') openBookshelf(this, close, world, series)
    else openBank(this, close, section, entry)
  },
})

/**
 * Tells the type checker about the method that extend() adds to UI.
 */
type Doors = typeof doors
declare module '../../shell/ui.ts' {
  interface UI extends Doors {}
}
