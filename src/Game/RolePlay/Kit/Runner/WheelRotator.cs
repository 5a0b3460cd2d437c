namespace Zudadezadar.Gameplay.Shared;

/// <summary>Wheels roll as far as their car goes, whoever moves it.</summary>
public sealed class WheelRotator : Component
{
    private float lastPosition;

    /// <summary>The object that this is on, if left out.</summary>
    public Node CarTransform
    {
        get => field ?? Node;
        init;
    }

    public required IReadOnlyList<Node> Wheels { get; init; }

    /// <summary>Of the wheels' drawing. One that is drawn smaller turns faster.</summary>
    public required float Radius { get; init; }

    protected override void OnStarted() => lastPosition = CarTransform.WorldPosition.X;

    protected override void OnStep()
    {
        var position = CarTransform.WorldPosition.X;
        var way = position - lastPosition;
        lastPosition = position;
        if (way == 0)
            return;
        for (var i = 0; i < Wheels.Count; i++)
            Wheels[i].Angle -= way / (Radius * Wheels[i].WorldScale.X) / Maths.DegreesToRadians;
    }
}
