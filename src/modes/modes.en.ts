// What the side modes and collections share: words, and sentences around names, numbers and lists.
import { addEnDict, addEnPatterns } from '../core/english/record.ts'
import { tr } from '../core/english/translate.ts'

const quoted = (name: string): string => `"${tr(name)}"`
const list = (text: string, separator: string): string => text.split(separator).map(tr).join(separator)

const KINDS: Readonly<Record<string, string>> = {
  Навык: 'Skill',
  Техника: 'Technique',
  Талант: 'Talent',
  'Абсолютная техника': 'Ultimate',
  След: 'Trace',
  Эйдолон: 'Eidolon',
}

addEnDict({
  Режим: 'Mode',
  'Перейти к испытанию': 'Go to the challenge',
  'Сокровища и испытания': 'Treasures and Trials',
  'Делот и Гриплут: места для тех, кому дорога показалась лёгкой. За этапы дают звёзды, за звёзды дают награды, и забрать их можно прямо с этой страницы. Готовьте два отряда. Я ходил один, с зонтиком, и своих звёзд здесь не привожу.':
    'Delot and Griplut are for those who found the road too easy. Stages give stars, stars give rewards, and you can claim them on this very page. Bring two teams. I went alone, with an umbrella, and do not print my stars here.',
})

addEnPatterns([
  [
    /^\S.*?\s◆\s.*$/s,
    (text) =>
      text
        .split(/(\s+◆\s+)/)
        .map((piece, i) => (i % 2 ? piece : tr(piece)))
        .join(''),
  ],
  [/^Происхождение: (.+)$/, (_, origin) => `Origin: ${tr(origin)}`],
  [
    /^Пройдите сюжет мира «(.+)», чтобы пополнить коллекцию этим памятным трофеем\.$/,
    (_, world) => `Complete the story of ${tr(world)} to add this memorial trophy to the collection.`,
  ],
  [/^Следующий (\d)★: (.+)$/, (_, stars, name) => `Next ${stars}★: ${tr(name)}`],
  [/^(\d+) {2}(.+)$/, (_, number, text) => `${number}  ${tr(text)}`],
  [/^Где взять: (.+)$/, (_, source) => `Source: ${tr(source)}`],
  [/^Герой экипажа, есть в Прыжке «(.+)»\.$/, (_, banner) => `Crew member, available in the ${quoted(banner)} Warp.`],
  [
    /^Героя нет в экипаже\. Где взять: «(.+)»\. Нехватка считается с 1 уровня\.$/,
    (_, source) => `Not in the crew. Source: ${quoted(source)}. Shortfall is counted from level 1.`,
  ],
  [
    /^Только в Стандартной игре: включите связь (.+)-(\d+) на ранге «Фиолетовое золото» и выше$/,
    (_, bond, rank) => `Standard game only: activate the ${tr(bond)}-${rank} link at Purple Gold rank or higher`,
  ],
  [/^включите связь (.+)-(\d+)$/, (_, bond, rank) => `activate the ${tr(bond)}-${rank} link`],
  [/^Принято поручение: «(.+)»$/, (_, name) => `Commission accepted: ${quoted(name)}`],
  [/^([\d,]+) очков продвижения, (.+)$/, (_, points, goods) => `${points} Promotion Points, ${list(goods, ', ')}`],
  [/^Глава целиком: (.+)$/, (_, goods) => `Whole chapter: ${list(goods, ', ')}`],
  [
    /^Атака: (.+), (ближний|дальний) бой, дальность (\d+)$/,
    (_, name, reach, range) => `Attack: ${tr(name)}, ${reach === 'ближний' ? 'melee' : 'ranged'}, range ${range}`,
  ],
  [/^Порядок: (.+)$/, (_, order) => `Order: ${list(order, ' → ')}`],
  [/^‹ (.+) ›$/, (_, text) => `‹ ${tr(text)} ›`],
  [/^(★+) {2}Костюм Хидрескан$/, '$1  Hidreskan Outfit'],
])

addEnPatterns([
  [/^Сборка: (.+)$/, (_, name) => `Patchwork: ${tr(name)}`],
  [/^(Навык|Техника|Талант|Абсолютная техника|След|Эйдолон) · (.+)$/, (_, kind, name) => `${KINDS[kind]} · ${tr(name)}`],
  [/^Связка: (.+)$/, (_, names) => `Link: ${list(names, ', ')}`],
  [
    /^Нужно в сборке: (.+)$/,
    (_, names) =>
      `Needs in the build: ${names
        .split(/ или | и /)
        .map(tr)
        .join(names.includes(' и ') ? ' and ' : ' or ')}`,
  ],
  [/^Незабранные награды прошлого сезона: (.+)$/, (_, lines) => `Unclaimed rewards of the last season: ${list(lines, ', ')}`],
  [/^На высшем уровне: (.+)$/, (_, text) => `At the top level: ${tr(text)}`],
])
