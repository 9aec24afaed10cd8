// The phone's skins and wallpapers.
import './decor.en.ts'
import './screen.ts'
