namespace Activities.VuzaDadaraz;

/// <summary>A stage of the laundry day.</summary>
public abstract class PartBase_VuzaDadaraz : GuidedPart<PartName_VuzaDadaraz>
{
    private const float HalfHeight = 5.4f;

    protected PartBase_VuzaDadaraz() => ResetCameraZoomOnComplete = false; // the next stage begins at once

    /// <summary>They are gone when the picture has closed after this stage.</summary>
    public virtual IEnumerable<Node> ObjectsToHide => [];

    /// <summary>They are there when it opens before this stage.</summary>
    public virtual IEnumerable<Node> ObjectsToReveal => [];

    /// <summary>The middle of what is seen, from that of the room.</summary>
    public Vector3 CameraPositionModifier { get; init; }

    /// <summary>How much larger all looks than in the whole room.</summary>
    public float CameraZoom
    {
        init => AdditionalCameraZoom = HalfHeight - HalfHeight / value;
    }

    public override void Begin(Action<ActivityPartBase<PartName_VuzaDadaraz>> onPartCompleted)
    {
        MoveCamera(CameraPositionModifier);
        base.Begin(onPartCompleted);
    }

    protected override void Remind()
    {
        if (FindChores().Any())
            NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.VuzaDadaraz, $"Part{Topic}Reminder"));
    }
}
