// The mark for an explosion: three needles that swing over their scales until they are stopped.
import type { Context } from '../../art/canvas.ts'
import { hgrad, rect } from '../../art/shapes.ts'
import { extend } from '../../core/extend.ts'
import { inLang, t } from '../../core/language.ts'
import { counted } from '../../core/plural.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'

/** How fast each needle swings, in radians a second. */
const SPEEDS = [2.1, 2.9, 3.7]
/** What is judged. */
const scales = (): string[] => [inLang('Звук'), t('Отдача', 'Recoil'), inLang('Облако')]
/**
 * One more than a third of the 99 points that three scales at 33 would give, so that full marks
 * are possible. Three of them make 102, and BEST cuts that to 100.
 */
const BULLSEYE = 34
/** Distances from the centre count from 0 to 1, the end of the scale. */
const BULLSEYE_REACH = 0.06
/**
 * The cap on the sum, applied when a needle is stopped and not when the total is shown.
 */
const BEST = 100

interface Stopped {
  /** Where on the scale, from 0 to 1. */
  at: number
  /**
   * Already cut by the cap, so it can be lower than what scoreAt gives for the same place.
   */
  score: number
}

/** The score for a needle stopped there. */
function scoreAt(at: number): number {
  // Distance from the centre, doubled so that the ends of the scale count as 1. At 0.52 it is
  // 0.04, within reach, and scores 34. At 0.55 it is 0.1 and scores 33 * 0.9, rounded to 30. Just
  // outside the reach the score is 31 at most, so the bullseye is a clear step up, and the ends
  // give 0.
  const off = 2 * Math.abs(at - 0.5)
  return off < BULLSEYE_REACH ? BULLSEYE : Math.max(0, Math.round(33 * (1 - off)))
}

/**
 * The starting value 0 makes this work before the first needle is stopped.
 */
const total = (results: readonly Stopped[]): number => results.reduce((sum, { score }) => sum + score, 0)

function drawBlaze(ui: UI, c: Context): void {
  const blaze = c.createRadialGradient(W / 2, 120, 20, W / 2, 120, 420)
  blaze.addColorStop(0, '#ffd890')
  blaze.addColorStop(0.35, '#c85a2a')
  blaze.addColorStop(1, '#1a0a0a')
  c.fillStyle = blaze
  // Fills from ui.left over ui.vw, not from 0 to W, so the sides of a wider stage are covered too.
  // Beyond the radius of 420 the gradient carries on with its last colour.
  c.fillRect(ui.left, 0, ui.vw, HGT)
}

function drawScale(c: Context, y: number, needle: number | undefined): void {
  const x = W / 2 - 150
  rect(c, '#1a1420', x, y, 300, 22)
  hgrad(c, x + 2, x + 298, y + 2, y + 20, [
    [0, '#5a1a1a'],
    [0.42, '#c8a030'],
    [0.5, '#ffffff'],
    [0.58, '#c8a030'],
    [1, '#5a1a1a'],
  ])
  // Compared with undefined because 0 is a real position, the left end. Scales whose turn hasn't
  // come are drawn without a needle.
  if (needle === undefined) return
  // Maps 0 to 1 onto the 296 pixels inside the frame, so 0.5 gives x + 150, the white middle of
  // the gradient.
  const at = Math.round(x + 2 + 296 * needle)
  rect(c, '#000', at - 2, y - 4, 5, 30)
  rect(c, '#fff', at - 1, y - 3, 3, 28)
}

const rating = extend(UI, {
  openUi_ksrate(): void {
    // Its length is the whole state of the game: it is the index of the needle now moving, and at
    // three the mark is complete.
    const results: Stopped[] = []
    let start = this.t

    const isDone = (): boolean => results.length === SPEEDS.length
    const needle = (): number => {
      // Must not be called once all needles have stopped, since SPEEDS has no entry for that index
      // and the result would be NaN. stop() checks isDone() first, and draw asks only for the
      // current scale.
      const i = results.length
      // A sine swing between 0 and 1. The 1.3 * i starts the needles in different places: the
      // first at 0.5, the second near 0.98, the third near 0.76.
      return 0.5 + 0.5 * Math.sin((this.t - start) * SPEEDS[i] + 1.3 * i)
    }
    // One action for Enter and for a click anywhere. The first three calls stop a needle each; the
    // fourth closes the screen and passes the total on as the result.
    const stop = (): void => {
      if (isDone()) {
        this.drop(screen)
        this.finishPending(total(results))
        return
      }
      const at = needle()
      const score = scoreAt(at)
      // Judged by the score before the cap, so a third bullseye still sounds like one although
      // fewer points are written down.
      this.sfx(score === BULLSEYE ? 'crit' : 'select')
      // Gives no more than is left up to 100. After two bullseyes, 68 points, a third is recorded
      // as 100 - 68 = 32.
      results.push({ at, score: Math.min(score, BEST - total(results)) })
      // Restarts the clock, so the next needle begins at its own starting place however long the
      // previous one took.
      start = this.t
    }

    const screen = this.push({
      name: 'blast rating',
      asks: true,
      full: true,
      draw: (c) => {
        drawBlaze(this, c)
        this.win(W / 2 - 230, 70, 460, 330, { title: 'Оценка взрыва' })
        const tip = 'Остановите шкалу ближе к центру. Enter, чтобы оценить.'
        this.text(tip, W / 2, 104, { size: 11, align: 'center', col: C.sub })
        scales().forEach((name, i) => {
          const y = 140 + 70 * i
          const current = i === results.length
          // Any further to the right, the longest one would run into its scale.
          this.text(name, W / 2 - 206, y + 4, { size: 14, bold: true, col: current ? C.gold : C.cream })
          // A stopped needle stays where it was, the current one moves, later ones are missing.
          // The ?? matters: with || a needle stopped at 0 would count as not stopped.
          drawScale(c, y, results[i]?.at ?? (current ? needle() : undefined))
          if (results[i]) this.text(String(results[i].score), W / 2 + 170, y + 3, { size: 14, bold: true, col: C.gold })
        })
        if (isDone()) {
          const points = total(results)
          // Without as const, align would widen to string and lose its literal type.
          const style = { size: 24, bold: true, serif: true, align: 'center', col: C.gold } as const
          this.text(counted(points, 'балл|балла|баллов', 'point|points'), W / 2, 352, style)
        }
        this.hints([['Enter', isDone() ? 'Готово' : 'Остановить']], W / 2, HGT - 30, { align: 'center', col: C.cream })
        this.hit(this.left, 0, this.vw, HGT, stop)
      },
      // Only ok is handled here; the back key does nothing in this handler, so the mark has to be
      // played to the end.
      key: (key) => {
        if (key === 'ok') stop()
      },
    })
  },
})

type Rating = typeof rating
declare module '../../shell/ui.ts' {
  interface UI extends Rating {}
}
