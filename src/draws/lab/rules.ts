// The hidden banner of the closed test.
import './lab-draws.ts'
