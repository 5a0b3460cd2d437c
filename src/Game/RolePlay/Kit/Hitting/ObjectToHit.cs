namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>
/// Comes out at a free place, waits, and hides again, until it is hit. Its object needs a collider; what it looks like lies below it.
/// </summary>
public sealed class ObjectToHit : Component
{
    private const float SecondsAfterHand = 1.5f;

    private Tween tween;
    private Routine? life;
    private Collider? area;
    private bool isAllowed;
    private Vector3 size;

    /// <summary>Shared by all that take turns there.</summary>
    public required ObjectsToHitLocations Locations { get; init; }

    /// <summary>It comes out nowhere else.</summary>
    public Node? OwnLocation { get; init; }

    /// <summary>Left out, it waits until it is hit.</summary>
    public Span? OnScreenSeconds { get; init; }

    public Span HiddenSeconds { get; init; } = (0.6f, 1.6f);

    /// <summary>Off: one hit is enough for good.</summary>
    public bool ComesBack { get; init; } = true;

    /// <summary>Left out, it springs up.</summary>
    public Func<Motion>? AppearAnimation { get; init; }

    /// <summary>Left out, it is flattened.</summary>
    public Func<Motion>? HideAnimation { get; init; }

    /// <summary>How it answers a hit, and goes. Left out, it shakes itself and hides.</summary>
    public Func<Motion>? HitAnimation { get; init; }

    public AudioPlayerFunctionality? AppearSound { get; init; }

    /// <summary>Since it was started.</summary>
    public int HitsAmount { get; private set; }

    public bool IsOut => area is { IsEnabled: true } && Node.Active;

    /// <summary>The finger has met it. The hammer comes now, and calls <see cref="TakeHit"/> when it lands.</summary>
    public event Action<ObjectToHit>? Struck;

    public void StartObject()
    {
        HitsAmount = 0;
        isAllowed = true;
        if (life is not { IsRunning: true })
            life = Locations.Run(Live());
    }

    /// <summary>It hides, and doesn't come out again.</summary>
    public void StopObject() => isAllowed = false;

    public void TakeHit()
    {
        HitsAmount++;
        isAllowed &= ComesBack;
        life?.Stop();
        life = Locations.Run(Leave());
    }

    protected override void OnCreated()
    {
        area = Get<Collider>()!;
        size = Node.Scale;
        Node.GetOrAdd<InteractionDetector>().OnTouchDown += (_, _) => Strike();
        Node.Active = false;
    }

    // Whoever was touched while it hides must still be there when the hammer lands.
    private void Strike()
    {
        if (!IsOut)
            return;
        area!.IsEnabled = false; // once for each time that it comes out
        life?.Stop();
        tween.Stop();
        Struck?.Invoke(this);
    }

    // Runs on what is always there, as it hides itself.
    private IEnumerator<Wait?> Live()
    {
        while (isAllowed)
        {
            if (!Locations.TryOccupy(this))
            {
                yield return null; // somebody will go soon
                continue;
            }
            Node.SetParent(Locations.PlaceOf(this)!, keepWorld: false);
            Node.Position = default;
            Node.Active = true;
            area!.IsEnabled = true;
            AppearSound?.Play();
            (AppearAnimation?.Invoke() ?? SpringUp()).Play(ref tween);
            var until = Time.Now + (OnScreenSeconds?.Draw(Session.Random) ?? float.MaxValue);
            while (isAllowed && Time.Now < until)
            {
                if (HintHandManager.IsHinting)
                    until = Math.Max(until, Time.Now + SecondsAfterHand); // whoever has watched the hand must not come too late
                yield return null;
            }
            yield return Wait.For(Hide());
        }
    }

    private IEnumerator<Wait?> Leave()
    {
        var hit = HitAnimation?.Invoke() ?? Motion.Sequence(
            Node.ScaleTo(size * new Vector3(1.12f, 0.7f, 1), 0.08f, Ease.OutQuad),
            Node.ScaleTo(size, 0.4f, Ease.OutElastic),
            HideAnimation?.Invoke() ?? Flatten());
        hit.Play(ref tween);
        yield return Yielder.Wait(hit.Length);
        yield return Wait.For(BeGone());
        yield return Wait.For(Live());
    }

    private IEnumerator<Wait?> Hide()
    {
        var hiding = HideAnimation?.Invoke() ?? Flatten();
        hiding.Play(ref tween);
        yield return Yielder.Wait(hiding.Length / 2);
        area!.IsEnabled = false;
        yield return Yielder.Wait(hiding.Length / 2);
        yield return Wait.For(BeGone());
    }

    private IEnumerator<Wait?> BeGone()
    {
        Node.Active = false;
        Locations.Release(this);
        yield return Wait.Seconds(HiddenSeconds.Draw(Session.Random));
    }

    private Motion SpringUp()
    {
        Node.Scale = size * new Vector3(0.9f, 0.2f, 1);
        return Motion.Sequence(Node.ScaleTo(size * new Vector3(0.95f, 1.12f, 1), 0.25f, Ease.OutQuad), Node.ScaleTo(size, 0.15f, Ease.InOutSine));
    }

    private Motion Flatten() => Node.ScaleTo(size * new Vector3(0.9f, 0.2f, 1), 0.25f, Ease.InBack);
}
