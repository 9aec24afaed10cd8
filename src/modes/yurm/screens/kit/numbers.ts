// Long texts are easier to read where their numbers stand out.
import { inLang } from '../../../../core/language.ts'
import type { UI } from '../../../../shell/ui.ts'
import { type RichLine, richWrap, type Segment } from '../../../../shell/widgets/text.ts'

const NUMBERS = /\d+(?:[.,]\d+)?(?:\/\d+(?:[.,]\d+)?)*%?/g

/** Of a number for each star, only that of `star` is lit. */
function segmentsOf(text: string, star: number): Segment[] {
  const segments: Segment[] = []
  let from = 0
  for (const { 0: found, index } of text.matchAll(NUMBERS)) {
    const each = found.split('/')
    const own = Math.min(star, each.length) - 1
    const before = each.slice(0, own).map((one) => `${one}/`)
    const after = each.slice(own + 1).map((one) => `/${one}`)
    segments.push({ t: text.slice(from, index) + before.join('') }, { t: each[own], hot: true }, { t: after.join('') })
    from = index + found.length
  }
  return [...segments, { t: text.slice(from) }].filter(({ t }) => t)
}

/** The words between two numbers are drawn at once. */
function joined(line: RichLine): RichLine {
  const parts: Segment[] = []
  for (const { t, hot = false } of line.flatMap((word, i) => (i ? [{ t: ' ' }, ...word] : word))) {
    const last = parts.at(-1)
    if (last && last.hot === hot) last.t += t
    else parts.push({ t, hot })
  }
  return [parts]
}

/** A text in lines for `richText`, with its numbers lit. */
export const numberedLines = (ui: UI, text: string, w: number, size = 12, star = 1): RichLine[] =>
  richWrap(ui, segmentsOf(inLang(text), star), w, size).map(joined)
