namespace Activities;

/// <summary>Saved keys and reports use the names, so they must not change. The thousands group the variants of a game.</summary>
public enum ActivityName
{
    None = -1,

    ShoppingList = 1001,
    HappyScales = 1002,
    ZoreVazAzo = 1003,

    DozoViZeza = 2001,
    CountingBites = 2002,
    ColorCups = 2003,

    TeethCleaning = 3001,

    NumbersParty = 4001,

    JumpAndSpell_Desert = 5001,
    JumpAndSpell_Space = 5002,
    JumpAndSpell_Plains = 5003,
    JumpAndSpell_LushHills = 5004,
    JumpAndSpell_Underwater = 5005,

    Tracing_Letters = 6001,
    Tracing_NumbersSingles = 6002,
    Tracing_NumbersPairs = 6003,

    CountingGalaxy_Universe = 7001,
    CountingGalaxy_Sweets = 7002,

    VadoZurez_Dinosaurs = 8001,
    VadoZurez_Robots = 8002,
    VadoZurez_Vehicles = 8003,
    VadoZurez_Toys = 8004,
    VadoZurez_Food = 8005,

    CountAndFly_BalloonLand = 9001,
    CountAndFly_Space = 9002,
    CountAndFly_Airport = 9003,

    RozivedArad = 10001,

    ShakeThePattern = 11001,

    SortingWorld_Park = 12001,
    SortingWorld_Room = 12002,
    SortingWorld_Space = 12003,

    VuzaDadaraz = 13001,

    LogicLink_Easy = 14001,
    LogicLink_Pro = 14002,

    Professions_Firefighter = 100001,
    Professions_Veterinarian = 100002,
    Professions_Baker = 100003,
    Professions_Police = 100004,
    Professions_Astronaut = 100005,
    Professions_Hairdresser = 100006,
    Professions_Mechanic = 100007,
    Sandbox = 100008,
}
