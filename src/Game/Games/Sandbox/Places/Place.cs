namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Stands in the town, and answers a tap with a sound and bubbles. What it does then is told by <see cref="ClickFeedback"/>.</summary>
public sealed class Place : Component, IPickable, IPressHandler, IReleaseHandler, IClickHandler
{
    private const float Side = 0.85f; // of its width: beside it, things may stand behind

    private Tween giving;

    public required Town Town { get; init; }

    public required AudioPlayerFunctionality Sound { get; init; }

    /// <summary>For one that stays on until the next tap.</summary>
    public Machine? Machine => Node.Get<Machine>();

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

    public bool CatchesTouches => true;

    /// <summary>It was tapped, or somebody got on, or the child comes by one of the signs at the view's edge.</summary>
    public event Action? OnClick;

    private IPlayerAnimation? Animation => Machine ?? Node.Get<StartAnimationOnClick>()?.Animation;

    /// <param name="drawing">With its upper left corner, all in pixels of the map.</param>
    /// <param name="ground">The height that decides who stands in front.</param>
    public static Place Add(Town town, string name, DrawingName drawing, float x, float y, float ground, AudioPlayerFunctionality sound, bool isFlat = false)
    {
        var size = ((Sprite)drawing).Size;
        var node = town.Map.Add(name, Props.At(x + size.X / 2, ground));
        node.Add(new SortingGroupOrderByY { OrderOffset = Town.Standing, UpdateMode = UpdateMode.OnEnableOnly });
        var place = node.Add(new Place { Town = town, Sound = sound });
        node.Add(new NearMiss { Town = town });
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
        Node.Add(new BoxCollider { Offset = (Props.At(x + size.X / 2, y + size.Y / 2) - Node.Position).XY(), Size = size / Sprite.PixelsPerUnit, CatchesTouches = false });
        return part;
    }

    public void StartOnClick(Func<Motion> trick) => Node.Add(new StartAnimationOnClick { Animation = new Trick(trick) });

    /// <param name="music">Goes on as long as it runs, in place of its sound.</param>
    public void ToggleOnClick(Machine machine, SoundClip? music = null)
    {
        Node.Add(machine);
        Node.Add(new ToggleAnimationOnClick { Animation = machine });
        if (music != null)
            Node.Add(new ToggleAudioOnClick { AudioToPlay = music });
    }

    /// <summary>It has run since the child left.</summary>
    public void SwitchOn()
    {
        Node.Get<ToggleAnimationOnClick>()?.Play();
        Node.Get<ToggleAudioOnClick>()?.Play();
    }

    /// <summary>Runs a little, so that a child sees what a tap would do.</summary>
    public void ShowItself(float seconds)
    {
        Machine?.ShowItself(seconds);
        Node.Get<ToggleAudioOnClick>()?.ShowItself(seconds);
    }

    /// <summary>Adds Wumbles to it; they are in front of what was put there before.</summary>
    public Riders Seat(WumbleSpineAnimationsMixType idle = WumbleSpineAnimationsMixType.IdleSittingMix) => Riders ??= Node.Add(new Riders { Idle = idle });

    /// <summary>Lets friends get on whom the child brings.</summary>
    /// <param name="size">Of what they are beside it.</param>
    public Attraction Invite(float size) => Node.Add(new Attraction { Town = Town, FriendSize = size, Joined = Begin });

    /// <summary>An effect that comes out of it.</summary>
    public void Burst(ParticleEffect effect, float x, float y) => Town.Burst(effect, Props.At(x, y), Node.Position);

    /// <summary>Its parts are drawn in frames with empty corners. What the child has put there comes first.</summary>
    public bool IsUnder(Vector2 point)
    {
        for (var i = 0; i < Node.Components.Count; i++) // the hint's hand asks many times in a moment
        {
            if (Node.Components[i] is Collider part && part.IsUnder(point))
                return Town.ItemAt(point) == null;
        }
        return false;
    }

    public void OnPressed(PointerEvent pointer) => Node.ScaleTo(new Vector3(1.02f, 0.97f, 1), 0.08f, Ease.OutQuad).Play(ref giving);

    public void OnReleased(PointerEvent pointer) => Node.ScaleTo(1, 0.5f, Ease.OutElastic).Play(ref giving);

    public void OnClicked(PointerEvent pointer) => Answer();

    private void Begin()
    {
        if (Machine is { IsPlaying: true })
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
        var wasPlaying = Animation is { IsPlaying: true };
        OnClick?.Invoke();
        if (Machine != null)
            TownMemory.Write(Town, Town.Eye.Node.Position);
        if (wasPlaying)
            return; // it is at it already, or has enough
        if (Node.Get<ToggleAudioOnClick>() == null)
            Sound.Play();
        Riders?.Cheer();
        if (IsTasty)
            Tricks.Invite(Town, Node.Position, Front.Width / 2 + 0.2f);
    }

    private sealed class Trick(Func<Motion> make) : PlayerAnimationFunctionality
    {
        protected override Motion MakeMotion() => make();
    }
}
