// What is seen of the pack "tromito".
