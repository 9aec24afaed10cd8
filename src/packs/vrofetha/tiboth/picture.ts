// Tiboth's eidolon picture: the workshop at night.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Vrofetha from '../scenes/kit.ts'

const { black, halo, loop, ledge, rect, ring, turned } = Kit
const { sin } = Math

const { GOLD, star } = Vrofetha
const STEEL = '#a8acb8'
const RED = '#d8302c'

function workshop(g: Kit.Context): void {
  Kit.wash(g, '#10101c', '#2c2c40', 0.6, '#181420')
  for (let y = 22; y < 180; y += 26) rect(g, black(0.3), 0, y, 320, 1)
  Kit.plankFloor(g, 182, '#5c4028', '#281a10', '#1c1008')
}

const SHELVES = [48, 84, 120, 172]

function rack(g: Kit.Context): void {
  for (const x of [186, 307]) rect(g, '#585c70', x, 36, 3, 150)
  for (const y of SHELVES) ledge(g, '#585c70', STEEL, 186, y, 124, 3)
  rect(g, '#585c70', 122, 30, 64, 2)
  for (let i = 0; i < 4; i++) {
    const [x, foot] = [129 + 14 * i, 58 - 3 * i]
    rect(g, STEEL, x - 1, 32, 2, foot - 34)
    loop(g, STEEL, 1.5, x, foot, 2.5, 2.5, 0, 2.3, 7.1)
  }
  Kit.monitor(g, 190, 91, 36, 28, '#141c40', '#6c5040')
}

function belongings(g: Kit.Context): void {
  for (const [x, y, rot] of [
    [98, 196, -0.25],
    [124, 200, 0.3],
  ]) {
    turned(g, x, y, rot, () => {
      rect(g, '#8c5c34', 0, 0, 4, 8)
      rect(g, '#8a8e9c', 0, -3, 17, 4)
      rect(g, RED, 9, -3, 3, 4)
    })
  }
  ring(g, '#f0ece4', 1.5, 214, 167, 2.5)
  rect(g, '#f0ece4', 204, 162, 9, 10)
}

Kit.addScene('tiboth', {
  title: 'Ночь у ремонтной стойки',
  aura: 'stars',
  frags: [
    ['Два пистолета', 'Стрелять он учился по сериалу. Каждую серию видел раз сто, кроме одной.'],
    ['Тёмная стена', 'За этой стеной девять лет спрятана кассета с финалом.'],
    ['Гаечные ключи', 'Пока она не включена, Рыцарь ещё летит и всюду успевает.'],
    ['Звезда на экране', 'Финал он сочиняет сам, по ночам. Вариантов уже двести.'],
    ['Старый телевизор', 'В каждом у Рыцаря глохнет мотор, а мимо идёт один механик.'],
    ['Вторая кружка', 'Чинят молча, потом пьют чай. Вторая кружка на всякий случай вымыта.'],
  ],
  paint(g, _X, live) {
    workshop(g)
    rack(g)
    belongings(g)
    if (!live) star(g, 208, 105, 10, '#b89838')
  },
  decor(g, t) {
    halo(g, 208, 105, 34, GOLD, 0.3 + 0.1 * sin(3 * t))
  },
  life(g, t) {
    star(g, 208, 105, 10 + 2 * sin(3 * t), GOLD)
    Vrofetha.threePuffs(g, t, 208, 160)
  },
})
