// Event draws: a chosen hero, and the hero's cone.
import type { BannerDef } from '../banners.ts'

export const eventBanners = {
  ev: {
    name: 'Прыжок события',
    kind: 'Прыжок события',
    pass: 'spass',
    stars: {
      rotodram: { name: 'Щепотка грома', title: ['Щепотка', 'грома'], four: ['mitolar', 'quadyk', 'fogor'] },
      vegyx: { name: 'Пять ламп и засада', title: ['Пять ламп', 'и засада'], four: ['bethoth', 'vaglol', 'drahubrem'] },
      flyhusi: {
        name: 'Медленнее, ещё медленнее',
        title: ['Медленнее,', 'ещё медленнее'],
        four: ['bloklovar', 'plagyl', 'queblik'],
      },
      skofyblak: { name: 'Игрок, проснись', title: ['Игрок,', 'проснись'], four: ['greglair', 'taiplo', 'dashas'] },
      skazhegy: { name: 'Чей это меч?', title: ['Чей это', 'меч?'], four: ['baifam', 'peretrain', 'kaiskyn'] },
      klehogyth: { name: 'Камень поставлен', title: ['Камень', 'поставлен'], four: ['quadyk', 'dashas', 'taiplo'] },
      quavrol: { name: 'Открывать не вам', title: ['Открывать', 'не вам'], four: ['drahubrem', 'greglair', 'vaglol'] },
      drefledux: { name: 'Имя по выбору', title: ['Имя', 'по выбору'], four: ['vaglol', 'fogor', 'dashas'] },
      nemok: { name: 'Порог был завтра', title: ['Порог', 'был завтра'], four: ['baifam', 'hook', 'drahubrem'] },
      geglamain: { name: 'Меня здесь не было', title: ['Меня здесь', 'не было'], four: ['taiplo', 'greglair', 'queblik'] },
      greplek: { name: 'Страх подорожал', title: ['Страх', 'подорожал'], four: ['plagyl', 'bloklovar', 'quadyk'] },
      kusaith: { name: 'Д-дело ясное', title: ['Д-дело', 'ясное'], four: ['veklaith', 'peretrain', 'brokefas'] },
      nefeth: { name: 'Позвольте победить', title: ['Позвольте', 'победить'], four: ['bethoth', 'baifam', 'fogor'] },
      ratio: { name: 'Допустим, вы правы', title: ['Допустим,', 'вы правы'], four: ['quadyk', 'vaiho', 'hook'] },
    },
  },
  cone: {
    name: 'Прыжок конусов события',
    kind: 'Прыжок конусов события',
    pass: 'spass',
    stars: {
      rotodram: { title: ['Отражение', 'ставит чайник'], cone: 'mirror', four: ['cone:memories', 'cone:trend', 'cone:postop'] },
      vegyx: { title: ['Цветы без', 'фонарщика'], cone: 'night', four: ['cone:swordplay', 'cone:trotaihus', 'cone:geniuses'] },
      flyhusi: { title: ['Паутина', 'в партере'], cone: 'patience', four: ['cone:goodnight', 'cone:dripazhe', 'cone:memories'] },
      skofyblak: { title: ['Погода', 'исправлена'], cone: 'rain', four: ['cone:goodnight', 'cone:swordplay', 'cone:trend'] },
      skazhegy: { title: ['Поле чужих', 'мечей'], cone: 'unreachable', four: ['cone:dripazhe', 'cone:trotaihus', 'cone:postop'] },
      klehogyth: { title: ['Партия', 'с солнцем'], cone: 'drusagam', four: ['cone:geniuses', 'cone:memories', 'cone:swordplay'] },
      quavrol: { title: ['Сад под', 'крышкой'], cone: 'coffin', four: ['cone:postop', 'cone:memories', 'cone:geniuses'] },
      drefledux: {
        title: ['Лестница', 'до полки'],
        cone: 'brighter',
        four: ['cone:dripazhe', 'cone:trotaihus', 'cone:memories'],
      },
      nemok: { title: ['Завтра уже', 'зажило'], cone: 'breglukim', four: ['cone:trend', 'cone:postop', 'cone:goodnight'] },
      geglamain: { title: ['Луна', 'вне списков'], cone: 'maveson', four: ['cone:dripazhe', 'cone:trotaihus', 'cone:goodnight'] },
      greplek: { title: ['Спящий', 'дивиденд'], cone: 'blissful', four: ['cone:swordplay', 'cone:goodnight', 'cone:geniuses'] },
      kusaith: { title: ['Д-дверь', 'открыта'], cone: 'fright', four: ['cone:postop', 'cone:memories', 'cone:trend'] },
      nefeth: { title: ['Роза', 'разрешила'], cone: 'gaze', four: ['cone:geniuses', 'cone:swordplay', 'cone:memories'] },
      ratio: { title: ['Гипотеза', 'всплыла'], cone: 'baptism', four: ['cone:swordplay', 'cone:goodnight', 'cone:dripazhe'] },
    },
  },
} satisfies Record<string, BannerDef>
