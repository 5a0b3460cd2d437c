namespace MVC_PortraitNavigation.ParentalArea.Views;

/// <summary>A question whose answer folds out.</summary>
public sealed class ViewFAQChild : Component, IClickHandler
{
    private const float CoverWay = 16;

    private float headerHeight;
    private float bodyHeight;
    private Tween transitionTween;

    public float OpenCloseTime { get; init; } = 0.5f;

    public Vector3 ClosedArrowRotation { get; init; }

    public Vector3 OpenArrowRotation { get; init; } = new(0, 0, 180);

    /// <summary>Below the answer.</summary>
    public float BodyBottomSpacing { get; init; } = 36;

    /// <summary>All that stays in sight while a long answer scrolls.</summary>
    public required UiRect Title { get; init; }

    /// <summary>Hides the answer behind the title.</summary>
    public required UiGroup TitleCover { get; init; }

    public required Node Arrow { get; init; }

    public required Node Body { get; init; }

    /// <summary>Fits the answer into a width, and tells its height.</summary>
    public required Func<float, float> FitBody { get; init; }

    /// <summary>Around the arrow. It stands out while the answer is open.</summary>
    public required UiImage Disc { get; init; }

    /// <summary>All of it, and what the list's soft end would cover.</summary>
    public required UiRect Reach { get; init; }

    public event Action<ViewFAQChild>? OnClick;

    public UiRect RootRect => Node.Rect!;

    public bool IsOpen { get; private set; }

    /// <summary>How far the title has moved down to stay in sight.</summary>
    public float TitleShift { get; private set; }

    protected override void OnCreated()
    {
        if (headerHeight == 0)
            Fit(RootRect.Size.X, RootRect.Size.Y);
        Body.Active = false;
        ShowDisc();
    }

    /// <summary>Makes room for the answer, whose lines break elsewhere in another width.</summary>
    /// <param name="header">The height while it is shut.</param>
    public void Fit(float width, float header)
    {
        transitionTween.Complete();
        headerHeight = header;
        var body = Body.Rect!;
        var bodyWidth = width - 2 * body.Offset.X;
        bodyHeight = FitBody(bodyWidth) + BodyBottomSpacing;
        body.SetSize(bodyWidth, bodyHeight);
        RootRect.SetSize(width, header + (IsOpen ? bodyHeight : 0));
    }

    public void OnClicked(PointerEvent pointer)
    {
        Session.Input.IgnoreSecondTap();
        IsOpen = !IsOpen;
        var (from, to) = IsOpen ? (headerHeight, headerHeight + bodyHeight) : (headerHeight + bodyHeight, headerHeight);
        var (turnFrom, turnTo) = IsOpen ? (ClosedArrowRotation, OpenArrowRotation) : (OpenArrowRotation, ClosedArrowRotation);
        Body.Active = true;
        ShowDisc();
        transitionTween.Stop();
        transitionTween = Motion.Of(OpenCloseTime, Ease.OutBack, share =>
        {
            SetHeight(from + (to - from) * share);
            Arrow.Angles = turnFrom + (turnTo - turnFrom) * share;
        }, this).Play(() => Body.Active = IsOpen);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Click);
        OnClick?.Invoke(this);
    }

    /// <param name="top">A height on the screen.</param>
    /// <returns>How far the title is from it.</returns>
    public float KeepTitleBelow(float top)
    {
        var room = MathF.Max(0, RootRect.Size.Y - headerHeight);
        var hidden = RootRect.Local.Top - Node.ToLocal(new(0, top, 0)).Y;
        var shift = Math.Clamp(hidden, 0, room);
        if (shift != TitleShift)
        {
            TitleShift = shift;
            Title.Offset = new(0, -shift);
            TitleCover.Alpha = MathF.Min(1, shift / CoverWay);
        }
        return room > 0 ? MathF.Abs(hidden - shift) : float.PositiveInfinity;
    }

    /// <summary>Shuts it at once.</summary>
    public void Reset()
    {
        transitionTween.Stop();
        IsOpen = false;
        if (headerHeight > 0) // or it was never shown
            SetHeight(headerHeight);
        Arrow.Angles = ClosedArrowRotation;
        Body.Active = false;
        ShowDisc();
    }

    private void ShowDisc()
    {
        Disc.Color = IsOpen ? Palette.Plum : Color.Hex("#EFE6FB");
        Arrow.Get<UiImage>()!.Color = IsOpen ? Color.White : Palette.Plum;
    }

    private void SetHeight(float height) => RootRect.SetSize(RootRect.Size.X, height);
}
