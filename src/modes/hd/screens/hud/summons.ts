// Who stands beside a hero: the pet of Greplek's talent and the lord of Klehogyth's.
import type { Context } from '../../../../art/canvas.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { ENEMIES } from '../../../../core/content/foes.ts'
import { extend } from '../../../../core/extend.ts'
import { partLvl } from '../../arena/holdings.ts'
import type { HdHero, HdPoint } from '../../types.ts'
import { ArenaScreen } from '../arena/screen.ts'

const PET = 28
/** Seconds that a summon is seen where it has struck, and that its lightning stays. */
const AT_PREY = 0.5
const BOLT = 0.25
const MOST_HITS = 10

const summons = extend(ArenaScreen, {
  /** `at` is where the hero is drawn. */
  drawSummons(c: Context, hero: HdHero, at: HdPoint): void {
    const { ui, arena } = this
    const { x: cx, y: cy } = this.view
    if (partLvl(hero, 'greplek', 't')) {
      const prey = hero.tals.greplek?.dethainAt
      const strikes = prey && arena.time - prey.t < AT_PREY
      const x = strikes ? prey.x - cx : at.x + 24
      const y = strikes ? prey.y - cy : at.y - 2 + 2 * Math.sin(6 * ui.t)
      Gfx.drawEnemy(c, ENEMIES.dazazar, Math.round(x), Math.round(y), PET, { t: ui.t })
    }
    if (!partLvl(hero, 'klehogyth', 't')) return
    const { lord, lordAt } = hero.tals.klehogyth ?? {}
    const [x, y] = [at.x - 26, at.y - 18]
    const strike = lordAt && arena.time - lordAt.t < BOLT ? { x: lordAt.x - cx, y: lordAt.y - cy } : undefined
    Gfx.hdLord(c, x, y, ui.t, lord?.hits ?? 3, strike)
    if (!lord) return
    const hits = String(Math.min(MOST_HITS, lord.hits))
    ui.text(hits, x, y - 94, { size: 11, bold: true, align: 'center', col: '#cdb4ff' })
  },
})

type Summons = typeof summons
declare module '../arena/screen.ts' {
  interface ArenaScreen extends Summons {}
}
