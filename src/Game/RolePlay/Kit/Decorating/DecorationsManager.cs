namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A decorating stage. Its button takes away what the child has made, and pressed again it brings all back, as long as nothing new is
/// there. Of all its palettes only one has a tool in use.
/// </summary>
public sealed class DecorationsManager : Component, IInitializable, IStoppable
{
    public required InteractionDetector ResetDecorationsButton { get; init; }

    public required IReadOnlyList<IResettable> ResettableDecorations { get; init; }

    public event Action? OnReset;

    public event Action? OnRestored;

    /// <param name="x">On the screen, as for <see cref="Props.Put"/>.</param>
    public static InteractionDetector AddResetButton(Node place, float x, float y, float scale, int order)
    {
        var button = place.Put(Art.Ui.ButtonRestart, x, y, scale, order);
        button.Add(new CircleCollider { Radius = 1.3f });
        button.Add(new SquashStretchClickAnimator { TouchSound = "Click" });
        return button.Get<InteractionDetector>() ?? button.Add(new InteractionDetector());
    }

    public void Initialize()
    {
        Stop();
        ResetDecorationsButton.OnTouchDown += Press;
        foreach (var palette in ResettableDecorations.OfType<DecorationToolsController>())
        {
            palette.OnToolSelected += DeselectOthers;
            palette.Initialize();
        }
    }

    public void Stop()
    {
        ResetDecorationsButton.OnTouchDown -= Press;
        foreach (var palette in ResettableDecorations.OfType<DecorationToolsController>())
        {
            palette.OnToolSelected -= DeselectOthers;
            palette.DeselectTools();
        }
        foreach (var decoration in ResettableDecorations.OfType<IRestorable>())
            decoration.Forget();
    }

    public void ResetDecorations()
    {
        foreach (var decoration in ResettableDecorations)
            decoration.ResetObject();
        OnReset?.Invoke();
    }

    private void Press(int finger, Vector2 place)
    {
        if (!ResettableDecorations.All(static decoration => decoration is IRestorable { IsEmpty: true }))
        {
            ResetDecorations();
            return;
        }
        foreach (IRestorable decoration in ResettableDecorations)
            decoration.Restore();
        OnRestored?.Invoke();
    }

    private void DeselectOthers(DecorationToolsController selected)
    {
        foreach (var palette in ResettableDecorations.OfType<DecorationToolsController>())
        {
            if (palette != selected)
                palette.DeselectTools();
        }
    }
}

/// <summary>Goes back to what it was before the child began.</summary>
public interface IResettable
{
    void ResetObject();
}

/// <summary>Keeps what its latest reset took away: a small finger presses any button that shines.</summary>
public interface IRestorable
{
    /// <summary>A reset would take nothing away.</summary>
    bool IsEmpty { get; }

    void Restore();

    /// <summary>It is gone for good.</summary>
    void Forget();
}
