// The fights of the sky city.
import type { EncounterDef } from '../encounters.ts'

/**
 * Describes the sky city's fights as data, which encounters.ts spreads into its table, where they
 * become fights that cannot be fled. Waves are counted in two ways: `waveMusic` from 0, `wave`
 * beats from 1. In `lf_furnace`, music key 1 and the beat with `n: 2` therefore both belong to the
 * second wave. `might` and `bulk` multiply for health: the foes of `lf_hunt` bear 1.5 × 2.9 = 4.35
 * times the usual but deal 1.5 times. Heroes named by `must` and `autoAlly` have to be in the
 * `lent` list of the same fight, since the whole party is lent.
 */
export const skyCity = {
  lf_port: { enemies: ['geskomom:46', 'geskomom:46', 'drigryhu:46'], might: 3.2, bg: 'grx_port' },
  lf_yard: { enemies: ['dragonfish:49', 'spectral:49'], might: 1.4, bg: 'grx_ship' },
  lf_puppet: {
    enemies: ['flyhusi_b:49', 'patroller:48'],
    boss: true,
    might: 1.2,
    bulk: 1.5,
    bg: 'grx_div',
    music: 'flyhusi',
    script: {
      allyFloor: true,
      beats: [
        { on: 'start', say: ['Флихуси: Adagio. На цыпочках. Я веду.'] },
        { on: 'skill', n: 'Генеральная пауза', say: ['Флихуси: Тише. Вступает голос.'] },
        { on: 'skill', n: 'Партия марионетки', say: ['Флихуси: Этого солиста я одолжу. До репризы.'] },
        { on: 'bossTurn', n: 4, say: ['Флихуси: Почти музыка. Теперь упадите. Красиво.'] },
      ],
    },
  },
  lf_hunt: {
    enemies: ['ebon_r:50', 'twig_leaf:48'],
    boss: true,
    might: 1.5,
    bulk: 2.9,
    bg: 'grx_art',
    music: 'deer',
    script: { deerRebirth: { n: 1, text: 'Мачта помнит рост' } },
  },
  lf_deer: {
    enemies: ['ebon:51'],
    boss: true,
    might: 1.4,
    bulk: 1.5,
    bg: 'grx_art',
    music: 'deer',
    script: {
      deerPhase: { at: 0.5, cover: 2, adds: ['twig_leaf', 'twig_bloom'], low: 0.2 },
      deerRebirth: { n: 2, text: 'Мачта помнит рост' },
      beats: [
        { on: 'phase', say: ['Доски под ногами вспомнили, что были лесом.'] },
        { on: 'low', say: ['Олень дышит тяжело. Мачта скрипит в такт.'] },
        { on: 'rebirth', n: 1, say: ['Сломанный рог отрастает. На нём уже почки.'] },
      ],
    },
  },
  lf_mist: { enemies: ['lupus:53', 'alchemist:53', 'alchemist:53'], might: 2.9, bg: 'grx_mist' },
  lf_glaho: {
    enemies: ['glaho:54', 'ascended:53'],
    boss: true,
    might: 1.4,
    bulk: 1.4,
    // The air of the lesson: whoever heals, heals well.
    allyBuff: [{ s: 'healIn', v: 1, turns: 999, name: 'Пары эликсира' }],
    bg: 'grx_alch',
    music: 'boss',
    script: {
      beats: [
        { on: 'start', say: ['Глахо: Опоздавшие, вперёд. Звонка не будет.'] },
        { on: 'skill', n: 'Последний вопрос', say: ['Глахо: Чем всё кончается? Никто? Отлично.'] },
      ],
    },
  },
  lf_furnace: {
    waves: [['shifter:54', 'mara:53', 'mara:53'], ['lf_undying1:54']],
    boss: true,
    might: 1.4,
    bulk: 1.5,
    bg: 'grx_alch',
    music: 'boss',
    endAt: 0.7,
    script: {
      waveMusic: { 1: 'morvek1' },
      beats: [{ on: 'wave', n: 2, say: ['Теквенес: Торгуются те, кто спешит.'] }],
    },
  },
  lf_crate: { enemies: ['ballista:54', 'ballista:54', 'skotrykle:54'], might: 2.4, bg: 'grx_port' },
  lf_lieutenant: {
    enemies: ['bigar_b:55'],
    boss: true,
    might: 1.2,
    bg: 'grx_dusk',
    music: 'gleaming',
    lent: { min: 50, heroes: ['drefledux', 'zhiragan', 'grobrax'] },
    script: {
      must: 'drefledux',
      beats: [
        { on: 'start', say: ['Бигар: Вы арестованы. Можно посмотреть копьё?'] },
        { on: 'swords', say: ['Бигар: Последние мечи. Честно. Остальные дома.'] },
        { on: 'skill', n: 'Этот тоже последний', fx: ['snare'], say: ['Бигар: Именем Ставки, замрите. Пожалуйста.'] },
        { on: 'formBreak', fx: ['energyFull'], say: ['Веклайт: Записано: коллекция неполная.'] },
        { on: 'mustUlt', say: ['Бигар: А оно... продаётся?'] },
      ],
    },
  },
  lf_shore: { enemies: ['zaskam:55', 'geskomom:55', 'geskomom:55'], might: 1.15, bg: 'grx_sea' },
  lf_undying: {
    waves: [['lf_undying1:57'], ['lf_undying2:58'], ['lf_undying3:58']],
    boss: true,
    bg: 'grx_roots',
    music: 'morvek1',
    lent: { min: 50, heroes: ['drefledux', 'klehogyth', 'nemok', 'grobrax'] },
    script: {
      autoAlly: 'klehogyth',
      assist: { name: 'Вроссел', max: 100, act: 10, kill: 25, pct: 0.06, e: 'imag', tough: 60 },
      waveMusic: { 1: 'morvek2', 2: 'morvek3' },
      beats: [
        { on: 'start', say: ['Теквенес: Берег здесь. Вы в нём прорастёте.'] },
        { on: 'wave', n: 2, say: ['Теквенес: Устали? Перерыв устрою я.'] },
        {
          on: 'wave',
          n: 3,
          fx: ['assistFull'],
          say: ['Немок: Вроссел уже протрубил. Через минуту.', 'Клехогит: Камень поставлен. Трубите.'],
        },
        { on: 'roar', say: ['Бежит Бокхат. За ним бежит весь город.'] },
      ],
    },
  },
} satisfies Record<string, EncounterDef>
