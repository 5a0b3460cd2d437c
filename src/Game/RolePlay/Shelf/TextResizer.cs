namespace Zudadezadar.Gameplay.Shared;

/// <summary>Keeps another frame as high as its text, such as a speech bubble.</summary>
public sealed class TextResizer : Component
{
    public required Label UiText { get; init; }

    public required Node TargetRectTransform { get; init; }

    protected override void OnLateStep() => ResizeToFitText();

    private void ResizeToFitText()
    {
        var frame = TargetRectTransform.Rect!;
        frame.SetSize(frame.Size.X, UiText.PreferredHeight);
    }
}
