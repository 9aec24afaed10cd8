// What is seen of the pack "vrofetha".
