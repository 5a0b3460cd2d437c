namespace Activities.Tracing;

/// <summary>The place behind the letter. The next one comes from the side, as in a walk, and the one before from the other: one through the other would be two pictures of neither. Counts the taps that miss the letter.</summary>
public sealed class TracingBackgroundController : Component
{
    private const float SlideSeconds = 0.6f;

    private TracingBackground? current;
    private Node? ground;
    private Routine? travel;
    private Tween sliding;
    private Action? arrive; // at once, while a place is on its way

    public required SpriteTapCounter ClickCounter { get; init; }

    public required IReadOnlyList<TracingBackground> Places { get; init; }

    /// <summary>Letters live in places that move, if quietly.</summary>
    /// <param name="comesFrom">Left or right.</param>
    public void SetLetterBackground(TracingLetterTheme theme, Direction comesFrom)
    {
        SetBackground(theme, comesFrom);
        TryActivateBackground();
    }

    /// <summary>It sleeps until its number dances, also where the last one has just done so.</summary>
    /// <inheritdoc cref="SetLetterBackground"/>
    public void SetNumberBackground(TracingNumberTheme theme, Direction comesFrom)
    {
        SetBackground(theme, comesFrom);
        current?.SetAnimationsIdle();
    }

    /// <summary>It will come soon: once it is wanted, nobody shall wait for it.</summary>
    public void Prepare(Enum theme) => Session.Get<Drawings>().Preload(Places.First(place => place.Theme.Equals(theme)).Ground);

    /// <summary>For a card that stands in front of it.</summary>
    public void MakeRoom() => current?.MakeRoom();

    /// <summary>The place comes alive.</summary>
    public void TryActivateBackground() => current?.SetAnimationsActive();

    private void SetBackground(Enum theme, Direction comesFrom)
    {
        ClickCounter.ResetCounter();
        if (current?.Theme.Equals(theme) == true)
        {
            current.PutBack();
            return;
        }
        arrive?.Invoke();
        var (oldPlace, oldGround) = (current, ground);
        current = Places.First(place => place.Theme.Equals(theme));
        current.Node.Active = true;
        ground = Node.AddBackdrop(current.Ground);
        if (oldPlace != null && oldGround != null)
            travel = Run(Travel(oldPlace, oldGround, current, ground, comesFrom == Direction.Left ? -1 : 1));
    }

    private IEnumerator<Wait?> Travel(TracingBackground oldPlace, Node oldGround, TracingBackground place, Node ground, int side)
    {
        // A ground is wider than the window: the next one waits just outside.
        var way = side * (Session.MainCamera!.WideView.Width + ground.Get<Backdrop>()!.Bounds.Width) / 2;
        arrive = () =>
        {
            arrive = null;
            travel?.Stop();
            sliding.Stop();
            oldPlace.Node.Active = false;
            oldGround.Destroy();
            Slide(1);
        };
        oldPlace.Leave();
        Slide(0);
        var picture = ground.Get<Backdrop>()!.Sprite!;
        Session.Get<Drawings>().Preload(picture);
        while (Session.IsSeen && picture.Picture.State != PictureState.Ready)
            yield return null;
        Motion.Of(SlideSeconds, Ease.InOutSine, Slide, Node).Play(ref sliding, arrive);

        void Slide(float share)
        {
            oldPlace.Node.X = oldGround.X = -way * share;
            place.Node.X = ground.X = way * (1 - share);
        }
    }
}
