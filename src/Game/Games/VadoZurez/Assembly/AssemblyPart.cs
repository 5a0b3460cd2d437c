using Wumbles.Engine.Testing;

namespace Activities.VadoZurez;

/// <summary>The box throws its parts about, and the child puts the character together.</summary>
public sealed class AssemblyPart : ActivityPartBase<VadoZurezPartName>, IOffersTouches
{
    private const float BoxY = -3.4f;
    private const float BoxHeight = 4; // with what looks out of it
    private const float BoxScale = 1.2f;
    private const float BoxSeconds = 0.5f;
    private const float BoxRestSeconds = 0.35f;
    private const float BoxLeavesAfterSeconds = 0.25f; // the character's face is behind it
    private const float ShowSeconds = 4.5f;
    private const int BoxOrder = 50;

    private const float NearPlace = 3.5f;
    private const float FindsOutSeconds = 2;
    private const int MistakesForHelp = 2;

    private int completedCount;
    private AssemblyObject? held;
    private float heldSeconds;

    public required MazeCharacter Character { get; init; }

    public required IReadOnlyList<AssemblyObject> Objects { get; init; }

    public required WumbleBox Box { get; init; }

    public required StageFriends Friends { get; init; }

    /// <summary>Where each part belongs is for the child to find out; its place keeps still for a while.</summary>
    public bool IsRiddle { get; init; }

    public Action<int>? OnAssembled { get; set; }

    public Action? OnAlive { get; set; }

    /// <summary>Nobody has touched anything for a while.</summary>
    public Action? OnHesitating { get; set; }

    private float AboveView => MainCam.Outside(Direction.Up, BoxHeight);

    private IEnumerable<AssemblyObject> OpenObjects => Objects.Where(static thing => thing is { IsInteractive: true, IsSnappedInPart: false, IsIdle: true });

    public static WumbleBox AddBox(Node stage, DrawingName drawing, IReadOnlyList<(string Group, DrawingName Drawing)> parts)
    {
        var box = WumbleBox.Add(stage, drawing, parts, BoxScale, BoxOrder, isFull: true);
        box.Node.Active = false;
        return box;
    }

    public override void Initialize()
    {
        foreach (var place in Character.Parts)
        {
            place.Node.Add(new DropTarget
            {
                Accepts = thing => thing is AssemblyObject part && !place.IsFilled && MazeCharacterData.Kind(part.Group) == place.Kind,
                Dropped = thing => Fill(place, (AssemblyObject)thing),
                Refused = thing => Refuse(place, (AssemblyObject)thing),
            });
        }
        foreach (var (thing, home) in Objects.Zip(LooseParts.Scatter([.. Objects.Select(static thing => thing.Size)], Session.Random)))
        {
            thing.Home = home;
            thing.OnDragStart += _ => (held, heldSeconds) = (thing, 0);
            thing.OnDragEnd += _ => LetPlacesRest();
        }
        Hint = new() { Target = () => OpenObjects.Select(static thing => thing.Node), Goal = thing => PlaceFor(thing.Get<AssemblyObject>()!)?.Node, Remind = Remind };
    }

    public override void Begin(Action<ActivityPartBase<VadoZurezPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(ThrowParts());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (InProgress && OpenObjects.FirstOrDefault() is { } thing && PlaceFor(thing) is { } place)
            touches.Add(RobotTouch.Drag(thing.Node, place.Node));
    }

    private IEnumerator<Wait?> ThrowParts()
    {
        Box.Node.Active = true;
        Box.Node.Y = AboveView;
        Friends.WatchBox(Box);
        Box.Node.MoveYTo(BoxY, BoxSeconds, Ease.InQuad).Play();
        yield return Wait.Seconds(BoxSeconds);
        Box.Squash(0.2f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Box.Node.WorldPosition - new Vector3(0, 1.2f, 0));
        yield return Wait.Seconds(BoxRestSeconds);
        Box.Squash(0.15f);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/ScatterSound"));
        foreach (var thing in Objects)
        {
            Box.TakeOut(thing.Group);
            thing.MoveToTargetPosition(Box.Node.WorldPosition);
        }
        yield return Wait.Seconds(BoxLeavesAfterSeconds);
        Friends.LookUp(); // from now on its eyes are on what the child carries
        Box.Node.MoveYTo(AboveView, BoxSeconds, Ease.InBack).Play(onDone: () => Box.Node.Active = false);
    }

    private static bool Fits(AssemblyObject thing, MazeCharacterPart place) => !place.IsFilled && place.Kind == MazeCharacterData.Kind(thing.Group);

    private MazeCharacterPart? PlaceFor(AssemblyObject thing) => Character.Parts.FirstOrDefault(place => Fits(thing, place));

    protected override void OnStep()
    {
        if (held == null)
            return;
        heldSeconds += Time.Delta;
        for (var i = 0; i < Character.Parts.Count; i++) // each step: an enumerator would be garbage
        {
            var place = Character.Parts[i];
            if (!Fits(held, place))
                continue;
            var isLit = held.Mistakes >= MistakesForHelp || Vector2.Distance(held.Node.WorldPosition.XY(), place.Node.WorldPosition.XY()) < NearPlace;
            if (isLit || !IsRiddle || heldSeconds > FindsOutSeconds)
                place.StartPulsate(isLit);
        }
    }

    private void LetPlacesRest()
    {
        held = null;
        foreach (var place in Character.Parts)
            place.StopPulsate();
    }

    private void Fill(MazeCharacterPart place, AssemblyObject thing)
    {
        place.Fill();
        thing.SnapToPosition(place.Node.WorldPosition, place.Order);
        Hint.NoteProgress();
        Friends.Answer(NPCResponseType.GoodChoice);
        OnAssembled?.Invoke(++completedCount);
        Progress = completedCount / (float)Objects.Count;
        if (completedCount == Objects.Count)
            Run(Finish());
    }

    private void Remind()
    {
        Friends.PointAtShapes();
        OnHesitating?.Invoke();
    }

    private void Refuse(MazeCharacterPart place, AssemblyObject thing)
    {
        place.ShakeItsHead();
        thing.ShakeItsHead();
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/wrong"));
        Hint.NoteMistake();
        Friends.Answer(NPCResponseType.BadChoice);
    }

    private IEnumerator<Wait?> Finish()
    {
        yield return Wait.Seconds(0.5f);
        foreach (var thing in Objects)
            thing.Node.Active = false;
        Character.ComeAlive();
        Friends.Celebrate();
        OnAlive?.Invoke();
        yield return Wait.Seconds(ShowSeconds);
        yield return Wait.Seconds(Character.HideTitle());
        Complete();
    }
}
