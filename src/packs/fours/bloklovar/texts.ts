// What Bloklovar's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { TUNING } from '../../../core/tuning.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { BLEED_CAP, SET_OFF } from './row.ts'

describeKit('bloklovar', {
  enhanced: {
    ...told(({ blows }) => [
      t(
        'Рука спускает пар, и Блокловар впервые сбивается со счёта.',
        'The arm lets off steam, and for once Bloklovar loses count.',
      ),
      t(
        `Тратит 2 Воли: серия джебов по ${blows(TUNING.bloklovarJab)} атаки и апперкот в ${blows(TUNING.bloklovarUpper)} атаки, от которого Кровотечение цели срабатывает сразу.`,
        `Spends 2 Will: a series of jabs of ${blows(TUNING.bloklovarJab)} of ATK each and an uppercut of ${blows(TUNING.bloklovarUpper)} of ATK that sets off the target's Bleed at once.`,
      ),
      t('Джебов от 3 до 6, а со следом A6 бывает и больше.', 'There are 3 to 6 jabs, and with trace A6 there can be more.'),
    ]),
    tough: () => '17–26',
  },
  skill: told(({ share, curve }) => [
    t('«Раз» был предупреждением.', '"One" was the warning.'),
    t(
      `Наносит цели физический урон в ${share('dmg')} атаки и даёт 1 Волю. С базовым шансом 100% накладывает Кровотечение на 3 хода: 24% макс. HP цели за ход, но не больше ${curve(BLEED_CAP)} атаки Блокловар.`,
      `Deals Physical DMG of ${share('dmg')} of ATK to the target and gives 1 Will. With a 100% base chance inflicts Bleed for 3 turns: 24% of the target's Max HP a turn, up to ${curve(BLEED_CAP)} of Bloklovar's ATK.`,
    ),
    t(
      'Элита и боссы теряют меньшую долю. Со следом A2 удар снимает с цели 1 усиление.',
      'Elites and bosses lose a smaller share. With trace A2 the blow removes 1 buff from the target.',
    ),
  ]),
  ult: told(({ share, blows }) => [
    t(
      'Блокловар считает до десяти за судью, чтобы не терять времени.',
      "To save time, Bloklovar does the referee's count himself.",
    ),
    t(
      `Даёт 2 Воли. С базовым шансом 100% цель 3 хода получает на ${blows(0.2)} больше урона. Затем физический урон в ${share('dmg')} атаки.`,
      `Gives 2 Will. With a 100% base chance the target takes ${blows(0.2)} more DMG for 3 turns. Then Physical DMG of ${share('dmg')} of ATK.`,
    ),
    t('Со следом A4 каждая полученная Воля возвращает энергию.', 'With trace A4 each Will gained returns Energy.'),
  ]),
  talent: told(
    ({ curve }) => [
      t('Кузнец знает: бить надо, пока горячо самому.', 'A smith knows to strike while he himself is hot.'),
      t(
        `Копит Волю: не больше 4, в начале боя 1. При 2 Воли обычная атака усилена, и её апперкот сразу наносит ${curve(SET_OFF)} урона Кровотечения за ход.`,
        `Gathers Will: 4 at most, 1 as the battle starts. At 2 Will the Basic Attack is enhanced, and its uppercut at once deals ${curve(SET_OFF)} of what Bleed deals in a turn.`,
      ),
      t(
        'С эйдолоном IV накопленная Воля повышает атаку, с эйдолоном VI каждый джеб усиливает апперкот.',
        'With Eidolon IV stored Will raises ATK, and with Eidolon VI each jab strengthens the uppercut.',
      ),
    ],
    ({ curve }) => [
      [inLang('Воля'), t('до 4, в начале боя 1', 'up to 4, 1 at the start')],
      [t('Апперкот', 'Uppercut'), t(`${curve(SET_OFF)} урона Кровотечения`, `${curve(SET_OFF)} of the Bleed's DMG`)],
    ],
  ),
})
