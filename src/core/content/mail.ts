// Letters of the mailbox.
import type { GiveRecord } from './rewards.ts'

export interface MailDef {
  id: string
  from: string
  title: string
  /** Flag that lets the letter come. */
  need?: string
  /** Claimed once. */
  give?: GiveRecord
  /** Paragraphs. */
  text: string[]
}

export const MAIL: MailDef[] = []
