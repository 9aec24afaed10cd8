// Mitolar's eidolon picture: the hall where her assembly sits every night, on one question.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { disc, halo, dustMotes, rect, rgba } = Kit
const { sin } = Math

function agenda(g: Kit.Context): void {
  Fours.coffin(g, 46, 204, 76, 104)
  rect(g, '#8880a8', 176, 0, 1, 26)
  // The painting gets no time, so a plain 0 stands where the entrance passes its running clock.
  Fours.lanternR(g, 176, 36, 1.3, 0, 0, false)
}

function chains(g: Kit.Context): void {
  for (let i = 0; i < 3; i++) {
    // Each chain is two pieces that meet at (36, y + sag), so both must use the same sag. The left
    // ends lie 24 apart, but the right ends only 16, at 2, 18 and 34, which draws the three
    // together towards the coffin's side.
    const [y, sag] = [10 + 24 * i, 9 + 2 * sin(i)]
    Fours.chain(g, -40, y - 22, 36, y + sag, 1, '#8880a8')
    Fours.chain(g, 36, y + sag, 126, y - 8 - 8 * i, 1, '#8880a8')
  }
}

/**
 * One strength a dims the halo and the core together.
 */
function firefly(g: Kit.Context, x: number, y: number, a: number): void {
  halo(g, x, y, 10, '#d8ff70', 0.7 * a)
  disc(g, rgba('#f8ffc0', a), x, y, 1.3)
}

Kit.addScene('mitolar', {
  title: 'Зал собрания',
  aura: 'quant',
  frags: [
    ['Шесть колонн', 'Каждую ночь, когда сестра уснёт, собрание слушает один и тот же вопрос.'],
    ['Пустой зал', 'Вопрос такой: осталась ли тут Митолар или одна только мебель.'],
    ['Три цепи', 'Правая помнит, как была дверью. Левая — колыбелью. Нога — веслом.'],
    ['Погасший фонарь', 'Но кто-то помнит, как погас фонарь и как нёс сестре светлячка в кулаке.'],
    ['Последнее звено', 'Опросили всех, до последнего винта. Никто не сознался.'],
    ['Гроб председателя', 'Постановили: значит, это председатель. Единогласно. Каждую ночь.'],
  ],
  paint(g) {
    // The hall goes first, as the coffin, lantern and chains lie over it.
    Fours.pillarHall(g)
    agenda(g)
    chains(g)
  },
  decor(g, t) {
    dustMotes(g, t, { n: 12, speed: 0.08, seed: 44, col: '#d8d0f0', peak: 0.8, x: 200, w: 90, y: 110, dy: 90 })
  },
  life(g, t) {
    // Each place follows from t and i alone, with nothing kept between frames. The seven stay
    // within x 30 to 290 and y 60 to 180, and their strength swings between 0.2 and 1.
    for (let i = 0; i < 7; i++)
      firefly(g, 160 + 130 * sin(0.17 * t + 2.3 * i), 120 + 60 * sin(0.29 * t + 1.7 * i), 0.6 + 0.4 * sin(2 * t + i))
  },
})
