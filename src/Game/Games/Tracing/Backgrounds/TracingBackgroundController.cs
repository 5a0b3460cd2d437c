namespace Activities.Tracing;

/// <summary>The place behind the letter. A new one fades in over the old. Counts the taps that miss the letter.</summary>
public sealed class TracingBackgroundController : Component
{
    private const float FadeSeconds = 0.4f;

    private TracingBackground? current;
    private Node? ground;

    public required SpriteTapCounter ClickCounter { get; init; }

    public required IReadOnlyList<TracingBackground> Places { get; init; }

    public void SetBackground(Enum theme)
    {
        ClickCounter.ResetCounter();
        if (current?.Theme.Equals(theme) == true)
        {
            current.PutBack();
            return;
        }
        if (current != null)
            current.Node.Active = false;
        current = Places.First(place => place.Theme.Equals(theme));
        current.Node.Active = true;
        var old = ground;
        ground = Node.AddBackdrop(current.Ground);
        if (old != null)
            Run(Replace(old, ground));
    }

    /// <summary>For a card that stands in front of it.</summary>
    public void MakeRoom() => current?.MakeRoom();

    /// <summary>It sleeps until it comes alive, also where the last number has just danced.</summary>
    public void Rest() => current?.Rest();

    /// <summary>The place comes alive.</summary>
    public void ActivateBackground() => current?.Activate();

    private IEnumerator<Wait?> Replace(Node old, Node now)
    {
        var renderer = now.Get<Backdrop>()!;
        var picture = renderer.Sprite!.Picture;
        renderer.Alpha = 0;
        Session.Get<Drawings>().Preload(renderer.Sprite);
        while (Session.IsSeen && picture.State != PictureState.Ready)
            yield return null;
        renderer.FadeTo(1, FadeSeconds, Ease.OutSine).Play();
        yield return Wait.Seconds(FadeSeconds);
        old.Destroy();
    }
}
