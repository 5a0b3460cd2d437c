namespace Activities.LogicLink;

/// <summary>Lies on the belt below something that is in the air, or stands there.</summary>
public sealed class BeltShadow : Component
{
    private const float BeltY = -4;
    private const int Order = 4;
    private const float FadeHeight = 9;

    public required Node Of { get; init; }

    public required Func<bool> IsSeen { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <param name="width">In world units, where it touches the belt.</param>
    public static void Add(Node magnet, Node of, float width, Func<bool> isSeen)
    {
        var node = magnet.Add("Shadow");
        var picture = node.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(width, width / 5), Order = Order, IsEnabled = false });
        node.Add(new BeltShadow { Of = of, IsSeen = isSeen, Picture = picture });
    }

    protected override void OnLateStep()
    {
        Picture.IsEnabled = Of.ActiveInTree && IsSeen();
        if (!Picture.IsEnabled)
            return;
        var near = 1 - Math.Clamp((Of.Y - BeltY) / FadeHeight, 0, 0.8f);
        Node.Position = new(Of.X, BeltY, 0);
        Node.Scale = new(near);
        Picture.Alpha = near;
    }
}
