// All that a unit bears, in three groups: what helps it, what harms it, and what is neither.
import { RELIC_SETS } from '../../../core/content/relics.ts'
import { DOT_ELEM, DOT_NAME } from '../../abilities/dots.ts'
import { buffTurns, turnsLeft } from '../../abilities/statuses.ts'
import type { Battle } from '../../battle.ts'
import { DMG_OF, decimal, pct, whole } from '../../formats.ts'
import { alive, condOk, spdOf, sv } from '../../stats.ts'
import type { BattleUnit } from '../../unit.ts'
import { applying, ON_SCREEN, ownOf } from '../on-screen.ts'
import { buffText, harms, iconOf, lasts } from './buff-texts.ts'
import { type NewStatus, rightOf, type StatusGroups, type StatusRow } from './status-row.ts'

/** Comparisons of sums of fractions. */
const NEAR = 1e-9

type Add = (group: keyof StatusGroups, row: NewStatus) => void

function common(u: BattleUnit, battle: Battle, add: Add): void {
  const { shield, shieldT, taunt, buffs, dots, frozen, frozenDmg, stun } = u
  if (shield > 0) {
    const text = `Поглощает ${whole(shield)}\u00a0урона. Пока щит цел, HP не снижается.`
    add('buff', {
      kind: 'shield',
      icon: 'def',
      name: 'Щит',
      value: Math.round(shield),
      turns: turnsLeft(u, 'shield', shieldT),
      text,
    })
  }
  if (taunt > 0)
    add('buff', { kind: 'taunt', name: 'Провокация', turns: turnsLeft(u, 'taunt', taunt), text: 'Враги атакуют этого героя.' })
  for (const buff of buffs) {
    const { s, v, name, cond } = buff
    const perm = lasts(buff)
    add(harms(buff) ? 'debuff' : 'buff', {
      ...{ kind: 'buff', name, s, v, cond, perm, icon: iconOf(s), on: !cond || condOk(u, cond) },
      turns: perm ? 0 : buffTurns(u, buff),
      text: buffText(buff, u, battle),
    })
  }
  for (const { type, dmg, turns, stacks = 1 } of dots) {
    const elem = DOT_ELEM[type]
    const all = Math.round(dmg * stacks)
    const text = `В начале хода получает ${whole(all)}\u00a0${DMG_OF[elem].of} урона.`
    add('debuff', { kind: 'dot', name: DOT_NAME[type], elem, turns, stacks, dmg: all, text })
  }
  if (frozen) {
    const texts = ['Пропустит ход.']
    if (frozenDmg) texts.push(`В начале хода получит ${whole(frozenDmg)}\u00a0ледяного урона.`)
    add('debuff', { kind: 'freeze', elem: 'ice', name: 'Заморозка', next: true, text: texts.join(' ') })
  }
  if (stun) add('debuff', { kind: 'stun', name: 'Оглушение', next: true, text: 'Пропустит следующий ход.' })
}

function ofFoe({ flags, data, charging, lockTarget, broken }: BattleUnit, add: Add): void {
  if (alive(flags.provoke)) {
    const text = `Атакует только этого героя: ${flags.provoke.name}.`
    add('debuff', { kind: 'provoke', name: 'Вызов', next: true, text, rank: 4 })
  }
  if (broken) {
    const text = 'Стойкость пробита. В начале своего хода враг восстановит её.'
    add('other', { kind: 'broken', name: 'Пробитие уязвимости', next: true, text })
  }
  const move = charging === null ? undefined : data.skills[charging]
  if (move) add('other', { kind: 'charge', name: `Готовит: ${move.n}`, next: true, text: 'Следующим ходом применит этот навык.' })
  if (alive(lockTarget)) {
    add('other', { kind: 'lock', name: `Цель: ${lockTarget.name}`, text: 'Следующий удар врага направлен на этого героя.' })
  }
}

function ofAlly(u: BattleUnit, add: Add): void {
  // Sets whose bonus depends on how the wearer is now.
  for (const id in u.sets) {
    const set = u.sets[id] ? RELIC_SETS[id] : undefined
    if (!set?.cond) continue
    const speed = set.cond.s === 'spd'
    const now = speed ? spdOf(u) : sv(u, 'critR')
    const on = now >= set.cond.v - NEAR
    const state = speed ? `скорость ${decimal(now)}` : `шанс крита ${pct(now)}`
    add('other', {
      kind: 'set',
      name: set.name,
      on,
      right: on ? 'действует' : '',
      text: [set.text, `Сейчас: ${state}.`].join(' '),
    })
  }
  if (u.swallowed) {
    const text = 'Пропускает ходы и получает урон, пока жаба не отпустит.'
    add('debuff', { kind: 'swallow', name: 'Внутри жабы', turns: u.swallowed.turns, text })
  }
}

export function statuses(u: BattleUnit, battle: Battle): StatusGroups {
  const groups: StatusGroups = { buff: [], debuff: [], other: [] }
  const add: Add = (group, row) => {
    groups[group].push({ kind: 'kit', text: '', ...row, right: row.right || rightOf(row) })
  }
  common(u, battle, add)
  if (u.side === 'enemy') ofFoe(u, add)
  else ofAlly(u, add)
  const left = ON_SCREEN.flatMap((shown) => applying(shown.anyStates?.(u, battle)))
  for (const { group = 'other', ...row } of [...left, ...applying(ownOf(u).states?.(u, battle))]) {
    const same = ({ kind, name }: StatusRow) => kind === 'buff' && name === row.name
    const known = groups.buff.find(same) ?? groups.debuff.find(same)
    if (!known) add(group, row)
    else {
      known.text = [known.text, row.text].filter(Boolean).join(' ')
      known.right = rightOf(row) || known.right
    }
  }
  groups.debuff.sort((a, b) => (a.rank ?? 0) - (b.rank ?? 0))
  return groups
}
