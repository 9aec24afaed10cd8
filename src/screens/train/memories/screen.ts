// The guest book and the photo wall as screens over the field.
import type { Context } from '../../../art/canvas.ts'
import { extend } from '../../../core/extend.ts'
import { t } from '../../../core/language.ts'
import { W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { keptPage } from '../../../shell/kept-page.ts'
import type { Key } from '../../../shell/keys.ts'
import { shadeStage } from '../../../shell/stage.ts'
import { UI } from '../../../shell/ui.ts'
import type { Hint } from '../../../shell/widgets/marks.ts'
import type { PendingOf } from '../../../world/script.ts'
import { drawGuestBook, spreadsOf } from './guest-book.ts'
import type { BookPage } from './pages.ts'
import { drawPhotoWall, WALL_PAGE, WALL_ROW } from './photo-wall.ts'

interface View {
  hints: readonly Hint[]
  draw(c: Context): void
  key(key: Key | undefined, code: string): void
}

const STEPS: Readonly<Record<string, number | undefined>> = { left: -1, right: 1, up: -WALL_ROW, down: WALL_ROW }

function wall(ui: UI, pages: () => BookPage[]): View {
  const photos = kept(ui, pages)
  let sel = Math.max(
    0,
    photos().findIndex(({ ok }) => ok),
  )
  const pick = (index: number): void => {
    if (index === sel || !photos()[index]) return
    sel = index
    ui.sfx('select')
  }
  const flip = (by: number): void => {
    const first = (Math.floor(sel / WALL_PAGE) + by) * WALL_PAGE
    if (photos()[first]) pick(Math.min(first + (sel % WALL_PAGE), photos().length - 1))
  }
  return {
    hints: [
      ['←→↑↓', 'Снимок'],
      ['Q E', 'Страница'],
      ['Esc', 'Закрыть'],
    ],
    draw: (c) => drawPhotoWall(ui, c, photos(), sel, { flip, pick }),
    key(key, code) {
      if (code === 'KeyQ' || code === 'KeyE') flip(code === 'KeyQ' ? -1 : 1)
      else pick(sel + (STEPS[key ?? ''] ?? 0))
    },
  }
}

/** Its entries are not kept: those of other players arrive while it is open. */
function book(ui: UI, entries: () => BookPage[]): View {
  let spread = 0
  const turn = (by: number): void => {
    if (spread + by < 0 || spread + by >= spreadsOf(entries())) return
    spread += by
    ui.sfx('select')
  }
  return {
    hints: [
      ['←→', t('Листать', 'Turn the page')],
      ['Esc', 'Закрыть'],
    ],
    draw(c) {
      const now = entries()
      spread = Math.min(spread, spreadsOf(now) - 1)
      drawGuestBook(ui, c, now, spread, turn)
      const door = ui.bookDoor()
      if (!door) return
      const w = Math.round(ui.measure(door.label, 11, true) + 28)
      ui.button(Math.round((W - w) / 2), 414, w, 24, door.label, door.open, { size: 11, bold: true })
    },
    key(key) {
      if (key === 'left' || key === 'right') turn(key === 'left' ? -1 : 1)
    },
  }
}

/** A window beside the guest book, opened by a button under its pages or by R. */
export interface BookDoor {
  label: string
  open(): void
}

/** The wall for `photos`, the guest book for any other kind. */
export function openBook(ui: UI, kind: string, close?: () => void): void {
  const { game } = ui
  if (!game) return
  const photos = kind === 'photos'
  const view = (photos ? wall : book)(ui, () => game.bookPages(kind))
  const paint = (c: Context): void => {
    shadeStage(ui, c, 0.6, '2, 2, 8')
    view.draw(c)
    ui.hints(view.hints, 320, 450, { align: 'center' })
    ui.closeBtn(590, 30, () => ui.pop())
  }
  ui.push({
    name: photos ? 'photo wall' : 'guest book',
    still: true,
    onClose: () => close?.(),
    draw: photos ? keptPage(ui, paint) : paint,
    key: (key, code) => {
      if (!photos && code === 'KeyR') ui.bookDoor()?.open()
      else if (key === 'back' || key === 'ok') ui.pop()
      else view.key(key, code)
    },
  })
}

const books = extend(UI, {
  openUi_book({ book = '' }: PendingOf<'ui'>): void {
    openBook(this, book, () => this.finishPending())
  },

  /** What other players wrote has one. */
  bookDoor(): BookDoor | undefined {
    return undefined
  },
})

type Books = typeof books
declare module '../../../shell/ui.ts' {
  interface UI extends Books {}
}
