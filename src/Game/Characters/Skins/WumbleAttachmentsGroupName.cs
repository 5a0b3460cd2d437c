namespace Wumbles.Characters;

/// <summary>Things that a Wumble can wear or hold.</summary>
public enum WumbleAttachmentsGroupName
{
    None = -1,
    GroceryStoreFood = 0,
    MazeItemsBox = 1,
    TrainDriver = 2,
    Astronaut = 3,
    RainbowDude = 4,
    HeartDude = 5,
    SlushieCup = 6,
    SlushieContent = 7,
    SlushieStraw = 8,
    Apron = 9,
}
