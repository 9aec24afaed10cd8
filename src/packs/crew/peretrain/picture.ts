// Peretrain's picture: the station's storage zone.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, poly, hx } = K
const { sin, floor, PI } = Math

const STEEL = '#2a2e3a'
const CASING = '#3a3e4a'
const BAND = '#8a7a4e'
const ALARM = '#ff2a1a'
const GAUZE = '#f4f0e8'
const LIGHTS = ['#ff4a4a', '#ffd070', '#4aff8a']
const JARS = [
  [164, '#b07aff'],
  [176, '#7af0c8'],
  [186, '#ffb050'],
] as const
const CRATES = [
  [2, 40, 50, 46, '#3a3e4c'],
  [6, 86, 44, 40, '#4a4a58'],
  [54, 70, 36, 34, '#3e4250'],
  [52, 104, 40, 50, '#4a4a58'],
  [228, 40, 46, 50, '#3a3e4c'],
  [270, 30, 48, 60, '#4a4a58'],
  [232, 90, 40, 64, '#3e4250'],
  [274, 92, 46, 62, '#4a4a58'],
] as const

function store(g: K.Context): void {
  K.wash(g, '#0e1018', '#1c2030', 0.6, '#0a0c14')
  rect(g, '#20242e', 0, 0, 320, 22)
  for (let x = 0; x < 320; x += 40) K.ledge(g, CASING, '#5a5e6a', x, 6, 34, 5)
  K.ledge(g, '#4a4e5a', '#6a6e7a', 0, 22, 320, 3)
  for (const [x, y, w, h, col] of CRATES) K.crate(g, x, y, w, h, col, BAND)
  rect(g, '#16182a', 92, 60, 136, 94)
  K.panelWall(g, 92, 62, 136, 90, '#1c2032', 17)
  rect(g, '#5a2020', 92, 60, 136, 2)
  K.perspFloor(g, 154, '#2a2e3e', '#0e1018', BAND, 0.25)
  for (let x = 0; x < 320; x += 24) poly(g, K.rgba('#e8c040', 0.35), [x, 154, x + 10, 154, x + 4, 160, x - 6, 160])
}

function alarmLamp(g: K.Context): void {
  rect(g, STEEL, 128, 25, 64, 3)
  rect(g, CASING, 138, 28, 12, 10)
  ell(g, '#5a1010', 144, 42, 8, 6)
  ell(g, '#ff3a2a', 144, 41, 6, 4.5)
  ell(g, '#ffb0a0', 142, 39, 2, 1.5)
  K.halo(g, 144, 44, 26, ALARM, 0.5)
}

function jars(g: K.Context): void {
  K.ledge(g, STEEL, '#4a4e5a', 160, 50, 34, 3)
  for (const [x, col] of JARS) {
    rect(g, K.rgba('#a8d8ff', 0.25), x - 3, 30, 8, 20)
    ell(g, col, x + 1, 40, 2.5, 3)
    rect(g, '#6a6e7a', x - 4, 29, 10, 2)
    K.halo(g, x + 1, 40, 8, col, 0.5)
  }
}

function firstAid(g: K.Context): void {
  rect(g, '#f0f0f2', 98, 92, 24, 18)
  rect(g, '#d0d0d8', 98, 107, 24, 3)
  rect(g, '#2a8a4a', 108, 95, 4, 12)
  rect(g, '#2a8a4a', 104, 99, 12, 4)
  rect(g, '#5a5a64', 106, 89, 8, 3)
}

function securityDesk(g: K.Context): void {
  rect(g, STEEL, 194, 92, 30, 28)
  K.monitor(g, 196, 94, 12, 10, '#1a5a3a')
  K.monitor(g, 210, 94, 12, 10, '#5a1a1a')
  rect(g, CASING, 196, 108, 26, 10)
  for (let i = 0; i < 5; i++) rect(g, LIGHTS[i % 3], 198 + 5 * i, 112, 2, 2)
}

function bandages(g: K.Context): void {
  K.crate(g, 96, 160, 30, 20, '#3a3e4c', BAND)
  rect(g, GAUZE, 100, 154, 10, 6)
  ell(g, '#e8e4dc', 105, 157, 5, 3)
  ell(g, '#c8c4bc', 105, 157, 2, 1.5)
  K.curve(g, GAUZE, 2, [110, 158, 118, 150, 124, 160])
}

function videoCall(g: K.Context, { S }: K.SceneKit): void {
  rect(g, STEEL, 200, 154, 16, 26)
  rect(g, '#1a1c26', 206, 178, 4, 4)
  K.monitor(g, 194, 140, 28, 22, '#16304a', '#4a4e5a')
  K.clipRect(g, 196, 142, 24, 18, () => S.bust('fogor', 208, 160, 20))
  rect(g, K.rgba('#80c8ff', 0.18), 196, 142, 24, 18)
}

K.addScene('peretrain', {
  title: 'Складская зона',
  aura: 'elec',
  frags: [
    ['Бинты', 'Бинтуется он сам, одной рукой. Узел всегда выходит бантиком.'],
    ['Аптечка', 'Бантик ему показали в пять лет. Мама уходила на смену и торопилась.'],
    ['Тревожная лампа', 'Потом замигала эта лампа. Мама сказала: «Жди, я быстро».'],
    ['Банки с образцами', 'Он ждал под этой полкой двое суток. Банки светились, было не страшно.'],
    ['Пульт охраны', 'Три слова. Длиннее он с тех пор не обещает, зато возвращается.'],
    ['Видеозвонок', 'Теперь после тревоги ждут его. Он звонит первым: «Я быстро».'],
  ],

  paint(g, X) {
    store(g)
    alarmLamp(g)
    jars(g)
    firstAid(g)
    securityDesk(g)
    bandages(g)
    videoCall(g, X)
  },

  decor(g, t) {
    const alarm = 0.5 + 0.5 * sin(6 * t)
    K.halo(g, 144, 44, 22 + 10 * alarm, ALARM, 0.3 + 0.3 * alarm)
    const f = floor(10 * t)
    for (let i = 0; i < 6; i++) {
      if (hx(i, f, 3) > 0.7) rect(g, K.rgba('#c8f0ff', 0.6), 196 + floor(24 * hx(i, 2, f)), 142 + floor(18 * hx(i, 3, f)), 2, 1)
    }
    K.sparks(g, t, 228, 64, 6, 7, '#ffd070', 14)
    rect(g, K.white(0.12), 196, 142 + floor((24 * t) % 18), 24, 1)
  },

  life(g, t) {
    K.lighter(g, () => {
      for (const side of [0, PI])
        K.turned(g, 144, 44, 2.4 * t + side, () => poly(g, 'rgba(255,60,40,0.16)', [0, 0, 150, -16, 150, 16]))
    })
    if (sin(7 * t) > 0.2) rect(g, K.white(0.25), 196, 142, 24, 18)
    const f = floor(9 * t)
    if (hx(f, 4, 13) <= 0.5) return
    K.lighter(g, () => K.forkedBolt(g, 'rgba(190,150,255,0.85)', 98 + 26 * hx(f, 5, 13), 112, 4, (s) => (hx(s, f, 17) - 0.5) * 8))
  },
})
