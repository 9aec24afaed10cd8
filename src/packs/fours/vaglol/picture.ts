// Vaglol's eidolon picture: her mooring above the clouds, and why she has not passed the last lamp.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

/**
 * Paints a skiff moored to a pier in the sky, with four kites around it. The still part is drawn
 * by one function, and the kites come from a shared table that both the still and the moving
 * version read. Whichever version runs, each kite keeps its colour and its place in the sky.
 */
const { curve, ledge, path, poly, rect } = Kit
const { sin } = Math

const WOOD = '#8c5c34'
const RED = '#e04028'
const GOLD = '#ffc838'
/**
 * Resting places as x, y. The index matters too: even kites are red, odd ones gold, and it also
 * shifts their sway.
 */
const KITES = [
  [34, 48],
  [76, 30],
  [254, 26],
  [296, 44],
]

function mooring(g: Kit.Context): void {
  // A fixed time in place of a clock, so the sky is the same on each repaint.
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
  // Three turns of rope around the post at 208. They reach 2 pixels past it on either side, and
  // the line to the skiff starts from their right edge.
  for (const y of [162, 165, 168]) rect(g, '#f0dcb0', 202, y, 13, 2)
  curve(g, '#f0dcb0', 1.5, [214, 165, 226, 174, 234, 154])
}

Kit.addScene('vaglol', {
  title: 'Причал над облаками',
  aura: 'wind',
  frags: [
    ['Лодка под парусом', 'К последнему фонарю она летает с полным баком. Мимо предпоследнего.'],
    ['Дальнее облако', 'Он не красный и не зелёный. Просто жёлтое окошко, а в нём старик.'],
    ['Красный змей', 'Старик машет всем, кто улетает. Обратно мимо него не пролетал никто.'],
    ['Жёлтый змей', 'Она оглянулась, увидела, что он всё ещё машет, и заложила разворот.'],
    ['Дощатый причал', 'Теперь возит ему газеты и пирожки. В журнале пишет: «Встречный ветер».'],
    ['Швартов', 'Садиться ей нельзя, права отберут. Поэтому старик держит её за швартов.'],
  ],
  paint(g, _X, live) {
    mooring(g)
    // A live picture gets its kites from `life`; painting them here as well would leave a
    // motionless copy behind each moving one.
    if (!live) for (const [i, [x, y]] of KITES.entries()) Fours.kite(g, x, y, 1, i % 2 ? GOLD : RED, 0, i)
  },
  decor(g, t) {
    Kit.hStreaks(g, t, 5, 3, 60, '#ffffff', 0.4, 10, 150)
  },
  life(g, t) {
    // The index shifts the phase so that the kites don't move in step. At t = 0 the first is at
    // its resting place, while the second is already about 8 pixels right of and 6 below its own.
    for (const [i, [x, y]] of KITES.entries())
      Fours.kite(g, x + 10 * sin(0.7 * t + i), y + 7 * sin(1.1 * t + 2 * i), 1, i % 2 ? GOLD : RED, t, i)
  },
})
