namespace Wumbles.Shell;

/// <summary>Enlarges a background until it leaves no part of the window bare, whatever its shape.</summary>
public sealed class CoversWindow : FollowsWindow
{
    /// <summary>What it covers in its own size, in virtual pixels.</summary>
    public required Vector2 Size { get; init; }

    protected override void Fit()
    {
        var share = Session.Screen.WindowSize / Size;
        Node.Scale = new(MathF.Max(1, MathF.Max(share.X, share.Y)));
    }
}
