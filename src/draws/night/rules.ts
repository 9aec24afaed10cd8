// The night channel: its keys, its contract and its cards.
import './night.en.ts'
import './keys.ts'
