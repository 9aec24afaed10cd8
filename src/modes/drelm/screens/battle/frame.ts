// What goes on by itself in a battle of the score attack, and its key: the list of foes opens when the battle comes to rest.
import { extend } from '../../../../core/extend.ts'
import { UI } from '../../../../shell/ui.ts'

const frame = extend(UI, {
  /** Opens the list of foes as soon as it can, or closes it. */
  drelmAsk(): void {
    this.askMenu({ type: 'drelmlist', sel: 0 })
  },
})

type Frame = typeof frame
declare module '../../../../shell/ui.ts' {
  interface UI extends Frame {}
}
