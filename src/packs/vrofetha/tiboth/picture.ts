// Tiboth's eidolon picture: the workshop at night, and the last episode, which he has not watched.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { black, disc, halo, loop, hx, ledge, path, rect, ring, turned, white } = Kit
const { sin } = Math

const { GOLD, star } = Vrofetha
const STEEL = '#a8acb8'
const RED = '#d8302c'

function workshop(g: Kit.Context): void {
  Kit.wash(g, '#10101c', '#2c2c40', 0.6, '#181420')
  for (let y = 22; y < 180; y += 26) rect(g, black(0.3), 0, y, 320, 1)
  Kit.plankFloor(g, 182, '#5c4028', '#281a10', '#1c1008')
}

function rack(g: Kit.Context): void {
  for (let shelf = 0; shelf < 4; shelf++) {
    const y = 62 + 29 * shelf
    for (let i = 0; i < 4; i++) {
      const h = 8 + 10 * hx(i, shelf, 50)
      ledge(g, ['#7c4838', '#48607c', '#7c7048'][(i + shelf) % 3], STEEL, 238 + 17 * i, y - h, 13, h)
    }
    ledge(g, '#585c70', STEEL, shelf === 2 ? 186 : 230, y, shelf === 2 ? 124 : 80, 3)
  }
  for (const x of [230, 308]) rect(g, '#585c70', x, 36, 3, 150)
  rect(g, '#585c70', 128, 30, 104, 2)
  for (let i = 0; i < 4; i++) {
    const [x, foot] = [133 + 7 * i, 58 - 3 * i]
    rect(g, STEEL, x - 1, 32, 2, foot - 34)
    loop(g, STEEL, 1.5, x, foot, 2.5, 2.5, 0, 2.3, 7.1)
  }
  // A helmet of his own making.
  disc(g, '#f0ece4', 177, 47, 11)
  rect(g, '#14141c', 169, 44, 16, 6)
  star(g, 177, 36, 5, GOLD)
  path(g, STEEL, 1, [200, 80, 208, 90, 218, 78])
  Kit.monitor(g, 190, 91, 36, 28, '#141c40', '#6c5040')
}

function bench(g: Kit.Context): void {
  Vrofetha.shelf(g, 112, 114, '#6c5040')
  rect(g, '#0c0c10', 101, 100, 22, 14)
  rect(g, '#f0ece4', 104, 102, 16, 5)
  star(g, 112, 104.5, 3, RED)
  path(g, white(0.5), 1, [103, 113, 110, 100])
  Kit.crate(g, 97, 172, 30, 20, '#48506c')
  for (const [x, y, rot] of [
    [100, 166, -0.25],
    [110, 160, 0.3],
  ]) {
    turned(g, x, y, rot, () => {
      rect(g, '#8c5c34', 0, 0, 4, 8)
      rect(g, '#8a8e9c', 0, -3, 17, 4)
      rect(g, RED, 9, -3, 3, 4)
    })
  }
  Vrofetha.stool(g, 210, 172, '#6c5040')
  for (const [x, col] of [
    [203, RED],
    [216, '#f0ece4'],
  ] as const) {
    ring(g, col, 1.5, x + 4, 167, 2.5)
    rect(g, col, x - 4, 162, 8, 10)
  }
}

Kit.addScene('tiboth', {
  title: 'Ночь у ремонтной стойки',
  aura: 'stars',
  frags: [
    ['Два пистолета', 'Стрелять он учился по сериалу. Каждую серию видел раз сто, кроме одной.'],
    ['Последняя серия', 'Кассета с финалом лежит нераспечатанной девять лет.'],
    ['Гаечные ключи', 'Пока она не включена, Рыцарь ещё летит и всюду успевает.'],
    ['Самодельный шлем', 'Финал он сочиняет сам, по ночам. Вариантов уже двести.'],
    ['Старый телевизор', 'В каждом у Рыцаря глохнет мотор, а мимо идёт один механик.'],
    ['Вторая кружка', 'Чинят молча, потом пьют чай. Вторая кружка на всякий случай вымыта.'],
  ],
  paint(g, _X, live) {
    workshop(g)
    rack(g)
    bench(g)
    if (!live) star(g, 208, 105, 10, '#b89838')
  },
  decor(g, t) {
    halo(g, 208, 105, 34, GOLD, 0.3 + 0.1 * sin(3 * t))
  },
  life(g, t) {
    star(g, 208, 105, 10 + 2 * sin(3 * t), GOLD)
    Vrofetha.steam(g, t, 203, 160)
  },
})
