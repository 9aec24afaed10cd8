// Event draws: a chosen hero, and the hero's cone.
import type { BannerDef } from '../banners.ts'

export const eventBanners = {
  ev: {
    name: 'Прыжок события',
    kind: 'Прыжок события',
    pass: 'spass',
    stars: {
      rotodram: { name: 'Щепотка грома', title: 'Щепотка\nгрома', four: ['mitolar', 'quadyk', 'fogor'] },
      vegyx: { name: 'Пять ламп и засада', title: 'Пять ламп\nи засада', four: ['bethoth', 'vaglol', 'drahubrem'] },
      flyhusi: {
        name: 'Медленнее, ещё медленнее',
        title: 'Медленнее,\nещё медленнее',
        four: ['bloklovar', 'plagyl', 'queblik'],
      },
      skofyblak: { name: 'Игрок, проснись', title: 'Игрок,\nпроснись', four: ['greglair', 'taiplo', 'dashas'] },
      skazhegy: { name: 'Чей это меч?', title: 'Чей это\nмеч?', four: ['baifam', 'peretrain', 'kaiskyn'] },
      klehogyth: { name: 'Камень поставлен', title: 'Камень\nпоставлен', four: ['quadyk', 'dashas', 'taiplo'] },
      quavrol: { name: 'Открывать не вам', title: 'Открывать\nне вам', four: ['drahubrem', 'greglair', 'vaglol'] },
      drefledux: { name: 'Имя по выбору', title: 'Имя\nпо выбору', four: ['vaglol', 'fogor', 'dashas'] },
      nemok: { name: 'Порог был завтра', title: 'Порог\nбыл завтра', four: ['baifam', 'hook', 'drahubrem'] },
      geglamain: { name: 'Меня здесь не было', title: 'Меня здесь\nне было', four: ['taiplo', 'greglair', 'queblik'] },
      greplek: { name: 'Страх подорожал', title: 'Страх\nподорожал', four: ['plagyl', 'bloklovar', 'quadyk'] },
      kusaith: { name: 'Д-дело ясное', title: 'Д-дело\nясное', four: ['veklaith', 'peretrain', 'brokefas'] },
      nefeth: { name: 'Позвольте победить', title: 'Позвольте\nпобедить', four: ['bethoth', 'baifam', 'fogor'] },
      ratio: { name: 'Допустим, вы правы', title: 'Допустим,\nвы правы', four: ['quadyk', 'vaiho', 'hook'] },
    },
  },
  cone: {
    name: 'Прыжок конусов события',
    kind: 'Прыжок конусов события',
    pass: 'spass',
    stars: {
      rotodram: { title: 'Отражение\nставит чайник', cone: 'mirror', four: ['cone:memories', 'cone:trend', 'cone:postop'] },
      vegyx: { title: 'Цветы без\nфонарщика', cone: 'night', four: ['cone:swordplay', 'cone:trotaihus', 'cone:geniuses'] },
      flyhusi: { title: 'Паутина\nв партере', cone: 'patience', four: ['cone:goodnight', 'cone:dripazhe', 'cone:memories'] },
      skofyblak: { title: 'Погода\nисправлена', cone: 'rain', four: ['cone:goodnight', 'cone:swordplay', 'cone:trend'] },
      skazhegy: { title: 'Поле чужих\nмечей', cone: 'unreachable', four: ['cone:dripazhe', 'cone:trotaihus', 'cone:postop'] },
      klehogyth: { title: 'Партия\nс солнцем', cone: 'drusagam', four: ['cone:geniuses', 'cone:memories', 'cone:swordplay'] },
      quavrol: { title: 'Сад под\nкрышкой', cone: 'coffin', four: ['cone:postop', 'cone:memories', 'cone:geniuses'] },
      drefledux: {
        title: 'Лестница\nдо полки',
        cone: 'brighter',
        four: ['cone:dripazhe', 'cone:trotaihus', 'cone:memories'],
      },
      nemok: { title: 'Завтра уже\nзажило', cone: 'breglukim', four: ['cone:trend', 'cone:postop', 'cone:goodnight'] },
      geglamain: { title: 'Луна\nвне списков', cone: 'maveson', four: ['cone:dripazhe', 'cone:trotaihus', 'cone:goodnight'] },
      greplek: { title: 'Спящий\nдивиденд', cone: 'blissful', four: ['cone:swordplay', 'cone:goodnight', 'cone:geniuses'] },
      kusaith: { title: 'Д-дверь\nоткрыта', cone: 'fright', four: ['cone:postop', 'cone:memories', 'cone:trend'] },
      nefeth: { title: 'Роза\nразрешила', cone: 'gaze', four: ['cone:geniuses', 'cone:swordplay', 'cone:memories'] },
      ratio: { title: 'Гипотеза\nвсплыла', cone: 'baptism', four: ['cone:swordplay', 'cone:goodnight', 'cone:dripazhe'] },
    },
  },
} satisfies Record<string, BannerDef>
