// Skofyblak, who breaks into systems for the high score: plants a weakness and writes the armour out of the foe.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Скофиблак',
  rarity: 5,
  elem: 'quant',
  path: 'zebrath',
  energy: 110,
  faction: 'shozham',
  base: { hp: 130, atk: 84, def: 56, spd: 108 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'lazy',
    skin: '#f6e2dc',
    hair: '#24222e',
    hairHi: '#5a5a78',
    eye: '#9a5ae0',
    tips: '#3ad0e8',
    tipsFade: true,
    bangs: 'hide',
    sides: 'straight',
    back: 'long',
    crown: 'shag',
    coat: 'suit',
    collar: 'high',
    top: '#2a2838',
    trim: '#7a8af8',
    inner: '#3a384c',
    neon: '#7a8af8',
    neon2: '#f45aa8',
    low: 'shorts',
    lower: '#24222e',
    legs: '#3a3850',
    shoes: '#24222e',
    gloves: '#2a2838',
    acc: ['catband:#2c2a3a', 'thighstrap:#7a8af8', 'sneakers:#f45aa8'],
  },
  basic: { name: 'Щелчок', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Внести правку',
    target: 'single',
    text: 'С базовым шансом 100% враг получает уязвимость к стихии союзника, его сопротивления снижаются на 10% на 2 хода. Урон 200%.',
    fx: [{ k: 'implant' }, { k: 'debuff', s: 'resDown', v: 0.1, turns: 2, chance: 1, name: 'Открытый порт' }, { k: 'dmg', m: 2 }],
  },
  ult: {
    name: 'Вы удалены с сервера',
    target: 'single',
    fx: [
      { k: 'debuff', s: 'defDown', v: 0.45, turns: 3, chance: 1, name: 'Броня не найдена' },
      { k: 'dmg', m: 3.8 },
    ],
  },
  talent: 'Каждая атака с базовым шансом 65% вносит во врага баг на 3 хода: атака −10%, защита −8% или скорость −6%.',
  tech: {
    name: 'Взлом без спроса',
    text: 'Все враги получают квантовый урон в 80% атаки Скофиблак, который снижает любую стойкость.',
    fx: 'skofyblakTech',
  },
  contact: [
    { name: 'Предложить партию', tag: 'joke' },
    { name: 'Показать исходный код', tag: 'science' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_quanta', stats: ['ehr', 'atkP', 'own'], relics: 'debuff' },
  numbers: { talent: { '6%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Исправим в следующей', 'Баги держатся на 1 ход дольше.'],
    ['Долгая поддержка', 'Внесённая уязвимость держится на 1 ход дольше.'],
    ['Известные проблемы', 'Навык снижает сопротивления врага с 3 ослаблениями и больше ещё на 3% на 2 хода.'],
  ],
  eid: [
    ['Трофей с сервера', 'Если цель устояла, абсолютная техника восстанавливает 7 энергии за каждое её ослабление, не больше 5.'],
    ['Права администратора', 'Урон врагам с багами +15%.'],
    ['Записка Кайскин', SKILL_UP],
    ['Стек ошибок', 'Абсолютная техника бьёт ещё раз за каждое ослабление цели, не больше 5: 20% атаки.'],
    ['Жвачка на клавише', ULT_UP],
    ['Новый рекорд', 'Урон +8% за каждое ослабление цели, не больше 40%.'],
  ],
}

addHero('crew', 'skofyblak', kit, traces)
