// What Grobrax's abilities do, as the skill card tells it.
import { t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('grobrax', {
  basic: told(({ share }) => [
    t(
      'Бита приехала в бюро находок и до сих пор ищет, кого бы найти.',
      'The bat came from lost luggage and is still looking for someone to find.',
    ),
    t(
      `Наносит выбранному врагу физический урон в ${share('dmg')} атаки Гробракс. Восстанавливает 1 очко навыка и 20 энергии.`,
      `Deals Physical DMG of ${share('dmg')} of Grobrax's ATK to a single enemy. Restores 1 Skill Point and 20 Energy.`,
    ),
    t(
      'Если удар пробил уязвимость, талант повышает атаку, а со следом A4 и защиту.',
      'If the blow breaks a Weakness, the Talent raises ATK, and with trace A4 DEF too.',
    ),
  ]),
})
