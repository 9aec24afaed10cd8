// Dashas takes a picture with every heroine, and one that the conductor will deny.
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.dashas = {
  brief: 'hidreskan',
  jury: 'pose',
  beats: scene({
    selfie: `${Kit.BAR}: 0.1 step, 0.45 shutter, 0.9 shutter, 1.35 shutter`,
    hidreskan: `${Kit.BAR / 2}: 0.05 sparkle, 0.4 cheer`,
    pose: `${Kit.BAR / 2}: 0.05 tech, 0.45 star4`,
  }),
}

const { eOut, lerp, placed, poly, rect, seg, addGlow } = Kit
const { cos, floor, min, PI, sin } = Math
const ICE = '#7ab4ec'
const MODELS = ['shozhim', 'klidryfax', 'blipefor'] as const
/** Seconds between two pictures. */
const TAKE = 0.45

/** A picture of a heroine. */
function print(S: Kit.CineStage, i: number, x: number, y: number, s: number, rot: number): void {
  const { g } = S
  placed(g, x, y, rot, s, () => {
    rect(g, '#fffaf0', -16, -15, 32, 30)
    Kit.clip(g, -13, -12, 26, 24, () => {
      rect(g, '#2a4a8c', -13, -12, 26, 12)
      rect(g, '#5a4a9c', -13, 0, 26, 12)
      S.bust(Kit.lookOf(MODELS[i], S.game, true), 0, 12, 24)
    })
  })
}

/** An arm held out to the side and up. */
const SELFIE = Kit.poseOf([0, 0, [-112, -140], [0, 0], [0, 0], [0, 0]], 'takes a selfie')

function selfie(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const take = min(2, floor(t / TAKE) - 1)
  Kit.hallShot(S, () => {
    if (take >= 0) Kit.guest(S, Kit.lookOf(MODELS[take], S.game, true), 196, 0.6)
    const phone = { x: 112, y: 104 }
    Kit.guest(S, hero, 140, 0.6, {
      pose: SELFIE,
      hands: [-1],
      holds(hand) {
        Object.assign(phone, hand)
        Kit.phone(g, hand.x, hand.y - 10, 1.4)
      },
    })
    const since = t % TAKE
    if (t >= TAKE) addGlow(g, phone.x, phone.y - 10, 60, '#ffffff', 0.8 * (1 - since / 0.135))
    for (let i = 0; i <= take; i++) {
      const k = eOut(seg(t, 0.5 + TAKE * i, 0.75 + TAKE * i))
      const [x, y] = [lerp(phone.x, 252 + 8 * i, k), lerp(phone.y, 64 + 26 * i, k)]
      if (k > 0) print(S, i, x, y, lerp(0.4, 1, k), (i - 1) * 0.15 * k)
    }
  })
}

/** The conductor as a cat: a headband with ears, and a collar. */
function catCostume(g: Kit.Context): void {
  for (const side of [-1, 1]) {
    poly(g, '#5a1430', [160 + 18 * side, 104, 160 + 36 * side, 104, 160 + 30 * side, 80])
    poly(g, '#ff8ab0', [160 + 22 * side, 104, 160 + 33 * side, 104, 160 + 29 * side, 88])
  }
  rect(g, '#5a1430', 126, 104, 68, 5)
  rect(g, '#ff3a8a', 130, 196, 60, 4)
}

function conductor(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const pop = eOut(seg(t, 0, 0.3))
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, Kit.CX, '#ff8ab8', 1, 56)
  if (pop > 0) S.bust('hidreskan', 160, 214, 128, { s: pop })
  if (pop > 0.9) catCostume(g)
  Kit.diamondBurst(g, 160, 120, seg(t, 0, 0.5), '#ff8ac8', 16, 61)
  Kit.guest(S, hero, 70, 0.6)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.4))
  Kit.poseShot(S, hero, ICE, {
    behind() {
      for (let i = 0; i < 8; i++) {
        const angle = (PI * i) / 4 + T
        Kit.lozenge(g, '#c8ecff', 130 + 110 * k * cos(angle), 120 + 70 * k * sin(angle), 3, 6)
      }
    },
    before() {
      Kit.phone(g, 220, lerp(250, 190, k), 2)
    },
  })
}

Kit.PAINTERS.dashas = { selfie, hidreskan: conductor, pose }
Kit.CUT_LINES.dashas = {
  selfie: 'Дубль раз, два, три! Кто моргнул?',
  hidreskan: 'Версия сорок шесть: он кот!',
  pose: 'Стой! Последний дубль!',
}
Kit.QUOTES.dashas = 'В версии сорок семь этот приз мой. Вот фото, оно не врёт.'
