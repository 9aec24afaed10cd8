// A thread as the flat list of lines that the player's replies have made of it.
import type { GiveRecord } from '../../core/content/rewards.ts'
import type { ChatStep } from './tables.ts'

/** A message (`who` and a text, a sticker or a photo), a quest, a flag or a gift. */
export interface ChatLine {
  who?: string
  text?: string
  sticker?: string
  photo?: string
  quest?: string
  flag?: string
  obj?: string
  give?: GiveRecord
}

export const ME = '@'

/** Somebody else has sent it. */
export const isIncoming = (line: ChatLine | null): line is ChatLine & { who: string } => !!line?.who && line.who !== ME

/** The lines as far as the picks lead, and the replies of the first point that has no pick yet. */
export function expand(steps: readonly ChatStep[], picks: readonly number[]): { lines: ChatLine[]; replies?: string[] } {
  const lines: ChatLine[] = []
  let used = 0
  function walk(list: readonly ChatStep[]): string[] | undefined {
    for (const step of list) {
      if (typeof step === 'string') {
        const bar = step.indexOf('|')
        lines.push({ who: step.slice(0, bar), text: step.slice(bar + 1) })
      } else if ('pick' in step) {
        if (used === picks.length) return step.pick.map(([label]) => label)
        const [label, ...rest] = step.pick[picks[used++]] ?? step.pick[0]
        const ownWords = typeof rest[0] === 'string' && rest[0].startsWith(`${ME}|`)
        if (!ownWords) lines.push({ who: ME, text: label })
        const replies = walk(rest)
        if (replies) return replies
      } else if ('sticker' in step || 'photo' in step) lines.push({ who: ME, ...step })
      else if ('quest' in step || 'flag' in step) lines.push(step)
    }
    return undefined
  }
  return { lines, replies: walk(steps) }
}

/** Every step, whatever is replied. */
export const everyStep = (steps: readonly ChatStep[]): ChatStep[] =>
  steps.flatMap((step) =>
    typeof step === 'object' && 'pick' in step ? [step, ...step.pick.flatMap(([, ...rest]) => everyStep(rest))] : [step],
  )
