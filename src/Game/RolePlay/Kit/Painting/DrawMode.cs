namespace Zudadezadar.Gameplay.Shared;

public enum DrawMode
{
    /// <summary>The picture is there and is wiped away.</summary>
    Erase = 0,

    /// <summary>The picture comes where the brush was.</summary>
    Draw = 1,
}
