// Mitolar's eidolon picture: the hall where her assembly sits every night, on one question.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { disc, halo, loop, ledge, dustMotes, path, poly, rect, rgba, white } = Kit
const { sin, cos } = Math

const BRASS = '#c8a050'
const OAK = '#7c5434'

function agenda(g: Kit.Context): void {
  Fours.coffin(g, 46, 204, 76, 104)
  // The oil can.
  Fours.stool(g, 110, 178, OAK)
  poly(g, BRASS, [102, 178, 118, 178, 114, 166, 106, 166])
  path(g, BRASS, 1.5, [110, 166, 110, 160, 101, 153])
  loop(g, BRASS, 1, 118, 171, 4, 4)
  Fours.note(g, 112, 105, -0.08)
  rect(g, '#8880a8', 176, 0, 1, 26)
  Fours.lanternR(g, 176, 36, 1.3, 0, 0, false)
  rect(g, '#8880a8', 144, 0, 1, 40)
  // The jar.
  Fours.shelf(g, 208, 116, OAK)
  rect(g, rgba('#b8d8e8', 0.35), 201, 98, 14, 18)
  rect(g, white(0.5), 203, 100, 1, 13)
  rect(g, BRASS, 202, 95, 12, 3)
  // The chair.
  Fours.shadow(g, 210, 200, 40)
  Kit.arch(g, 197, 142, 26, 38, OAK)
  Kit.arch(g, 201, 146, 18, 30, '#583c98')
  for (const x of [196, 221]) rect(g, OAK, x, 178, 3, 22)
  ledge(g, '#583c98', '#8c70d0', 194, 176, 32, 5)
}

function machinery(g: Kit.Context, t: number): void {
  for (let i = 0; i < 3; i++) {
    const [y, sag] = [10 + 24 * i, 9 + 2 * sin(t + i)]
    Fours.chain(g, -40, y - 22, 36, y + sag, 1, '#8880a8')
    Fours.chain(g, 36, y + sag, 126, y - 8 - 8 * i, 1, '#8880a8')
  }
  Kit.gear(g, 143, 44, 10, BRASS, 8, 0.5 * t)
  Kit.gear(g, 154, 56, 5, OAK, 6, -t)
}

function firefly(g: Kit.Context, x: number, y: number, a: number): void {
  halo(g, x, y, 10, '#d8ff70', 0.7 * a)
  disc(g, rgba('#f8ffc0', a), x, y, 1.3)
}

Kit.addScene('mitolar', {
  title: 'Зал собрания',
  aura: 'quant',
  frags: [
    ['Льняное масло', 'Каждую ночь, когда сестра уснёт, собрание слушает один и тот же вопрос.'],
    ['Повестка из одного пункта', 'Вопрос такой: осталась ли тут Митолар или одна только мебель.'],
    ['Показания деталей', 'Правая помнит, как была дверью. Левая — колыбелью. Нога — веслом.'],
    ['Погасший фонарь', 'Но кто-то помнит, как погас фонарь и как нёс сестре светлячка в кулаке.'],
    ['Банка со светлячком', 'Опросили всех, до последнего винта. Никто не сознался.'],
    ['Кресло председателя', 'Постановили: значит, это председатель. Единогласно. Каждую ночь.'],
  ],
  paint(g, _X, live) {
    Fours.pillarHall(g)
    agenda(g)
    firefly(g, 208, 108, 0.8)
    if (!live) machinery(g, 0)
  },
  decor(g, t) {
    firefly(g, 208 + 3 * sin(2 * t), 107 + 5 * cos(1.3 * t), 0.7 + 0.3 * sin(3 * t))
    dustMotes(g, t, { n: 12, speed: 0.08, seed: 44, col: '#d8d0f0', peak: 0.8, x: 200, w: 90, y: 110, dy: 90 })
  },
  life(g, t) {
    machinery(g, t)
    for (let i = 0; i < 7; i++)
      firefly(g, 160 + 130 * sin(0.17 * t + 2.3 * i), 120 + 60 * sin(0.29 * t + 1.7 * i), 0.6 + 0.4 * sin(2 * t + i))
  },
})
