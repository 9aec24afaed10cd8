// What the guest book and the photo wall hold by now.
import { GUESTS } from '../../../core/content/guest-book.ts'
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { PHOTOS } from './photos.ts'

/** An entry of the guest book has a writer; a photo has the rest. */
export interface BookPage {
  text: string
  who?: string
  ok?: boolean
  bg?: string
  cast?: readonly string[]
}

const pages = extend(Game, {
  /** All `photos`, the locked ones too; for any other kind, the entries that stand in the guest book. */
  bookPages(kind: string): BookPage[] {
    if (kind === 'photos')
      return PHOTOS.map(([need, bg, text, cast]) => ({ ok: this.cond(need), bg, cast, text: this.fill(text) }))
    return GUESTS.filter(([need]) => this.cond(need)).map(([, who, text]) => ({ who: this.fill(who), text: this.fill(text) }))
  },
})

type Pages = typeof pages
declare module '../../../world/game.ts' {
  interface Game extends Pages {}
}
