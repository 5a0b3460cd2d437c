namespace Activities;

/// <summary>Where a finger touches a thing so that one still sees its face, its letter or its number.</summary>
internal static class Fingertip
{
    private const float Step = 0.1f;
    private const int OutOfSight = 3;
    private const float Farthest = 3; // the rim of a large thing is too far away to say "this one"

    /// <summary>Spots of the hint's hand, with its fingertip at 0 and its palm above.</summary>
    private static readonly Vector2[] hand = [new(0, 0.6f), .. from y in new[] { 1.1f, 1.6f, 2.1f } from x in new[] { -0.45f, 0, 0.45f } select new Vector2(x, y)];

    /// <summary>Figures have their place at their feet, so it is the middle of what can be touched.</summary>
    public static Vector3 Middle(Node thing) => thing.Get<Collider>()?.WorldBounds.Center.WithZ(thing.WorldPosition.Z)
        ?? (thing.Rect is { } frame && thing.GetAbove<Canvas>() is { IsOnScreen: true } && thing.Session.MainCamera is { } camera ? camera.ScreenToWorld(frame.OnScreen.Center) : thing.WorldPosition);

    /// <summary>How much of what else can be touched a hand hides that points at this thing. One that nobody would see hides the most.</summary>
    /// <param name="towards">From its fingertip to its palm, with the length 1.</param>
    public static int CountCovered(Node thing, Vector3 tip, Vector2 towards)
    {
        if (thing.Session.MainCamera is not { } camera)
            return 0;
        var across = new Vector2(-towards.Y, towards.X);
        var count = 0;
        foreach (var place in hand)
        {
            var point = tip.XY() + place.X * across + place.Y * towards;
            if (!camera.WideView.Contains(point))
                count += OutOfSight;
            else if (thing.Session.Pick(camera.WorldToScreen(point.WithZ(tip.Z))) is { } other && !other.IsBelow(thing) && !thing.IsBelow(other))
                count++;
        }
        return count;
    }

    /// <summary>From a place on the thing to its rim, but no farther than a touch still reaches this very thing.</summary>
    /// <param name="towards">Has the length 1.</param>
    public static Vector3 ToRim(Node thing, Vector3 place, Vector2 towards)
    {
        if (TouchedAt(place) is not { } touched || !touched.IsBelow(thing) && !thing.IsBelow(touched))
            return default;
        var area = thing.Get<Collider>()?.WorldBounds;
        if (area is { } all && thing.Session.MainCamera?.WideView is { } view && all.Contains(view.Min) && all.Contains(view.Max))
            return default; // one may touch anywhere
        var reach = 0f;
        var farthest = area is { } bounds ? MathF.Min(Farthest, Radius(bounds)) : Farthest;
        while (reach < farthest && TouchedAt(place + (reach + Step) * towards.WithZ(0)) == touched)
            reach += Step;
        reach = MathF.Max(0.65f * reach, reach - Aim.FingersWidth); // most things can be touched a little beside their picture, too
        reach = MathF.Min(reach, thing.AllBelow<SpriteRenderer>().Select(picture => Radius(picture.WorldBounds)).DefaultIfEmpty(reach).Max());
        return reach * towards.WithZ(0);

        float Radius(Rect bounds) => 1 / (towards / (bounds.Size / 2)).Length(); // things are rounder than the frames around them

        Node? TouchedAt(Vector3 point) => thing.Session.MainCamera is { } camera ? thing.Session.Pick(camera.WorldToScreen(point)) : null;
    }
}
