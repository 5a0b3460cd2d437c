namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>
/// Comes out at a free place, waits, and hides again, until it is hit. Its object needs a collider; what it looks like lies below it.
/// </summary>
public sealed class ObjectToHit : Component
{
    private ObjectToHitStateMachine? stateMachine;
    private Collider? area;
    private Vector3 size;

    /// <summary>Shared by all that take turns there.</summary>
    public required ObjectsToHitLocations Locations { get; init; }

    /// <summary>It comes out nowhere else.</summary>
    public Node? OwnLocation { get; init; }

    /// <summary>How long it waits once it is out. Left out, it waits until it is hit.</summary>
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

    /// <summary>Where the hammer lands, and goes down with it. Left out, that is the middle.</summary>
    public Node? Top { get; init; }

    public AudioPlayerFunctionality? AppearSound { get; init; }

    /// <summary>Since it was started.</summary>
    public int HitsAmount { get; private set; }

    public bool IsOut => area is { IsEnabled: true } && Node.Active;

    /// <summary>Comes with the game.</summary>
    internal HammerController Hammer { get; set; } = null!;

    /// <summary>A finger has met it, and the hammer comes.</summary>
    public event Action? Struck;

    /// <summary>The hammer has landed.</summary>
    public event Action<ObjectToHit>? OnHit;

    public void StartObject()
    {
        HitsAmount = 0;
        stateMachine!.Initialize();
    }

    /// <summary>It hides, and doesn't come out again.</summary>
    public void StopObject() => stateMachine?.StopAppear();

    /// <summary>A finger has come upon it.</summary>
    internal void Strike()
    {
        if (!IsOut)
            return;
        LetFingersThrough();
        stateMachine!.HitState.DetectClick();
        Struck?.Invoke();
    }

    internal Motion ComeOut(Node location)
    {
        Node.SetParent(location, keepWorld: false);
        Node.Position = default;
        Node.Active = true;
        AppearSound?.Play();
        return AppearAnimation?.Invoke() ?? SpringUp();
    }

    internal Motion Hide() => HideAnimation?.Invoke() ?? Node.ScaleTo(size * new Vector3(0.9f, 0.2f, 1), 0.25f, Ease.InBack);

    internal Motion AnswerHit() => HitAnimation?.Invoke() ?? Motion.Sequence(
        Node.ScaleTo(size * new Vector3(1.12f, 0.7f, 1), 0.08f, Ease.OutQuad),
        Node.ScaleTo(size, 0.4f, Ease.OutElastic),
        Hide());

    internal Vector3 PlaceToHit() => Top?.WorldPosition ?? ChildsTurnAction.Middle(Node);

    internal void CatchFingers() => area!.IsEnabled = true;

    internal void LetFingersThrough() => area!.IsEnabled = false;

    internal void BeGone()
    {
        Node.Active = false;
        Locations.ReleaseLocation(this);
    }

    protected override void OnCreated()
    {
        area = Get<Collider>()!;
        size = Node.Scale;
        stateMachine = ObjectToHitStateMachine.Add(Locations.Node.Add($"Life of {Node.Name}"), this);
        stateMachine.HitState.OnHit += TakeHit;
        Node.GetOrAdd<InteractionDetector>().OnTouchDown += (_, _) => Strike();
        LetFingersThrough();
        Node.Active = false;
    }

    private void TakeHit()
    {
        HitsAmount++;
        if (!ComesBack)
            StopObject();
        OnHit?.Invoke(this);
    }

    private Motion SpringUp()
    {
        Node.Scale = size * new Vector3(0.9f, 0.2f, 1);
        return Motion.Sequence(Node.ScaleTo(size * new Vector3(0.95f, 1.12f, 1), 0.25f, Ease.OutQuad), Node.ScaleTo(size, 0.15f, Ease.InOutSine));
    }
}
