namespace Activities;

/// <summary>An activity as the menus know it.</summary>
public sealed record MenuActivity(BaseActivityData Data)
{
    public ActivityName Name => Data.ActivityName;

    /// <summary>The picture on its card.</summary>
    public Sprite Card => new DrawingName($"cards/{Name}");
}
