using Audio;
using Utility;
using Wumbles.Engine.Testing;

namespace Activities.VadoZurez;

/// <summary>The box throws its parts about, and the child puts the character together.</summary>
public sealed class AssemblyPart : ActivityPartBase<VadoZurezPartName>, IOffersTouches
{
    private const float BoxY = -3.4f;
    private const float BoxAbove = 11.5f;
    private const float BoxSeconds = 0.5f;
    private const float ShowSeconds = 4.5f;
    private const int BoxOrder = 50;

    /// <summary>Beside the character, not under the buttons.</summary>
    private static readonly Vector3[] restingPlaces = [new(-6.6f, 0.9f, 0), new(6.6f, 0.9f, 0), new(-5.6f, -2.9f, 0), new(5.6f, -2.9f, 0), new(-8, -1.4f, 0), new(8, -1.4f, 0)];

    private int completedCount;

    public required MazeCharacter Character { get; init; }

    public required IReadOnlyList<AssemblyObject> Objects { get; init; }

    public required Node Box { get; init; }

    public Action<int>? OnAssembled { get; set; }

    public Action? OnAlive { get; set; }

    private AssemblyObject? NextObject => Objects.FirstOrDefault(thing => thing is { IsInteractive: true, IsSnappedInPart: false, IsIdle: true });

    public static Node AddBox(Node stage, DrawingName drawing)
    {
        var box = stage.Add("Box", new(0, BoxY + BoxAbove, 0));
        box.Scale = new(1.2f);
        box.Add(new SpriteRenderer { Sprite = drawing, Order = BoxOrder });
        return box;
    }

    public override void Initialize()
    {
        foreach (var place in Character.Parts)
        {
            place.Node.Add(new DropTarget
            {
                Accepts = thing => thing is AssemblyObject part && !place.IsFilled && MazeCharacterDrawings.Kind(part.Group) == place.Kind,
                Dropped = thing => Fill(place, (AssemblyObject)thing),
            });
        }
        foreach (var thing in Objects)
        {
            thing.OnDragStart += _ => PulsateMatching(thing);
            thing.OnDragEnd += _ => StopPulsating();
        }
        Node.Add(new IdleHint { Target = () => InProgress ? NextObject?.Node : null, Goal = () => PlaceFor(NextObject!)?.Node });
    }

    public override void Begin(Action<ActivityPartBase<VadoZurezPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(ThrowParts());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (InProgress && NextObject is { } thing && PlaceFor(thing) is { } place)
            touches.Add(RobotTouch.Drag(thing.Node, place.Node));
    }

    private IEnumerator<Wait?> ThrowParts()
    {
        Box.MoveYTo(BoxY, BoxSeconds, Ease.OutBounce).Play();
        yield return Wait.Seconds(BoxSeconds);
        Box.PunchScale(new(0.2f, -0.25f, 0), 0.35f, 4).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/ScatterSound"));
        var places = restingPlaces.Take(Objects.Count).Shuffled();
        for (var i = 0; i < Objects.Count; i++)
            Objects[i].FlyTo(Box.WorldPosition, places[i]);
        yield return Wait.Seconds(0.5f);
        Box.MoveYTo(BoxY + BoxAbove, BoxSeconds, Ease.InBack).Play(onDone: () => Box.Active = false);
    }

    private MazeCharacterPart? PlaceFor(AssemblyObject thing) => Character.Parts.FirstOrDefault(place => !place.IsFilled && place.Kind == MazeCharacterDrawings.Kind(thing.Group));

    private void PulsateMatching(AssemblyObject thing)
    {
        foreach (var place in Character.Parts.Where(place => !place.IsFilled && place.Kind == MazeCharacterDrawings.Kind(thing.Group)))
            place.StartPulsate();
    }

    private void StopPulsating()
    {
        foreach (var place in Character.Parts)
            place.StopPulsate();
    }

    private void Fill(MazeCharacterPart place, AssemblyObject thing)
    {
        place.Fill();
        thing.SnapTo(place.Node.WorldPosition, place.Order);
        OnAssembled?.Invoke(++completedCount);
        if (completedCount == Objects.Count)
            Run(Finish());
    }

    private IEnumerator<Wait?> Finish()
    {
        yield return Wait.Seconds(0.5f);
        foreach (var thing in Objects)
            thing.Node.Active = false;
        Character.ComeAlive();
        OnAlive?.Invoke();
        yield return Wait.Seconds(ShowSeconds);
        Complete();
    }
}
