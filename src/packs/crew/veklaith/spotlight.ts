// Veklaith hands out tickets, is caught in a selfie, and has counted the exits.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.veklaith = {
  brief: 'selfie',
  jury: 'pose',
  beats: scene({
    desk: `${Kit.BAR}: 0.1 step, 0.45 text, 0.75 text, 1.1 select, 1.4 ticket`,
    selfie: `${Kit.BAR / 2}: 0.05 whoosh, 0.3 shutter, 0.55 deny`,
    pose: `${Kit.BAR / 2}: 0.05 swing, 0.45 star4`,
  }),
}

const { ell, eOut, lerp, placed, poly, rect, seg, shine, sm } = Kit
const { cos, PI, sin } = Math
const TEAL = '#5ad8c8'

/** A tall spear that stands on the point. */
const spear = Kit.thing((g) => {
  const length = 176
  rect(g, '#4a3a48', -3, -length, 6, length)
  rect(g, '#7a6674', -3, -length, 2, length)
  for (const y of [-0.7 * length, -length]) rect(g, '#f0c860', -5, y, 10, 7)
  poly(g, '#a8c0d0', [-7, -length - 1, 7, -length - 1, 0, -length - 34])
  poly(g, '#f0f8ff', [-6, -length - 1, 0, -length - 1, 0, -length - 31])
})

const paintedInformation = Kit.thing((g) => {
  rect(g, '#1c2a54', 34, 170, 152, 52)
  for (let i = 0; i < 4; i++) rect(g, '#26386c', 40 + 36 * i, 177, 31, 40)
})

function information(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 110, 222, 82, 5)
  paintedInformation(g, 0, 0)
  rect(g, '#5aa8d8', 30, 165, 160, 6)
  rect(g, '#b8e4ff', 30, 165, 160, 1)
  rect(g, '#b8a888', 58, 180, 104, 18)
  rect(g, '#fff4dc', 59, 181, 102, 15)
  Kit.lettering(g, 'ИНФОРМАЦИЯ', 110, 192, `bold 11px ${Kit.SERIF}`, '#1c2a54')
}

/** The register of the guests; it is being leafed through. */
function register(g: Kit.Context, x: number, y: number, t: number): void {
  poly(g, '#3a1c24', [x - 23, y + 1, x - 17, y - 11, x + 17, y - 11, x + 23, y + 1])
  for (const side of [-1, 1]) {
    poly(g, side < 0 ? '#fff8e8' : '#ece0c8', [x, y - 1, x, y - 10, x + 16 * side, y - 11, x + 21 * side, y - 1])
    for (let row = 0; row < 3; row++) rect(g, '#8a90a8', x + (side < 0 ? -16 : 4), y - 9 + 3 * row, 12, 1)
  }
  const turn = (t % 0.24) / 0.24
  const free = 20 * cos(PI * turn)
  poly(g, '#ffffff', [x, y - 1, x, y - 10, x + 0.8 * free, y - 11 - 9 * sin(PI * turn), x + free, y - 1 - 9 * sin(PI * turn)])
}

function admission(g: Kit.Context, x: number, y: number, s: number): void {
  placed(g, x, y, -0.2, s, () => {
    rect(g, '#6a2a44', -9, -7, 18, 14)
    rect(g, '#fff4dc', -8, -6, 16, 12)
    rect(g, '#ff6aa8', -8, -6, 4, 12)
    for (const row of [-3, 0, 3]) rect(g, '#a08a78', -2, row, 8, 1)
  })
}

function desk(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const given = eOut(seg(t, 1.1, 1.4))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 96, 0.62, { v: { mood: 'flat' } }, 218)
    information(g)
    for (let i = 0; i < 4; i++) {
      rect(g, '#a89878', 148 - (i % 2), 162 - 3 * i, 22, 3)
      rect(g, '#fff8e8', 148 - (i % 2), 161 - 3 * i, 22, 2)
    }
    register(g, 96, 166, t)
    for (const [i, id] of (['shozhim', 'blipefor', 'klidryfax'] as const).entries()) {
      const going = seg(t, 0.1 + 0.3 * i, 0.5 + 0.3 * i)
      const x = lerp(390, 206 + 36 * i, sm(going))
      Kit.guest(S, Kit.lookOf(id, S.game, false), x, 0.56, { pose: given > 0 ? 'reach' : Kit.arriving(t, going), flip: true })
    }
    if (given > 0) {
      shine(g, lerp(158, 200, given), lerp(152, 128, given), 30, '#fff0c0', 0.6 * given)
      admission(g, lerp(158, 200, given), lerp(152, 128, given) - 12 * sin(PI * given), 1.6)
    }
  })
}

const SELFIE = Kit.poseOf([3, 8, [-112, -140], [20, 44], [-10, -3], [12, 2]], 'takes a selfie with somebody')

function selfie(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const slide = eOut(seg(t, 0, 0.25))
  const flash = t > 0.28 ? 1 - seg(t, 0.28, 0.48) : 0
  const cross = t > 0.46
  Kit.hallShot(
    S,
    () => {
      Kit.waistUp(S, hero, 218, {
        k: 4.2,
        top: 34,
        flip: true,
        pose: cross ? 'guard' : 'stand',
        v: { ...Kit.unarmed({ look: hero }), ...(flash > 0.1 ? { closed: true } : { mood: cross ? 'stern' : 'flat' }) },
      })
      Kit.waistUp(S, 'dashas', lerp(-90, 112, slide), {
        k: 4.2,
        top: 56,
        pose: SELFIE,
        v: { mood: 'smile', mouth: 'open' },
        hands: [-1],
        holds({ x, y }) {
          Kit.phone(g, x, y - 22, 2.4, -0.1)
          shine(g, x, y - 22, 130, '#ffffff', flash)
        },
      })
      Kit.flash(g, '#ffffff', 0.5 * flash)
      if (cross) Kit.anger(g, 262, 44, 2, 1)
    },
    0.45,
  )
}

const PLANTED = Kit.poseOf([-2, 2, [-46, 52], [52, 118], [-8, -2], [8, 2]], 'plants a spear')

/** A piece of the water serpent, along its way to the right, with a fin on some. */
const scales = Kit.prop((g) => {
  ell(g, '#146a64', 0, 1, 12, 11)
  ell(g, '#3cc4aa', 0, -1, 11, 9)
  ell(g, '#a8fff0', 1, -5, 7, 3)
  poly(g, '#1c8478', [-9, -7, -2, -16, 5, -8])
})

const serpentHead = Kit.prop((g) => {
  for (const back of [0, 9]) poly(g, '#1c8478', [-8 + back, -10, -16 + back, -32, 4 + back, -10])
  poly(g, '#3cc4aa', [-14, -12, 10, -13, 38, -2, 40, 4, 14, 6, 30, 12, 8, 15, -12, 12])
  poly(g, '#a8fff0', [-10, -11, 9, -12, 36, -2, 10, -4])
  poly(g, '#0d4a48', [14, 6, 34, 5, 30, 11, 12, 10])
  ell(g, '#f0fff8', 12, -5, 4, 3)
  rect(g, '#0a2a2c', 12, -7, 2, 4)
})

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.45))
  const out = eOut(seg(t, 0.1, 0.5))
  /** Where the serpent is, so far from its head. */
  const at = (way: number): Kit.Point => {
    const angle = 2.5 + 0.95 * way
    return {
      x: 156 + (106 - 4 * way) * cos(angle) * lerp(1.5, 1, out),
      y: lerp(250, 112, out) + 62 * sin(angle) + 16 * way + 4 * sin(2 * T - way),
    }
  }
  const coil = (from: number, to: number): void => {
    for (let i = to; i >= from; i--) {
      const [here, next] = [at(0.13 * i), at(0.13 * (i - 1))]
      scales(S, here.x, here.y, { s: 1.25 - 0.012 * i, rot: Math.atan2(next.y - here.y, next.x - here.x) })
    }
  }
  Kit.poseShot(S, hero, TEAL, {
    x: 156,
    pose: Kit.between('stand', PLANTED, k),
    v: { ...Kit.unarmed({ look: hero }), mood: 'cool', gaze: t > 0.5 ? -1 : 0 },
    behind() {
      shine(g, 156, 110, 150, TEAL, 0.35 * k)
      coil(0, 52)
    },
    holds: ({ x, y }) => spear(S, x, y + 90, 1, 0.04),
    before() {
      const head = at(0)
      serpentHead(S, head.x, head.y, { s: 1.3, rot: 0.12 * sin(2 * T) })
    },
  })
}

Kit.PAINTERS.veklaith = { desk, selfie, pose }
Kit.CUT_LINES.veklaith = {
  desk: 'Три маски. Один билет. Записано.',
  selfie: 'Снимок. Без спроса. Записано.',
  pose: 'Сцена. Два выхода. Записано.',
}
Kit.QUOTES.veklaith = 'Вспышек двадцать. Улыбка одна, случайная. Вычеркнуто.'
