// Pugrigre, a thief by sheer luck: steals, ties up, drains, and plays rock, paper, scissors with the foes.
import type { AbilityDef } from '../../../core/content/abilities.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const steal: AbilityDef = {
  name: 'Чисто случайно',
  short: 'Кража',
  target: 'single',
  punch: 2,
  glaiklorRider: 0.6,
  text: 'Урон 160%, снимает с врага усиление или щит, иначе обезоруживает: атака −20% на 2 хода. Может принести добычу. Юмор +2.',
  fx: [{ k: 'steal' }, { k: 'dmg', m: 1.6 }],
}

const kit = {
  name: 'Пугригре',
  fullName: 'Вемлуг Пугригре',
  rarity: 4,
  elem: 'wind',
  path: 'glaiklor',
  energy: 110,
  faction: 'baitre',
  base: { hp: 119, atk: 77, def: 51, spd: 108 },
  look: {
    sex: 'm',
    body: 'm',
    youth: true,
    mood: 'lazy',
    skin: '#f8dcc8',
    hair: '#7a5034',
    hairHi: '#b0805a',
    eye: '#3a9068',
    bangs: 'messy',
    sides: 'short',
    back: 'short',
    crown: 'spiky',
    ahoge: true,
    coat: 'hoodcape',
    collar: 'high',
    top: '#2c7a5e',
    trim: '#e6b84a',
    inner: '#f2f0ea',
    lining: '#1e5440',
    lace: '#6a4630',
    low: 'pants',
    lower: '#3a3640',
    tuck: true,
    shoes: '#7a5034',
    gloves: '#8a8a90',
    acc: ['tunicbelt:#7a5034', 'chestpouch:#3a9a5a', 'sheath:#5a4030', 'bootcuff:#8a6040'],
  },
  basic: { name: 'Короткий меч', target: 'single', punch: 1, fx: [{ k: 'dmg', m: 1 }] },
  skill: steal,
  skills: [
    steal,
    {
      name: 'Связать и бежать',
      short: 'Связывание',
      cut: 'bind',
      target: 'single',
      punch: 3,
      glaiklorRider: 0.6,
      text: 'Урон 110%. С базовым шансом 60% враг связан и пропускает ход, босс отстаёт на 30%. Юмор +3.',
      fx: [{ k: 'dmg', m: 1.1 }, { k: 'bind' }],
    },
    {
      name: 'Дружеское касание',
      short: 'Касание',
      cut: 'drain',
      target: 'ally',
      noSelf: true,
      punch: 2,
      text: 'Наносит самому здоровому врагу ветряной урон в 80% атаки. Выбранный союзник получает 20 энергии, лечится на половину этого урона и приходит в себя. Даёт 2 Юмора.',
      fx: [{ k: 'drain', m: 0.8 }],
    },
  ],
  skillText: 'Навык выбирается перед применением: украсть усиление, связать врага или передать силы союзнику.',
  skillsTitle: 'Навык Пугригре',
  skillsShort: ['Кража', 'Связывание', 'Касание'],
  glaiklorSkill: {
    name: 'Камень, ножницы, бумага',
    order: 0,
    run: 'pugrigreRps',
    text: 'Бьёт всех врагов, затем играет 6 раундов со случайными врагами. Победа в раунде удваивает урон и даёт 1 Юмор.',
  },
  ult: {
    name: 'Удача выше нормы',
    target: 'blast',
    punch: 4,
    glaiklorRider: 1,
    plolokAdv: 0.2,
    text: 'Снимает с врага все усиления и щит, прерывает его подготовку, обезоруживает и приносит добычу. Урон 280%, соседним целям 120%. Юмор +4, Плолок ходит на 20% раньше.',
    fx: [{ k: 'heist' }, { k: 'dmg', m: 2.8, adj: 1.2 }],
  },
  talent: 'Невероятная удача: шанс крита повышен на 10%.',
  tech: {
    name: 'Выбежать первым',
    text: 'Действия всех союзников продвигаются вперёд на 25%. Даёт 3 Юмора.',
    fx: 'pugrigreTech',
  },
  contact: [
    { name: 'Оно само!', tag: 'joke' },
    { name: 'Вернуть кошелёк', tag: 'bribe' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'silver', shadow: 'asc_gust', stats: ['atkP', 'critR', 'spd'], relics: 'glaiklor' },
  scaled: { drain: ['m'] },
  eidFx: true,
  bonus: [
    ['Вошёл и споткнулся', 'В начале боя Юмора на 3 единицы больше.'],
    ['Лежачего можно', 'Обычная атака наносит связанным и обезоруженным врагам на 30% больше урона.'],
    ['Две руки', 'В каждом раунде навыка Глайклор две попытки.'],
  ],
  eid: [
    ['Глубокие карманы', 'Кража снимает ещё 1 усиление или щит.'],
    ['Узел Брелоге', 'Базовый шанс связать врага +20%.'],
    ['Билет куда угодно', SKILL_UP],
    ['Подвёз по пути', 'Абсолютная техника продвигает Плолок на 40%, Касание даёт ещё 10 энергии.'],
    ['Ещё пять минут', ULT_UP],
    ['Чисто случайно. Девять раз', 'В навыке Глайклор 9 раундов, победа даёт 2 единицы Юмора.'],
  ],
}

addHero('crew', 'pugrigre', kit, traces)
