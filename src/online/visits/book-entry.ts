// An entry of the guest book as it is read: who, when and what.
import { bend } from '../../core/forms.ts'
import { inLang } from '../../core/language.ts'
import { clean, LINE_LENGTH, playerName } from '../../link/clean.ts'
import { lumox } from '../../link/client.ts'
import type { BookEntry } from '../../link/messages.ts'
import { NET } from '../train/net.ts'

const two = (n: number): string => String(n).padStart(2, '0')

export const entryName = ({ name }: BookEntry): string => playerName(name)

export function entryDay({ at }: BookEntry): string {
  const date = new Date(at)
  return `${two(date.getDate())}.${two(date.getMonth() + 1)}`
}

/** The writer's own words, or one of the written wishes in the form for the writer. */
export function entryText({ uid, text, id }: BookEntry): string {
  if (text !== undefined) return clean(text, LINE_LENGTH)
  const woman = lumox.client?.friends?.list.some((friend) => friend.uid === uid && friend.gender === 'f')
  return bend(inLang(NET.WISHES[id ?? -1] ?? ''), woman ? 'f' : 'm')
}
