// The list of heroes from which a cone gets its wearer.
import { lookOf } from '../../../art/people/look-of.ts'
import { CONES } from '../../../core/content/cones.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { PATHS } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { C } from '../../../shell/constants.ts'
import { UI } from '../../../shell/ui.ts'
import { ChoiceWindow } from '../choice-list.ts'

const wearer = extend(UI, {
  openConeTarget(uid: number): void {
    const { game } = this
    const cone = game?.coneOf(uid)
    if (!game || !cone) return
    const { name, path } = CONES[cone.id]
    const heroes = this.rosterKeys()
    const screen = new ChoiceWindow<string>(this, {
      name: 'cone wearer',
      title: `Надеть: ${name}`,
      verb: 'Надеть',
      size: { y: 60, w: 360, frame: 56, rowH: 26, visible: 10 },
      items: () => heroes,
      row: (key) => {
        const kit = game.kitOf(key)
        const suits = CHARS[kit].path === path
        return {
          label: this.shortName(key),
          right: PATHS[CHARS[kit].path].name + (suits ? ' ✓' : ''),
          rcol: suits ? C.ok : C.sub,
          icon: (c, x, y) => this.portraitCard(c, lookOf(kit, game), x, y - 11, 22),
          iconW: 30,
        }
      },
      take: (hero) => {
        game.equipCone(hero, uid)
        this.sfx('confirm')
        this.drop(screen)
        this.toast(`Конус надет: ${this.shortName(hero)}`)
      },
    })
    this.push(screen)
  },
})

type Wearer = typeof wearer
declare module '../../../shell/ui.ts' {
  interface UI extends Wearer {}
}
