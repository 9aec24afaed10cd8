// Veklaith's picture: the train's archive.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, rgba } = K

const TEAL = '#3f9c8c'
const DEEP_TEAL = '#1c3a38'
const SHADOW = '#0c1a1c'
const GOLD = '#c8b070'
const SCREEN_TEXT = '#7af0c8'
const WATER = '#7af0e0'
const FOAM = '#d8fff8'
const WATERLIGHT = '#3fd0c0'
const BINDINGS = [TEAL, GOLD, '#5a6a9a', '#8a4a3a', '#d8d0b8', '#2a6a5a', '#4a5a4a']

const inPorthole = (g: K.Context, paint: () => void): void => K.clipDisc(g, 180, 46, 12, paint)

function walls(g: K.Context): void {
  K.wash(g, '#0a1618', '#162a2c', 0.6, '#0a1214')
  for (let x = 0; x < K.LW; x += 12) rect(g, K.black(0.14), x, 20, 1, 130)
  // The ceiling.
  rect(g, SHADOW, 0, 0, 320, 18)
  rect(g, TEAL, 0, 17, 320, 2)
  rect(g, DEEP_TEAL, 0, 19, 320, 1)
  K.bookshelf(g, 0, 22, 90, 134, 1, BINDINGS)
  K.bookshelf(g, 228, 22, 92, 134, 7, BINDINGS)
  K.bookshelf(g, 122, 22, 42, 46, 4, BINDINGS)
  porthole(g)
  rect(g, '#2a3a3a', 120, 72, 80, 2)
  K.halo(g, 160, 80, 60, '#7ad8c8', 0.12)
}

function porthole(g: K.Context): void {
  disc(g, '#1c2a2c', 180, 46, 17)
  disc(g, '#8a7a50', 180, 46, 15)
  disc(g, GOLD, 180, 46, 14)
  inPorthole(g, () => {
    K.sky(g, 166, 32, 28, 28, 11, 24)
    // The golden track.
    K.lighter(g, () => {
      K.glow(g, 186, 40, 14, '#7ad8ff', 0.35)
      K.curve(g, rgba('#ffd678', 0.9), 1.5, [166, 58, 178, 46, 194, 36])
      K.curve(g, rgba('#fff0be', 0.6), 1, [166, 54, 176, 44, 192, 33])
    })
  })
  rect(g, K.white(0.35), 172, 38, 3, 1)
  rect(g, K.white(0.25), 171, 39, 1, 3)
}

function terminal(g: K.Context): void {
  // The desk.
  rect(g, '#3a2a1c', 94, 118, 36, 4)
  rect(g, '#5a4028', 94, 118, 36, 1)
  for (const leg of [96, 125]) rect(g, '#2a1c12', leg, 122, 3, 26)
  K.monitor(g, 97, 94, 30, 23, '#0a2a24', '#5a6a6a')
  for (let i = 0; i < 5; i++) rect(g, rgba(SCREEN_TEXT, 0.8 - 0.12 * i), 101, 99 + 3 * i, 8 + Math.floor(14 * K.hx(i, 3, 3)), 1)
  rect(g, '#2a3a3a', 104, 117, 16, 2)
}

function floor(g: K.Context): void {
  K.fade(g, 156, K.LH, '#2a1c14', '#120a06')
  for (let y = 160; y < K.LH; y += 8) rect(g, K.black(0.25), 0, y, 320, 1)
  K.floorLines(g, 156, K.black(0.25), 8, 16, 60)
  // The rug.
  ell(g, DEEP_TEAL, 153, 206, 96, 18)
  ell(g, '#24504a', 153, 204, 90, 15)
  ell(g, rgba(TEAL, 0.35), 153, 204, 80, 12)
}

function bedroll(g: K.Context): void {
  const crease = '#c8d0c8'
  rect(g, SHADOW, 98, 176, 30, 4)
  rect(g, '#e8ece4', 98, 166, 30, 10)
  // Blanket and pillow.
  rect(g, TEAL, 108, 166, 20, 10)
  rect(g, '#2a6a5a', 108, 172, 20, 4)
  rect(g, '#f4f6f0', 99, 163, 10, 6)
  rect(g, crease, 99, 168, 10, 1)
  rect(g, crease, 98, 175, 30, 1)
}

function spear(g: K.Context): void {
  K.turned(g, 214, 152, 0.16, () => {
    rect(g, '#1a1414', -1, -78, 2, 82)
    rect(g, '#3a2e2e', -1, -78, 1, 82)
    // Head, collar and tassel.
    poly(g, '#e8f0f4', [0, -96, 3.5, -82, 0, -78, -3.5, -82])
    poly(g, '#ffffff', [0, -94, 1.5, -83, 0, -80])
    rect(g, GOLD, -2.5, -78, 5, 2)
    poly(g, '#3fb8a0', [-1, -76, 1, -76, 3, -62, -3, -62])
    poly(g, '#2a8a78', [0, -76, 3, -62, 0, -64])
  })
}

function serpent(g: K.Context): void {
  K.halo(g, 208, 166, 24, WATERLIGHT, 0.4)
  // Its pool.
  ell(g, '#14504a', 208, 178, 16, 4)
  ell(g, '#3fb8a8', 208, 177, 12, 2.5)
  K.curve(g, WATER, 3, [200, 177, 190, 166, 222, 162, 206, 150])
  K.curve(g, FOAM, 1, [201, 176, 192, 166, 220, 162, 205, 151])
  // Head, horns and eye.
  poly(g, WATER, [200, 152, 212, 146, 220, 150, 212, 154, 204, 156])
  poly(g, FOAM, [210, 146, 214, 140, 213, 147])
  poly(g, FOAM, [214, 147, 220, 142, 217, 149])
  rect(g, '#0a2a28', 214, 149, 2, 1)
}

function splashing(g: K.Context, t: number): void {
  for (let ripple = 0; ripple < 3; ripple++) {
    const phase = (0.6 * t + ripple / 3) % 1
    K.loop(g, rgba(WATER, 0.6 * (1 - phase)), 1, 208, 177, 8 + 18 * phase, 2 + 4 * phase)
  }
  const sway = 4 * Math.sin(1.6 * t)
  K.curve(g, rgba('#a8fff0', 0.6), 2, [206, 176, 186 + sway, 160, 228 - sway, 158, 208 + sway / 2, 146])
  for (let drop = 0; drop < 8; drop++) {
    const phase = (0.8 * t + drop / 8) % 1
    K.dot(g, FOAM, 1 - phase, 200 + 10 * Math.sin(2 * drop + t), 176 - 34 * phase)
  }
}

K.addScene('veklaith', {
  title: 'Архив поезда',
  aura: 'wind',
  frags: [
    ['Постель на полу', 'Изголовье каждый вечер на новом месте. Всегда в сторону моря.'],
    ['Старый терминал', 'Личный запрос один, ежедневный: таблица приливов. Домашняя.'],
    ['Полка под потолком', 'Восемь лет таблиц. Сплошные нули: море под замком, без движения.'],
    ['Иллюминатор', 'Во вторник в сводке новое: прилив. На два пальца, без ключа.'],
    ['Копьё у стены', 'Первая мысль: взлом. Ночь в дверях, с оружием, и никого.'],
    ['Водяной змей', 'Сверка времени: прилив в 19:40, ужин, мой первый смех. Записано.'],
  ],

  paint(g) {
    walls(g)
    terminal(g)
    floor(g)
    bedroll(g)
    spear(g)
    serpent(g)
  },

  decor(g, t) {
    const rolled = Math.floor(3 * t)
    for (let i = 0; i < 5; i++) {
      const text = rgba(SCREEN_TEXT, 0.35 + 0.3 * Math.sin(4 * t + i))
      rect(g, text, 101, 99 + 3 * ((i + rolled) % 5), 6 + Math.floor(16 * K.hx(i, rolled, 3)), 1)
    }
    K.dustMotes(g, t, { n: 14, speed: 0.05, seed: 19, col: '#d8fff0', peak: 0.5, x: 100, w: 120, y: 150, dy: -120 })
    inPorthole(g, () => K.twinkle(g, t, 166, 32, 28, 28, 13, 8))
    K.halo(g, 208, 166, 20 + 3 * Math.sin(2 * t), WATERLIGHT, 0.25)
  },

  life(g, t) {
    K.lighter(g, () => splashing(g, t))
    inPorthole(g, () => K.hStreaks(g, t, 6, 5, 90, '#c8f0ff', 0.6, 34, 58))
  },
})
