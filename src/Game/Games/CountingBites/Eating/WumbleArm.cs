namespace Activities.CountingBites;

/// <summary>
/// Reaches for a piece, pulls it in and lets the Wumble eat it. One sees a single paw, so several take turns with it; the
/// pieces wait on the plate.
/// </summary>
public sealed class WumbleArm : Component
{
    private const float ReachDuration = 0.35f;
    private const float ReturnDuration = 0.3f;
    private const float QuietVolume = 0.4f; // the number is being said

    private Ingredient targetedObject = null!;

    public required PawControlBone PawControlBone { get; init; }

    /// <summary>Where the paw lets go, seen from the mouth: beside it, below eyes and nose.</summary>
    public Vector3 HandOver { get; init; } = new(85, -12, 0);

    /// <summary>Of the Wumble whose arm it is.</summary>
    public required EatingEffect Mouth { get; init; }

    /// <summary>The piece that it was sent for is in the mouth.</summary>
    public event Action? OnConsumed;

    public bool IsAvailable { get; private set; }

    public void Initialize() => IsAvailable = true;

    public void Reach(Ingredient ingredient, Action onConsumed)
    {
        if (!IsAvailable)
            return;
        IsAvailable = false;
        targetedObject = ingredient;
        OnConsumed = onConsumed;
        ingredient.BeTaken();
        Run(BeginGrabbingSequence());
    }

    private IEnumerator<Wait?> BeginGrabbingSequence()
    {
        while (PawControlBone.IsSeen)
            yield return null;
        ReachTheTarget();
        yield return Wait.Seconds(ReachDuration);
        PullTheTarget();
        yield return Wait.Seconds(ReturnDuration);
        ConfirmItemConsumed();
        ReturnPawToInitialPosition();
    }

    private void ReachTheTarget()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/arm-reach"), volume: QuietVolume);
        SetPawPos();
        PawControlBone.IsSeen = true; // and stretches out by itself
    }

    private void SetPawPos() => PawControlBone.MoveBoneTo(Session.MainCamera!.WorldToScreen(targetedObject.Home.WithZ(0)).WithZ(0));

    private void PullTheTarget()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingBites/arm-return"), volume: QuietVolume);
        PawControlBone.Take(targetedObject);
        Mouth.OpenMouth();
        PawControlBone.Node.MoveWorldTo(Mouth.Node.WorldPosition + HandOver, ReturnDuration, Ease.InQuad).Play();
    }

    private void ConfirmItemConsumed()
    {
        PawControlBone.LetGo(targetedObject);
        OnConsumed?.Invoke();
        targetedObject.Node.Destroy();
    }

    private void ReturnPawToInitialPosition()
    {
        PawControlBone.IsSeen = false; // the Wumble has its short arm again
        IsAvailable = true;
    }
}
