// What people hold who are met as foes: drawn before or behind their figure.
import type { Pen } from '../pen.ts'
import { seg } from './kit.ts'

/**
 * Holds one drawing routine for each held thing, looked up by its key. The routines keep no state
 * and take nothing but the pen, so a prop stands at fixed picture coordinates and moves only when
 * the caller hands over a moved pen. Within a routine, later shapes cover earlier ones.
 */
export const PROPS: Readonly<Record<string, (p: Pen) => void>> = {
  gabeskuRifle(p) {
    const [metal, bright, deep, gold] = ['#3a4258', '#6a7898', '#1c2030', '#e8c870'] as const
    p.poly(deep, [58, 50, 96, 40, 98, 46, 62, 58])
    p.poly(metal, [56, 48, 94, 38, 96, 44, 60, 56])
    p.poly(bright, [56, 48, 94, 38, 94, 40, 57, 50])
    p.poly(metal, [56, 52, 64, 50, 66, 62, 58, 64])
    p.poly(deep, [64, 50, 70, 49, 72, 58, 66, 60])
    seg(p, gold, 70, 46, 90, 41, 1.4)
    p.ell('#9ae8ff', 96, 42, 3, 3)
    p.ell('#ffffff', 96, 42, 1.4, 1.4)
  },

  trikeshalShield(p) {
    const gold = '#d8b050'
    const rim = [60, 28, 88, 24, 94, 46, 90, 90, 64, 96, 58, 62]
    p.poly('#262a38', rim)
    p.poly('#3e4458', [60, 28, 74, 26, 72, 94, 64, 96, 58, 62])
    // Steps through the six corners two numbers at a time; the modulo closes the edge, so at i =
    // 10 the line runs from (58, 62) back to (60, 28).
    for (let i = 0; i < 12; i += 2) seg(p, gold, rim[i]!, rim[i + 1]!, rim[(i + 2) % 12]!, rim[(i + 3) % 12]!, 2)
    seg(p, gold, 76, 30, 76, 88, 1.6)
    p.ell('#4a8ae8', 76, 56, 8.5, 8.5)
    p.ell('#d8f0ff', 76, 56, 5, 5)
  },

  trirasomSpear(p) {
    const [ice, bright, deep] = ['#7ad8f0', '#e0faff', '#3a8ab8'] as const
    seg(p, deep, 8, 92, 90, 8, 3.2)
    seg(p, ice, 9, 91, 89, 9, 2)
    seg(p, bright, 30, 70, 86, 12, 0.9)
    p.poly(ice, [82, 14, 97, 0, 93, 16])
    p.poly(bright, [88, 8, 97, 0, 92, 7])
    p.poly(deep, [3, 88, 16, 80, 14, 93])
    p.poly(ice, [6, 86, 14, 82, 12, 90])
  },
}
