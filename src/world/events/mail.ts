// The mailbox: letters come when the story lets them, are read, emptied and thrown away.
import { MAIL, type MailDef } from '../../core/content/mail.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../game.ts'
import type { MailState } from '../state.ts'

export interface MailEntry {
  m: MailDef
  st: MailState
}

export function mailNew({ st }: MailEntry): boolean {
  return !st.read
}

export function readMail(game: Game, id: string): void {
  const letter = game.state.mail[id]
  if (letter) letter.read = true
}

export function claimAllMail(game: Game): string[] {
  return game.mailbox().flatMap(({ m }) => game.claimMail(m.id))
}

/** Throws away what is read and empty. */
export function deleteReadMail(game: Game): void {
  for (const { m, st } of game.mailbox()) if (st.read && (st.got || !m.give)) st.gone = true
}

const mail = extend(Game, {
  /** Delivers the letters whose time has come. */
  mailSync(): void {
    const { state } = this
    for (const { id, need } of MAIL) {
      if (!state.mail[id] && this.cond(need)) state.mail[id] = { read: false, got: false, at: this.now() }
    }
  },

  /** The letters in the box, the newest first. */
  mailbox(): MailEntry[] {
    this.mailSync()
    return MAIL.flatMap((m) => {
      const st = this.state.mail[m.id]
      return st && !st.gone ? [{ m, st }] : []
    }).sort((a, b) => b.st.at - a.st.at)
  },

  claimMail(id: string): string[] {
    const entry = this.mailbox().find(({ m }) => m.id === id)
    if (!entry?.m.give || entry.st.got) return []
    entry.st.got = true
    return this.give(entry.m.give)
  },
})

type Mail = typeof mail
declare module '../game.ts' {
  interface Game extends Mail {}
}
