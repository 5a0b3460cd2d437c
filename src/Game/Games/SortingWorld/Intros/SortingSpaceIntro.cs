namespace Activities.SortingWorld;

/// <summary>
/// In space, Wumbles in helmets push the boxes in from both sides, wave and fly off. Later one comes back with the next row,
/// which shoves the full one out. The last one stays.
/// </summary>
public sealed class SortingSpaceIntro : SortingIntroBase
{
    private const float HopSeconds = 0.5f;
    private const float Near = 2.5f;
    private const float Beside = 3.1f;
    private const float MoveDelayMin = 0;
    private const float MoveDelayMax = 0.3f;
    private const float AsideSeconds = MoveDelayMax + IntroWumble.PushSeconds + IntroWumble.WaveSeconds + 0.8f; // by then the other one flies off
    private const float LastCheerSeconds = 0.6f; // the best moment, before the end screen covers it

    private bool isWatcherAside;

    public required IntroWumble FromLeft { get; init; }

    public required IntroWumble FromRight { get; init; }

    /// <summary>Without helmets, which would run into each other.</summary>
    public override IReadOnlyList<EndScreenGuest> Guests => [.. ((WumbleWorldSpineController[])[Watcher.SpineController, FromLeft.SpineController, FromRight.SpineController]).Select(static wumble => (EndScreenGuest)wumble.SkinsSetter!.CurrentSkin)];

    public override IEnumerator<Wait?> PlayIntro(IReadOnlyList<SortBox> full, IReadOnlyList<SortBox> fresh)
    {
        if (fresh.Count == 0)
        {
            yield return Wait.Seconds(LastCheerSeconds);
            yield break;
        }
        var pushing = 0;
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SpaceSlideSound"));
        if (full.Count > 0)
        {
            Run(LetWatcherStepAside(FromLeft.PlaceBeside(fresh[0]).X));
            Run(Push(FromLeft, fresh));
        }
        else
        {
            var half = (fresh.Count + 1) / 2;
            Run(Push(FromLeft, [.. fresh.Take(half)]));
            Run(Push(FromRight, [.. fresh.Skip(half).Reverse()]));
        }
        yield return Wait.Until(() => pushing == 0);
        for (var i = full.Count - 1; i >= 0; i--)
        {
            full[i].Hide(Session.MainCamera!.Outside(Direction.Right, full[i].SizeX));
            yield return Wait.Seconds(0.15f);
        }
        yield return Wait.Seconds(0.6f);
        yield return Wait.Until(() => !isWatcherAside); // the toys would come before its face

        IEnumerator<Wait?> Push(IntroWumble wumble, IReadOnlyList<SortBox> row)
        {
            pushing++;
            yield return Wait.For(wumble.MoveToTargetPosition(row, full, Session.Random.Range(MoveDelayMin, MoveDelayMax)));
            PlayDetachSound();
            pushing--;
        }
    }

    private IEnumerator<Wait?> LetWatcherStepAside(float pusherX)
    {
        var home = Watcher.Node.Position;
        if (pusherX - home.X > Near)
            yield break;
        isWatcherAside = true;
        Hop(home with { X = pusherX + Beside });
        yield return Wait.Seconds(AsideSeconds);
        Hop(home);
        yield return Wait.Seconds(HopSeconds);
        isWatcherAside = false;

        void Hop(Vector3 to) => Watcher.Node.HopTo(to, 1, HopSeconds, Ease.InOutSine).Play();
    }
}
