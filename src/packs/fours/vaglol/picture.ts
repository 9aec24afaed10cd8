// Vaglol's eidolon picture: her mooring above the clouds, and why she has not passed the last lamp.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { curve, disc, ell, halo, loop, lampGlow, ledge, path, poly, rect } = Kit
const { sin, PI } = Math

const WOOD = '#8c5c34'
const RED = '#e04028'
const GOLD = '#ffc838'
const KITES = [
  [34, 48],
  [76, 30],
  [254, 26],
  [296, 44],
]

function mooring(g: Kit.Context): void {
  Fours.kiteSky(g, 3)
  // The skiff.
  rect(g, '#5c3820', 271, 66, 3, 92)
  poly(g, '#fff4dc', [275, 68, 314, 142, 275, 146])
  poly(g, '#ff8a30', [275, 112, 298, 112, 304, 124, 275, 124])
  poly(g, '#f0dcc0', [270, 80, 270, 144, 242, 146])
  poly(g, '#c85828', [226, 148, 244, 156, 320, 154, 314, 176, 250, 176])
  path(g, '#fff4dc', 2, [238, 160, 318, 161])
  Kit.plankFloor(g, 186, '#c89860', '#7c5030', '#5c3820')
  for (const x of [8, 58, 208]) {
    Fours.shadow(g, x, 192, 16)
    ledge(g, WOOD, '#e0b880', x - 4, 156, 9, 36)
  }
  curve(g, '#f0dcb0', 1.5, [8, 162, 33, 178, 58, 162])
  for (const y of [162, 165, 168]) rect(g, '#f0dcb0', 202, y, 13, 2)
  curve(g, '#f0dcb0', 1.5, [214, 165, 226, 174, 234, 154])
}

function gear(g: Kit.Context): void {
  // The last lamp but one, far away on its rock.
  poly(g, '#7888b0', [100, 112, 124, 112, 114, 124, 108, 120])
  rect(g, '#586890', 108, 96, 8, 16)
  poly(g, '#485478', [105, 96, 112, 90, 119, 96])
  rect(g, '#ffe060', 110, 99, 4, 5)
  Fours.shadow(g, 110, 192, 28)
  path(g, '#7c2018', 2, [103, 166, 103, 160, 113, 160, 113, 166])
  rect(g, '#3c3844', 116, 161, 4, 5)
  rect(g, RED, 99, 165, 22, 27)
  path(g, '#982820', 1.5, [103, 170, 117, 187, 117, 170, 103, 187])
  // The signal mast, with its yard.
  rect(g, WOOD, 224, 22, 3, 166)
  rect(g, WOOD, 132, 30, 100, 2)
  rect(g, '#2c2830', 138, 32, 12, 27)
  for (const [i, col] of [RED, '#68582c', '#2c5838'].entries()) disc(g, col, 144, 37 + 8.5 * i, 3.4)
  for (let i = 0; i < 4; i++)
    poly(g, i % 2 ? '#fff4dc' : '#ff8a30', [166 + 6 * i, 37 + 2 * i, 172 + 6 * i, 39 + 2 * i, 172 + 6 * i, 50, 166 + 6 * i, 50])
  path(g, '#f0dcb0', 1, [166, 32, 166, 50])
  // The basket.
  path(g, '#f0dcb0', 1, [208, 32, 208, 94])
  loop(g, WOOD, 1.5, 208, 105, 9, 11, 0, PI, 2 * PI)
  for (const x of [203, 209]) ell(g, '#f0b050', x, 104, 4, 3)
  rect(g, '#fff8ec', 212, 97, 4, 9)
  poly(g, '#b88040', [197, 105, 219, 105, 216, 116, 200, 116])
  rect(g, WOOD, 199, 110, 18, 1)
}

Kit.addScene('vaglol', {
  title: 'Причал над облаками',
  aura: 'wind',
  frags: [
    ['Полная канистра', 'К последнему фонарю она летает с полным баком. Мимо предпоследнего.'],
    ['Предпоследний фонарь', 'Он не красный и не зелёный. Просто жёлтое окошко, а в нём старик.'],
    ['Семафор', 'Старик машет всем, кто улетает. Обратно мимо него не пролетал никто.'],
    ['Полосатый конус', 'Она оглянулась, увидела, что он всё ещё машет, и заложила разворот.'],
    ['Корзинка с пирожками', 'Теперь возит ему газеты и пирожки. В журнале пишет: «Встречный ветер».'],
    ['Швартов', 'Садиться ей нельзя, права отберут. Поэтому старик держит её за швартов.'],
  ],
  paint(g, _X, live) {
    mooring(g)
    gear(g)
    if (!live) for (const [i, [x, y]] of KITES.entries()) Fours.kite(g, x, y, 1, i % 2 ? GOLD : RED, 0, i)
  },
  decor(g, t) {
    lampGlow(g, t, 112, 101, 12, GOLD, 1)
    halo(g, 144, 37, 10, RED, 0.5 + 0.5 * sin(4 * t))
    Kit.hStreaks(g, t, 5, 3, 60, '#ffffff', 0.4, 10, 150)
  },
  life(g, t) {
    for (const [i, [x, y]] of KITES.entries())
      Fours.kite(g, x + 10 * sin(0.7 * t + i), y + 7 * sin(1.1 * t + 2 * i), 1, i % 2 ? GOLD : RED, t, i)
  },
})
