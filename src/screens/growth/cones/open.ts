// The way into a cone's growth.
import { extend } from '../../../core/extend.ts'
import { UI } from '../../../shell/ui.ts'
import { coneOf } from '../../../world/growth/cone-levels.ts'
import { ConeScreen, type ConeUpOptions } from './cone-screen.ts'

const open = extend(UI, {
  /** A number stands for the tab. */
  openConeUp(uid: number, options: ConeUpOptions | number = {}): ConeScreen | undefined {
    const { game } = this
    const cone = game && coneOf(game, uid)
    return game && cone && this.push(new ConeScreen(this, game, cone, typeof options === 'number' ? { tab: options } : options))
  },
})

type Open = typeof open
declare module '../../../shell/ui.ts' {
  interface UI extends Open {}
}
