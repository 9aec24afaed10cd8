// Cones of those who make others stronger, weaken the foes, take the blows or heal.
import { debuffs } from '../../arena/holdings.ts'
import { allies, aura } from '../../heroes/frame.ts'
import { type ArenaCone, NEAR } from './types.ts'

// no English: what effects are known by
const FX = {
  web: 'Паутинка',
  carve: { atk: 'Секрет: атака', critD: 'Секрет: крит. урон', enRegenP: 'Секрет: энергия' },
}

/** What the cone `bripablax` gives now; every ability turns it on. */
const CARVES = ['atk', 'critD', 'enRegenP'] as const

declare module '../../types/units.ts' {
  interface HdConeState {
    carve?: (typeof CARVES)[number]
    /** The next basic attack is stronger. */
    totor?: boolean
  }
}

export const bive: Record<string, ArenaCone> = {
  chorus: {
    v: { a: [1, 0.08] },
    tpl: 'Атака союзников в радиусе 400 +{a}.',
    tick(A, u) {
      aura(A, u, NEAR, { n: 'chorusAtk', k: 'atk', v: this.V.a })
    },
  },
  planetary: {
    v: { a: [1, 0.12] },
    tpl: 'Урон стихии героя у союзников в радиусе 400 +{a}.',
    tick(A, u) {
      aura(A, u, NEAR, { n: `planetary_${u.elem}`, k: `dmgE_${u.elem}`, v: this.V.a })
    },
  },
  memories: {
    v: { a: [1, 0.24], b: [2, 6] },
    raw: 'b',
    tpl: 'Урон пробития +{a}. Каждое своё пробитие даёт {b} энергии.',
    st: [['breakEff', 'a']],
    onAnyBreak(_A, u, _foe, s) {
      if (s === u) u.en = Math.min(u.enMax, u.en + Math.round(this.V.b))
    },
  },
  bripablax: {
    v: { a: [1, 0.12], b: [2, 0.18], c: [3, 0.3] },
    tpl: 'Каждая способность сменяет усиление союзников в радиусе 400: атака +{a}, крит. урон +{b}, восстановление энергии +{c}.',
    onCast(_A, u) {
      u.tal.carve = CARVES[(CARVES.indexOf(u.tal.carve ?? 'enRegenP') + 1) % CARVES.length]
    },
    tick(A, u) {
      const { carve } = u.tal
      if (!carve) return
      const { a, b, c } = this.V
      aura(A, u, NEAR, { n: FX.carve[carve], k: carve, v: carve === 'atk' ? a : carve === 'critD' ? b : c })
    },
  },
  mirror: {
    v: { a: [1, 0.6], b: [2, 0.18] },
    tpl: 'Урон пробития +{a}. После абсолютной техники урон союзников в радиусе 400 +{b} на 9 с.',
    st: [['breakEff', 'a']],
    onCast(A, u, slot) {
      if (slot !== 'r') return
      for (const ally of allies(A, u.x, u.y, NEAR)) A.addFx(ally, { n: 'mirrorDmg', k: 'dmg', v: this.V.b, t: 9 })
    },
  },
  vradoklu: {
    v: { a: [1, 0.3], b: [2, 0.24] },
    tpl: 'Восстановление энергии +{a}. После навыка урон остальных союзников в радиусе 400 +{b} на 6 с.',
    st: [['enRegenP', 'a']],
    onCast(A, u, slot) {
      if (slot !== 'q') return
      for (const ally of allies(A, u.x, u.y, NEAR))
        if (ally !== u) A.addFx(ally, { n: 'vradokluDmg', k: 'dmg', v: this.V.b, t: 6 })
    },
  },
}

export const zebrath: Record<string, ArenaCone> = {
  void: {
    v: { a: [1, 0.3] },
    tpl: 'В начале волны шанс эффекта +{a} на 30 с.',
    onWave(A, u) {
      A.addFx(u, { n: 'voidEhr', k: 'ehr', v: this.V.a, t: 30 })
    },
  },
  goodnight: {
    v: { a: [1, 0.06] },
    tpl: 'Урон +{a} за каждое ослабление цели, до 3.',
    dmgMul(_A, _u, t) {
      return 1 + this.V.a * Math.min(3, debuffs(t).length)
    },
  },
  fermata: {
    v: { a: [1, 0.18], b: [2, 0.16] },
    tpl: 'Урон пробития +{a}. Урон +{b} по врагам, на которых есть периодический урон.',
    st: [['breakEff', 'a']],
    dmgMul(A, _u, t) {
      return A.has(t, 'dot') ? 1 + this.V.b : 1
    },
  },
  patience: {
    v: { a: [2, 0.18], b: [3, 0.06] },
    tpl: 'Урон +{a}. Обычная атака, навык и абсолютная техника дают скорость атаки +{b} на 9 с, до 3 раз. Удары опутывают врага Паутинкой: 20% атаки в секунду, 3 с.',
    st: [['dmg', 'a']],
    onHit(A, u, t, { kind, basic }) {
      if (kind === 'dot' || kind === 'break') return
      if (basic || kind === 'q' || kind === 'r') A.addFx(u, { n: 'patienceHaste', k: 'aspd', v: this.V.b, t: 9, max: 3 })
      if (t.hp > 0 && !t.fx.some((f) => f.n === FX.web))
        A.addFx(t, { n: FX.web, k: 'dot', v: 0, t: 3, dps: 0.2 * A.atkOf(u), elem: 'elec', src: u })
    },
  },
  rain: {
    v: { a: [1, 0.24], b: [3, 0.09] },
    tpl: 'Шанс эффекта +{a}. Задетые навыком или абсолютной техникой враги 4 с получают на {b} больше урона.',
    st: [['ehr', 'a']],
    onHit(A, _u, t, { kind }) {
      if (kind === 'q' || kind === 'r') A.addFx(t, { n: 'rainVuln', k: 'vuln', v: this.V.b, t: 4 })
    },
  },
  makovrom: {
    v: { a: [1, 0.18], b: [3, 0.24] },
    tpl: 'Урон +{a} по врагам с ослаблением. После навыка атака +{b} на 4 с.',
    dmgMul(_A, _u, t) {
      return debuffs(t).length ? 1 + this.V.a : 1
    },
    onCast(A, u, slot) {
      if (slot === 'q') A.addFx(u, { n: 'makovromAtk', k: 'atk', v: this.V.b, t: 4 })
    },
  },
}

export const glaiqua: Record<string, ArenaCone> = {
  amber: {
    v: { a: [1, 0.12], b: [3, 0.08] },
    tpl: 'Броня +{a}. Пока у героя не больше 50% HP, урон по нему −{b}.',
    st: [['armorP', 'a']],
    tick(A, u) {
      if (u.hp <= u.hpMax * this.V.half) A.addFx(u, { n: 'amberDr', k: 'dr', v: this.V.b, t: 0.1 })
    },
  },
  dayone: {
    v: { a: [1, 0.15], b: [2, 0.06] },
    tpl: 'Броня +{a}. Союзники в радиусе 400 получают на {b} меньше урона.',
    st: [['armorP', 'a']],
    tick(A, u) {
      aura(A, u, NEAR, { n: 'dayoneDr', k: 'dr', v: this.V.b })
    },
  },
  journey: {
    v: { a: [1, 0.15], b: [2, 0.12] },
    tpl: 'Броня +{a}. Союзники под щитом в радиусе 400 наносят на {b} больше урона.',
    st: [['armorP', 'a']],
    tick(A, u) {
      for (const ally of allies(A, u.x, u.y, NEAR))
        if (A.has(ally, 'shield')) A.addFx(ally, { n: 'journeyDmg', k: 'dmg', v: this.V.b, t: 0.1 })
    },
  },
  zerududi: {
    v: { a: [2, 0.15] },
    tpl: 'В начале волны урон по всем союзникам −{a} на 20 с.',
    onWave(A) {
      for (const ally of A.units) if (ally.side === 'ally') A.addFx(ally, { n: 'zerududiDr', k: 'dr', v: this.V.a, t: 20 })
    },
  },
  breglukim: {
    v: { a: [1, 0.18], b: [4, 0.09] },
    tpl: 'Макс. HP +{a}. Теряя HP, герой на 4 с повышает урон союзников в радиусе 400 на {b}.',
    st: [['hpP', 'a']],
    onLose(A, u) {
      for (const ally of allies(A, u.x, u.y, NEAR)) A.addFx(ally, { n: 'breglukimDmg', k: 'dmg', v: this.V.b, t: 4 })
    },
  },
  moment: {
    // The first parameter is the same at every superimposition.
    v: { a: [2, 0.3], b: [3, 0.12], c: [1, 1] },
    tpl: 'Броня +{a}. Враги вдвое охотнее выбирают целью героя. Полученный удар на 4 с снижает урон по нему на {b}.',
    st: [
      ['armorP', 'a'],
      ['aggroP', 'c'],
    ],
    onHurt(A, u) {
      A.addFx(u, { n: 'momentDr', k: 'dr', v: this.V.b, t: 4 })
    },
  },
}

export const gadrates: Record<string, ArenaCone> = {
  cornucopia: { v: { a: [1, 0.12] }, tpl: 'Исходящее лечение +{a}.', st: [['healP', 'a']] },
  wheat: {
    v: { a: [1, 0.15], b: [2, 0.12] },
    tpl: 'Макс. HP +{a}, исходящее лечение +{b}.',
    st: [
      ['hpP', 'a'],
      ['healP', 'b'],
    ],
  },
  skanuvrir: {
    v: { a: [1, 0.15], b: [2, 0.01] },
    tpl: 'Макс. HP +{a}. Обычная атака лечит героя на {b} макс. HP.',
    st: [['hpP', 'a']],
    onHit(A, u, _t, { basic }) {
      if (basic) A.heal(u, u, this.V.b * u.hpMax)
    },
  },
  shared: {
    v: { a: [1, 0.15], b: [2, 8] },
    raw: 'b',
    tpl: 'Макс. HP +{a}. После навыка каждый герой в бою получает {b} энергии.',
    st: [['hpP', 'a']],
    onCast(A, _u, slot) {
      if (slot !== 'q') return
      for (const h of A.heroes) if (!h.dead) h.en = Math.min(h.enMax, h.en + Math.round(this.V.b))
    },
  },
  coffin: {
    v: { a: [1, 0.18], b: [2, 0.18] },
    tpl: 'Исходящее лечение +{a}. После абсолютной техники скорость атаки союзников в радиусе 400 +{b} на 9 с.',
    st: [['healP', 'a']],
    onCast(A, u, slot) {
      if (slot !== 'r') return
      for (const ally of allies(A, u.x, u.y, NEAR)) A.addFx(ally, { n: 'coffinAspd', k: 'aspd', v: this.V.b, t: 9 })
    },
  },
  totor: {
    v: { a: [1, 0.12], b: [2, 0.3], c: [3, 0.6] },
    tpl: 'Исходящее лечение +{a}, восстановление энергии +{b}. Подлечив кого-нибудь, герой бьёт следующей обычной атакой на {c} сильнее.',
    st: [
      ['healP', 'a'],
      ['enRegenP', 'b'],
    ],
    onHeal(_A, u) {
      u.tal.totor = true
    },
    // Used up here: the same attack may heal somebody and earn the next one.
    dmgMul(_A, u, _t, { basic }) {
      if (!basic || !u.tal.totor) return 1
      u.tal.totor = false
      return 1 + this.V.c
    },
  },
}
