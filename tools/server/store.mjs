// What the server remembers: one JSON file, written whole a moment after a change and never left half written.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'

const WRITE_AFTER = 200

/** `file` is null for a server that forgets everything when it ends. */
export function openStore(file) {
  const data = file && existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {}
  data.accounts ??= {}
  let timer = null

  function write() {
    clearTimeout(timer)
    timer = null
    if (!file) return
    mkdirSync(dirname(file), { recursive: true })
    const next = `${file}.next`
    writeFileSync(next, JSON.stringify(data), { mode: 0o600 })
    renameSync(next, file)
  }

  return {
    accounts: data.accounts,
    changed() {
      timer ??= setTimeout(write, WRITE_AFTER)
    },
    close() {
      if (timer) write()
    },
  }
}
