// The picture of the player's hero: the station's platform with the train at rest.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, poly, rgba } = K

const BRASS = '#d8b868'
const DARK_BRASS = '#8a6e3a'
const CYAN = '#5af0ff'
const COLD_LIGHT = '#d8e8ff'
const LAMPLIGHT = '#b8d8ff'
const HEADLIGHT = '#c8ecff'
const GOLD_TAPE = '#e2b64a'
const IRON = '#2a3040'

const inWindow = (g: K.Context, paint: () => void): void => K.clipRect(g, 7, 25, 306, 90, paint)

function panorama(g: K.Context): void {
  rect(g, '#060a16', 5, 23, 310, 94)
  inWindow(g, () => {
    K.sky(g, 7, 25, 306, 90, 21, 150)
    K.halo(g, 60, 60, 80, '#5a3aa0', 0.35)
    K.halo(g, 250, 70, 90, '#2a5aa0', 0.32)
    K.halo(g, 150, 40, 50, '#7a4ac0', 0.2)
    K.planet(g, 176, 46, 14, 'ice', 0)
    K.bamos(g, 144, 45, 5, 0)
  })
  // Mullions and rails.
  for (let i = 0; i < 9; i++) {
    const x = Math.round(4 + 38.5 * i)
    rect(g, DARK_BRASS, x, 23, 4, 95)
    rect(g, BRASS, x + 1, 23, 1, 95)
  }
  rect(g, BRASS, 3, 21, 314, 3)
  rect(g, DARK_BRASS, 3, 116, 314, 3)
}

function hall(g: K.Context): void {
  K.fade(g, 0, K.LH, '#121830', '#232b4a')
  // The ceiling and its lights.
  rect(g, '#2a3252', 0, 0, 320, 19)
  for (let i = 0; i < 6; i++) rect(g, COLD_LIGHT, 10 + 54 * i, 15, 32, 2)
  rect(g, '#c9a45c', 0, 19, 320, 1)
  panorama(g)
  // The lower wall.
  K.fade(g, 119, 152, '#2e3656', '#1a2038')
  K.panelWall(g, 0, 124, 320, 20, '#363f62', 20)
  rect(g, CYAN, 0, 147, 320, 1)
  rect(g, rgba(CYAN, 0.3), 0, 148, 320, 2)
  K.perspFloor(g, 151, '#3a4262', '#121628', BRASS, 0.28)
}

function train(g: K.Context): void {
  // The track.
  poly(g, '#1a1e2c', [172, 170, 320, 170, 320, 190, 164, 190])
  for (let x = 168; x < K.LW; x += 9) rect(g, '#3a3020', x, 172, 3, 16)
  rect(g, BRASS, 168, 175, 152, 1)
  rect(g, BRASS, 165, 184, 155, 1)
  K.turned(g, 240, 167, 0, () => {
    g.scale(-0.82, 0.82)
    K.expressSide(g, 0, 0, 1, 0, { cars: 2 })
  })
}

function luggage(g: K.Context): void {
  K.crate(g, 6, 150, 40, 30, '#4a4a58')
  K.crate(g, 12, 122, 30, 28, '#5a5a6a')
  K.crate(g, 48, 160, 26, 22, '#3e3e4c')
  K.monitor(g, 54, 124, 26, 18, '#1a6a8a')
}

function dustbin(g: K.Context): void {
  ell(g, '#0c0e18', 112, 180, 14, 3)
  rect(g, '#5a6278', 101, 154, 22, 25)
  rect(g, '#7a8298', 102, 154, 9, 25)
  rect(g, '#9aa2b8', 103, 155, 2, 23)
  for (let x = 105; x <= 121; x += 4) rect(g, K.black(0.18), x, 157, 1, 20)
  rect(g, '#e8c040', 101, 165, 22, 3)
  // The lid, and scraps of paper.
  ell(g, '#3a4258', 112, 154, 12, 3)
  ell(g, '#8a92a8', 112, 152, 12, 3)
  rect(g, IRON, 108, 148, 8, 3)
  poly(g, '#f0ece0', [104, 152, 108, 146, 112, 151])
  poly(g, '#e8d070', [114, 151, 119, 147, 121, 152])
}

function bat(g: K.Context): void {
  K.crate(g, 94, 114, 30, 24, '#5a5a6a')
  K.turned(g, 104, 130, 0.55, () => {
    const grip = '#2a2a30'
    rect(g, grip, -1.5, -7, 3, 10)
    ell(g, grip, 0, 3, 2.6, 1.6)
    poly(g, '#d8b47a', [-1.5, -7, 1.5, -7, 3.6, -36, -3.6, -36])
    ell(g, '#e8c890', 0, -36, 3.6, 2)
    rect(g, '#f4dca8', -1, -32, 1, 24)
    rect(g, GOLD_TAPE, -2, -9, 4, 1)
  })
}

function fireSpear(g: K.Context): void {
  K.turned(g, 210, 124, -0.22, () => {
    K.halo(g, 0, -34, 22, '#ff9a40', 0.55)
    rect(g, '#7a3a14', -1.5, -36, 3, 40)
    rect(g, '#e8a040', -0.5, -36, 1, 40)
    // Head, guard and tassel.
    poly(g, '#ffd27a', [0, -52, 4.5, -40, 0, -36, -4.5, -40])
    poly(g, '#ffffff', [0, -50, 1.5, -42, 0, -38])
    rect(g, GOLD_TAPE, -3, -37, 6, 2)
    poly(g, '#ff7a30', [-3, -35, 3, -35, 0, -28])
  })
}

function lamp(g: K.Context): void {
  rect(g, IRON, 300, 118, 4, 54)
  ell(g, COLD_LIGHT, 302, 118, 6, 3)
  K.halo(g, 302, 120, 24, LAMPLIGHT, 0.4)
}

function shootingStar(g: K.Context, k: number): void {
  const [x, y] = [K.lerp(330, -20, k), K.lerp(32, 92, k)]
  K.lighter(g, () => {
    K.line(g, rgba('#c8e8ff', 0.75), 1, x, y, x + 28, y - 5)
    K.glow(g, x, y, 6, '#ffffff', 0.9)
  })
}

K.addScene('grobrax', {
  title: 'Перрон станции «Кайскин»',
  aura: 'phys',
  frags: [
    ['Урна', 'В ту ночь в ней лежал билет. Целый, ничей, в один конец.'],
    ['Бита', 'Ею стучали во все двери станции: кто потерял? Никто не терял.'],
    ['Огонёк Бамоса', 'Он шептал: оставь себе. Но чужое носят, а не берут.'],
    ['Ледяная планета', 'Там хозяин тоже не нашёлся. Опрошены все, включая двух снеговиков.'],
    ['Огненное копьё', 'При его свете {он разглядел|она разглядела} на билете приписку: «Нашедшему».'],
    ['Поезд у перрона', 'Почерк был проводника. {Он промолчал|Она промолчала} и {вымыл|вымыла} весь тамбур.'],
  ],

  paint(g) {
    hall(g)
    train(g)
    luggage(g)
    dustbin(g)
    bat(g)
    fireSpear(g)
    lamp(g)
  },

  decor(g, t) {
    K.twinkle(g, t, 7, 25, 306, 90, 23, 40)
    inWindow(g, () => K.bamos(g, 144, 45, 5, t, 0.55))
    for (let spark = 0; spark < 9; spark++) {
      const phase = (0.7 * t + K.hx(spark, 1, 33)) % 1
      K.dot(g, '#ffb060', 1 - phase, 200 + 12 * K.hx(spark, 2, 33), 84 - 22 * phase)
    }
    // The monitor's lights.
    rect(g, rgba(CYAN, 0.5 + 0.4 * Math.sin(3 * t)), 58, 128, 6, 2)
    rect(g, rgba('#ff5a6a', 0.5 + 0.5 * Math.sin(5 * t)), 70, 132, 3, 2)
    K.halo(g, 302, 120, 20 + 3 * Math.sin(6 * t), LAMPLIGHT, 0.25)
  },

  life(g, t) {
    const falling = K.cycle(t, 9, 1.6)
    if (falling !== undefined) inWindow(g, () => shootingStar(g, falling))
    K.smoke(g, t, 224, 182, 4, 16, '#d8dce8', 0.35)
    const pulse = Math.sin(2.4 * t)
    K.lighter(g, () => {
      K.glow(g, 196, 162, 16 + 4 * pulse, HEADLIGHT, 0.5)
      poly(g, rgba(HEADLIGHT, 0.18 + 0.1 * pulse), [196, 160, 120, 150, 120, 176])
    })
  },
})
