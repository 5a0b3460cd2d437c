namespace Activities.Tracing;

/// <summary>
/// The place behind the letter. The next one comes from the side, as in a walk, and the one before from the other: one
/// through the other would be two pictures of neither. Light hides where they meet. Counts the taps that miss the letter.
/// </summary>
public sealed class TracingBackgroundController : Component
{
    private const float SlideSeconds = 0.6f;
    private const float MostWaiting = 1; // for its picture: the game goes on without it
    private const float SeamWidth = 6.4f;
    private const int SeamOrder = -40; // before all that stands in the places
    private const float SeamShare = 0.08f; // of the way, in which it comes and goes

    private TracingBackground? current;
    private Node? ground;
    private Routine? travel;
    private Tween sliding;
    private Action? arrive; // at once, while a place is on its way
    private Action? onArrived;

    public required SpriteTapCounter ClickCounter { get; init; }

    public required IReadOnlyList<TracingBackground> Places { get; init; }

    /// <summary>Letters live in places that move, if quietly.</summary>
    /// <param name="comesFrom">Left or right.</param>
    /// <param name="onArrived">The place stands. Not called if the next one is wanted before.</param>
    public void SetLetterBackground(TracingLetterTheme theme, Direction comesFrom, Action onArrived)
    {
        SetBackground(theme, comesFrom, onArrived);
        TryActivateBackground();
    }

    /// <summary>It sleeps until its number dances, also where the last one has just done so.</summary>
    /// <inheritdoc cref="SetLetterBackground"/>
    public void SetNumberBackground(TracingNumberTheme theme, Direction comesFrom, Action onArrived)
    {
        SetBackground(theme, comesFrom, onArrived);
        current?.SetAnimationsIdle();
    }

    /// <summary>It will come soon: once it is wanted, nobody shall wait for it.</summary>
    public void Prepare(Enum theme) => Session.Get<Drawings>().Preload(Places.First(place => place.Theme.Equals(theme)).Ground);

    /// <summary>For a card that stands in front of it.</summary>
    public void MakeRoom() => current?.MakeRoom();

    /// <summary>The place comes alive.</summary>
    public void TryActivateBackground() => current?.SetAnimationsActive();

    /// <summary>The dance is over.</summary>
    public void SwitchOffLights() => current?.SwitchOffLights();

    private void SetBackground(Enum theme, Direction comesFrom, Action onArrived)
    {
        ClickCounter.ResetCounter();
        if (current?.Theme.Equals(theme) == true)
        {
            current.PutBack();
            if (arrive == null)
                onArrived();
            else
                this.onArrived = onArrived;
            return;
        }
        arrive?.Invoke();
        var (oldPlace, oldGround) = (current, ground);
        current = Places.First(place => place.Theme.Equals(theme));
        current.Node.Active = true;
        ground = Node.AddBackdrop(current.Ground);
        this.onArrived = onArrived;
        if (oldPlace != null && oldGround != null)
            travel = Run(Travel(oldPlace, oldGround, current, ground, comesFrom == Direction.Left ? -1 : 1));
        else
            onArrived();
    }

    private IEnumerator<Wait?> Travel(TracingBackground oldPlace, Node oldGround, TracingBackground place, Node ground, int side)
    {
        // A ground is wider than the window: the next one waits just outside.
        var (view, width) = (Session.MainCamera!.WideView, ground.Get<Backdrop>()!.Bounds.Width);
        var way = side * (view.Width + width) / 2;
        var seam = ground.Add("Seam", new(-side * width / 2, 0, 0)).Add(new SpriteRenderer { Sprite = Art.Games.Tracing.PlaceSeam, Size = new(SeamWidth, view.Height), Order = SeamOrder });
        arrive = () =>
        {
            arrive = null;
            travel?.Stop();
            sliding.Stop();
            oldPlace.Node.Active = false;
            oldGround.Destroy();
            seam.Node.Destroy();
            Slide(1);
        };
        oldPlace.Leave();
        Slide(0);
        var picture = ground.Get<Backdrop>()!.Sprite!;
        Session.Get<Drawings>().Preload(picture);
        for (var waited = 0f; Session.IsSeen && picture.Picture.State != PictureState.Ready && waited < MostWaiting; waited += Time.Delta)
            yield return null;
        Motion.Of(SlideSeconds, Ease.InOutSine, Slide, Node).Play(ref sliding, () =>
        {
            arrive?.Invoke();
            this.onArrived?.Invoke();
        });

        void Slide(float share)
        {
            oldPlace.Node.X = oldGround.X = -way * share;
            place.Node.X = ground.X = way * (1 - share);
            seam.Alpha = Math.Clamp(MathF.Min(share, 1 - share) / SeamShare, 0, 1);
        }
    }
}
