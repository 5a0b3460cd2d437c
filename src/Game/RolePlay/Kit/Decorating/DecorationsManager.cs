namespace Zudadezadar.Gameplay.Shared;

/// <summary>A decorating stage: its button takes away what the child has made, and of all its palettes only one has a tool in use.</summary>
public sealed class DecorationsManager : Component, IInitializable, IStoppable
{
    public required InteractionDetector ResetDecorationsButton { get; init; }

    public required IReadOnlyList<IResettable> ResettableDecorations { get; init; }

    public event Action? OnReset;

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
        ResetDecorationsButton.OnTouchDown += Reset;
        foreach (var palette in ResettableDecorations.OfType<DecorationToolsController>())
        {
            palette.OnToolSelected += DeselectOthers;
            palette.Initialize();
        }
    }

    public void Stop()
    {
        ResetDecorationsButton.OnTouchDown -= Reset;
        foreach (var palette in ResettableDecorations.OfType<DecorationToolsController>())
        {
            palette.OnToolSelected -= DeselectOthers;
            palette.DeselectTools();
        }
    }

    public void ResetDecorations()
    {
        foreach (var decoration in ResettableDecorations)
            decoration.ResetObject();
        OnReset?.Invoke();
    }

    private void Reset(int finger, Vector2 place) => ResetDecorations();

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
