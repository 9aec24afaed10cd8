// The combo attacks of the agency.
import { addPack } from '../pack.ts'

addPack({
  FUSIONS: {
    f_vrofetha: {
      name: 'Работаем, счёт потом',
      members: ['gamagyn', 'blainupan', 'tiboth'],
      target: 'all',
      text: 'Поле на 2 хода, молния и залп по всем врагам. Кейс заряжен, Серия и звёзды полны.',
      fx: [
        { k: 'field' },
        { k: 'dmg', m: 1.4, e: 'quant', tough: 15 },
        { k: 'dmg', m: 1.8, e: 'elec', tough: 15, statOf: 'blainupan' },
        { k: 'dmg', m: 1.8, e: 'phys', tough: 15, statOf: 'tiboth' },
        { k: 'caseLoad' },
        { k: 'seriesFull' },
        { k: 'starFull' },
      ],
    },
    f_starknight: {
      name: 'Главная тема',
      members: ['tiboth', 'blainupan'],
      target: 'all',
      text: 'Залп и молния под музыку по всем врагам. Серия и звёзды полны.',
      fx: [
        { k: 'dmg', m: 2.2, e: 'phys', tough: 15 },
        { k: 'dmg', m: 1.4, e: 'elec', tough: 15, statOf: 'blainupan' },
        { k: 'seriesFull' },
        { k: 'starFull' },
      ],
    },
    f_katana: {
      name: 'Катана напрокат',
      members: ['gamagyn', 'zyzeth'],
      target: 'all',
      text: 'Поле на 2 хода и ледяной разрез по всем врагам, Изморозь Зизет +4.',
      fx: [
        { k: 'field' },
        { k: 'dmg', m: 1, e: 'quant', tough: 15 },
        { k: 'dmg', m: 2.4, e: 'ice', tough: 15, statOf: 'zyzeth' },
        { k: 'frost', v: 4, who: 'member:zyzeth' },
      ],
    },
  },
})
