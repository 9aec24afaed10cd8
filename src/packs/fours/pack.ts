// The combo attacks of nine four-star heroes from the snow planet and the sky city.
import { addPack } from '../pack.ts'

// Registers six combo attacks at import. An entry joins the ids of its members to a target, a
// Russian description and a list of fx steps, where statOf names the member whose stats a step
// uses. The order of steps matters where one feeds on another: in f_ring the bleed and the burn
// come before detonate, which sets them off, and in f_alley the burn comes before stanceAll, which
// strikes burning foes. The description is plain text, so a changed number has to be changed
// twice: in f_helm the energy step's 20 is also written out in the text.
addPack({
  FUSIONS: {
    f_tizhe3: {
      name: 'Все Тиже дома',
      members: ['baifam', 'trikeshal', 'brokefas'],
      target: 'all',
      text: 'Молния и Шок на 2 хода всем врагам. Союзникам щит и лечение, Трикешал получает Реакцию выживания.',
      fx: [
        { k: 'dmg', m: 1.6, e: 'elec', tough: 15, statOf: 'brokefas' },
        { k: 'dot', type: 'shock', m: 0.6, turns: 2, chance: 1, statOf: 'brokefas' },
        { k: 'shield', m: 0.3, flat: 40, turns: 2, who: 'allies', statOf: 'trikeshal' },
        { k: 'survivalTo', v: 'trikeshal', statOf: 'baifam' },
        { k: 'heal', m: 0.1, flat: 30, who: 'allies', statOf: 'baifam' },
      ],
    },
    f_ring: {
      name: 'Гонг лопатой',
      members: ['bloklovar', 'hook'],
      target: 'single',
      text: 'Кулак и огонь по одному врагу: Кровотечение и Горение, которые сразу срабатывают.',
      fx: [
        { k: 'dmg', m: 2, e: 'phys', tough: 30, statOf: 'bloklovar' },
        { k: 'bloklovarBleed', statOf: 'bloklovar' },
        { k: 'dmg', m: 1.5, e: 'fire', tough: 15, statOf: 'hook' },
        { k: 'dot', type: 'burn', m: 0.5, turns: 2, chance: 1, statOf: 'hook' },
        { k: 'detonate', v: 'ult', statOf: 'bloklovar' },
      ],
    },
    f_alley: {
      name: 'Ведро опоздало',
      members: ['quadyk', 'plagyl'],
      target: 'all',
      text: 'Огонь, Горение и Газофе всем врагам, затем Квадик бьёт мечом каждого горящего.',
      fx: [
        { k: 'dmg', m: 1.4, e: 'fire', tough: 15, statOf: 'plagyl' },
        { k: 'dot', type: 'burn', m: 0.9, turns: 2, chance: 1, statOf: 'plagyl' },
        { k: 'kissAll' },
        { k: 'stanceAll', statOf: 'quadyk' },
      ],
    },
    f_judges: {
      name: 'Семейное дело',
      members: ['bethoth', 'mitolar'],
      target: 'single',
      text: 'Ноша, цепи и печать по одному врагу, при любых уязвимостях. Карма Митолар полна.',
      fx: [
        { k: 'burden', statOf: 'bethoth' },
        { k: 'dmg', m: 2.4, e: 'quant', tough: 40, anyTough: true, statOf: 'mitolar' },
        { k: 'dmg', m: 1.2, e: 'phys', tough: 15, statOf: 'bethoth' },
        { k: 'karmaFull' },
      ],
    },
    f_helm: {
      name: 'Штрафы оплачены',
      members: ['vaglol', 'taiplo'],
      target: 'single',
      text: 'Стрела и молния по одному врагу. Ваглол получает 2 Тетивы и 20 энергии, сильнейший союзник Благословение.',
      fx: [
        { k: 'dmg', m: 2.4, e: 'imag', tough: 30, statOf: 'vaglol' },
        { k: 'dmg', m: 1.2, e: 'elec', tough: 15, statOf: 'taiplo' },
        { k: 'bowstrings', statOf: 'vaglol' },
        { k: 'energy', v: 20 },
        { k: 'beneBest', statOf: 'taiplo' },
      ],
    },
    f_table: {
      name: 'Партия в прямом эфире',
      members: ['greglair', 'plagyl'],
      target: 'all',
      text: 'Фишки и огонь по всем врагам, Горение на 2 хода. У Греглайр сразу Закрытый конг.',
      fx: [
        { k: 'dmg', m: 1.5, e: 'quant', tough: 15, statOf: 'greglair' },
        { k: 'dmg', m: 1, e: 'fire', tough: 15, statOf: 'plagyl' },
        { k: 'dot', type: 'burn', m: 0.9, turns: 2, chance: 1, statOf: 'plagyl' },
        { k: 'kong' },
      ],
    },
  },
})
