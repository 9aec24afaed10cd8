// Baifam's eidolon picture: her camp on the last white patch of the map, with a fire too large for one.
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Fours from '../scenes/kit.ts'

const { curve, ell, halo, hx, path, rect, rgba, white } = Kit
const { sin } = Math

function snowfield(g: Kit.Context): void {
  Fours.snowNight(g, 0, 176)
  for (let i = 0; i < 9; i++) ell(g, white(0.25), 40 * i, 196 + 38 * hx(i, 1, 41), 30, 2)
}

function camp(g: Kit.Context): void {
  Fours.shadow(g, 52, 194, 96)
  Fours.tent(g, 52, 194, 1.9, true)
  // The table.
  Fours.shadow(g, 110, 190, 40)
  for (const x of [95, 123]) rect(g, '#5c4030', x, 174, 2, 16)
  rect(g, '#8c6038', 92, 172, 36, 3)
  Fours.can(g, 104, 165, 1, 0)
  Fours.can(g, 117, 166, 1, 0.5)
  halo(g, 208, 170, 50, '#ff8030', 0.45)
  for (const lean of [-1, 1]) path(g, '#3c2418', 4, [208 - 14 * lean, 185, 208 + 12 * lean, 178])
}

function campfire(g: Kit.Context, t: number): void {
  for (const side of [-1, 1, 0])
    Kit.flame(g, 208 + 7 * side, 172 + 3 * side * side, (side ? 1.2 : 2) + 0.15 * sin(9 * t + 2 * side), '#ff6020', '#ffd860')
}

function brightStars(g: Kit.Context, t: number): void {
  for (let i = 0; i < 12; i++) Kit.shine(g, 12 + 27 * i, 8 + 70 * hx(i, 2, 41), 2 + sin(2 * t + i), 0.8)
}

Kit.addScene('baifam', {
  title: 'Лагерь на белом пятне',
  aura: 'heal',
  frags: [
    ['Походный обед', 'До последнего белого пятна она всё-таки дошла. Обедала там трижды.'],
    ['Белое пятно', 'На карту не нанесла. Нанесёшь — придут люди и поставят скамейку.'],
    ['Сияние над лагерем', 'Рация там не ловит. Радовалась она этому ровно двое суток.'],
    ['Заснеженная равнина', 'Потом расставила вешки до самой стены. Говорит, для себя: вдруг забудет.'],
    ['Палатка со светом', 'На палатке вышито «Закрыто». Снизу мелко: «Стучите, я подумаю».'],
    ['Большой костёр', 'Костёр виден за двадцать вёрст. Для обогрева хватило бы втрое меньшего.'],
  ],
  paint(g, _X, live) {
    snowfield(g)
    if (!live) for (let i = 0; i < 12; i++) Kit.dot(g, '#ffffff', 1, 12 + 27 * i, 8 + 70 * hx(i, 2, 41))
    camp(g)
    campfire(g, 0)
  },
  decor(g, t) {
    Kit.lighter(g, () => {
      for (const [band, col] of ['#50ffb0', '#ff70c8'].entries()) {
        const y = 26 + 44 * band
        curve(g, rgba(col, 0.12 + 0.06 * sin(t + band)), 12, [
          -10,
          y,
          100,
          y + 40 * sin(0.4 * t + band),
          220,
          y - 30,
          330,
          y + 10,
        ])
      }
    })
    halo(g, 208, 172, 16 + 2 * sin(9 * t), '#ffb050', 0.7)
  },
  life(g, t) {
    brightStars(g, t)
    campfire(g, t)
    Kit.embers(g, t, 8, 3, 198, 218, 166)
    Kit.snowfall(g, t, 24, 7, { speed: 14 })
  },
})
