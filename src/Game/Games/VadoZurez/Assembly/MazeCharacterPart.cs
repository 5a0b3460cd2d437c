namespace Activities.VadoZurez;

/// <summary>A place of the outline.</summary>
public sealed class MazeCharacterPart : Component
{
    private const float FingersRoom = 1.8f;

    private Tween scaleTween;

    /// <summary>Parts lie over each other as in the finished character.</summary>
    public required int Order { get; init; }

    public string Kind => MazeCharacterDrawings.Kind(Node.Name);

    public bool IsFilled { get; private set; }

    public static MazeCharacterPart Add(Node outline, int order)
    {
        outline.Add(new CircleCollider { Size = FingersRoom, CatchesTouches = false });
        return outline.Add(new MazeCharacterPart { Order = order });
    }

    public void Fill()
    {
        IsFilled = true;
        StopPulsate();
        Node.Get<SpriteRenderer>()!.Alpha = 0;
    }

    /// <summary>Something else belongs here.</summary>
    public void ShakeItsHead()
    {
        StopPulsate();
        Node.Angle = 0;
        Node.PunchAngles(new(0, 0, 8), 0.4f, 5).Play(ref scaleTween);
    }

    public void StartPulsate() => scaleTween = Node.ScaleTo(1.07f, 0.25f, Ease.InOutSine).Loop(Cycle.Yoyo);

    public void StopPulsate()
    {
        scaleTween.Stop();
        Node.Scale = Vector3.One;
    }
}
