// Who comes in, and how much one address may do: whatever somebody takes, the others find room.

const LOCAL = /^(https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?|file:\/\/)$/
const MOST_TOLD = 20

/** What counts as one guest: the longer addresses are handed out by their first 48 bits. Some proxies add the port. */
function guestOf(address) {
  const [, host = address] = /^\[(.+)\](?::\d+)?$/.exec(address) ?? /^([\d.]+):\d+$/.exec(address) ?? []
  const plain = host.replace(/^::ffff:/i, '')
  return plain.includes(':') ? [...plain.split('::')[0].split(':'), '0', '0'].slice(0, 3).join(':') : plain
}

/**
 * `from` tells a request's address, `isWelcome` whether its page may come. `proxy`: all requests come through a proxy, which
 * adds the address that it sees to X-Forwarded-For. `origins` are the sites of the game.
 */
export function openDoor({ proxy, origins, log }) {
  const told = new Set()
  const tellOnce = (line) => {
    if (told.size >= MOST_TOLD || told.has(line)) return
    told.add(line)
    log(line)
  }

  return {
    from({ headers, socket }) {
      const forwarded = headers['x-forwarded-for']
      if (forwarded && !proxy) tellOnce('There is a proxy before the server: --proxy lets it tell players by their addresses')
      return guestOf((proxy && forwarded?.split(',').at(-1).trim()) || socket.remoteAddress || '')
    },

    /**
     * Pages of this machine may always come. What is no page says nothing of an origin. "null" is the game opened from disk, but
     * also any site that hides its name: it may come while the game has no site of its own.
     */
    isWelcome({ headers: { origin } }) {
      if (!origin || LOCAL.test(origin) || (origins.length ? origins.includes(origin) : origin === 'null')) return true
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
