/*
 * Splits the boxes into a left and a right row and lets one Wumble push each, both at once. The
 * intro ends shortly after both rows are in place; the waving and the flight out run on by
 * themselves.
 */
namespace Activities.SortingWorld;

/// <summary>In space, Wumbles in helmets push the boxes in from both sides, wave and fly off.</summary>
public sealed class SortingSpaceIntro : SortingIntroBase
{
    private const float MoveDelayMin = 0;
    private const float MoveDelayMax = 0.3f;

    public required IntroWumble FromLeft { get; init; }

    public required IntroWumble FromRight { get; init; }

    /// <summary>Without helmets, which would run into each other.</summary>
    public override IReadOnlyList<EndScreenGuest> Guests => [.. ((WumbleWorldSpineController[])[Watcher.SpineController, FromLeft.SpineController, FromRight.SpineController]).Select(static wumble => (EndScreenGuest)wumble.SkinsSetter!.CurrentSkin)];

    public override IEnumerator<Wait?> PlayIntro(IReadOnlyList<SortBox> boxes)
    {
        // The left side gets the odd one: five boxes make three and two.
        var half = (boxes.Count + 1) / 2;
        var pushing = 2;
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SpaceSlideSound"));
        Run(Push(FromLeft, [.. boxes.Take(half)]));
        // The pusher touches the first box of its row, so from the right the order is turned
        // round.
        Run(Push(FromRight, [.. boxes.Skip(half).Reverse()]));
        yield return Wait.Until(() => pushing == 0);
        yield return Wait.Seconds(0.6f);

        IEnumerator<Wait?> Push(IntroWumble wumble, IReadOnlyList<SortBox> row)
        {
            yield return Wait.For(wumble.MoveToTargetPosition(row, Session.Random.Range(MoveDelayMin, MoveDelayMax)));
            PlayDetachSound();
            // Each push counts down once, which is what the wait above looks for.
            pushing--;
        }
    }
}
