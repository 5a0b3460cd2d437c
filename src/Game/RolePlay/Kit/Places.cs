namespace Zudadezadar.Gameplay.Shared;

/// <summary>Where a story takes place. One place is seen at a time, and the hero comes along.</summary>
public sealed class Places(Node scene, WumbleNPCAnimator hero)
{
    private readonly List<Node> all = [];

    /// <summary>The first one is open from the start.</summary>
    /// <param name="isSeenFromAbove">As space, which has no ground.</param>
    public Node Add(string name, DrawingName? backdrop = null, bool isSeenFromAbove = false)
    {
        var place = scene.Add(name);
        if (backdrop is { } drawing)
            place.AddBackdrop(drawing, isSeenFromAbove: isSeenFromAbove);
        place.Active = all.Count == 0;
        all.Add(place);
        return place;
    }

    /// <param name="size">At 0 the hero isn't seen, as when it sits in its car.</param>
    public void Enter(Node place, Vector3 heroPlace = default, float size = 0)
    {
        foreach (var other in all)
            other.Active = other == place;
        hero.Node.Active = size > 0;
        hero.Node.WorldPosition = heroPlace;
        hero.Node.Scale = new(size > 0 ? size : 1);
        Session.Current.MainCamera!.Node.X = 0;
    }
}
