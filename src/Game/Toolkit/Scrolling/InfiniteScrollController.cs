namespace Utility;

public enum InfiniteScrollAxis
{
    Horizontal = 0,
    Vertical = 1,
}

/// <summary>How a background picks up speed or slows down.</summary>
public sealed record ScrollSpeedTween(float From, float To, float Duration, Ease Ease = Ease.Linear, float Delay = 0);

/// <summary>Drives the layers of a background that never ends. The map has its own <see cref="MainMap.InfiniteScrollController"/>.</summary>
public class InfiniteScrollController : Component
{
    private InfiniteScrollAxis axis;
    private bool scrollNegative = true;
    private Camera? worldCamera;

    /// <summary>The main camera if left out.</summary>
    public Camera? WorldCamera
    {
        get => worldCamera.Exists() ? worldCamera : Session.MainCamera;
        init => worldCamera = value;
    }

    public InfiniteScrollAxis Axis { get => axis; init => axis = value; }

    /// <summary>To the left or down.</summary>
    public bool ScrollNegative { get => scrollNegative; init => scrollNegative = value; }

    /// <summary>World units that are covered beyond each end of the view.</summary>
    public float ExtraBuffer { get; init; } = 0.5f;

    public bool RebuildLayersOnInit { get; init; } = true;

    public bool SelfInit { get; init; } = true;

    public IReadOnlyList<InfiniteScrollLayer> ScrollLayers { get; init; } = [];

    /// <summary>World units a second; nearer layers multiply it.</summary>
    public float GlobalSpeed { get; set; } = 1;

    public bool Paused { get; private set; }

    protected override void OnCreated()
    {
        if (SelfInit)
            Init();
    }

    public virtual void Init()
    {
        if (ScrollLayers.Count == 0)
        {
            Log.Error("InfiniteScrollController: No scroll layers assigned!");
            return;
        }
        foreach (var layer in ScrollLayers)
            layer.AttachToController(this);
        if (RebuildLayersOnInit)
            RebuildLayers();
    }

    public void SetSpeed(float speed) => GlobalSpeed = speed;

    /// <summary>Goes on while the scroll is paused.</summary>
    public Tween TweenSpeed(float initialSpeed, float targetSpeed, float duration, Easing ease, float startDelay = 0) =>
        Motion.Value(initialSpeed, targetSpeed, duration, ease, SetSpeed, this).Play(startDelay);

    /// <summary>Refused while the scroll is paused.</summary>
    public void TweenSpeed(ScrollSpeedTween settings)
    {
        if (Paused)
            Log.Warning("Trying to lerp while scroll is paused");
        else
            TweenSpeed(settings.From, settings.To, settings.Duration, settings.Ease, settings.Delay);
    }

    public void PauseScroll() => Paused = true;

    public void UnPauseScroll() => Paused = false;

    public void RebuildLayers()
    {
        foreach (var layer in ScrollLayers)
        {
            if (layer.Exists())
                layer.RebuildAndCover();
        }
    }

    public void SetAxis(InfiniteScrollAxis newAxis)
    {
        if (axis == newAxis)
            return;
        axis = newAxis;
        RebuildLayers();
    }

    public void SetDirection(bool negative)
    {
        if (scrollNegative == negative)
            return;
        scrollNegative = negative;
        RebuildLayers();
    }

    public void SetCamera(Camera cam)
    {
        worldCamera = cam;
        RebuildLayers();
    }

    protected override void OnStep()
    {
        if (Paused)
            return;
        for (var i = 0; i < ScrollLayers.Count; i++)
        {
            if (!ScrollLayers[i].Exists())
                continue;
            ScrollLayers[i].BaseSpeed = GlobalSpeed;
            ScrollLayers[i].TickScroll(Time.Delta);
        }
    }
}
