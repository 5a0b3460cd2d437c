namespace Activities;

/// <summary>An activity as the menus know it.</summary>
/// <param name="IsBuilt">Otherwise it is announced, but can't be opened yet.</param>
public sealed record MenuActivity(BaseActivityData Data, bool IsBuilt)
{
    public ActivityName Name => Data.ActivityName;

    /// <summary>The picture on its card.</summary>
    public Sprite Card => new DrawingName($"cards/{Name}");
}
