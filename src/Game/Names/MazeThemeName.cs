namespace Activities;

public enum MazeThemeName
{
    Dinosaurs = 0,
    Robots = 1,
    Vehicles = 2,
    Toys = 3,
    Food = 4,
}
