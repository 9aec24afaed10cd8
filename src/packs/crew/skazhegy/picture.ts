// Skazhegy's picture: the field of swords under a red moon.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, line, hx } = K
const { sin, cos } = Math

const MOONLIGHT = '#ff4a32'
const ASH = '#ffd8c8'

/** A sword planted at the point; it has a tassel where that has a `sway`. */
function graveSword(g: K.Context, x: number, y: number, h: number, tilt: number, sway?: number): void {
  K.turned(g, x, y, tilt, () => {
    rect(g, '#4a4650', -1, -h, 3, h)
    rect(g, '#8a8690', -1, -h, 1, h)
    rect(g, '#1a1418', -5, -h - 2, 11, 2)
    rect(g, '#2a2026', -1, -h - 10, 3, 8)
    rect(g, '#c8a050', -1, -h - 11, 3, 1)
    if (sway !== undefined) poly(g, '#c8302a', [0, -h - 6, 2, -h - 6, 3 + sway, 6 - h, sway - 1, 6 - h])
  })
}

function redNight(g: K.Context): void {
  K.wash(g, '#0a0206', '#3a0a10', 0.5, '#6a1414')
  K.starDust(g, { n: 30, col: ASH, h: 80, light: [0.2, 0.6], keys: [4, 5, 6, 71] })
  K.halo(g, 230, 58, 60, MOONLIGHT, 0.5)
  disc(g, '#c8322a', 230, 58, 26)
  disc(g, '#e04a36', 225, 53, 20)
}

function field(g: K.Context): void {
  K.hills(g, '#2a0a0e', 170, [0, 130, 50, 116, 110, 126, 170, 110, 240, 124, 320, 112])
  K.hills(g, '#14060a', 240, [0, 160, 80, 150, 160, 158, 240, 148, 320, 156])
  for (let i = 0; i < 16; i++) {
    const [x, y] = [10 + 20 * i + 8 * hx(i, 1, 72), 158 + 30 * hx(i, 2, 72)]
    graveSword(g, x, y, 18 + 20 * hx(i, 3, 72), 0.5 * (hx(i, 4, 72) - 0.5), i % 4 === 1 ? 0 : undefined)
  }
}

function gravestone(g: K.Context): void {
  poly(g, '#3a3036', [140, 162, 140, 138, 155, 128, 170, 138, 170, 162])
  rect(g, '#2a2228', 146, 144, 18, 2)
  rect(g, '#2a2228', 146, 150, 14, 2)
  for (const [x, col] of [
    [132, '#c8202e'],
    [178, '#d8303a'],
    [186, '#c8202e'],
  ] as const) {
    rect(g, '#2a4a2a', x, 154, 1, 8)
    for (let k = 0; k < 5; k++) line(g, col, 1, x, 154, x + 4 * cos(1.25 * k), 152 + 3 * sin(1.25 * k))
  }
}

K.addScene('skazhegy', {
  title: 'Кладбище мечей',
  aura: 'swords',
  frags: [
    ['Ежегодная ноша', 'Он думает, что приходит раз в год. Тропа вытоптана так, будто каждую ночь.'],
    ['Чужой последний миг', 'Тронув рукоять, он проживает смерть хозяина. Чтобы тот был там не один.'],
    ['Старые трещины', 'Вот куда уходит его память: своё он выбрасывает, чтобы поместились они.'],
    ['Ночь красной луны', 'В такую ночь они кричат все разом. Он привязывает себя шнуром к камню.'],
    ['Слово шёпотом', 'И до утра шепчет каждому: «Передам». Двести вдов уже открыли ему дверь.'],
    ['Пустая лунка', 'Для его меча у камня оставлено место. Там выросли лилии, он их не трогает.'],
  ],

  paint(g, _X, live) {
    redNight(g)
    field(g)
    gravestone(g)
    if (!live) graveSword(g, 200, 196, 50, 0.12, 0)
    ell(g, '#0a0204', 160, 214, 110, 8)
  },

  decor(g, t) {
    K.halo(g, 230, 58, 54 + 3 * sin(1.5 * t), MOONLIGHT, 0.2)
    for (let i = 0; i < 18; i++) {
      const fallen = (0.08 * t + hx(i, 7, 72)) % 1
      K.chip(g, i % 3 ? '#ff7a5a' : ASH, 1, K.wrap(340 * hx(i, 8, 72) - 90 * fallen, 340) - 10, 240 * fallen, 2, 1)
    }
  },

  life(g, t) {
    graveSword(g, 200, 196, 50, 0.12, 2 * sin(2 * t))
    K.lighter(g, () => {
      for (let n = 0; n < 4; n++)
        line(g, K.rgba('#ff4a2a', 0.5 + 0.5 * sin(3 * t + n)), 1, 202 + 1.4 * n, 186 - 11 * n, 204 + 1.4 * n, 180 - 11 * n)
      K.glow(g, 204, 170, 14, '#ff3a2a', 0.3 + 0.2 * sin(3 * t))
    })
  },
})
