// Beplar's eidolon picture: the store at closing time, and the sale that never was.
import { shadow } from '../../../cine/cut-ins/kit.ts'
import * as Kit from '../../../cine/pictures/kit.ts'
import * as Saihy from '../scenes/kit.ts'

const { curve, disc, ell, loop, path, poly, rect } = Kit

function balloon(g: Kit.Context, sway: number): void {
  curve(g, '#fff4e4', 1, [178 + sway, 46, 174, 52, 184, 56, 182, 61])
  ell(g, '#3c9ce0', 178 + sway, 38, 7, 8.6)
  ell(g, '#c8ecff', 176 + sway, 35, 1.6, 2.6)
}

function keepsakes(g: Kit.Context): void {
  Saihy.bicycle(g, 100, 204, 0, 1.5)
  Saihy.leaflet(g, 112, 105, -0.12, '#ffe860', '#c8242e')
  rect(g, '#40303c', 140, 46, 2, 14)
  poly(g, '#e8e8f0', [134, 42, 154, 34, 154, 54, 134, 48])
  ell(g, '#585060', 154, 44, 3, 10)
  Kit.lamppost(g, 220, 204, 124)
  path(g, '#fff4e4', 1, [220, 94, 208, 92, 208, 98])
  ell(g, '#3c9ce0', 208, 108, 5, 7.6)
  ell(g, '#3c9ce0', 202, 106, 2, 4, 0.6)
  rect(g, '#ffffff', 203, 98, 10, 4)
  Kit.crate(g, 193, 178, 28, 26, '#8c6038')
  loop(g, '#e0e4ec', 1, 207, 161, 8, 9)
  poly(g, '#b8c0cc', [198, 161, 216, 161, 213, 178, 201, 178])
  ell(g, '#5c6474', 207, 161, 9, 2)
  disc(g, '#c8242e', 207, 170, 2.6)
  Saihy.bin(g, 282, 212, 0, 1.1)
}

Kit.addScene('beplar', {
  title: 'После закрытия',
  aura: 'wind',
  frags: [
    ['Красный велосипед', 'После закрытия он объезжает весь город. Говорит, что разносит листовки.'],
    ['Листовка со скидкой', 'Спереди скидки. На обороте, мелко: у кого пропал кот и кому нужны дрова.'],
    ['Рупор на крыше', 'Однажды в метель он всю ночь кричал с крыши про распродажу вёдер.'],
    ['Синий шарик', 'Вёдер не было. Был мальчик, который ушёл за шариком и потерял дорогу.'],
    ['Детская варежка', 'Мальчик вышел на голос. Беплар осип на неделю, и город плохо спал.'],
    ['Единственное ведро', 'Утром за вёдрами пришли все. Знали, что их нет. Одно принесли с собой.'],
  ],
  paint(g, _X, live) {
    Saihy.store(g)
    if (!live) Kit.glow(g, 92, 146, 78, '#20102c', 0.9)
    if (!live) Saihy.rageflethBack(g, 'saiplyr', 92, 0.55)
    if (!live) balloon(g, 0)
    keepsakes(g)
  },
  decor(g, t) {
    for (let i = 0; i < 15; i++) disc(g, (i + Math.floor(4 * t)) % 3 ? '#f08070' : '#fff8c0', 10 + 12 * i, 83, 1.5)
  },
  life(g, t, X) {
    balloon(g, 3 * Math.sin(1.3 * t))
    for (let i = 0; i < 3; i++) {
      const k = (0.12 * t + i / 3) % 1
      Saihy.leaflet(g, 350 - 380 * k, 222 - 9 * Math.abs(Math.sin(14 * k)), 14 * k, '#ffe860', '#c8242e')
    }
    shadow(g, 250, 212, 28)
    X.S.fig('pazhaglyn', 250, 212)
    Saihy.swirl(g, t, 282, 166, 8, 24, '#5fe0a8', 0.6, 3)
  },
})
