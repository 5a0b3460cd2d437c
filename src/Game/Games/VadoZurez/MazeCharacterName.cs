namespace Activities.VadoZurez;

public enum MazeCharacterName
{
    TyrannosaurusRex = 0,
    Triceratops = 1,
    Brachiosaurus = 2,
    RectangularRobot = 3,
    TriangularRobot = 4,
    CircularRobot = 5,
    Car = 6,
    Bus = 7,
    Helicopter = 8,
    DjTeddy = 9,
    PrincessSheep = 10,
    SmartyBunny = 11,
    HappyIceCreamTrio = 12,
    PinkCherryCake = 13,
    YummyCutieBurger = 14,
}
