namespace MainMap;

/// <summary>Something grows out of the ground, and may overshoot.</summary>
public sealed class IntroElementPoppingItem : IntroSequenceElementBase
{
    private Vector3 initScale;

    public required Node ItemTransform { get; init; }

    public override void Initialize()
    {
        initScale = ItemTransform.Scale;
        ItemTransform.Scale = Vector3.Zero;
    }

    protected override void StepAction(float value) => ItemTransform.Scale = initScale * value;
}
