// The page of the night channel.
import './tarot.ts'
import './contract.ts'
import './page.ts'
import './film/index.ts'
