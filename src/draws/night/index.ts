// The page of the night channel.
import './contract.ts'
import './page.ts'
import './film/index.ts'
