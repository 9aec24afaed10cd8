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

const { ell, eOut, lerp, path, placed, poly, rect, rgba, seg, shine } = Kit
const { cos, floor, min, PI, sin } = Math
const ICE = '#7ab4ec'
const MODELS = ['shozhim', 'klidryfax', 'blipefor'] as const
/** Seconds between two pictures. */
const TAKE = 0.45

/** A picture of her with the heroine; in the last of them one has blinked. */
function print(S: Kit.CineStage, hero: Kit.Look, i: number, x: number, y: number, s: number, rot: number): void {
  const { g } = S
  placed(g, x, y, rot, s, () => {
    rect(g, 'rgba(0, 0, 0, 0.4)', -25, -20, 52, 46)
    rect(g, '#fffaf0', -26, -22, 52, 46)
    Kit.clip(g, -23, -19, 46, 34, () => {
      rect(g, '#2a4a8c', -23, -19, 46, 17)
      rect(g, '#5a4a9c', -23, -2, 46, 17)
      const model = Kit.lookOf(MODELS[i], S.game, true)
      S.bust(model, 9, 17, 32, { v: i === 2 ? { closed: true, mouth: 'open' } : undefined })
      S.bust(hero, -10, 19, 32, { v: { mood: 'smile' } })
    })
    // The evidence is marked.
    if (i === 2) Kit.arc(g, '#ff3a4a', 1.6, 9, 5, 11, 6.5)
  })
}

/** An arm held out to the side, as far as it goes. */
const SELFIE = Kit.poseOf([3, 4, [-112, -140], [20, 44], [-10, -3], [12, 2]], 'takes a selfie')

function selfie(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  const take = min(2, floor(t / TAKE) - 1)
  Kit.hallShot(S, () => {
    if (take >= 0) {
      const since = t - TAKE * (take + 1)
      Kit.guest(S, Kit.lookOf(MODELS[take], S.game, true), 172, 0.6, {
        hop: 10 * sin(PI * seg(since, 0, 0.2)),
        pose: (['cheer', 'proud', 'lift'] as const)[take],
      })
    }
    let phone = { x: 0, y: 0 }
    Kit.guest(S, hero, 118, 0.62, {
      pose: SELFIE,
      v: { mood: 'smile', mouth: take >= 0 ? 'open' : undefined },
      hands: [-1],
      holds(hand) {
        phone = { x: hand.x, y: hand.y - 12 }
        Kit.phone(g, phone.x, phone.y, 1.4, -0.12)
      },
    })
    for (let i = 0; i < 3; i++) {
      const at = TAKE * (i + 1)
      const flash = t >= at ? 1 - seg(t, at, at + 0.2) : 0
      shine(g, phone.x, phone.y, 90, '#ffffff', flash)
      Kit.flash(g, '#ffffff', 0.25 * flash)
      const k = eOut(seg(t, at + 0.05, at + 0.3))
      // Over their heads.
      const y = lerp(56, 52 + 50 * i, k) - 48 * sin(PI * k)
      if (k > 0) print(S, hero, i, lerp(69, 262 + 9 * (i - 1), k), y, lerp(0.4, 1, k), (i - 1) * 0.15 * k)
    }
  })
}

/** What makes the conductor a cat: ears on his hat, whiskers, and a collar with a bell. The point is under his chin. */
const catCostume = Kit.thing((g) => {
  for (const side of [-1, 1]) {
    poly(g, '#140810', [8 * side, -112, 42 * side, -108, 38 * side, -150])
    poly(g, '#3a2030', [11 * side, -112, 39 * side, -110, 36 * side, -145])
    poly(g, '#ff8ab0', [18 * side, -113, 35 * side, -112, 34 * side, -134])
    for (const row of [-1, 0, 1]) {
      const whisker = [24 * side, -30 + 4 * row, 62 * side, -32 + 12 * row]
      path(g, '#ffffff', 3, whisker)
      path(g, '#2a1828', 1.4, whisker)
    }
  }
  rect(g, '#8a1040', -32, -13, 64, 7)
  rect(g, '#ff3a8a', -32, -13, 64, 5)
  ell(g, '#8a6010', 0, -5, 7, 7)
  ell(g, '#ffd060', 0, -6, 6, 6)
  rect(g, '#5a3a08', -1, -6, 2, 5)
})

function conductor(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const pop = eOut(seg(t, 0, 0.3))
  Kit.stageFloor(g, T, 0.55)
  Kit.beam(g, 184, '#ff8ab8', 1, 70)
  Kit.guest(S, hero, 62, 0.62, { pose: 'cheer', v: { mood: 'smile', mouth: 'open' }, hop: 8 * Math.abs(sin(9 * t)) })
  Kit.vgrad(
    g,
    203,
    Kit.LH,
    [
      [0, '#8a3a70'],
      [1, '#3a1440'],
    ],
    126,
    116,
  )
  rect(g, '#ffd060', 122, 201, 124, 3)
  placed(g, 184, 202, 0, pop, () => {
    S.bust('hidreskan', 0, 0, 132)
    if (pop > 0.9) catCostume(g, 0, 0)
  })
  Kit.sparks(g, 184, 120, seg(t, 0.02, 0.6), '#ff8ac8', 20, 61)
  Kit.audience(g, T, 218)
  Kit.vignette(g, 0.4)
}

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const k = eOut(seg(t, 0, 0.4))
  Kit.poseShot(S, hero, ICE, {
    v: { mood: 'smile' },
    behind() {
      for (let i = 0; i < 8; i++) {
        const angle = (PI * i) / 4 + T
        const [x, y] = [130 + 118 * k * cos(angle), 118 + 74 * k * sin(angle)]
        Kit.diamond(g, '#4a88c8', x, y, 6, 12)
        Kit.diamond(g, '#c8ecff', x - 0.5, y - 0.5, 4.5, 10)
        poly(g, rgba('#ffffff', 0.8), [x, y - 9, x - 4, y, x, y])
      }
    },
    before() {
      const y = lerp(250, 92, k)
      Kit.hand(g, 250, y + 22, 1.1, 1, true, hero)
      Kit.phone(g, 249, y, 2.4, 0.08)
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
