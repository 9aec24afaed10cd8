// The mark for an explosion: three needles that swing over their scales until they are stopped.
import { type Context, context2d, memoryCanvas } from '../../art/canvas.ts'
import { inTurn, paintSoon } from '../../art/first-sight.ts'
import { Gfx } from '../../art/gfx.ts'
import { POSES } from '../../art/people/figure/pose.ts'
import { posedFigure } from '../../art/people/figure/posed.ts'
import { lookOf, lookWithout } from '../../art/people/look-of.ts'
import { pixelArt } from '../../art/pixel-art.ts'
import { ell, glow, hgrad, rect } from '../../art/shapes.ts'
import { Cache } from '../../core/cache.ts'
import { extend } from '../../core/extend.ts'
import { t } from '../../core/language.ts'
import { hash } from '../../core/math.ts'
import { counted } from '../../core/plural.ts'
import { C, HGT, W } from '../../shell/constants.ts'
import { UI } from '../../shell/ui.ts'
import { drawCastle, drawGrass, drawHills, drawSky } from './header.ts'

/** How fast each needle swings, in radians a second. */
const SPEEDS = [2.1, 2.9, 3.7]
/** What is judged. */
const scales = (): string[] => [t('Звук', 'Sound'), t('Отдача', 'Recoil'), t('Облако', 'Cloud')]
const BULLSEYE = 34
/** Distances from the centre count from 0 to 1, the end of the scale. */
const BULLSEYE_REACH = 0.06
const BEST = 100

interface Stopped {
  /** Where on the scale, from 0 to 1. */
  at: number
  score: number
}

/** The score for a needle stopped there. */
function scoreAt(at: number): number {
  const off = 2 * Math.abs(at - 0.5)
  return off < BULLSEYE_REACH ? BULLSEYE : Math.max(0, Math.round(33 * (1 - off)))
}

const total = (results: readonly Stopped[]): number => results.reduce((sum, { score }) => sum + score, 0)

function drawBlaze(ui: UI, c: Context): void {
  const blaze = c.createRadialGradient(W / 2, 120, 20, W / 2, 120, 420)
  blaze.addColorStop(0, '#ffd890')
  blaze.addColorStop(0.35, '#c85a2a')
  blaze.addColorStop(1, '#1a0a0a')
  c.fillStyle = blaze
  c.fillRect(ui.left, 0, ui.vw, HGT)
}

const PICTURE = { x: W / 2 - 222, y: 82, w: 444, h: 152 }

/** The hill, and what has just gone off on it. */
const blast = new Cache<HTMLCanvasElement>(1)

const CLOUD = { x: 240, w: 190, h: 140 }

/** Rolling smoke with fire in it: its stem, its cap, and the ring that runs over the grass. */
const mushroom = (): HTMLCanvasElement =>
  pixelArt(
    'exchange blast',
    CLOUD.w,
    CLOUD.h,
    (p) => {
      const middle = CLOUD.w / 2
      /** Puffs around an ellipse, each lit from within the cloud. */
      const puffs = (count: number, y: number, rx: number, ry: number, r: number, salt: number): void => {
        const around = Array.from({ length: count }, (_, i) => {
          const turn = (6.283 * (i + 0.4 * hash(i, salt))) / count
          return [middle + rx * Math.cos(turn), y + ry * Math.sin(turn), r * (0.85 + 0.3 * hash(i, salt, 2))] as const
        }).sort((one, other) => one[1] - other[1])
        for (const [x, at, size] of around) p.ell('#3e2430', x, at, size + 1.5, size + 1.5)
        for (const [x, at, size] of around) {
          const [dx, dy] = [0.1 * (middle - x), 0.25 * size]
          p.ell('#7c3430', x, at, size, 0.95 * size)
          p.ell('#c8502c', x + dx, at + 0.5 * dy, 0.8 * size, 0.74 * size)
          p.ell('#f28c34', x + 1.5 * dx, at + dy, 0.58 * size, 0.5 * size)
          p.ell('#ffd468', x + 2 * dx, at + 1.4 * dy, 0.32 * size, 0.24 * size)
        }
      }
      puffs(15, 126, 74, 5, 8, 1)
      for (const [tone, half] of [
        ['#3e2430', 19],
        ['#c8502c', 17],
        ['#f28c34', 12],
        ['#ffd468', 7],
        ['#fff4c0', 3],
      ] as const) {
        const wide = (share: number): number[] => [share * half, 0.62 * half]
        const [foot, neck] = wide(1.35)
        p.poly(tone, [
          middle - foot!,
          130,
          middle - neck!,
          96,
          middle - neck!,
          60,
          middle + neck!,
          60,
          middle + neck!,
          96,
          middle + foot!,
          130,
        ])
      }
      puffs(9, 78, 22, 3, 7, 3)
      puffs(13, 44, 54, 17, 20, 5)
      puffs(8, 36, 28, 12, 19, 7)
    },
    false,
  )

function paintBlast(): HTMLCanvasElement {
  const { w, h } = PICTURE
  const canvas = memoryCanvas(w, h)
  const c = context2d(canvas)
  drawSky(c, 0, 0, w, h)
  drawHills(c, 0, 0, w, h)
  drawCastle(c, 384, h - 32)
  drawGrass(c, w, h - 34, h)
  const { x } = CLOUD
  glow(c, x, 52, 190, '#ff9a40', 0.8)
  c.drawImage(mushroom(), x - CLOUD.w / 2, h - 12 - CLOUD.h)
  for (let i = 0; i < 40; i++) {
    const [turn, far] = [6.283 * hash(i, 1), 60 + 90 * hash(i, 2)]
    rect(
      c,
      i % 2 ? '#ffe08a' : '#5a3a2a',
      Math.round(x + 1.5 * far * Math.cos(turn)),
      Math.round(54 + 0.6 * far * Math.sin(turn)),
      2,
      2,
    )
  }
  return canvas
}

/** Who has done it sits where her strength has left her, and who judges it stands by. */
const WITNESSES = [['grorax', 66, 'sit'], ['grobrax', 122, 'proud']] as const // biome-ignore format: a row

function drawPicture(ui: UI, c: Context): void {
  const { x, y, w, h } = PICTURE
  inTurn(PICTURE, 'blast', () => c.drawImage(blast.get('', paintBlast), x, y), true)
  for (const [id, at, pose] of WITNESSES) {
    const look = lookWithout(lookOf(id, ui.game ?? undefined), 'mstaff')
    if (!paintSoon(() => posedFigure(look, 1, POSES[pose]))) continue
    ell(c, 'rgba(20, 30, 10, 0.4)', x + at, y + h - 7, pose === 'sit' ? 26 : 20, 5)
    Gfx.drawFigure(c, look, x + at, y + h - 8, 1, { pose: POSES[pose] })
  }
  ui.frameLine(x, y, w, h, C.brass)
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
  if (needle === undefined) return
  const at = Math.round(x + 2 + 296 * needle)
  rect(c, '#000', at - 2, y - 4, 5, 30)
  rect(c, '#fff', at - 1, y - 3, 3, 28)
}

const rating = extend(UI, {
  openUi_ksrate(): void {
    const results: Stopped[] = []
    let start = this.t

    const isDone = (): boolean => results.length === SPEEDS.length
    const needle = (): number => {
      const i = results.length
      return 0.5 + 0.5 * Math.sin((this.t - start) * SPEEDS[i] + 1.3 * i)
    }
    const stop = (): void => {
      if (isDone()) {
        this.drop(screen)
        this.finishPending(total(results))
        return
      }
      const at = needle()
      const score = scoreAt(at)
      this.sfx(score === BULLSEYE ? 'crit' : 'select')
      results.push({ at, score: Math.min(score, BEST - total(results)) })
      start = this.t
    }

    const screen = this.push({
      name: 'blast rating',
      full: true,
      draw: (c) => {
        drawBlaze(this, c)
        this.win(W / 2 - 230, 70, 460, 346, { title: 'Оценка взрыва' })
        drawPicture(this, c)
        scales().forEach((name, i) => {
          const y = 252 + 38 * i
          const current = i === results.length
          this.text(name, W / 2 - 160, y + 4, { size: 14, bold: true, align: 'right', col: current ? C.gold : C.cream })
          drawScale(c, y, results[i]?.at ?? (current ? needle() : undefined))
          if (results[i]) this.text(String(results[i].score), W / 2 + 170, y + 3, { size: 14, bold: true, col: C.gold })
        })
        if (isDone()) {
          const points = total(results)
          const style = { size: 24, bold: true, serif: true, align: 'center', col: C.gold } as const
          this.text(counted(points, 'балл|балла|баллов', 'point|points'), W / 2, 373, style)
        } else {
          const tip = 'Остановите шкалу ближе к центру. Enter, чтобы оценить.'
          this.text(tip, W / 2, 380, { size: 11, align: 'center', col: C.sub })
        }
        this.hints([['Enter', isDone() ? 'Готово' : 'Остановить']], W / 2, HGT - 30, { align: 'center', col: C.cream })
        this.hit(this.left, 0, this.vw, HGT, stop)
      },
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
