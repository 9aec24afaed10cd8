import { expect, test } from 'vitest'
import '../../rules.ts'
import { consumeHp, useAbility } from '../../battle/abilities/abilities.ts'
import { doBreak } from '../../battle/abilities/breaks.ts'
import { reviveAlly } from '../../battle/abilities/defeat.ts'
import { collapse } from '../../battle/abilities/exhaustion.ts'
import { setWard, wardTake } from '../../battle/foe-kits/cage.ts'
import { protoCore } from '../../battle/foe-kits/golem.ts'
import { swallow } from '../../battle/foes/captives.ts'
import { tryToTalk } from '../../battle/foes/contact.ts'
import { immobile, pickTarget } from '../../battle/foes/foes.ts'
import { EFFECTS, TECHNIQUES } from '../../battle/kit.ts'
import { buff, events, fight, hero, strike, useDummies } from '../../battle/test-fights.ts'
import { autoStep } from '../../battle/turns/auto.ts'
import { abilityFor, setSkill, ultReady } from '../../battle/turns/commands.ts'
import { preview } from '../../battle/turns/preview.ts'
import { applyTech } from '../../battle/turns/techniques.ts'
import { allyTurn, summonTurn } from '../../battle/turns/turns.ts'
import { endTurn, startTurn } from '../../battle/turns/unit-turn.ts'
import { type BattleUnit, makeSummon } from '../../battle/unit.ts'
import type { AbilityDef } from '../../core/content/abilities.ts'
import { FUSIONS } from '../../core/content/fusions.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { grow } from '../../core/growth.ts'
import { writeNote } from './fytry/rules.ts'
import { elysSnap, sealElysium } from './scar/rules.ts'
import { resolvePidrazem, sentence } from './skazhegy/rules.ts'
import { implant, implantChoices, implantElem, setImplant } from './skofyblak/rules.ts'
import { gainFrost, setCharge } from './zyzeth/rules.ts'

useDummies()

const isAbility = (value: unknown): value is AbilityDef =>
  typeof value === 'object' && !!value && 'fx' in value && 'target' in value

test('every effect that an ability or a technique names does something', () => {
  const abilities = [...Object.values(CHARS).flatMap((row) => Object.values(row).flat()), ...Object.values(FUSIONS)]
  const kinds = abilities.filter(isAbility).flatMap(({ fx }) => fx.map(({ k }) => k))
  expect(kinds.length).toBeGreaterThan(200)
  expect([...new Set(kinds)].filter((k) => !EFFECTS[k])).toEqual([])
  expect(Object.values(CHARS).flatMap(({ tech: { fx } }) => (TECHNIQUES[fx] ? [] : fx))).toEqual([])
})

test('zhiragan: her water heals two blows, one an action', () => {
  const { battle, u, post } = fight(['zhiragan'])
  battle.ult(u)
  u.hp = 500
  for (const left of [1, 0, 0]) {
    strike(battle, post, u)
    expect(buff(u, 'Оживление')?.left).toBe(left)
  }
  expect(events(battle, 'heal').filter(({ v }) => v > 0)).toHaveLength(2)
})

test('bigar: Unity lasts until a blow gets through', () => {
  const { battle, u, post } = fight(['bigar'])
  battle.act('skill', post)
  expect([u.flags.sync, buff(u, 'Единение')?.v]).toEqual([true, 0.2])
  u.shield = 9999
  battle.hit(post, u, 1, {})
  expect(u.flags.sync).toBe(true)
  u.shield = 0
  battle.hit(post, u, 1, {})
  expect([u.flags.sync, u.buffs]).toEqual([false, []])
})

test('bigroth: the robot answers, marks, and keeps its promises to the neighbours too', () => {
  const { battle, u, ally, foes } = fight(['bigroth', 'dashas'], ['t_post', 't_post', 't_post'])
  const marked = () => foes.map((post) => !!buff(post, 'Метка Тресодрун'))
  strike(battle, foes[0], u)
  expect(marked()).toEqual([true, false, false])
  battle.drain()
  battle.act('skill')
  expect([events(battle, 'dmg').map(({ u: post }) => foes.indexOf(post)), marked()]).toEqual([
    [0, 1, 2, 0],
    [false, false, false],
  ])
  u.energy = u.maxEnergy
  battle.ult(u)
  strike(battle, foes[1], ally)
  expect([marked(), u.flags.promise]).toEqual([[true, true, true], 1])
})

test.each([
  [[0, 0, 0], 0],
  [[0, 1, 1], 1],
])('flyhusi: on auto-battle her skill goes to the first of the foes with most wounds, %j', (wounds, chosen) => {
  const { battle, u, foes } = fight(['flyhusi'], ['t_post', 't_post', 't_post'])
  // Anybody else would go for the weakest.
  foes[2].hp -= 100
  for (const [n, foe] of foes.entries()) if (wounds[n]) battle.addDot(u, foe, 'burn', 1, 2)
  u.energy = 0
  battle.drain()
  autoStep(battle)
  expect(foes.indexOf(events(battle, 'dmg')[0].u)).toBe(chosen)
})

test('flyhusi: follows one basic attack of a friend between her turns, never her own', () => {
  const { battle, u, ally, post } = fight(['flyhusi', 'dashas'])
  const follows = () => events(battle, 'act').filter(({ fid }) => fid === 'gentle').length
  expect(battle.current).toBe(u)
  battle.act('basic', post)
  expect([follows(), battle.current]).toEqual([0, ally])
  useAbility(battle, ally, ally.kit.basic, post, 'basic')
  useAbility(battle, ally, ally.kit.basic, post, 'basic')
  expect([follows(), post.dots[0].type]).toEqual([1, 'shock'])
})

test('skofyblak: one given weakness at a time, for two turns of the foe, and a bug with every attack', () => {
  const { battle, u, post } = fight(['skofyblak', 'hook'], ['t_weak'])
  expect([implantElem(battle, u, post), implantChoices(battle)]).toEqual(['fire', ['quant', 'fire']])
  battle.act('skill', post)
  expect([post.weak, post.implant]).toEqual([['ice', 'wind', 'fire'], { e: 'fire', turns: 2 }])
  expect(post.buffs.filter(({ name }) => name.startsWith('Баг'))).toHaveLength(1)
  // Another element takes the place of the first; one that the foe is weak to anyway only takes the first away.
  expect([implant(battle, u, post, 'quant'), post.weak]).toEqual([true, ['ice', 'wind', 'quant']])
  endTurn(battle, post)
  endTurn(battle, post)
  expect([post.weak, post.implant]).toEqual([['ice', 'wind'], null])
})

test('skofyblak: a weakness that the foe was born with only takes the given one away, as is foretold', () => {
  const { battle, u, post } = fight(['skofyblak', 'drahubrem'], ['t_weak'])
  implant(battle, u, post, 'quant')
  u.flags.implantPick = 'ice'
  expect(preview(battle, 'skill', post)?.rows.get(post)?.tough).toBe(0)
  battle.act('skill', post)
  expect([post.weak, post.implant, post.tough]).toEqual([['ice', 'wind'], null, post.maxTough])
})

test('skofyblak: a forecast counts on an earlier weakness only where the new one is sure to fail', () => {
  const stats = { hp: 1000, atk: 100, def: 300, spd: 200, ehr: 0 }
  const { battle, u, post } = fight([hero('skofyblak', { stats }), 'dashas'])
  implant(battle, u, post, 'quant', true)
  setImplant(u, 'ice')
  const told = [0.1, 1].map((res) => {
    post.base.res = res
    return preview(battle, 'skill', post)?.rows.get(post)?.tough
  })
  expect(told).toEqual([0, 20])
})

test('skazhegy: every loss of health is a charge, and the fifth one bursts and heals', () => {
  const { battle, u, post } = fight(['skazhegy'])
  for (let n = 0; n < 4; n++) consumeHp(battle, u, 0.1)
  expect([u.flags.pidrazem, u.hp, resolvePidrazem(battle)]).toEqual([4, 600, false])
  const hp = post.hp
  consumeHp(battle, u, 0.1)
  expect([resolvePidrazem(battle), u.flags.pidrazem, u.hp, post.hp < hp]).toEqual([true, 0, 750, true])
  u.hp = 1
  consumeHp(battle, u, 0.5)
  sentence(battle, u)
  expect([u.hp, u.flags.pidrazem]).toEqual([500, 0])
})

test('skazhegy: the landscape of swords locks his skill and changes his attack', () => {
  const { battle, u, post } = fight(['skazhegy'])
  expect([battle.act('skill'), battle.current, battle.act('skill')]).toEqual([true, u, false])
  battle.drain()
  battle.act('basic', post)
  expect(events(battle, 'act')[0]).toMatchObject({ name: 'Лес рукоятей', kind: 'enhanced' })
})

test('rotodram: what has bloomed stays down for a turn more', () => {
  const { battle, u, post } = fight(['rotodram'], ['t_weak'])
  battle.ult(u)
  doBreak(battle, u, post, 'ice')
  post.frozen = 0
  expect([startTurn(battle, post), post.broken, post.av]).toEqual(['down', true, 40])
  expect([startTurn(battle, post), post.broken]).toEqual(['act', false])
})

test('zyzeth: the third ice blow is a frostbite, which gives frost and feeds no flame', () => {
  const { battle, u, post } = fight(['zyzeth'])
  const blow = () => battle.hit(u, post, 1, { e: 'ice' })
  blow()
  blow()
  expect([post.flags.icefire, post.frostbite]).toEqual([2, null])
  blow()
  blow()
  expect([post.flags.icefire, post.frostbite?.turns, buff(post, 'Ледяной ожог')?.v, u.flags.frost]).toEqual([0, 2, 0.3, 1])
})

test('zyzeth: a charged attack spends two frost a level, and talking gives up the charge', () => {
  const { battle, u, post } = fight(['zyzeth'])
  gainFrost(battle, u, 5)
  setCharge(u, 3)
  battle.drain()
  battle.act('basic', post)
  expect(events(battle, 'act')[0]).toMatchObject({ name: 'Второй иней', lv: 2 })
  expect(u.flags.frost).toBe(1)
  gainFrost(battle, u, 5)
  setCharge(u, 1)
  tryToTalk(battle, 0, post)
  expect(abilityFor(battle, u, 'basic').kind).toBe('basic')
})

test('chaos: a new kind of anomaly makes the old ones burst, only with those who know how', () => {
  for (const [charId, left] of [
    ['gladryn', ['burn']],
    ['hook', ['shock', 'burn']],
  ] as const) {
    const { battle, u, post } = fight([charId])
    battle.addDot(u, post, 'shock', 100, 3)
    const before = post.hp
    battle.addDot(u, post, 'burn', 100, 2)
    expect([post.dots.map(({ type }) => type), post.hp < before]).toEqual([left, charId === 'gladryn'])
  }
})

test('gladryn: her old stance echoes for a turn, and polarity leaves the anomalies where they are', () => {
  const { battle, u, post } = fight(['gladryn'])
  expect([u.flags.stance, buff(u, 'Растущая луна')?.v]).toEqual(['jo', 0.2])
  battle.addDot(u, post, 'shock', 1000, 2)
  battle.drain()
  battle.act('skill', post)
  expect(u.buffs.map(({ name, turns }) => [name, turns])).toEqual([
    ['Тёмная луна', 999],
    ['Растущая луна: эхо', 1],
  ])
  expect(events(battle, 'dmg').some(({ label }) => label === 'Полярность')).toBe(true)
  expect([post.dots.length, abilityFor(battle, u, 'basic').kind]).toEqual([1, 'enhanced'])
})

test('fytry: a seventh note drives out the oldest plain one', () => {
  const { battle, u } = fight(['fytry'], undefined, { techs: [{ charId: 'fytry', fx: 'fytryTech' }] })
  for (const note of ['str', 'wind', 'wind', 'wind', 'wind'] as const) writeNote(battle, u, note)
  expect(u.flags.notes).toEqual(['cad', 'cad', 'wind', 'wind', 'wind', 'wind'])
})

test('fytry: the singer plays two notes a turn, bows, and leaves the stage to the next ally', () => {
  const { battle, u, ally, foes } = fight(['fytry', 'dashas'], ['t_post', 't_post'])
  foes[1].hp += 5
  for (let n = 0; n < 6; n++) writeNote(battle, u, n ? 'wind' : 'str')
  battle.ult(u)
  const [vebre] = battle.summons
  expect([ultReady(battle, u), buff(u, 'Маэстро')?.v, vebre.av]).toEqual([false, 0.6, 0])
  battle.drain()
  summonTurn(battle, vebre)
  // The strings look for the healthiest foe, the winds for everybody.
  expect(events(battle, 'dmg').map(({ u: post }) => foes.indexOf(post))).toEqual([1, 0, 1])
  expect([u.flags.after, vebre.av > 0]).toEqual([2, true])
  summonTurn(battle, vebre)
  summonTurn(battle, vebre)
  expect([u.flags.maestro?.left, events(battle, 'dmg').at(-1)?.label]).toEqual([[], 'Духовые'])
  summonTurn(battle, vebre)
  expect([battle.summons, u.flags.maestro, buff(u, 'Маэстро')]).toEqual([[], null, undefined])
  expect([buff(ally, 'Под аплодисменты')?.v, events(battle, 'dmg').at(-1)?.label]).toEqual([0.25, 'Финальный поклон'])
})

test('a summon that leaves its action value at 0 keeps it', () => {
  const { battle, u } = fight(['dashas'])
  const summon = makeSummon('t_eager', u, 100, { name: 'Торопыга' })
  summonTurn(battle, summon)
  expect(summon.av).toBe(0)
})

test('fytry: breaks and kills of hers ring on', () => {
  const { battle, u, ally, foes } = fight(['fytry', 'dashas'], ['t_weak', 't_weak'])
  doBreak(battle, ally, foes[0], 'ice')
  doBreak(battle, u, foes[1], 'quant')
  battle.hit(u, foes[1], 0, { raw: 9e9 })
  expect([u.flags.after, buff(u, 'Послезвучие')?.v]).toEqual([2, 0.05])
})

test('lithux: two different allies break his seal, and it bursts for him', () => {
  const { battle, u, ally, foes } = fight(['scar', 'dashas', 'hook'], ['t_post', 't_post'])
  const [post, beside] = foes
  battle.act('skill', post)
  expect([post.elys?.need, buff(u, 'Хозяин Элизиума')?.v]).toEqual([2, 0.2])
  for (const by of [u, ally, ally]) battle.hit(by, post, 1, {})
  battle.cleanup()
  expect(elysSnap(post)).toMatchObject({ broke: 1, embers: 0 })
  const hp = beside.hp
  battle.hit(battle.allies[2], post, 1, {})
  battle.cleanup()
  expect([post.elys, buff(u, 'Хозяин Элизиума'), beside.hp < hp]).toEqual([null, undefined, true])
})

test('a seal that somebody else has put there for lithux breaks like his own', () => {
  const { battle, post } = fight(['dashas', 'hook', 'vaiho'])
  applyTech(battle, { charId: 'scar', fx: 'lithuxTech' })
  for (const by of battle.allies) battle.hit(by, post, 0, {})
  battle.cleanup()
  expect([post.elys, post.hp < post.maxHp]).toEqual([null, true])
})

test('lithux: his protection falls with him', () => {
  const { battle, u, post } = fight(['scar', 'dashas'])
  sealElysium(battle, u, post, 2)
  battle.hit(post, u, 0, { raw: 9999 })
  battle.cleanup()
  expect([u.dead, u.buffs]).toEqual([true, []])
})

test('lithux: the nightmare changes his attacks for two turns and costs him health', () => {
  const { battle, u, post } = fight(['scar'])
  battle.ult(u)
  for (const hp of [1000, 850]) {
    expect(abilityFor(battle, u, 'basic').ab.name).toBe('А чёрная не спала')
    battle.act('basic', post)
    expect(u.hp).toBe(hp)
  }
  expect(abilityFor(battle, u, 'basic').ab.name).toBe('Жили-были овцы')
})

test('the golem opens to a spell and a blast, and pays when its core is stolen', () => {
  const { battle, post: golem } = fight(['pugrigre', 'zibek', 'grorax'], ['t_golem'])
  const [thief, zibek, grorax] = battle.allies
  const lost = (u: BattleUnit, o: object) => {
    const before = golem.hp
    battle.hit(u, golem, 0, { raw: 100, ...o })
    return before - golem.hp
  }
  expect([lost(grorax, { kind: 'ult' }), lost(zibek, { isDot: true }), lost(zibek, {})]).toEqual([0, 0, 100])
  expect([lost(zibek, {}), protoCore(battle, thief, golem), lost(grorax, { kind: 'ult' })]).toEqual([35, false, 100])
  battle.act('skill', golem)
  expect([golem.dead, battle.result?.win, battle.result?.reward.foes.length]).toEqual([true, true, 1])
})

test('pugrigre: his ways of stealing, tying up and handing over', () => {
  const { battle, u, ally, post } = fight(['pugrigre', 'grorax'])
  battle.addBuff(post, { s: 'atkP', v: 1, turns: 3, name: 'Приказ' })
  useAbility(battle, u, CHARS.pugrigre.skills?.[0] ?? u.kit.skill, post, 'skill')
  expect(post.buffs).toEqual([])
  useAbility(battle, u, CHARS.pugrigre.skills?.[1] ?? u.kit.skill, post, 'skill')
  expect([immobile(battle, post), startTurn(battle, post), immobile(battle, post)]).toEqual([true, 'skip', false])
  collapse(battle, ally, 2)
  ally.energy = 0
  useAbility(battle, u, CHARS.pugrigre.skills?.[2] ?? u.kit.skill, ally, 'skill')
  expect([ally.energy, ally.flags.collapse, buff(ally, 'Без сил')]).toEqual([20, 0, undefined])
})

test('pugrigre: his ultimate leaves the foe with nothing', () => {
  const { battle, u, post } = fight(['pugrigre'])
  for (const s of ['atkP', 'defP'] as const) battle.addBuff(post, { s, v: 1, turns: 3, name: s })
  Object.assign(post, { shield: 90, charging: 0, lockTarget: u })
  battle.drain()
  battle.ult(u, post)
  expect(post).toMatchObject({ shield: 0, charging: null, lockTarget: null, buffs: [{ s: 'atkP', v: -0.2, turns: 2 }] })
  expect(events(battle, 'loot')).toHaveLength(1)
})

test('grorax: the chant makes the blast, and then she lies down', () => {
  const damage = [0, 2].map((chant) => {
    const { battle, u, post } = fight(['grorax'])
    u.flags.chant = chant
    battle.ult(u)
    expect([u.flags.chant, u.flags.collapse, ultReady(battle, u)]).toEqual([0, 2, false])
    return post.maxHp - post.hp
  })
  expect(damage[1] / damage[0]).toBeCloseTo(1.7, 1)
})

test('hook: her rage waits while she does what she was taught', () => {
  const steal = CHARS.pugrigre.skill
  const { battle, u, post } = fight([hero('hook', { skills: [{ ab: steal, short: 'Кража' }] })])
  battle.ult(u, post)
  setSkill(battle, u, 1)
  battle.drain()
  battle.act('skill', post)
  setSkill(battle, u, 0)
  battle.act('skill', post)
  expect(events(battle, 'act').map(({ name }) => name)).toEqual([steal.name, 'Гнев Великого Мрака'])
})

test('zibek: on auto-battle she raises the fallen, whatever she was taught and told to use', () => {
  const { battle, u, ally, post } = fight([
    hero('zibek', { skills: [{ ab: CHARS.pugrigre.skill, short: 'Кража' }], energy: 0 }),
    'dashas',
  ])
  battle.hit(post, ally, 0, { raw: ally.hp })
  setSkill(battle, u, 1)
  autoStep(battle)
  expect([u.flags.skillSel, ally.dead]).toEqual([0, false])
})

test('zibek: her tears multiply with her healing bonus', () => {
  const { battle, u, ally } = fight([hero('zibek', { energy: 0 }), 'dashas'])
  battle.rng.chance = () => false
  u.base.healP = 0.5
  u.flags.tears = 2
  ally.hp = 1
  const shown = preview(battle, 'skill', ally)?.rows.get(ally)?.heal
  battle.act('skill', ally)
  const base = 1000 * 0.12 + 20 * grow(10)
  expect([shown, ally.hp - 1]).toEqual([Math.round(base * 1.4 * 1.5), shown])
})

test('rageplo: misses what can move, takes half of the blows at a friend, and enjoys them', () => {
  const { battle, u, ally, post } = fight(['rageplo', 'dashas'])
  battle.act('basic', post)
  expect([post.hp, events(battle, 'miss')]).toMatchObject([post.maxHp, [{ u: post }]])
  post.broken = true
  battle.act('basic', post)
  expect(post.hp).toBeLessThan(post.maxHp)
  battle.ult(u)
  expect(u.flags.ecstasy).toBe(3)
  u.hp = 1000
  battle.hit(post, ally, 0, { raw: 200 })
  expect([ally.hp, u.hp, u.flags.ecstasy, buff(u, 'Восторг')?.v]).toEqual([900, 900, 4, 0.2])
  swallow(battle, post, u)
  expect([u.swallowed, u.flags.ecstasy]).toEqual([null, 5])
})

test('what she gives herself in her own turn lasts for two rounds of foes', () => {
  const { battle, u } = fight(['rageplo', 'dashas'])
  battle.ult(u)
  battle.act('skill')
  const left = () => [u.flags.cover, u.taunt, u.shieldT, buff(u, 'Стойка рыцаря')?.turns ?? 0]
  for (const turns of [2, 1, 0]) {
    expect(left()).toEqual(Array(4).fill(turns))
    endTurn(battle, u)
  }
})

test('whoever falls covers nobody, also after getting up', () => {
  const { battle, u, ally, post } = fight(['rageplo', 'dashas'])
  battle.ult(u)
  battle.hit(post, u, 0, { raw: 9999 })
  reviveAlly(battle, u, ally)
  battle.hit(post, ally, 0, { raw: 200 })
  expect([u.hp, ally.hp]).toEqual([250, 800])
})

test('a toad holds an ally for two turns, or until it breaks', () => {
  const { battle, u, ally, post } = fight(['zibek', 'dashas'], ['t_weak'])
  swallow(battle, post, u)
  swallow(battle, post, ally)
  expect([u.swallowed?.turns, ally.swallowed, u.flags.tears, pickTarget(battle, post)]).toEqual([2, null, 1, ally])
  expect([startTurn(battle, u), u.hp < u.maxHp, startTurn(battle, u), u.swallowed]).toEqual(['skip', true, 'act', null])
  swallow(battle, post, ally)
  expect(u.flags.tears).toBe(2)
  doBreak(battle, u, post, 'ice')
  expect(ally.swallowed).toBeNull()
})

test('foes gnaw at the cage until the water is clean or the cage breaks', () => {
  const caged = () => {
    const made = fight(['zibek', 'dashas'])
    setWard(made.battle, { keeper: 'zibek', name: 'Клетка', hp: 1, turns: 2 })
    return made
  }
  const { battle, u, ally, post } = caged()
  expect([battle.ward?.max, pickTarget(battle, post), wardTake(battle, post, { n: '', t: 'all' }, true)]).toEqual([
    1000,
    ally,
    false,
  ])
  expect(battle.ward?.hp).toBeLessThan(1000)
  startTurn(battle, u)
  battle.drain()
  u.flags.cover = 1
  allyTurn(battle, u)
  expect([battle.result?.win, battle.drain().at(-1)?.t]).toEqual([true, 'win'])
  const broken = caged()
  wardTake(broken.battle, broken.post, { n: '', t: 'all', m: 99 }, true)
  expect([broken.battle.ward?.broken, broken.u.caged, broken.battle.result?.win]).toEqual([true, false, true])
})

test('cones that count: foes on the field, attacks in a row', () => {
  const { battle, u, foes } = fight(['dashas'], ['t_post', 't_post'])
  u.cone = { id: '', fx: 'dripilam', p: [0, 0.1] }
  battle.gather()
  battle.tell('settle')
  expect(buff(u, 'Рой метеоритов')?.v).toBe(0.2)
  Object.assign(foes[0], { hp: 0, dead: true })
  battle.cleanup()
  expect(buff(u, 'Рой метеоритов')?.v).toBe(0.1)
  u.cone = { id: '', fx: 'patience', p: [1, 0.4, 0.1, 2, 1] }
  battle.gather()
  for (const v of [0.1, 0.2, 0.2]) {
    useAbility(battle, u, u.kit.basic, foes[1], 'basic')
    expect(buff(u, 'Просто надо подождать')?.v).toBe(v)
  }
  expect(foes[1].dots).toMatchObject([{ type: 'erode', stacks: 1 }])
})
