/*
 * Runs the scene in which the found parts fly out of the box and are dragged into the character's
 * outline. Initialize gives each place of the outline a drop target that accepts, fixes or refuses
 * a part. Tell then leads through the box's arrival, the scattering, the wait for the last part
 * and the celebration. Meanwhile OnStep makes the fitting places pulsate while a part is held, and
 * the end of a drag stops them.
 */
namespace Activities.VadoZurez;

/// <summary>The box throws its parts about, and the child puts the character together.</summary>
public sealed class AssemblyPart : VadoZurezPartBase
{
    private const float HideDelayDurationSeconds = 0.25f; // the character's face is behind it
    private const float AssemblyObjectsMoveDuration = 0.5f;
    private const float AssemblyObjectsShowDuration = 0.5f;
    private const float ShowSeconds = 3; // the narrator says its name
    private const int ThingsOrder = 60;

    public required MazeCharacter Character { get; init; }

    /// <summary>Full of all that was found.</summary>
    public required WumbleBox Box { get; init; }

    public required StageFriends Friends { get; init; }

    /// <summary>It has landed, and throws the things to these places within so many seconds.</summary>
    public event Action<IEnumerable<Vector3>, float>? OnBoxShown;

    public override AssemblyObjectPresentation AssemblyObjectPresentation { get; } = new(LooseParts.ScaleFor, ThingsOrder, AssemblyObjectsShowDuration, IsInteractive: true);

    protected override string DropOffPointLabelSuffix => "item assembled";

    public override void Initialize()
    {
        base.Initialize();
        foreach (var place in Character.Parts)
        {
            place.Node.Add(new DropTarget
            {
                Accepts = thing => thing is AssemblyObject part && place.Takes(part),
                Dropped = thing => ((AssemblyObject)thing).SnapToPosition(place),
                Refused = thing => Refuse(place, (AssemblyObject)thing),
            });
        }
        AssemblyObjectsManager.OnObjectDragEnd += TryStopPulsateCharacterParts;
    }

    public override void PreparePart() => PartObjectEnabled = true;

    /// <summary>All of them in the box.</summary>
    public override IEnumerable<Vector3> GetAssemblyObjectsSpawnPositions() => Enumerable.Repeat(Box.Node.WorldPosition, AssemblyObjectsManager.AssemblyObjectsCount);

    public override void MarkObjectComplete()
    {
        base.MarkObjectComplete();
        Friends.Answer(NPCResponseType.GoodChoice);
    }

    protected override IEnumerator<Wait?> Tell()
    {
        Friends.WatchBox(Box);
        yield return Wait.For(Box.ShowBox());
        NotifyBoxShown();
        yield return Wait.Seconds(HideDelayDurationSeconds);
        Friends.LookUp(); // from now on its eyes are on what the child carries
        Box.HideBox();
        // No time limit: the story stands still here until the last part is in place.
        yield return Wait.Until(() => AllAssemblyObjectsCompleted);
        yield return Wait.Seconds(0.5f);
        // The loose parts go before the finished figure appears in the same place, or both would
        // be seen.
        AssemblyObjectsManager.HideAssemblyObjects();
        Character.EnableSkeleton();
        Character.ShowTitle();
        Friends.Celebrate();
        yield return Wait.Seconds(ShowSeconds);
        // HideTitle starts the title's way out and returns its 0.5 seconds, so the story ends only
        // when the name is gone.
        yield return Wait.Seconds(Character.HideTitle());
    }

    /// <summary>
    /// Parts still flying, held or already placed are left out. The place is null if no free one
    /// takes the part.
    /// </summary>
    protected override IEnumerable<Chore> FindChores() => AssemblyObjectsManager.AssemblyObjects
        .Where(static thing => thing is { IsInteractive: true, IsSnappedInPart: false, IsIdle: true })
        .Select(thing => new Chore(thing.Node, Character.Parts.FirstOrDefault(place => place.Takes(thing))?.Node));

    protected override void Remind()
    {
        Friends.PointAtShapes();
        base.Remind();
    }

    protected override void OnStep()
    {
        // Runs in each step of a drag; StartPulsate leaves a running pulse alone, so it isn't
        // restarted.
        if (AssemblyObjectsManager.Held is { } held)
            TryPulsateCorrectCharacterPart(held);
    }

    private void TryPulsateCorrectCharacterPart(AssemblyObject held) => Character.TryPulsatePartByNumber(held);

    private void TryStopPulsateCharacterParts() => Character.StopPulsatingParts();

    private void NotifyBoxShown()
    {
        Box.Squash(0.15f);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/ScatterSound"));
        foreach (var thing in AssemblyObjectsManager.AssemblyObjects)
            Box.TakeOut(thing.Data.Group);
        // Sizes go in, and places come out, in the order of AssemblyObjects, so a listener can
        // match them by index. Scatter sets the two tallest on different sides and so needs at
        // least two things.
        OnBoxShown?.Invoke(LooseParts.Scatter([.. AssemblyObjectsManager.AssemblyObjects.Select(static thing => LooseParts.SizeOf(thing.Data))], Session.Random), AssemblyObjectsMoveDuration);
    }

    private void Refuse(MazeCharacterPart place, AssemblyObject thing)
    {
        place.ShakeItsHead();
        // Also counts the mistake on the part itself, apart from the one noted for the hint.
        thing.ShakeItsHead();
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/wrong"));
        Hint.NoteMistake();
        Friends.Answer(NPCResponseType.BadChoice);
    }
}
