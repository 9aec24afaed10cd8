// How texts about a battle write numbers and elements.
import type { ElementId } from '../core/elements.ts'
import { fmt } from '../core/format.ts'
import { isEn } from '../core/language.ts'

/** A whole number that no line break parts. */
export const whole = (n: number): string => fmt(n).replaceAll(' ', '\u00a0')

/** Up to one decimal. */
export function decimal(n: number): string {
  const text = String(Math.round(n * 10) / 10)
  return isEn() ? text : text.replace('.', ',')
}

/** A fraction as a percentage. */
export const pct = (fraction: number): string => `${decimal(100 * fraction).replace('-', '−')}%`

/** A change with its sign. */
export const signed = (n: number, write: (n: number) => string): string => (n < 0 ? '−' : '+') + write(Math.abs(n))

/** What damage of an element is called, in the three cases that sentences need. */
export const DMG_OF: Readonly<Record<ElementId, { is: string; of: string; to: string }>> = {
  phys: { is: 'физический', of: 'физического', to: 'физическому' },
  fire: { is: 'огненный', of: 'огненного', to: 'огненному' },
  ice: { is: 'ледяной', of: 'ледяного', to: 'ледяному' },
  elec: { is: 'электрический', of: 'электрического', to: 'электрическому' },
  wind: { is: 'ветряной', of: 'ветряного', to: 'ветряному' },
  quant: { is: 'квантовый', of: 'квантового', to: 'квантовому' },
  imag: { is: 'мнимый', of: 'мнимого', to: 'мнимому' },
}
