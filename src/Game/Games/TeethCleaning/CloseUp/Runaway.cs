namespace Activities.TeethCleaning;

/// <summary>
/// A tiny germ that was left over. It peeps out where there is nothing to clean, and runs away before the brush is there.
/// Nobody has to catch it.
/// </summary>
public sealed class Runaway : Component
{
    private const float Size = 0.36f;
    private const float SeesBrush = 2.9f; // a little more than bristles reach
    private const float SeesFinger = 1.2f;
    private const float HopLength = 1.3f;
    private const float HopHeight = 0.55f;
    private const float HopSeconds = 0.17f;
    private const int Order = Bacteria.Order + 8; // over the foam, below the brush

    /// <summary>The dark beside the teeth, and the gums above and below.</summary>
    private static readonly Vector2[] hideouts = [new(-4.35f, -1.92f), new(1.75f, 0.34f), new(-1.3f, -4.52f)];

    private Tween lookTween;
    private bool isHere = true;

    public required ToolBase Brush { get; init; }

    public static IReadOnlyList<Runaway> AddAll(Node mouth, ToolBase brush)
    {
        var kinds = Enumerable.Range(1, 6).ToList().Shuffled();
        return [.. hideouts.Select((at, i) => Add(mouth, kinds[i], at, brush))];
    }

    /// <summary>It is gone for good.</summary>
    public void Flee(Vector2 from)
    {
        if (!isHere)
            return;
        isHere = false;
        lookTween.Stop();
        AudioController.TryPlaySound(SoundClip.Find("sounds/TeethCleaning/BacteriaScream"), volume: 0.4f, pitch: Session.Random.Range(1.4f, 1.6f));
        var place = Node.WorldPosition;
        var way = place.X < from.X ? -HopLength : HopLength;
        Motion.Sequence(
            Node.HopTo(place, HopHeight, HopSeconds, Ease.Linear),
            Node.HopTo(place + new Vector3(way, -0.1f, 0), HopHeight, HopSeconds, Ease.Linear),
            Node.HopTo(place + new Vector3(2 * way, -0.4f, 0), HopHeight, HopSeconds, Ease.Linear),
            Motion.Together(Node.HopTo(new Vector3(place.X + 4 * way, -7, 0), 1.5f, 3 * HopSeconds, Ease.InSine), Node.TurnTo(way < 0 ? 200 : -200, 3 * HopSeconds, Ease.Linear))).Play(Node.Destroy);
    }

    protected override void OnStep()
    {
        var place = Node.WorldPosition.XY();
        if (Brush.IsOver(place, SeesBrush))
            Flee(Brush.TipPosition.XY());
        else if (Session.Input.Touches.Count > 0 && Session.MainCamera!.ScreenToWorld(Session.Input.Pointer).XY() is var finger && Vector2.Distance(finger, place) < SeesFinger)
            Flee(finger);
    }

    private static Runaway Add(Node mouth, int kind, Vector2 at, ToolBase brush)
    {
        var node = mouth.Add("Runaway", at.WithZ(0));
        node.Scale = Vector3.Zero;
        node.Add(new SpriteRenderer { Sprite = new DrawingName($"games/TeethCleaning/germ-{kind}"), Order = Order });
        var runaway = node.Add(new Runaway { Brush = brush });
        Motion.Sequence(Motion.Pause(runaway.Session.Random.Range(0.2f, 0.9f)), node.ScaleTo(Size, 0.35f, Ease.OutBack)).Play(ref runaway.lookTween, runaway.LookAbout);
        return runaway;
    }

    private void LookAbout()
    {
        Node.Angle = -9;
        lookTween = Node.TurnTo(9, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
