using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A dark cover with a round hole, which closes over the scene and opens again.</summary>
public sealed class TransitionScreenController : Component, IDrawScope
{
    private const float AnimationDuration = 1;

    private Tween tween;
    private Action? onFadeCompleted;
    private float hole = 1;
    private bool isClosing;
    private UiImage opening = null!;
    private SharedTransitionScreenAction? loadingScreen;
    private float openSize; // of the window's diagonal

    public AudioPlayerFunctionality FadeInAudio { get; set; } = "role-play/CurtainIn";

    public AudioPlayerFunctionality FadeOutAudio { get; set; } = "role-play/CurtainOut";

    /// <summary>The scene is covered.</summary>
    public bool OnScreen { get; private set; }

    public bool IsFading => tween.IsRunning;

    /// <param name="colour">Of a place's own cover.</param>
    /// <param name="hole">The shape of its hole, such as a star.</param>
    public static TransitionScreenController Add(Node scene, Color? colour = null, DrawingName? hole = null)
    {
        var cover = FillsWindow.Add(scene.AddCanvas("TransitionScreen", order: 30, showsSurroundings: true), "Cover");
        cover.Add(new UiImage { Color = colour ?? Color.Hex("#2B2140") });
        cover.Active = false;
        // Never drawn itself, only cut out.
        var opening = cover.AddUi("Opening", Vector2.Zero).Add(new UiImage { Color = Color.Clear, Radius = float.MaxValue, CatchesTouches = false });
        if (hole is { } shape)
            opening.Sprite = shape;
        return cover.Add(new TransitionScreenController { opening = opening, openSize = hole == null ? 1.05f : 3 }); // a star's middle is narrow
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
        tween.Stop();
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
        var way = MathF.Abs((closes ? 0 : 1) - hole); // what is closed already needs no time
        if (way > 0)
            (closes ? FadeInAudio : FadeOutAudio).Play();
        tween = NodeMotions.Between(Node, AnimationDuration * way, Ease.InOutQuad, () => hole, closes ? 0 : 1, value => hole = value).Play(End);
        replaced?.Invoke();
    }

    /// <summary>It is closed at once.</summary>
    public void ShowScreenWithoutAnimation() => Set(isClosed: true);

    /// <summary>It is gone at once. Nobody is called back.</summary>
    public void HideScreenWithoutAnimation() => Set(isClosed: false);

    public void BeginDraw(DrawList list)
    {
        if (hole > 0)
            list.BeginLayer();
    }

    public void EndDraw(DrawList list)
    {
        if (hole <= 0)
            return;
        opening.Node.Rect!.SizeDelta = new(hole * openSize * Node.Rect!.Size.Length());
        opening.DrawShape(list, Color.White, Blend.Erase);
        list.EndLayer();
    }

    private void Set(bool isClosed)
    {
        tween.Stop();
        onFadeCompleted = null;
        (hole, OnScreen, isClosing, Node.Active) = (isClosed ? 0 : 1, isClosed, isClosed, isClosed);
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
