// Who comes in, and how much one address may do: whatever somebody takes, the others find room.

const LOCAL = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/

/**
 * `from` tells a request's address, `isWelcome` whether its page may come. `proxy`: all requests come through a proxy, which
 * adds the address that it sees to X-Forwarded-For. `origins` are the sites of the game.
 */
export function openDoor({ proxy, origins, log }) {
  const told = new Set()
  const tellOnce = (line) => {
    if (told.size < 20 && !told.has(line)) log(line)
    told.add(line)
  }

  return {
    from({ headers, socket }) {
      const forwarded = headers['x-forwarded-for']
      if (forwarded && !proxy) tellOnce('There is a proxy before the server: --proxy lets it tell players by their addresses')
      const address = ((proxy && forwarded?.split(',').at(-1).trim()) || socket.remoteAddress || '').replace(/^::ffff:/, '')
      // A household has many of the longer addresses, which begin alike.
      return address.includes(':') ? address.split('::')[0].split(':').slice(0, 4).join(':') : address
    },

    /** Pages of this machine and the game opened from disk may always come. What is no page says nothing of an origin. */
    isWelcome({ headers: { origin } }) {
      if (!origin || origin === 'null' || origin === 'file://' || LOCAL.test(origin) || origins.includes(origin)) return true
      tellOnce(`A page of ${origin.slice(0, 100)} was refused: --origin with this address lets it in`)
      return false
    },
  }
}

/** Counts by address, and forgets all of it after each span of time. */
export function countAddresses(span, now) {
  let counts = new Map()
  let since = now()
  const current = () => {
    if (now() - since >= span) [counts, since] = [new Map(), now()]
    return counts
  }
  return {
    of: (address) => current().get(address) ?? 0,
    add: (address) => current().set(address, (counts.get(address) ?? 0) + 1),
  }
}

/** Of places that all share, an address gets one while it has fewer than are free. `taken` are the addresses of the others. */
export const hasPlace = (taken, address, most) => taken.filter((other) => other === address).length < most - taken.length
