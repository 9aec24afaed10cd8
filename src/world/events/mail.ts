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
  return mailbox(game).flatMap(({ m }) => claimMail(game, m.id))
}

/** Throws away what is read and empty. */
export function deleteReadMail(game: Game): void {
  for (const { m, st } of mailbox(game)) if (st.read && (st.got || !m.give)) st.gone = true
}

/** The letters in the box, the newest first. */
export function mailbox(game: Game): MailEntry[] {
  game.mailSync()
  return MAIL.flatMap((m) => {
    const st = game.state.mail[m.id]
    return st && !st.gone ? [{ m, st }] : []
  }).sort((a, b) => b.st.at - a.st.at)
}

export function claimMail(game: Game, id: string): string[] {
  const entry = mailbox(game).find(({ m }) => m.id === id)
  if (!entry?.m.give || entry.st.got) return []
  entry.st.got = true
  return game.give(entry.m.give)
}

const mail = extend(Game, {
  /** Delivers the letters whose time has come. */
  mailSync(): void {
    const { state } = this
    for (const { id, need } of MAIL) {
      if (!state.mail[id] && this.cond(need)) state.mail[id] = { read: false, got: false, at: this.now() }
    }
  },
})

type Mail = typeof mail
declare module '../game.ts' {
  interface Game extends Mail {}
}
