// What Rebozhyx's abilities do, as the skill card tells it.
import { inLang, t } from '../../../core/language.ts'
import { describeKit, told } from '../../../screens/roster/skills/model/entries.ts'

describeKit('rebozhyx', {
  skill: told(
    ({ share }) => [
      t(
        'Ребожикс перерывает сумку и находит для каждого что-то, пусть и чужое.',
        'Rebozhyx digs through her bag and finds something for everyone, if not what they ordered.',
      ),
      t(
        `Освящение до начала её третьего хода: все союзники получают ${share('rebozhyxNum', 'v')} пробивания всех сопротивлений.`,
        `Consecration until her third turn from now begins: all allies gain ${share('rebozhyxNum', 'v')} RES PEN of all types.`,
      ),
      t('С эйдолоном IV они игнорируют и часть защиты.', 'With Eidolon IV they also ignore a part of DEF.'),
    ],
    ({ share, costs }) => [
      ...costs,
      [t('Длительность', 'Duration'), t('до начала её третьего хода', 'until her third turn from now')],
      [
        t('Пробивание сопротивлений', 'RES PEN'),
        t(`+${share('rebozhyxNum', 'v')} всем союзникам`, `+${share('rebozhyxNum', 'v')} for all allies`),
      ],
    ],
  ),
  ult: told(
    ({ share }) => [
      t('Мир доставлен с опозданием и сброшен с высоты.', 'Peace is delivered late, and from a height.'),
      t(
        `Наносит всем врагам квантовый урон в ${share('dmg', 'hpM')} её макс. HP и открывает Зону до начала её второго хода. Враги получают на ${share('rebozhyxZone', 'vuln')} больше урона, а самый здоровый из задетых атакой ещё ${share('rebozhyxZone', 'add')} её макс. HP за каждую цель.`,
        `Deals Quantum DMG of ${share('dmg', 'hpM')} of her Max HP to all enemies and opens a Zone until her second turn from now begins. Enemies take ${share('rebozhyxZone', 'vuln')} more DMG, and the healthiest one hit by an attack takes another ${share('rebozhyxZone', 'add')} of her Max HP for each target.`,
      ),
      t(
        'Со следом A4 в Зоне растёт её здоровье, с эйдолоном II удары Зоны сильнее и чаще.',
        'With trace A4 her HP grows in the Zone, and with Eidolon II its hits are stronger and more.',
      ),
    ],
    ({ share, costs, toughness }) => [
      ...costs,
      toughness,
      [inLang('Получаемый урон'), t(`+${share('rebozhyxZone', 'vuln')} в Зоне`, `+${share('rebozhyxZone', 'vuln')} in the Zone`)],
      [
        t('За каждую цель', 'For each target'),
        t(`${share('rebozhyxZone', 'add')} макс. HP`, `${share('rebozhyxZone', 'add')} of Max HP`),
      ],
    ],
  ),
})
