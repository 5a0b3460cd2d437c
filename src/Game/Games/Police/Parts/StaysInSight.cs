namespace Zudadezadar.Gameplay.Police;

/// <summary>The tip of a tool that points to the left is at the finger, but only as far to the right as the window still shows the tool.</summary>
public sealed class StaysInSight : HeldByTip
{
    /// <summary>Of what is always seen, from the tip on.</summary>
    public required float Length { get; init; }

    protected override Vector2 PlaceFor(Vector2 finger) => finger with { X = MathF.Min(finger.X, Session.MainCamera!.WideView.Right - Length) };
}
