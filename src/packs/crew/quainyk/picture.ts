// Quainyk's picture: the driver's cab.
import * as K from '../../../cine/pictures/kit.ts'

const { rect, ell, disc, poly, rgba } = K

const GOLD = '#e8b860'
const PALE_GOLD = '#f8e098'
const BRONZE = '#8a5a24'
const RED = '#c8282e'
const WALNUT = '#5a3010'
const COFFEE = '#3a1c08'
const CHINA = '#f4ecdc'
const HOLOGRAM = '#7ae8ff'
const BUTTON = '#ff8a3a'
const BUTTON_LIGHT = '#ff6a20'
const GAUGE_LIGHTS = ['#ffd070', HOLOGRAM, '#ff6a4a', '#9aff9a']
const GAUGES = 14

/** The window's sides and its bow, `inset` pixels inside the frame. */
function traceWindow(g: K.Context, inset = 0): void {
  g.moveTo(10 + inset, 120)
  g.lineTo(10 + inset, 40 + inset / 2)
  g.quadraticCurveTo(160, 6 + inset, 310 - inset, 40 + inset / 2)
  g.lineTo(310 - inset, 120)
}

const inWindow = (g: K.Context, paint: () => void): void => K.clipPath(g, () => traceWindow(g), paint)

function cab(g: K.Context): void {
  K.wash(g, '#1c0c08', '#341810', 0.6, '#160806')
  rect(g, '#140806', 0, 0, 320, 16)
  rect(g, '#d8a040', 0, 15, 320, 2)
  inWindow(g, () => {
    K.sky(g, 0, 18, 320, 110, 31, 160, true)
    K.halo(g, 270, 70, 70, '#ff8a4a', 0.25)
    K.halo(g, 60, 50, 70, '#6a3ab0', 0.3)
    K.planet(g, 266, 92, 22, 'blue', 0)
    // The golden track.
    K.lighter(g, () => {
      K.curve(g, rgba('#ffd678', 0.85), 2, [130, 124, 190, 90, 258, 84])
      K.curve(g, rgba('#fff0c8', 0.5), 1, [150, 124, 200, 96, 260, 88])
    })
  })
  K.stroke(g, BRONZE, 4, () => traceWindow(g))
  K.stroke(g, GOLD, 1, () => traceWindow(g, 2))
  for (const pillar of [86, 236]) {
    rect(g, BRONZE, pillar - 2, 22, 4, 100)
    rect(g, GOLD, pillar - 1, 22, 1, 100)
  }
}

function starMap(g: K.Context): void {
  const route = [130, 52, 140, 42, 150, 47, 158, 37]
  const lines = rgba(HOLOGRAM, 0.75)
  K.lighter(g, () => {
    for (const r of [6, 11, 15]) K.loop(g, lines, 1, 144, 45, r, 0.6 * r, -0.3)
    K.path(g, lines, 1, route)
    const stops = [...route, 144, 45]
    for (let i = 0; i < stops.length; i += 2) K.glow(g, stops[i], stops[i + 1], 3, '#c8f8ff', 0.9)
  })
}

function emblem(g: K.Context): void {
  const engraving = '#8a5a1c'
  disc(g, '#5a3a14', 176, 44, 13)
  disc(g, '#e8c060', 176, 44, 12)
  disc(g, engraving, 176, 44, 9)
  disc(g, PALE_GOLD, 176, 44, 8)
  const [along, across] = [7 * Math.cos(0.2), 7 * Math.sin(0.2)]
  for (let spoke = 0; spoke < 8; spoke++) {
    K.turned(g, 176, 44, (spoke * Math.PI) / 4, () => poly(g, engraving, [2, 0, along, across, along, -across]))
  }
  ell(g, '#ffffff', 174, 42, 2, 1.5)
}

const gaugeLightX = (gauge: number): number => 10 + 22 * gauge + 3 * (gauge % 3)

function dashboard(g: K.Context): void {
  rect(g, '#2a1408', 0, 120, 320, 34)
  rect(g, GOLD, 0, 120, 320, 2)
  rect(g, '#6a3a18', 0, 124, 320, 26)
  for (let i = 0; i < GAUGES; i++) {
    rect(g, '#1a0a06', 8 + 22 * i, 128, 14, 8)
    rect(g, GAUGE_LIGHTS[i % 4], gaugeLightX(i), 130, 3, 3)
    rect(g, '#c8a060', 8 + 22 * i, 140, 14, 2)
  }
}

function coffeeSet(g: K.Context): void {
  // The tray.
  rect(g, WALNUT, 96, 106, 30, 14)
  rect(g, '#8a5020', 96, 106, 30, 2)
  // The pot.
  rect(g, '#b87a3a', 100, 90, 12, 16)
  rect(g, '#e0a050', 100, 90, 4, 16)
  ell(g, WALNUT, 106, 90, 6, 2)
  rect(g, COFFEE, 112, 94, 4, 2)
  rect(g, COFFEE, 115, 94, 2, 6)
  // The cup.
  rect(g, CHINA, 114, 100, 8, 6)
  rect(g, COFFEE, 115, 100, 6, 2)
  rect(g, CHINA, 122, 101, 2, 3)
}

function suitcase(g: K.Context): void {
  const outline = '#1a0606'
  ell(g, '#140404', 112, 180, 16, 3)
  rect(g, outline, 97, 140, 30, 40)
  rect(g, '#9a1c22', 98, 141, 28, 38)
  rect(g, RED, 98, 141, 10, 38)
  for (const band of [141, 158, 177]) rect(g, '#d9a73a', 98, band, 28, 2)
  for (const x of [98, 124]) for (const y of [141, 176]) rect(g, PALE_GOLD, x, y, 3, 3)
  // The handle, and the teeth of the saw inside.
  rect(g, '#2a1408', 106, 136, 12, 5)
  rect(g, outline, 108, 138, 8, 3)
  for (let y = 144; y <= 172; y += 4) poly(g, '#e8e8f0', [127, y, 130, y + 2, 127, y + 4])
}

function wrench(g: K.Context): void {
  // Its toolbox.
  rect(g, '#3a3a44', 194, 112, 30, 10)
  rect(g, RED, 194, 110, 30, 3)
  rect(g, '#5a5a64', 196, 114, 26, 2)
  K.turned(g, 206, 108, -0.6, () => {
    const [steel, gap] = ['#a8b0bc', '#3a2c20']
    rect(g, steel, -1.5, -22, 3, 24)
    rect(g, '#e0e6ee', -1.5, -22, 1, 24)
    ell(g, steel, 0, -24, 5, 4)
    disc(g, gap, 1, -26, 2.5)
    disc(g, steel, 0, 3, 3)
    disc(g, gap, 0, 3, 1.5)
  })
}

function cannonControl(g: K.Context): void {
  rect(g, '#3a1c0c', 194, 156, 30, 22)
  rect(g, BRONZE, 194, 156, 30, 2)
  rect(g, '#1a0a04', 196, 160, 26, 14)
  // The button.
  disc(g, '#2a1408', 203, 167, 6)
  disc(g, BUTTON, 203, 167, 5)
  disc(g, '#ffd8a0', 202, 166, 2)
  // The lever.
  rect(g, WALNUT, 213, 150, 3, 18)
  disc(g, '#c83a2a', 214.5, 150, 4)
  disc(g, '#ff9a8a', 213.5, 149, 1.5)
  K.halo(g, 203, 167, 16, BUTTON_LIGHT, 0.5)
  rect(g, GOLD, 197, 175, 24, 1)
}

function cannonShot(g: K.Context, a: number): void {
  K.lighter(g, () => {
    inWindow(g, () => {
      K.line(g, rgba('#ffb060', 0.9 * a), 6 * a, 320, 30, 262, 96)
      K.line(g, K.white(a), 2 * a, 320, 30, 262, 96)
      K.glow(g, 262, 96, 30 * a, '#ffd090', 0.8 * a)
    })
    K.glow(g, 203, 167, 26, BUTTON, 0.6 * a)
  })
}

K.addScene('quainyk', {
  title: 'Кабина машиниста',
  aura: 'fire',
  frags: [
    ['Чемодан', 'Под пилой и снарядами лежит платье. На случай, если мы всё-таки приедем.'],
    ['Кофейник', 'Однажды до конечной оставалась одна чашка. Я пила её четыре дня.'],
    ['Карта перегонов', 'Уже были видны огни. А в вагонах как раз затеяли пирог.'],
    ['Эмблема поезда', 'По уставу на конечной все выходят. Все, уважаемые пассажиры.'],
    ['Гаечный ключ', 'Стрелку вдруг заклинило, и мы ушли в объезд. Ключ я потом протёрла.'],
    ['Пульт орудия', 'Указатель тоже не уцелел, приносим извинения. Пирог удался.'],
  ],

  paint(g) {
    cab(g)
    starMap(g)
    emblem(g)
    dashboard(g)
    coffeeSet(g)
    K.perspFloor(g, 154, '#5a1a1a', '#200606', GOLD, 0.25)
    suitcase(g)
    wrench(g)
    cannonControl(g)
  },

  decor(g, t) {
    K.lighter(g, () => {
      for (let i = 0; i < GAUGES; i++) {
        if (Math.sin(t * (2 + 0.37 * i) + i) > 0) K.glow(g, gaugeLightX(i) + 1, 131, 4, GAUGE_LIGHTS[i % 4], 0.8)
      }
    })
    K.smoke(g, t, 117, 98, 4, 10, CHINA, 0.35)
    const orbit = 0.8 * t
    K.lighter(g, () => {
      K.loop(g, rgba(HOLOGRAM, 0.6), 1, 144, 45, 15, 9, -0.3, orbit, orbit + 1.2)
      K.glow(g, 144 + 11 * Math.cos(orbit), 45 + 6 * Math.sin(orbit), 3, '#ffffff', 0.9)
      K.glow(g, 203, 167, 12 + 3 * Math.sin(4 * t), BUTTON_LIGHT, 0.35)
    })
    K.twinkle(g, t, 20, 30, 280, 86, 37, 30)
  },

  life(g, t) {
    const firing = K.cycle(t, 6.5, 1.1)
    if (firing) cannonShot(g, Math.sin(Math.PI * firing))
    inWindow(g, () => K.hStreaks(g, t, 10, 41, 70, '#ffe0c0', 0.35, 26, 116))
  },
})
