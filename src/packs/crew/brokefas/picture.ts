// Brokefas's picture: her workshop at night.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly } = K
const { sin, cos, PI } = Math

const TRIM = '#8a7050'
const PLANK = '#3a2c20'
const EBONY = '#2a2420'
const BRASS = '#d8b060'
const LAMPLIGHT = '#ffd08a'
const SPARK = '#ffd070'
const SOUND = '#9ad0ff'
const TOOLS = [
  [236, 44, 4, 26],
  [248, 40, 10, 4],
  [262, 46, 3, 22],
  [272, 42, 12, 12],
  [290, 48, 4, 24],
  [240, 76, 20, 4],
]

function workshop(g: K.Context): void {
  K.woodWall(g, '#1c1814', PLANK, PLANK, '#2a2018')
  rect(g, '#2a2018', 0, 0, 320, 24)
  rect(g, TRIM, 0, 22, 320, 2)
  // The window.
  rect(g, '#141824', 8, 34, 70, 52)
  for (const y of [32, 85]) rect(g, TRIM, 6, y, 74, 3)
  K.clipRect(g, 10, 36, 66, 48, () => {
    K.fade(g, 36, 84, '#6a7890', '#c8d4e4')
    K.house(g, 12, 84, 26, 30, '#7a8498', 'd', 10, 3)
    K.house(g, 44, 84, 30, 38, '#6a7890', 'd', 10, 5)
  })
  rect(g, TRIM, 42, 34, 2, 52)
  K.plankFloor(g, 156, '#4a3a2c', '#261c14', K.black(0.22))
  ell(g, '#5a2a24', 153, 206, 90, 16)
}

function pegboard(g: K.Context): void {
  rect(g, EBONY, 230, 34, 80, 60)
  for (let i = 0; i < 6; i++) for (let j = 0; j < 4; j++) rect(g, '#1a1612', 234 + 12 * i, 38 + 14 * j, 2, 2)
  for (const [x, y, w, h] of TOOLS) rect(g, '#8a8e96', x, y, w, h)
}

function sign(g: K.Context): void {
  const emblem = '#d8c070'
  rect(g, '#3a2414', 128, 30, 32, 24)
  K.ledge(g, '#5a3a24', BRASS, 129, 31, 30, 22)
  K.ring(g, emblem, 2, 137, 42, 5)
  for (let k = 0; k < 6; k++) rect(g, emblem, 136 + 7 * cos((PI * k) / 3), 41 + 7 * sin((PI * k) / 3), 2, 2)
  for (let i = 0; i < 3; i++) rect(g, '#e8dcc0', 146, 36 + 5 * i, 10 - 2 * i, 2)
  for (const cord of [143, 152]) rect(g, '#2a1a0e', cord, 26, 1, 5)
}

function blueprint(g: K.Context, x: number, y: number, w: number, h: number, tilt: number): void {
  const ink = K.rgba('#dcecff', 0.8)
  K.turned(g, x + w / 2, y + h / 2, tilt, () => {
    rect(g, '#2a4a8a', -w / 2, -h / 2, w, h)
    rect(g, K.white(0.6), 2 - w / 2, 3 - h / 2, w - 4, 1)
    K.stroke(g, ink, 1, () => g.rect(3.5 - w / 2, 6.5 - h / 2, w - 8, h - 10))
    K.ring(g, ink, 1, 0, 2, 3)
    rect(g, '#c83a3a', -1, -h / 2 - 1, 2, 2)
  })
}

function heatCore(g: K.Context): void {
  K.ledge(g, PLANK, TRIM, 94, 118, 34, 4)
  rect(g, K.rgba('#c8e0ff', 0.25), 102, 94, 18, 24)
  rect(g, '#6a6a72', 100, 92, 22, 3)
  rect(g, '#6a6a72', 100, 116, 22, 2)
  poly(g, '#ff6a2a', [104, 114, 108, 100, 112, 96, 116, 104, 118, 114])
  poly(g, '#ffc070', [107, 112, 110, 101, 113, 104, 115, 112])
  K.halo(g, 111, 106, 16, '#ff7a30', 0.55)
}

function guitar(g: K.Context): void {
  const ivory = '#e8eaf4'
  K.turned(g, 208, 106, -0.35, () => {
    rect(g, EBONY, -1, -30, 3, 22)
    rect(g, '#1a1a22', -2, -34, 5, 5)
    ell(g, ivory, 0, -2, 7, 6)
    ell(g, ivory, 1, 7, 9, 8)
    ell(g, '#3553c9', 1, 7, 6, 5)
    ell(g, ivory, 1, 7, 3, 2)
    rect(g, EBONY, -1, -6, 3, 14)
    rect(g, '#e8e8f0', -0.5, -30, 1, 22)
    rect(g, BRASS, -3, 10, 7, 1)
  })
}

function heater(g: K.Context): void {
  rect(g, '#5a5a64', 100, 146, 22, 34)
  rect(g, '#7a7a84', 102, 146, 8, 34)
  rect(g, '#3a3a44', 100, 146, 22, 3)
  ell(g, '#8a8a94', 111, 146, 11, 3)
  for (let y = 152; y < 176; y += 3) rect(g, '#2a2a30', 104, y, 15, 1)
  rect(g, '#ff7a3a', 106, 162, 10, 6)
  rect(g, '#3a3a44', 112, 158, 4, 8)
  K.line(g, SPARK, 1, 120, 150, 126, 145)
}

function amplifier(g: K.Context): void {
  rect(g, '#1a1a1e', 196, 154, 28, 26)
  rect(g, '#3a3a40', 198, 156, 24, 18)
  disc(g, '#2a2a30', 210, 165, 8)
  disc(g, '#5a5a64', 210, 165, 3.5)
  for (let k = 0; k < 4; k++) disc(g, '#d8d0b0', 201 + 6 * k, 177, 1.2)
  // The pick.
  poly(g, '#e0b040', [206, 152, 214, 152, 210, 158])
  rect(g, '#2a1a0e', 209, 154, 1, 1)
  K.curve(g, '#1a1a1e', 1, [222, 170, 232, 140, 214, 116])
}

function workbench(g: K.Context): void {
  K.ledge(g, '#6a4a2e', '#8a6a44', 4, 126, 80, 10)
  for (const leg of [8, 74]) rect(g, '#4a3420', leg, 136, 5, 26)
  for (const [x, box] of [
    [12, '#4a6a8a'],
    [28, '#c8a060'],
    [46, '#c83a2a'],
    [62, '#6a6a72'],
  ] as const)
    rect(g, box, x, 118, 12, 8)
}

K.addScene('brokefas', {
  title: 'Мастерская «Рувралор»',
  aura: 'notes',
  frags: [
    ['Сломанная грелка', 'Эту уличную грелку она чинит шестой год. Работы там на пять минут.'],
    ['Тепловое ядро', 'Ядро исправно. Просто оно потрескивает, и Брокефас сверяет по нему слух.'],
    ['Вывеска мастерской', 'В прошлом году треск пропал из левого уха. Тогда и велела стучать ногами.'],
    ['Чертежи', 'Она не горевала, а села чертить пол, который передаёт звук в пятки.'],
    ['Гитара', 'Испытала на концерте. Глухой истопник в первом ряду вдруг снял шапку.'],
    ['Медиатор', 'Медиатор он ей выточил сам. На нём одно слово: «Громче».'],
  ],

  paint(g) {
    workshop(g)
    pegboard(g)
    sign(g)
    blueprint(g, 162, 32, 18, 22, -0.08)
    blueprint(g, 176, 36, 16, 20, 0.1)
    heatCore(g)
    guitar(g)
    heater(g)
    amplifier(g)
    workbench(g)
    K.hangLamp(g, 54, 26, EBONY, LAMPLIGHT)
  },

  decor(g, t) {
    K.sparks(g, t, 40, 120, 8, 3, SPARK, 16)
    K.halo(g, 54.5, 34, 20 + 2 * sin(8 * t), LAMPLIGHT, 0.3)
    K.halo(g, 111, 165, 12 + 3 * sin(2 * t), '#ff7a3a', 0.4)
    K.halo(g, 111, 106, 12 + 3 * sin(3 * t), '#ff7a30', 0.35)
  },

  life(g, t) {
    const quiver = 1.2 * sin(30 * t)
    const beat = 0.5 + 0.5 * sin(12 * t)
    K.lighter(g, () => {
      for (let i = 0; i < 3; i++) {
        K.curve(g, K.rgba('#c8e6ff', 0.7), 1, [200 + i, 74 + 0.4 * i, 205 + (i % 2 ? quiver : -quiver), 92, 210 + i, 110])
      }
      K.glow(g, 210, 165, 10 + 6 * beat, SOUND, 0.3)
      K.ring(g, K.rgba(SOUND, 0.5 * beat), 1, 210, 165, 9 + 3 * beat)
    })
    for (let i = 0; i < 4; i++) {
      const phase = (0.3 * t + i / 4) % 1
      const [x, y] = [Math.round(214 + 10 * sin(6 * phase + i) + 20 * phase), Math.round(150 - 60 * phase)]
      const note = K.rgba('#ffe8a0', sin(PI * phase))
      rect(g, note, x, y, 3, 2)
      rect(g, note, x + 2, y - 6, 1, 7)
    }
  },
})
