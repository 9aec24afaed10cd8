// What Lablun's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('lablun', {
  skill: told(({ share }) => [
    t(
      'Лаблун набрасывает тростью три кадра, и в каждом коллеге напротив всё тяжелее.',
      'Lablun sketches three frames with his cane, and the colleague opposite is heavier in each.',
    ),
    t(
      `Наносит 3 удара мнимым уроном по ${share('dmg')} атаки: первый по цели, ещё 2 по случайным врагам. Каждый задетый враг с базовым шансом 75% замедляется на 10% на 2 хода.`,
      `Strikes 3 times for Imaginary DMG of ${share('dmg')} of ATK: first the target, then 2 random enemies. Every enemy that was hit has a 75% base chance to lose 10% SPD for 2 turns.`,
    ),
    t(
      'С эйдолоном IV замедление ложится чаще, с эйдолоном VI ударов на один больше.',
      'With Eidolon IV the slow lands more often, and with Eidolon VI there is one more hit.',
    ),
  ]),
})
