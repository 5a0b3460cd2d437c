/*
 * Models a place in a scene that can carry an ad, and tracks whether a network draws there.
 * Enabling the unit registers it with AdServices and asks for an ad; a network that takes it
 * reports back through SetShowing, and disabling undoes both. Taps arrive through Interact, and
 * other parts follow the unit by its events.
 */
namespace Wumbles.Ads;

public enum RenderType
{
    Video = 0,
    Banner = 1,
}

#pragma warning disable CA1708 // both names are in use outside
/// <param name="aspectRatio">Width and height, in any unit.</param>
public sealed record InGameAdUnitConfig(RenderType renderType, Vector2 aspectRatio)
{
    /// <summary>
    /// Width over height: 320 by 50 gives 6.4.
    /// </summary>
    public float AspectRatio => aspectRatio.X / aspectRatio.Y;
}
#pragma warning restore CA1708

/// <summary>Names the two things whose sizes belong together, for whoever lays out a scene.</summary>
public sealed class ForceInGameAdUnitSize : Component
{
    public Node? placeholderTransform { get; init; }
    public InGameAdUnit? adUnit { get; init; }
}

/// <summary>A place within a scene where a network may draw. None that is built in does, so it stays as it is.</summary>
public sealed class InGameAdUnit : Component
{
    public enum State
    {
        Disabled = 0,
        Enabled = 1,
        ShowingAd = 2,
    }

    private bool handleClick = true;

    public required InGameAdUnitConfig config { get; init; }

    /// <summary>Stands where the ad is drawn.</summary>
    public Node? Placeholder { get; init; }

    public bool InteractableUnit { get; set; } = true;
    public bool deactivatePlaceholderRendererOnAwake { get; init; } = true;
    public AdService? activeService { get; private set; }
    public State CurrentState { get; private set; }
    public RenderType AdRenderType => config.renderType;
    public float AspectRatio => config.AspectRatio;

    public bool HandleClick
    {
        get => handleClick;
        set
        {
            // Listeners hear only of real changes. The value does not hold back Interact, which
            // looks at InteractableUnit alone; it works through those who listen.
            if (handleClick == value)
                return;
            handleClick = value;
            HandleClickStateChangedEvent?.Invoke(this, value);
        }
    }

    public event Action<InGameAdUnit>? InteractEvent;

    public event Action<InGameAdUnit, bool>? HandleClickStateChangedEvent;

    public event Action<InGameAdUnit>? OnAdDisplayed;

    /// <summary>
    /// Passing this unit as parameter sends ShowAd down its branch for scenes, which needs no
    /// callback.
    /// </summary>
    public bool Show() => CurrentState != State.ShowingAd && AdServices.ShowAd(AdLocation.KEYWORD_IN_GAME, null, new(this));

    public void Reset() => (activeService, CurrentState) = (null, State.Disabled);

    public void SetShowing(AdService service)
    {
        // Accepted only from Enabled: a unit that was disabled or reset in the meantime ignores a
        // late network.
        if (CurrentState == State.Enabled)
            (activeService, CurrentState) = (service, State.ShowingAd);
    }

    public void Interact()
    {
        if (InteractableUnit)
            InteractEvent?.Invoke(this);
    }

    public void InvokeAdDisplayed() => OnAdDisplayed?.Invoke(this);

    public void DeactivatePlaceholderRenderer()
    {
        // Without a placeholder or renderer nothing happens. This class does not turn the renderer
        // on again.
        if (Placeholder?.Get<Renderer>() is { } renderer)
            renderer.IsEnabled = false;
    }

    protected override void OnCreated()
    {
        if (deactivatePlaceholderRendererOnAwake)
            DeactivatePlaceholderRenderer();
    }

    protected override void OnEnabled()
    {
        AdServices.AddInGameAdUnit(this);
        // Has to come before Show, or SetShowing would refuse a network that answers during that
        // call.
        CurrentState = State.Enabled;
        Show();
    }

    protected override void OnDisabled()
    {
        // Removed before the reset, so listeners to the removal can still read activeService.
        AdServices.RemoveInGameAdUnit(this);
        Reset();
    }
}
