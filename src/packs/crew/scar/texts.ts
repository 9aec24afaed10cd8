// What Lithux's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

// Supplies the card text of the enhanced basic attack in Russian and English. The damage figures
// come through `share`, by effect and field, as `dmg` and `adj` in row.ts. The single ember and
// the Skill Point are typed out, so a change there has to be made in both languages.
describeKit('scar', {
  nbasic: told(({ share }) => [
    t('Все овцы в сказке уснули, кроме одной.', 'All the sheep in the tale fell asleep, except one.'),
    t(
      `В облике кошмара наносит цели огненный урон в ${share('dmg')} атаки, а её соседям в ${share('dmg', 'adj')}. Печати получают 1 уголёк. Даёт 1 очко навыка.`,
      `In the nightmare he deals Fire DMG: ${share('dmg')} of ATK to the target and ${share('dmg', 'adj')} to its neighbours. Seals gain 1 ember. Gives 1 Skill Point.`,
    ),
    t(
      'Со следом A2 угольков больше, со следом A4 в кошмаре выше атака.',
      'With trace A2 there are more embers, and with trace A4 his ATK is higher in the nightmare.',
    ),
  ]),
})
