using Utility;
using Wumbles;

namespace Activities.Tracing;

/// <summary>The ground behind the letter. A new one fades in over the old, and counts the taps that miss the letter.</summary>
public sealed class TracingBackgroundController : Component
{
    private const float FadeSeconds = 0.4f;

    private Node? ground;
    private TracingBackground? scene;
    private DrawingName? shown;

    public required SpriteTapCounter ClickCounter { get; init; }

    /// <summary>One for each theme, none where letters are traced.</summary>
    public required IReadOnlyList<TracingBackground> NumberScenes { get; init; }

    public void SetLetterBackground(TracingLetterTheme theme)
    {
        ChangeGround(theme switch
        {
            TracingLetterTheme.Kitchen => Art.Games.Tracing.BgLetterKitchen,
            TracingLetterTheme.PinkQueen => Art.Games.Tracing.BgLetterPinkQueen,
            TracingLetterTheme.Robot => Art.Games.Tracing.BgLetterRobot,
            TracingLetterTheme.SandHill => Art.Games.Tracing.BgLetterSandHill,
            TracingLetterTheme.Sea => Art.Games.Tracing.BgLetterSea,
            TracingLetterTheme.Space => Art.Games.Tracing.BgLetterSpace,
            TracingLetterTheme.XRay => Art.Games.Tracing.BgLetterXRay,
            _ => Art.Games.Tracing.BgLetterGrassHill,
        });
    }

    public void SetNumberBackground(TracingNumberTheme theme)
    {
        if (scene != null)
            scene.Node.Active = false;
        scene = NumberScenes.FirstOrDefault(scene => scene.Theme == theme);
        if (scene != null)
            scene.Node.Active = true;
        ChangeGround(theme switch
        {
            TracingNumberTheme.Disco => Art.Games.Tracing.BgNumberDisco,
            TracingNumberTheme.Winter => Art.Games.Tracing.BgNumberWinter,
            TracingNumberTheme.Camp => Art.Games.Tracing.BgNumberCamp,
            TracingNumberTheme.Autumn => Art.Games.Tracing.BgNumberAutumn,
            TracingNumberTheme.Pool => Art.Games.Tracing.BgNumberPool,
            TracingNumberTheme.SkatePark => Art.Games.Tracing.BgNumberSkatePark,
            TracingNumberTheme.Spring => Art.Games.Tracing.BgNumberSpring,
            _ => Art.Games.Tracing.BgNumberStage,
        });
    }

    /// <summary>The place comes alive, if it can.</summary>
    public void TryActivateBackground() => scene?.Activate();

    private void ChangeGround(DrawingName drawing)
    {
        ClickCounter.ResetCounter();
        if (shown == drawing)
            return;
        shown = drawing;
        var old = ground;
        ground = Node.AddBackdrop(drawing);
        if (old != null)
            Run(Replace(old, ground));
    }

    private IEnumerator<Wait?> Replace(Node old, Node now)
    {
        var renderer = now.Get<Backdrop>()!;
        var picture = renderer.Sprite!.Picture;
        renderer.Alpha = 0;
        Session.Get<Drawings>().Preload(renderer.Sprite);
        while (Session.IsSeen && picture.State != PictureState.Ready)
            yield return null;
        renderer.FadeTo(1, FadeSeconds, Ease.OutSine).Play();
        yield return Yielder.WaitForSeconds(FadeSeconds);
        old.Destroy();
    }
}
