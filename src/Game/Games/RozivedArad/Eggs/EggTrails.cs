namespace Activities.RozivedArad;

/// <summary>In the rainbow eggs are too quick for small fingers. So a touch also hits where one was a moment ago.</summary>
public sealed class EggTrails : Component, IPressHandler
{
    private const float Length = 3; // an egg's way in 0.3 seconds
    private const float BehindEggs = 10;

    public required RozivedAradEggSpawner EggSpawner { get; init; }

    public static EggTrails Add(Node scene, RozivedAradEggSpawner eggSpawner)
    {
        var node = scene.Add("Trails", new(0, 0, BehindEggs));
        node.Active = false;
        node.Add(new BoxCollider { Size = new(60, 30) }); // all of the sky, in any window
        return node.Add(new EggTrails { EggSpawner = eggSpawner });
    }

    public void OnPressed(PointerEvent pointer) => FindEgg(Session.MainCamera!.ScreenToWorld(pointer.Position).XY())?.Body.Touch.Click();

    /// <summary>The nearest of those that have just flown past this place.</summary>
    private RozivedAradSmallEgg? FindEgg(Vector2 finger)
    {
        RozivedAradSmallEgg? nearest = null;
        var least = float.MaxValue;
        foreach (var egg in EggSpawner.ActiveEggs)
        {
            var way = finger - egg.HitPoint.XY();
            var alongTrail = new Vector2(Math.Clamp(way.X, 0, Length), 0);
            if (!egg.CanBeClicked || way.Length() >= least || egg.Body.Reach.DistanceTo(finger - alongTrail) > 0)
                continue;
            (nearest, least) = (egg, way.Length());
        }
        return nearest;
    }
}
