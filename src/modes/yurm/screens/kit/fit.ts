// Long names are written smaller before they are cut.
import type { UI } from '../../../../shell/ui.ts'
import { inStandard } from '../../../../shell/widgets/text.ts'

const SMALLEST = 8

/** The largest size at which a name fits in the standard letters. */
export function sizeFor(ui: UI, text: string, w: number, largest = 10, bold = true): number {
  let size = largest
  while (size > SMALLEST && inStandard(() => ui.measure(text, size, bold)) > w) size--
  return size
}
