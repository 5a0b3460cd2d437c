using Activities.Scenery;

namespace Activities.VadoZurez;

public enum VadoZurezPartName
{
    Collecting = 0,
    Assembly = 1,
}

/// <summary>From the maze to the stage.</summary>
public sealed class VadoZurezTransitionController : IrisTransition;

/// <summary>Between the maze and the stage the picture closes.</summary>
public sealed class VadoZurezPartsController : BasePartsController<ActivityPartBase<VadoZurezPartName>, VadoZurezPartName>
{
    private const float JoySeconds = 1;

    /// <summary>Closes the picture, changes the place behind it, and opens it again.</summary>
    public Func<IEnumerator<Wait?>> ChangePlace { get; set; } = null!;

    protected override void HandlePartCompleted(ActivityPartBase<VadoZurezPartName> part)
    {
        if (IsLastPart)
            base.HandlePartCompleted(part);
        else
            Run(GoOn(part));
    }

    private IEnumerator<Wait?> GoOn(ActivityPartBase<VadoZurezPartName> part)
    {
        yield return Wait.Seconds(JoySeconds);
        yield return Wait.For(ChangePlace());
        base.HandlePartCompleted(part);
    }
}
