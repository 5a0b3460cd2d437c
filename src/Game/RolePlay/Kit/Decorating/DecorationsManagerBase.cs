namespace Zudadezadar.Gameplay.Shared;

/// <summary>A decorating stage. Its button takes away what the child has made.</summary>
public abstract class DecorationsManagerBase : Component, IInitializable, IStoppable
{
    /// <summary>Off: a step of the script begins it.</summary>
    public bool AutoStart { get; init; } = true;

    public required InteractionDetector ResetDecorationsButton { get; init; }

    public event Action? OnReset;

    /// <param name="x">On the screen, as for <see cref="Props.Put"/>.</param>
    public static InteractionDetector AddResetButton(Node place, float x, float y, float scale, int order)
    {
        var button = place.Put(Art.Ui.ButtonRestart, x, y, scale, order);
        button.Add(new CircleCollider { Radius = 1.3f });
        button.Add(new SquashStretchClickAnimator { TouchSound = "Click" });
        button.Add(new ObjectAppearAnimation { AutoPlay = true });
        return button.Get<InteractionDetector>() ?? button.Add(new InteractionDetector());
    }

    public virtual void Initialize()
    {
        ResetDecorationsButton.OnTouchDown -= Press;
        ResetDecorationsButton.OnTouchDown += Press;
    }

    public virtual void Stop() => ResetDecorationsButton.OnTouchDown -= Press;

    public virtual void ResetDecorations() => OnReset?.Invoke();

    protected override void OnStarted()
    {
        if (AutoStart)
            Initialize();
    }

    private void Press(int finger, Vector2 place) => ResetDecorations();
}
