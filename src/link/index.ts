// The link to the game's server: this page's client, and what it says.
import './start.ts'
import './lumox.en.ts'
