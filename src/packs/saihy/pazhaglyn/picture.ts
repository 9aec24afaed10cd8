// Pazhaglyn's eidolon picture: the repair shop at midnight, and the one set that he leaves as it is.
import * as Kit from '../../../cine/pictures/kit.ts'
import { clock, teacup } from '../../keepsakes.ts'
import * as Saihy from '../scenes/kit.ts'

const { curve, disc, fade, halo, ledge, line, path, rect, turned } = Kit

/** The bench and the board that stand before the wall of sets. */
function workplace(g: Kit.Context): void {
  Kit.frameBox(g, 84, 22, 152, 156, '#4c3c38', '#343c5c')
  for (let x = 92; x < 232; x += 8) for (let y = 30; y < 172; y += 8) rect(g, '#20263c', x, y, 1, 1)
  ledge(g, '#6c4c34', '#b08c60', 78, 176, 164, 7)
  for (const x of [84, 230]) rect(g, '#3c2a20', x, 183, 6, 26)
  ledge(g, '#6c4c34', '#b08c60', 88, 122, 48, 3)
  halo(g, 112, 105, 70, '#8ab0ff', 0.35)
}

function bridgeChannel(g: Kit.Context): void {
  Saihy.tvSet(g, 112, 105, '#8c5c34')
  fade(g, 92, 116, '#5878c8', '#f0c090', 94, 30)
  rect(g, '#20284c', 94, 109, 30, 2)
  for (const x of [100, 117]) rect(g, '#20284c', x, 97, 2, 19)
  curve(g, '#20284c', 1, [101, 97, 109, 114, 118, 97])
}

function keepsakes(g: Kit.Context): void {
  for (const [i, col] of ['#e04848', '#f0d840', '#50c860', '#50a0e0', '#d860c8'].entries()) {
    rect(g, '#c8ccd4', 102 + 5 * i, 156, 1, 10)
    rect(g, col, 101 + 5 * i, 150 + 2 * (i % 2), 3, 7)
  }
  ledge(g, '#b03830', '#e87060', 97, 164, 30, 12)
  path(g, '#d8dce8', 1.4, [144, 43, 131, 54, 157, 54, 144, 43, 144, 38, 148, 35, 144, 32, 141, 34])
  curve(g, '#101420', 1, [131, 54, 108, 56, 126, 78, 112, 88])
  clock(g, 176, 45, '#b08c60')
  disc(g, '#f4ecd8', 176, 45, 7.6)
  line(g, '#20202c', 1.4, 176, 46, 176, 38)
  turned(g, 208, 105, 0.15, () => {
    rect(g, '#f4ecd8', -13, -9, 26, 18)
    rect(g, '#78a8e0', -11, -7, 22, 14)
    curve(g, '#c8402e', 1.6, [-11, 6, 0, -10, 11, 6])
    rect(g, '#c8402e', -11, 1, 22, 1)
    disc(g, '#ffd850', 0, -9, 1.6)
  })
  teacup(g, 201, 176, '#8ab0ff')
  teacup(g, 217, 176, '#ffb040')
}

Kit.addScene('pazhaglyn', {
  title: 'Мастерская на пятом этаже',
  aura: 'elec',
  frags: [
    ['Набор отвёрток', 'В каждом городе ему дарили на прощание отвёртку. Набор вышел полный.'],
    ['Неисправный экран', 'Один телевизор он не чинит. Тот показывает мост, который строит мама.'],
    ['Антенна из вешалки', 'Мост далеко, и ловит плохо. Он по часу стоит с вешалкой в руке.'],
    ['Часы над верстаком', 'В полночь мама обходит заклёпки. Он говорит экрану: «Надень каску».'],
    ['Открытка с мостом', 'Пришла открытка: «Надела, не ворчи. А ты поешь. У нас тоже ловит».'],
    ['Вторая чашка', 'Теперь в полночь он наливает две чашки. Вариантов не предлагает.'],
  ],
  paint(g, _X, live) {
    Saihy.tvWall(g)
    workplace(g)
    if (!live) Saihy.rageflethBack(g, 'pofleflyl', 56, 0.8)
    bridgeChannel(g)
    keepsakes(g)
  },
  decor(g, t) {
    Kit.lampGlow(g, t, 109, 104, 26, '#a8c8ff', 3)
    for (const x of [201, 217]) Kit.smoke(g, t + x, x, 167, 3, 4, '#ffffff', 0.3)
  },
  life(g, t) {
    for (const [i, { x, y }] of Saihy.SCREENS.entries()) {
      if (Math.abs(x - 160) > 100 && Kit.hx(i, Math.floor(t / 2), 91) < 0.7) Saihy.tvPicture(g, x, y, t, i % 3 === 0)
    }
    const x = Math.round(109 + 11 * Math.sin(0.4 * t))
    rect(g, '#20284c', x, 105, 2, 4)
    rect(g, '#ffb020', x - 0.5, 103, 3, 2)
  },
})
