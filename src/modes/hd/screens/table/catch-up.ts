// What a player sees who has come back to a game, until it is known how far the game is.
import { extend } from '../../../../core/extend.ts'
import { lumox } from '../../../../link/client.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { netStateText } from '../../../../shell/link/signal.ts'
import type { OpenScreen, Screen } from '../../../../shell/screen.ts'
import { UI } from '../../../../shell/ui.ts'
import { netFinish } from '../../net/play/finish.ts'
import { netRoute } from '../../net/play/game.ts'
import { netReplayOn } from '../../net/play/journal.ts'

/** The server answers within seconds, or not at all. */
const ANSWER_S = 10

const catchUp = extend(UI, {
  openHdCatch(): OpenScreen {
    const s = this.netSession
    let waited = 0
    const lost = (): boolean => !s?.replay && lumox.client?.state !== 'online'
    /** The player may go when nothing comes, and a game from a report can be of any length. */
    const free = (): boolean => lost() || waited > ANSWER_S || !!s?.replay
    const screen: Screen = {
      name: 'arena catch-up',
      full: true,
      hd: true,
      hdRound: true,
      tick: (dt) => {
        waited += dt
        if (!s || this.netSession !== s || !this.screens.includes(screen as OpenScreen)) return
        if (s.replay) {
          netReplayOn(this, s)
          return
        }
        s.advance(dt)
        if (!s.waitLog) netRoute(this)
      },
      key: (key) => {
        if (key === 'back' && free() && (s?.replay || this.sure('quit'))) netFinish(this, true)
      },
      draw: (c) => {
        c.fillStyle = '#05070f'
        c.fillRect(this.left, 0, this.vw, HGT)
        this.text('Догоняем партию…', W / 2, HGT / 2 - 10, { size: 16, bold: true, align: 'center' })
        if (lost()) this.text(netStateText(), W / 2, HGT / 2 + 16, { size: 11, align: 'center', col: C.sub })
        const leave = screen.armed ? 'Ещё раз: покинуть стол' : 'Покинуть'
        if (free()) this.hints([['Esc', leave]], W / 2, 458, { align: 'center' })
      },
    }
    return this.push(screen)
  },
})

type CatchUp = typeof catchUp
declare module '../../../../shell/ui.ts' {
  interface UI extends CatchUp {}
}
