// What the random player may do next, as steps of a look scene. It prefers what it has tried least at this place.
import type { Random } from '../../src/core/random.ts'
import { HGT } from '../../src/shell/constants.ts'
import type { UI, Zone } from '../../src/shell/ui.ts'

/** How often each move was made at one place. */
export type Tried = Record<string, number>

/** A Russian word that the player types, and may well see again in English mode. */
export const TYPED = 'Ёжик'

const ARROWS = ['ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight']
const KEYS = [
  ...[...'QWERTYUIOPASDFGHJKLZXCVBNM'].map((letter) => `Key${letter}`),
  ...[...'1234567890'].map((digit) => `Digit${digit}`),
  ...'Tab Space Backspace Delete Home End PageUp PageDown Minus Equal ShiftLeft F7 F8 F9'.split(' '),
]
const TEXTS = [TYPED, 'Anna', '0', '-1', '999999999999', '<b>{name}%s', 'W'.repeat(24)]

export function chooseMove(ui: UI, random: Random, tried: Tried): string {
  /** One of the options that were tried least. */
  function freshest<T>(options: readonly T[], nameOf: (option: T) => string = String): T {
    const counts = options.map((option) => tried[nameOf(option)] ?? 0)
    const least = Math.min(...counts)
    const option = random.pick(options.filter((_, i) => counts[i] === least))
    tried[nameOf(option)] = least + 1
    return option
  }
  const within = ({ x, y, w, h }: Zone): string =>
    `${Math.round(x + w * (0.2 + 0.6 * random()))},${Math.round(y + h * (0.2 + 0.6 * random()))}`
  const anywhere = (): string => `${ui.left + random.int(ui.vw)},${random.int(HGT)}`
  const onZone = (zones: readonly Zone[]): string =>
    zones.length ? within(freshest(zones, ({ x, y }) => `${Math.round(x / 8)},${Math.round(y / 8)}`)) : anywhere()
  const walks = ui.mode === 'field' && !ui.top() && !ui.game?.busy()

  const moves: [weight: number, make: () => string][] = [
    [20, () => random.pick(ARROWS) + (walks ? `:${(1 + random.int(6)) / 10}` : random.pick(['', '', '', '*2', '*7']))],
    [ui.dlg ? 60 : 16, () => 'Enter'],
    [4, () => 'Escape'],
    [16, () => freshest(KEYS)],
    [ui.hits.length ? 28 : 1, () => onZone(ui.hits)],
    [2, () => `${onZone(ui.hits)}:right`],
    [2, () => `${onZone(ui.hits)}>${anywhere()}`],
    [ui.wheels.length ? 6 : 1, () => `${onZone(ui.wheels)}:${random.pick(['up', 'down', 'down'])}`],
    [ui.top()?.takeText ? 12 : 0.5, () => `${random.pick(['type', 'paste'])}:${random.pick(TEXTS)}`],
    [ui.mode === 'battle' && !ui.top() ? 12 : 4, () => random.pick(['0.2', '0.5', '1.5'])],
  ]
  let roll = random() * moves.reduce((sum, [weight]) => sum + weight, 0)
  for (const [weight, make] of moves) {
    roll -= weight
    if (roll < 0) return make()
  }
  return 'Enter'
}
