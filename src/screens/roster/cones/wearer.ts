// The list of heroes from which a cone gets its wearer.
import { lookOf } from '../../../art/people/look-of.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { C, W } from '../../../shell/constants.ts'
import { kept } from '../../../shell/kept.ts'
import { UI } from '../../../shell/ui.ts'
import type { ListItem, ScrollState } from '../../../shell/widgets/lists.ts'

const BOX = { x: (W - 360) / 2, y: 60, w: 360 }
const ROW = 26
const VISIBLE = 10

const wearer = extend(UI, {
  openConeTarget(uid: number): void {
    const { game } = this
    const cone = game?.coneOf(uid)
    if (!game || !cone) return
    const { name, path } = CONES[cone.id]
    const heroes = this.rosterKeys()
    const rows = kept(this, () =>
      heroes.map((key): ListItem => {
        const kit = game.kitOf(key)
        const suits = CHARS[kit].path === path
        return {
          label: this.shortName(key),
          right: PATHS[CHARS[kit].path].name + (suits ? ' ✓' : ''),
          rcol: suits ? C.ok : C.sub,
          icon: (c, x, y) => this.portraitCard(c, lookOf(kit, game), x, y - 11, 22),
          iconW: 30,
        }
      }),
    )
    const equip = (): void => {
      const hero = heroes[screen.sel]
      game.equipCone(hero, uid)
      this.sfx('confirm')
      this.drop(screen)
      this.toast(`Конус надет: ${this.shortName(hero)}`)
    }
    const choose = (row: number): void => {
      if (row === screen.sel) return equip()
      screen.sel = row
      // The row stays under the pointer, for the second click.
      scroll.sel = row
      this.sfx('select')
    }
    const scroll: ScrollState = {}
    const screen = this.push({
      name: 'cone wearer',
      draw: () => {
        const { x, y, w } = BOX
        const shown = Math.min(VISIBLE, heroes.length)
        this.win(x, y, w, 56 + ROW * shown, { title: this.clip(`Надеть: ${name}`, w - 84, 12, true, true) })
        this.closeBtn(x + w - 30, y - 10, () => this.pop())
        this.list(x + 14, y + 22, w - 28, rows(), screen.sel, { rowH: ROW, max: VISIBLE, scroll, onClick: choose })
        const hints = [
          ['Enter', 'Надеть'],
          ['Esc', 'Назад'],
        ] as const
        this.hints(hints, W / 2 + 6, y + 30 + ROW * shown, { align: 'center' })
      },
      key: (key) => {
        // A list that has seen no selection centres the next one.
        if (this.listNav(screen, key, heroes.length)) scroll.sel = undefined
        else if (key === 'ok') equip()
        else if (key === 'back') this.pop()
      },
    })
  },
})

type Wearer = typeof wearer
declare module '../../../shell/ui.ts' {
  interface UI extends Wearer {}
}
