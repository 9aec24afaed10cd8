// What is seen of the pack "fives".
