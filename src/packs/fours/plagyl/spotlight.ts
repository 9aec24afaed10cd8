// Plagyl juggles fire for two viewers, one of whom has brought a bucket, and asks ten thousand which of them is the eighth.
import { fmt } from '../../../core/format.ts'
import { scene } from '../../../draws/film/beats.ts'
import * as Kit from '../../../draws/spotlight/kit.ts'

Kit.CUTS.plagyl = {
  brief: 'stream',
  jury: 'pose',
  beats: scene({
    juggle: `${Kit.BAR}: 0.1 whoosh, 0.5 whoosh, 0.9 clap, 1.2 chest`,
    stream: `${Kit.BAR / 2}: 0.05 beep, 0.3 msg_in, 0.5 msg_in`,
    pose: `${Kit.BAR / 2}: 0.05 break, 0.25 sparkle, 0.5 star4`,
  }),
}

const { ell, eOut, lerp, poly, rect, rgba, seg } = Kit
const { abs, cos, floor, min, PI, sin } = Math
const HOT = '#ff6a2a'

const bowl = Kit.prop((g, { coins }: { coins: number }) => {
  for (let i = 0; i < coins; i++) ell(g, '#ffd060', -8 + 8 * (i % 3), -4 - 4 * floor(i / 3), 4, 3)
  poly(g, '#a83c20', [-18, -4, 18, -4, 12, 8, -12, 8])
  rect(g, '#e8b848', -18, -4, 36, 2)
})

/** One hand catches while the other one throws. */
const TOSSES = [
  Kit.poseOf([0, 0, [-24, -140], [34, 104], [0, 0], [0, 0]], 'tosses left'),
  Kit.poseOf([0, 0, [-34, -104], [24, 140], [0, 0], [0, 0]], 'tosses right'),
]

function juggle(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const glad = t > 0.8 ? 3 : 0
  Kit.hallShot(S, () => {
    Kit.guest(S, 'greglair', 250, 0.56, { hop: glad * abs(sin(10 * T)) })
    Kit.guest(S, 'quadyk', 296, 0.56, { hop: glad * abs(sin(10 * T)) })
    Kit.guest(S, Kit.lookWithout(hero, 'firehoop'), 130, 0.62, { pose: TOSSES[floor(2.8 * T) % 2] })
    for (let i = 0; i < 3; i++) {
      const turn = 2 * PI * (1.4 * T + i / 3)
      Kit.fireball(g, T + i, 130 + 30 * cos(turn), 90 - 50 * abs(sin(turn / 2)), 5)
    }
    bowl(S, 70, 196, { coins: min(6, floor(7 * seg(t, 0.6, 1.5))) })
    for (let i = 0; i < 3; i++) {
      const k = seg(t, 0.6 + 0.3 * i, 0.9 + 0.3 * i)
      if (k > 0 && k < 1) Kit.coin(g, lerp(260 - 20 * i, 70, k), lerp(150, 192, k) - 60 * sin(PI * k), 4, 14 * t)
    }
  })
}

const CHAT = [
  ['ого!!', '#ffd060'],
  ['огонь!', '#ff9a4a'],
  ['♥♥♥', '#ff8ac0'],
  ['Малышка Плагил!', '#a8dcff'],
  ['ещё!', '#7ae89a'],
] as const

function stream(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const viewers = floor(1200 + 8800 * seg(t, 0, 0.9))
  Kit.stageFloor(g, 0.55)
  Kit.beam(g, Kit.CX, '#ff8a3a', 1, 50)
  S.bust(hero, 90, 246, 115)
  rect(g, '#140c1c', 10, 24, 120, 22)
  ell(g, '#ff3040', 22, 35, 4, 4)
  Kit.lettering(g, `LIVE · ${fmt(viewers)}`, 32, 39, `bold 12px ${Kit.FONT}`, '#ffffff', 'left')
  rect(g, '#140c1c', 214, 40, 100, 120)
  for (const [i, [text, col]] of CHAT.entries()) {
    const shown = rgba(col, seg(t, 0.1 + 0.12 * i, 0.2 + 0.12 * i))
    Kit.lettering(g, text, 222, 60 + 20 * i, `bold 10px ${Kit.FONT}`, shown, 'left')
  }
  for (let i = 0; i < 3; i++) {
    const k = (0.8 * T + i / 3) % 1
    Kit.heartAt(g, 290 - 10 * i, 170 - 40 * k, 8, seg(t, 0.3, 0.5) * (1 - k))
  }
  Kit.vignette(g, 0.4)
}

const BURSTS = [
  [230, 50, '#ffd060'],
  [70, 60, '#ff9a3a'],
  [280, 100, '#ff8ac0'],
] as const

function pose(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  Kit.poseShot(S, hero, HOT, {
    behind() {
      Kit.lighter(g, () => {
        for (const [f, [x, y, col]] of BURSTS.entries()) {
          const k = seg(t, 0.05 + 0.25 * f, 0.6 + 0.25 * f)
          for (let i = 0; k > 0 && k < 1 && i < 14; i++) {
            const [angle, r] = [(2 * PI * i) / 14, 40 * eOut(k)]
            rect(g, rgba(col, 1 - k), x + r * cos(angle), y + r * sin(angle) + 10 * k * k, 2, 2)
          }
        }
      })
    },
  })
}

Kit.PAINTERS.plagyl = { juggle, stream, pose }
Kit.CUT_LINES.plagyl = {
  juggle: 'Зрителей две! Одна с ведром!',
  stream: 'Десять тысяч! Восьмой, ты который?',
  pose: 'Это не пожар, это анонс!',
}
Kit.QUOTES.plagyl = 'Огонь погас, а вы не ушли! Шесть, семь... восемь!'
