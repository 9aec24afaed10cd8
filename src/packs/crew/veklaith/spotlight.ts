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

const { ell, eOut, hx, lerp, path, placed, poly, rect, rgba, seg, shine, sm } = Kit
const { cos, PI, sin } = Math
const TEAL = '#5ad8c8'

/** A tall spear that stands on the point. */
function spear(g: Kit.Context, x: number, y: number, length: number, rot: number, a = 1): void {
  if (!(a > 0)) return
  placed(g, x, y, rot, 1, () => {
    g.globalAlpha *= a
    rect(g, '#14101c', -3, -length, 6, length)
    rect(g, '#4a3a48', -2, -length, 4, length)
    rect(g, '#7a6674', -2, -length, 1, length)
    rect(g, '#b07c20', -4, -0.7 * length, 8, 8)
    rect(g, '#f0c860', -4, -0.7 * length, 8, 5)
    rect(g, '#f0c860', -4, -length - 1, 8, 5)
    poly(g, '#3c4c60', [-7, -length, 7, -length, 0, -length - 34])
    poly(g, '#a8c0d0', [-6, -length - 1, 6, -length - 1, 0, -length - 31])
    poly(g, '#f0f8ff', [-6, -length - 1, 0, -length - 1, 0, -length - 31])
  })
}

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
      const x = lerp(390, 218 + 42 * i, sm(going))
      Kit.guest(S, Kit.lookOf(id, S.game, false), x, 0.56, { pose: Kit.arriving(t, going), flip: true })
    }
    if (given > 0) {
      shine(g, lerp(158, 200, given), lerp(152, 128, given), 30, '#fff0c0', 0.6 * given)
      admission(g, lerp(158, 200, given), lerp(152, 128, given) - 12 * sin(PI * given), 1.6)
    }
  })
}

function selfie(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const slide = eOut(seg(t, 0, 0.25))
  const flash = t > 0.28 ? 1 - seg(t, 0.28, 0.48) : 0
  const cross = seg(t, 0.42, 0.5)
  const x = 214 + 12 * eOut(seg(t, 0.45, 0.6))
  Kit.hallShot(
    S,
    () => {
      Kit.closeUp(S, hero, x, 236, 150, { v: flash > 0.1 ? { closed: true } : { mood: cross > 0 ? 'stern' : 'flat' } })
      const friend = lerp(-90, 108, slide)
      Kit.closeUp(S, 'dashas', friend, 236, 150, { v: { mood: 'smile', mouth: 'open' } })
      const phone = lerp(-60, 36, slide)
      Kit.hand(g, phone + 4, 116, 1.1, 1, false, S.look('dashas'))
      Kit.phone(g, phone, 94, 2.2, -0.1)
      shine(g, phone, 88, 130, '#ffffff', flash)
      Kit.flash(g, '#ffffff', 0.5 * flash)
      for (let i = 0; cross > 0 && i < 3; i++) {
        const angle = 0.42 * i - 1.1
        const at = (r: number): number[] => [x + r * cos(angle), 150 + r * sin(angle)]
        path(g, '#0c2840', 6, [...at(57), ...at(59 + 17 * cross)])
        path(g, '#8ad8ff', 3, [...at(58), ...at(58 + 17 * cross)])
      }
    },
    0.45,
  )
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.35))
  Kit.poseShot(S, hero, TEAL, {
    v: { mood: 'cool' },
    behind() {
      for (let i = 0; i < 8; i++) {
        const r = 84 + 9 * i
        const from = 2.4 * T * (1 - 0.06 * i) + 2.1 * i
        Kit.arc(g, rgba(i % 2 ? '#c8fff4' : TEAL, (0.35 + 0.4 * hx(i, 1, 5)) * k), 2, 150, 126, r, 0.8 * r, from, from + 0.9)
      }
    },
    before() {
      const x = lerp(330, 246, k)
      spear(g, x, 250, 188, 0.03, k)
      Kit.grip(g, x + 4, 122, hero)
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
