// The messenger without its screen.
import './chats.ts'
import './tables.en.ts'
import './threads/index.ts'
