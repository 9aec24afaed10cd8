// The draw screen and its history.
import './screen.en.ts'
import './frame.ts'
import './history.ts'
import './warp.ts'
