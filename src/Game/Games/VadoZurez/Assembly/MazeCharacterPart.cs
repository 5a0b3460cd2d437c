/*
 * Marks one place of the outline: it tells which loose part fits, pulsates while such a part is
 * held, and shakes when a wrong one is dropped. Places and parts match by kind, so parts of one
 * kind can go to any free place of that kind. Both motions share scaleTween, so a pulse doesn't
 * start while a shake is running.
 */
namespace Activities.VadoZurez;

/// <summary>A place of the outline.</summary>
public sealed class MazeCharacterPart : Component
{
    private const float FingersRoom = 1.8f;
    private const float PulsateDurationSeconds = 0.25f;
    private const float ScaleMultiplier = 1.1f;

    private Tween scaleTween;

    /// <summary>Parts lie over each other as in the finished character.</summary>
    public required int Order { get; init; }

    public bool IsFilled { get; private set; }

    private string Kind => AssemblyObjectData.KindOf(Node.Name);

    public static MazeCharacterPart Add(Node place, int order)
    {
        // The radius is in the node's own units: at a world scale of 0.8 it becomes 2.25, which is
        // 1.8 on the stage again.
        place.Add(new CircleCollider { Radius = FingersRoom / place.WorldScale.X, CatchesTouches = false });
        place.Get<SpriteRenderer>()!.Order = order;
        return place.Add(new MazeCharacterPart { Order = order });
    }

    public bool Takes(AssemblyObject thing) => !IsFilled && thing.Data.Kind == Kind;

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

    /// <summary>That belongs here!</summary>
    public void StartPulsate()
    {
        // Called in each step of a drag; starting anew each time would hold the pulse at its
        // beginning.
        if (!scaleTween.IsRunning)
            scaleTween = Node.ScaleTo(ScaleMultiplier, PulsateDurationSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    public void StopPulsate()
    {
        scaleTween.Stop();
        Node.Scale = Vector3.One;
    }
}
