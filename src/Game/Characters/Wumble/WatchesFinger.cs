namespace Wumbles.Characters;

/// <summary>Lets a Wumble in a user interface look where the finger is.</summary>
public sealed class WatchesFinger : Component
{
    private const float Reach = 70; // how far the gaze goes, in the drawing's units

    public required SkeletonRenderer Wumble { get; init; }

    protected override void OnCreated() => Wumble.Skeleton.Posed += Look;

    private void Look(Skeleton skeleton)
    {
        if (skeleton.FindBone(WumbleFigure.LookBone) is not { } look)
            return;
        var eyes = Wumble.Node.WorldPosition.XY() + new Vector2(0, Wumble.Height * 0.55f);
        var way = (Session.Input.Pointer - eyes) / 4;
        if (way.Length() > Reach)
            way = Vector2.Normalize(way) * Reach;
        look.Move = new(way.X, -way.Y); // drawings count downwards
    }
}
