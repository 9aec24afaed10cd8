// Long texts are easier to read where their numbers stand out.
import { inLang } from '../../../../core/language.ts'
import type { Segment } from '../../../../shell/widgets/text.ts'

const NUMBERS = /\d+(?:[.,]\d+)?(?:\/\d+(?:[.,]\d+)?)*%?/g

/** The text with its numbers lit. Where there is one for each star, only that of `star` is. */
export function numbersLit(text: string, star = 1): Segment[] {
  const told = inLang(text)
  const segments: Segment[] = []
  let from = 0
  for (const { 0: found, index } of told.matchAll(NUMBERS)) {
    const each = found.split('/')
    const own = Math.min(star, each.length) - 1
    const before = each.slice(0, own).map((one) => `${one}/`)
    const after = each.slice(own + 1).map((one) => `/${one}`)
    segments.push({ t: told.slice(from, index) + before.join('') }, { t: each[own], hot: true }, { t: after.join('') })
    from = index + found.length
  }
  return [...segments, { t: told.slice(from) }].filter(({ t }) => t)
}
