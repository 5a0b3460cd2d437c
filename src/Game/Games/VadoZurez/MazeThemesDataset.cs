namespace Activities.VadoZurez;

public sealed class MazeThemesDataset() : ThemesDataset<MazeThemeName, MazeThemeData>(static theme => theme.ThemeName,
    new(MazeThemeName.Dinosaurs, WumbleSkins.StarlightFluff, WumbleSkins.OrangeFluff, Palette.Tangerine, new(MazeCharacterName.TyrannosaurusRex), new(MazeCharacterName.Triceratops), new(MazeCharacterName.Brachiosaurus)),
    new(MazeThemeName.Robots, WumbleSkins.CloverFluff, WumbleSkins.SunnyBear, Palette.Lagoon, new(MazeCharacterName.RectangularRobot), new(MazeCharacterName.TriangularRobot), new(MazeCharacterName.CircularRobot)),
    new(MazeThemeName.Vehicles, WumbleSkins.PinkyHeart, WumbleSkins.SunnyBear, Palette.Tomato, new(MazeCharacterName.Car), new(MazeCharacterName.Bus), new(MazeCharacterName.Helicopter)),
    new(MazeThemeName.Toys, WumbleSkins.BubbleFluff, WumbleSkins.LadyBug, Palette.Plum, new(MazeCharacterName.DjTeddy), new(MazeCharacterName.PrincessSheep), new(MazeCharacterName.SmartyBunny)),
    new(MazeThemeName.Food, WumbleSkins.StarlightFluff, WumbleSkins.BubbleFluff, cherry, new(MazeCharacterName.HappyIceCreamTrio), new(MazeCharacterName.PinkCherryCake), new(MazeCharacterName.YummyCutieBurger)))
{
    private static readonly Color cherry = Color.Hex("#C9304B"); // all else is pink there

    public static MazeThemesDataset All { get; } = new();
}
