using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A dark cover with a round hole, which closes over the scene and opens again.</summary>
public sealed class TransitionScreenController : Component
{
    private const float AnimationDuration = 1;
    private const float ExtraMargin = 2; // of the window's diagonal

    private readonly TweenHolder tweenHolder = new();
    private Action? onFadeCompleted;
    private float hole = 1;
    private bool isClosing;
    private UiImage circularMaskImage = null!;
    private SharedTransitionScreenAction? loadingScreen;
    private float openSize; // of the window's diagonal

    /// <summary>Around which it closes and opens, wherever that is in the scene; the middle if left out.</summary>
    public Node? Focus { get; set; }

    public event Action? OnFadeInStarted;

    public event Action? OnFadeOutStarted;

    /// <summary>The scene is covered.</summary>
    public bool OnScreen { get; private set; }

    public bool IsFading => tweenHolder.ContainsTween();

    /// <param name="colour">Of a place's own cover.</param>
    /// <param name="hole">The shape of its hole, such as a star.</param>
    public static TransitionScreenController Add(Node scene, Color? colour = null, DrawingName? hole = null)
    {
        var cover = FillsWindow.Add(scene.AddCanvas("TransitionScreen", order: 30, showsSurroundings: true), "Cover");
        cover.Active = false;
        // Never drawn itself, only cut out.
        var circle = cover.AddUi("Circle", Vector2.Zero).Add(new UiImage { Color = Color.Clear, Radius = float.MaxValue, CatchesTouches = false });
        if (hole is { } shape)
            circle.Sprite = shape;
        cover.Add(new CutoutMaskUI { Color = colour ?? Color.Hex("#2B2140"), Mask = circle });
        cover.Add(new TransitionScreenAudioPlayer { FadeInAudioPlayer = "role-play/CurtainIn", FadeOutAudioPlayer = "role-play/CurtainOut" });
        return cover.Add(new TransitionScreenController { circularMaskImage = circle, openSize = hole == null ? ExtraMargin : 3 }); // a star's middle is narrow
    }

    /// <summary>The scene begins covered by the app's loading screen: that opens in its place.</summary>
    public void BeginBehind(SharedTransitionScreenAction loadingScreen)
    {
        this.loadingScreen = loadingScreen;
        (hole, OnScreen) = (0, true);
    }

    public void FadeTransitionScreen(TransitionScreenFadeType type, Action? onComplete = null)
    {
        var closes = type == TransitionScreenFadeType.FadeIn;
        if (IsFading && closes == isClosing)
        {
            onFadeCompleted += onComplete; // on its way already
            return;
        }
        // Whoever waits for a fade that is replaced goes on, once.
        tweenHolder.StopTween();
        var replaced = onFadeCompleted;
        onFadeCompleted = onComplete;
        isClosing = closes;
        if (!closes && loadingScreen != null)
        {
            (hole, OnScreen) = (1, false);
            loadingScreen.OnActionCompleted += _ => End();
            loadingScreen.StartAction();
            loadingScreen = null;
            replaced?.Invoke();
            return;
        }
        Node.Active = true;
        CutHole(); // the first time its own late step comes only after a dark picture
        var way = MathF.Abs((closes ? 0 : 1) - hole); // what is closed already needs no time
        tweenHolder.SetTweenToHold(NodeMotions.Between(Node, AnimationDuration * way, Ease.InOutQuad, () => hole, closes ? 0 : 1, Widen).Play(End));
        if (way > 0)
            (closes ? OnFadeInStarted : OnFadeOutStarted)?.Invoke();
        replaced?.Invoke();
    }

    /// <summary>It is closed at once.</summary>
    public void ShowScreenWithoutAnimation() => Set(isClosed: true);

    /// <summary>It is gone at once. Nobody is called back.</summary>
    public void HideScreenWithoutAnimation() => Set(isClosed: false);

    protected override void OnLateStep() => CutHole();

    private void CutHole() => circularMaskImage.Node.Rect!.SizeDelta = new(hole * openSize * Session.Screen.WindowSize.Length());

    private void Set(bool isClosed)
    {
        tweenHolder.StopTween();
        onFadeCompleted = null;
        (hole, OnScreen, isClosing, Node.Active) = (isClosed ? 0 : 1, isClosed, isClosed, isClosed);
    }

    private void Widen(float to)
    {
        hole = to;
        if (Focus is { } focus && Session.MainCamera is { } camera)
            circularMaskImage.Node.Rect!.Offset = (camera.WorldToScreen(focus.WorldPosition) - Session.Screen.Size / 2) * (1 - hole); // in the middle it is widest
    }

    private void End()
    {
        OnScreen = isClosing;
        Node.Active = isClosing;
        var completed = onFadeCompleted;
        onFadeCompleted = null;
        completed?.Invoke();
    }
}
