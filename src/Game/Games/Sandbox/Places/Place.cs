namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Stands in the town and answers a tap with its own movement, a sound and bubbles.</summary>
public sealed class Place : Component, IPressHandler, IReleaseHandler, IClickHandler
{
    private const float Side = 0.85f; // of its width: beside it, things may stand behind

    private Tween giving;
    private Tween trick;

    public required Town Town { get; init; }

    public required AudioPlayerFunctionality Sound { get; init; }

    /// <summary>What it does when it is tapped.</summary>
    public Func<Motion>? Trick { get; set; }

    /// <summary>In place of a trick: it stays on until the next tap.</summary>
    public Machine? Machine { get; set; }

    /// <summary>Comes out of it at each tap.</summary>
    public ParticleEffect? Gift { get; set; }

    /// <summary>Who enjoys it.</summary>
    public Riders? Riders { get; set; }

    /// <summary>There is something good to eat: whoever is near comes.</summary>
    public bool IsTasty { get; set; }

    /// <summary>Its wall: what is let go there falls down to its doorstep.</summary>
    public Rect Front { get; set; }

    /// <summary>Where a finger meets it.</summary>
    public Vector3 Middle => Area.Center.WithZ(0);

    /// <summary>Its largest part.</summary>
    public Rect Area => Node.Components.OfType<Collider>().Select(static area => area.WorldBounds).MaxBy(static area => area.Width * area.Height);

    /// <param name="drawing">With its upper left corner, all in pixels of the map.</param>
    /// <param name="ground">The height that decides who stands in front.</param>
    public static Place Add(Town town, string name, DrawingName drawing, float x, float y, float ground, AudioPlayerFunctionality sound, bool isFlat = false)
    {
        var size = ((Sprite)drawing).Size;
        var node = town.Map.Add(name, Props.At(x + size.X / 2, ground));
        node.Add(new SortingGroupOrderByY { OrderOffset = Town.Standing, UpdateMode = UpdateMode.OnEnableOnly });
        var place = node.Add(new Place { Town = town, Sound = sound });
        place.Put(drawing, x, y, x + size.X / 2, ground);
        if (!isFlat)
            place.Front = Rect.Between(Props.At(x + size.X * (1 - Side) / 2, ground).XY(), Props.At(x + size.X * (1 + Side) / 2, y).XY());
        town.Places.Add(place);
        return place;
    }

    /// <summary>Adds a part in front of the others, which turns about its pivot and can be touched, too.</summary>
    public Node Put(DrawingName drawing, float x, float y, float pivotX, float pivotY, float scale = 1)
    {
        var part = Node.Put(drawing, pivotX, pivotY, scale, pivot: new Vector2(pivotX - x, pivotY - y) / scale);
        part.Position -= Node.Position;
        var size = ((Sprite)drawing).Size * scale;
        Node.Add(new BoxCollider { Offset = (Props.At(x + size.X / 2, y + size.Y / 2) - Node.Position).XY(), Size = size / Sprite.PixelsPerUnit });
        return part;
    }

    /// <summary>Adds Wumbles to it; they are in front of what was put there before.</summary>
    public Riders Seat(WumbleSpineAnimationsMixType idle = WumbleSpineAnimationsMixType.IdleSittingMix) => Riders ??= Node.Add(new Riders { Idle = idle });

    /// <summary>Lets friends get on whom the child brings.</summary>
    /// <param name="size">Of what they are beside it.</param>
    public Attraction Invite(float size) => Node.Add(new Attraction { Town = Town, FriendSize = size, Joined = Begin });

    /// <summary>An effect that comes out of it.</summary>
    public void Burst(ParticleEffect effect, float x, float y) => Town.Burst(effect, Props.At(x, y), Node.Position);

    public void OnPressed(PointerEvent pointer) => Node.ScaleTo(new Vector3(1.02f, 0.97f, 1), 0.08f, Ease.OutQuad).Play(ref giving);

    public void OnReleased(PointerEvent pointer) => Node.ScaleTo(1, 0.5f, Ease.OutElastic).Play(ref giving);

    public void OnClicked(PointerEvent pointer) => Answer();

    private void Begin()
    {
        if (Machine is { IsOn: true })
            Riders?.Cheer();
        else
            Answer();
    }

    public void Answer()
    {
        var top = Node.Components.OfType<Collider>().Max(static area => area.WorldBounds.Top);
        Town.Answer(Node.Name, new(Node.X, MathF.Min(top, Town.View.Top - 1.2f), 0));
        if (Gift is { } gift)
            Town.Burst(gift, Node.Position + new Vector3(0, 1.2f, 0), Node.Position);
        if (Machine != null)
        {
            Machine.IsOn = !Machine.IsOn;
            TownMemory.Write(Town, Town.Eye.Node.Position);
        }
        if (trick.IsRunning || Machine is { IsOn: false })
            return; // it is at it already, or has enough
        if (Machine?.Music == null)
            Sound.Play();
        Riders?.Cheer();
        if (IsTasty)
            Tricks.Invite(Town, Node.Position, Front.Width / 2 + 0.2f);
        trick = Trick?.Invoke().Play() ?? default;
    }
}
