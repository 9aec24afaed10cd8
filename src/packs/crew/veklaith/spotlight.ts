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

const { ell, eOut, lerp, path, placed, poly, rect, rgba, seg, addGlow, sm } = Kit
const { cos, PI, sin } = Math
const TEAL = '#5ad8c8'

/** A spear that stands on the point. */
function spear(g: Kit.Context, x: number, y: number, length: number, rot: number, a = 1): void {
  if (!(a > 0)) return
  placed(g, x, y, rot, 1, () => {
    g.globalAlpha *= a
    rect(g, '#3a2c38', -1.5, -length, 3, length)
    rect(g, '#f0c860', -3, -0.7 * length, 6, 3)
    poly(g, '#c8d8e4', [-4, -length, 4, -length, 0, -length - 16])
    rect(g, '#ffffff', -0.5, -length - 12, 1, 12)
  })
}

const paintedInformation = Kit.thing((g) => {
  rect(g, '#1c2a54', 62, 170, 136, 52)
  for (let i = 0; i < 4; i++) rect(g, '#26386c', 66 + 33 * i, 177, 28, 40)
})

function information(g: Kit.Context): void {
  ell(g, 'rgba(0, 0, 0, 0.4)', 130, 222, 76, 5)
  paintedInformation(g, 0, 0)
  rect(g, '#5aa8d8', 60, 166, 140, 5)
  rect(g, '#fff4dc', 79, 181, 102, 15)
  Kit.lettering(g, 'ИНФОРМАЦИЯ', 130, 192, `bold 11px ${Kit.SERIF}`, '#1c2a54')
}

/** The register of the guests; it is being leafed through. */
function register(g: Kit.Context, x: number, y: number, t: number): void {
  for (const side of [-1, 1]) {
    poly(g, side < 0 ? '#fff8e8' : '#ece0c8', [x, y, x, y - 8, x + 16 * side, y - 9, x + 20 * side, y])
    for (let row = 0; row < 3; row++) rect(g, '#8a90a8', x + (side < 0 ? -15 : 4), y - 8 + 3 * row, 11, 1)
  }
  const free = 20 * cos(PI * ((t / 0.12) % 1))
  poly(g, '#ffffff', [x, y, x, y - 8, x + 0.8 * free, y - 16, x + free, y - 8])
}

const admission = Kit.thing((g) => {
  rect(g, '#fff4dc', -8, -6, 16, 12)
  rect(g, '#ff6aa8', -8, -6, 16, 3)
})

function desk(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const given = eOut(seg(t, 1.1, 1.4))
  Kit.hallShot(S, () => {
    Kit.guest(S, hero, 120, 0.64)
    information(g)
    for (let i = 0; i < 4; i++) rect(g, i % 2 ? '#d8ccb0' : '#fff8e8', 150 + (i % 2), 164 - 2 * i, 20, 2)
    register(g, 106, 166, t)
    for (const [i, id] of ['shozhim', 'blipefor', 'klidryfax'].entries()) {
      const x = lerp(350, 232 + 30 * i, sm(seg(t, 0.2 + 0.35 * i, 0.55 + 0.35 * i)))
      Kit.guest(S, Kit.lookOf(id, S.game, false), x, 0.56)
    }
    if (given > 0) admission(g, lerp(160, 222, given), lerp(158, 150, given), 1, -0.2)
  })
}

function selfie(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const slide = eOut(seg(t, 0, 0.25))
  const cross = seg(t, 0.42, 0.5)
  const x = 196 + 12 * seg(t, 0.45, 0.6)
  Kit.hallShot(
    S,
    () => {
      S.bust(hero, x, 252, 141)
      S.bust('dashas', lerp(-60, 104, slide), 252, 141)
      Kit.phone(g, lerp(-20, 60, slide), 92, 2.2)
      if (t > 0.28) addGlow(g, 60, 90, 90, '#ffffff', 0.9 * (1 - seg(t, 0.28, 0.42)))
      for (let i = 0; cross > 0 && i < 3; i++) {
        const angle = 0.42 * i - 1.1
        const at = (r: number): number[] => [x + r * cos(angle), 150 + r * sin(angle)]
        path(g, rgba('#8ad8ff', cross), 3, [...at(62), ...at(76)])
      }
    },
    0.45,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, TEAL, {
    behind() {
      for (let i = 0; i < 6; i++)
        Kit.arc(g, rgba(TEAL, 0.5 * k), 2, 170, 130, 70 + 6 * i, 70 + 6 * i, 2.4 * T + i, 2.4 * T + i + 0.9)
    },
    before() {
      spear(g, lerp(280, 220, k), 240, 190, -0.12, k)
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
