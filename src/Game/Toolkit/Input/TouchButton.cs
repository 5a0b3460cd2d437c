namespace Activities.Toolkit;

/// <summary>
/// Clicks as soon as it is touched. For things that move or look as if one could pull them: a small finger slides along or
/// forgets to let go.
/// </summary>
public class TouchButton : AnimatableButton
{
    public TouchButton() => ScaleOnPointerDown = false; // what bursts under the finger has no time to give way

    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        base.OnClicked(pointer);
    }

    public sealed override void OnClicked(PointerEvent pointer)
    {
    }
}
