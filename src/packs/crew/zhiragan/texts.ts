// What Zhiragan's abilities do, as the skill card tells it.
import { buffName, t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'
import { lasting } from '../../../world/growth/describe.ts'

// Supplies the text of her skill card in Russian and English. The card hands each builder its
// formatters; the skill and the ultimate look their numbers up under 'heal', while the talent
// spells its own out, such as 0.054 and 12. Counts inside the sentences, such as the 2 bounces,
// the 15% and the 2 turns, are plain words: they follow no rule of battle by themselves, so a
// change of balance must be copied here by hand, in both languages.
describeKit('zhiragan', {
  skill: told(({ share, flat }) => [
    t(
      'Жираган выписывает рецепт одному, а выздоравливать приходится троим.',
      'Zhiragan writes one prescription, and three patients are obliged to recover.',
    ),
    t(
      `Лечит выбранного союзника на ${share('heal')} макс. HP Жираган + ${flat('heal')}. Затем лечение отскакивает по отряду ещё 2 раза, каждый раз на 15% слабее.`,
      `Heals a single ally by ${share('heal')} of Zhiragan's Max HP + ${flat('heal')}. The healing then bounces across the party 2 more times, 15% weaker each time.`,
    ),
    t(
      'Отскок выбирает самого раненого. С эйдолоном IV вылеченные бьют сильнее.',
      'A bounce picks whoever is worst off. With Eidolon IV those healed hit harder.',
    ),
  ]),
  ult: told(({ share, flat }) => [
    t(
      'Тыква переворачивается, и отвар принимают все, наружно и без возражений.',
      'The gourd tips over, and everyone takes the brew, externally and without argument.',
    ),
    t(
      `Лечит всех союзников на ${share('heal')} макс. HP Жираган + ${flat('heal')} и даёт Оживление на 2 хода, а у кого оно есть, продлевает его на 1 ход.`,
      `Heals all allies by ${share('heal')} of Zhiragan's Max HP + ${flat('heal')} and grants Invigoration for 2 turns, or 1 turn more to whoever has it.`,
    ),
    t(
      'Со следом A6 Оживление снижает получаемый урон, с эйдолоном II её лечение на время усиливается.',
      'With trace A6 Invigoration lowers DMG taken, and with Eidolon II her healing is stronger for a while.',
    ),
  ]),
  talent: told(({ amount, talent }) => [
    t('Умирать без разрешения старшего врача не положено.', "Nobody is to die without the senior physician's leave."),
    t(
      `Союзник с Оживлением, получив удар, лечится на ${talent(0.054)} макс. HP Жираган + ${amount(12)}, до 2 раз. Один раз за бой павший союзник остаётся в строю с ${talent(0.18)} её макс. HP + ${amount(40)}.`,
      `An Invigorated ally who is hit heals by ${talent(0.054)} of Zhiragan's Max HP + ${amount(12)}, up to 2 times. Once in a battle a falling ally stays up with ${talent(0.18)} of her Max HP + ${amount(40)}.`,
    ),
    t(
      'Со следом A4 Оживление срабатывает 3 раза, с эйдолоном VI спасений два.',
      'With trace A4 Invigoration triggers 3 times, and with Eidolon VI she saves twice.',
    ),
  ]),
  phrases: {
    // The phrase names the buff through buffName, by the same Russian word that the texts above
    // use, and takes only the number of turns from outside.
    invig: ({ turns }) => `${buffName('Оживление')} ${lasting(turns)}`,
  },
})
