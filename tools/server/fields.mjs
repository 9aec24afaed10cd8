// Reading what players send: each gives a value that fits, or undefined. A sender is never among it: that is who logged in.

export const isRecord = (value) => typeof value === 'object' && value !== null && !Array.isArray(value)
export const uid = (value) => (typeof value === 'string' && /^7\d{8}$/.test(value) ? value : undefined)
export const whole = (value, least, most) => (Number.isInteger(value) && value >= least && value <= most ? value : undefined)

/** A line of text as it is kept: without control characters and those that turn the writing direction, trimmed and cut. */
export const line = (value, most) =>
  typeof value === 'string' ? [...value.replace(/[\p{Cc}\p{Bidi_Control}]/gu, '').trim()].slice(0, most).join('') : undefined

const key = (value) => (typeof value === 'string' && value.length <= 40 ? value : undefined)

/** A hero as others see it. */
export const hero = (value) =>
  isRecord(value) && key(value.k)
    ? { k: value.k, o: key(value.o) ?? null, lvl: whole(value.lvl, 1, 100) ?? 1, eid: whole(value.eid, 0, 6) ?? 0 }
    : null

export const few = (value, most) => (Array.isArray(value) ? value.slice(0, most) : [])

/** A record of the player's own making, kept as it is while it is small. */
export const small = (value, bytes) => (isRecord(value) && JSON.stringify(value).length <= bytes ? value : undefined)

/** A card: what the lists of others show of it, cut to its size, and the text of the whole. */
export function readCard(card) {
  const shown = {
    name: line(card.name, 20) ?? '',
    gender: card.gender === 'f' ? 'f' : 'm',
    tl: whole(card.tl, 0, 1000) ?? 1,
    avatar: hero(card.avatar),
    sign: line(card.sign, 80) ?? '',
    show: few(card.show, 4).map(hero),
    merits: few(card.merits, 12)
      .filter(isRecord)
      .map(({ id, open, value }) => ({ id: line(id, 20) ?? '', open: open === true, value: line(value, 40) ?? '' })),
  }
  return { shown, text: JSON.stringify({ ...card, ...shown }) }
}

/** A train: who leads there, the record that plays, and the text of the whole. */
export const readExpress = (express) => ({
  shown: { lead: hero(express.lead), record: key(express.record) ?? null },
  text: JSON.stringify(express),
})
