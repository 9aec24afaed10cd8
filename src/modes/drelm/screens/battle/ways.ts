// The ways out of a battle of the score attack: again, on to the next node, to the end of the stage, or away.
import type { Context } from '../../../../art/canvas.ts'
import { extend } from '../../../../core/extend.ts'
import { inLang } from '../../../../core/language.ts'
import { C, HGT, W } from '../../../../shell/constants.ts'
import { shadeStage } from '../../../../shell/stage.ts'
import { UI } from '../../../../shell/ui.ts'
import { refuse } from '../../../../shell/widgets/question.ts'
import type { DrelmReport } from '../../types.ts'
import { TALE } from '../marks.ts'

const QUIT_TEXT =
  'Вы уверены, что хотите завершить испытание и вернуться к Гриплут? При выходе из испытания очки не будут подсчитаны.'
const NODE_LOST = 'Очки прошлого узла тоже пропадут.'
const BOX = { x: 130, w: 380 }
const ROW = 26

const ways = extend(UI, {
  /** Fights the node from its beginning. */
  drelmPlay(): void {
    const game = this.game!
    this.keepAuto()
    game.dropBattle()
    this.lastBattle = undefined
    if (game.drelmFight()) return this.drainGameEvents()
    this.drelmAbort()
    refuse(this, 'В узле не осталось героев.')
  },

  drelmNextNode(): void {
    const { run } = this.game!.drelm()
    if (run) run.node++
    this.drelmPlay()
  },

  drelmStageEnd(): void {
    const result = this.game!.drelmFinish()
    this.closeResult()
    this.openDrelmStage(result)
  },

  /** The season has ended meanwhile. */
  drelmExpiredExit({ n }: DrelmReport): void {
    const game = this.game!
    this.closeResult()
    if (game.drelmAfterDue(n)) game.runScript('drelm_after')
    else this.drelmTurned()
  },

  /** Back to the teams of the stage; nothing of the run counts. */
  drelmAbort(): void {
    const game = this.game!
    const { run } = game.drelm()
    game.drelmLeave()
    this.keepAuto()
    game.dropBattle()
    this.lastBattle = undefined
    if (this.bt) this.bt.result = null
    this.mode = 'field'
    this.audio.music(game.mapMusic(game.map.def))
    this.openDrelmMap(undefined, run?.n)
    if (run) this.openDrelmTeam(run.n)
  },

  drawDrelmQuit(c: Context): void {
    const { bt, game } = this
    if (!bt?.sub) return
    const { sub } = bt
    const lost = (game?.drelm().run?.node ? [QUIT_TEXT, NODE_LOST] : [QUIT_TEXT]).map(inLang).join(' ')
    const lines = this.wrap(lost, 330, 12)
    const rows = this.subOptions()
    const h = 62 + 15 * lines.length + ROW * rows.length
    const y = Math.round((HGT - h) / 2)
    shadeStage(this, c, 0.55)
    this.hit(0, 0, W, HGT, () => {})
    this.win(BOX.x, y, BOX.w, h, { title: 'Покинуть историю', border: TALE.red, alpha: 1 })
    lines.forEach((line, i) => {
      this.text(line, W / 2, y + 22 + 15 * i, { align: 'center', col: C.cream })
    })
    this.list(BOX.x + 24, y + 40 + 15 * lines.length, BOX.w - 48, rows, sub.sel, {
      rowH: ROW,
      onClick: (row) => {
        sub.sel = row
        this.subKey('ok', 'Enter')
      },
    })
  },
})

type Ways = typeof ways
declare module '../../../../shell/ui.ts' {
  interface UI extends Ways {}
}
