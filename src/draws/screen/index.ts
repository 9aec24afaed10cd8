// The draw screen and its history.
import './screen.en.ts'
import './warp.ts'
