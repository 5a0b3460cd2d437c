namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells a story in pictures that may move. Each fades in over the one before, or is there at once, and only a tap leads on. The last one stays.</summary>
public sealed class SlideShowCinematic : CinematicPlayer
{
    private const float FadeSeconds = 0.5f;

    private readonly List<SlideShowItem> items = [];
    private InteractionDetector detector = null!;
    private int itemIndex;
    private Tween fade;

    public required int Order { get; init; }

    /// <summary>No tap leads on, as while its picture still plays by itself.</summary>
    public bool IsHeld { get; set; }

    public override Node? Waits => IsPlaying && !IsHeld ? Node : null;

    public static SlideShowCinematic Add(Node place, int order)
    {
        var node = place.Add("Slide show");
        node.Add(new BoxCollider { Size = new(60, 30) }); // as large as any window
        return node.Add(new SlideShowCinematic { Order = order, detector = node.Add(new InteractionDetector()) });
    }

    /// <param name="shown">Such as what is said of it.</param>
    /// <param name="useTransitionAnimation">Fades in. Without, it takes the place of the one before at once.</param>
    /// <returns>Whatever is put onto it belongs to the picture, and is drawn in the order of the tree.</returns>
    public Node AddSlide(string name, Action? shown = null, bool useTransitionAnimation = true)
    {
        var slide = Node.Add(name);
        slide.Add(new TreeRenderer { Order = Order + items.Count });
        items.Add(new(slide, slide.Add(new UiGroup { FadesAsOne = true }), shown, useTransitionAnimation));
        slide.Active = items.Count == 1;
        return slide;
    }

    public override void PlayCinematicRequest(Action? onComplete)
    {
        base.PlayCinematicRequest(onComplete);
        detector.SetDetectionAllowed(true);
        PlayCinematic();
    }

    /// <summary>Shows its first picture.</summary>
    public void PlayCinematic()
    {
        fade.Complete();
        foreach (var item in items)
            item.Slide.Active = false;
        itemIndex = 0;
        ShowItem();
    }

    public override void StopCinematic()
    {
        base.StopCinematic();
        detector.SetDetectionAllowed(false); // it lies over everything else that can be touched
    }

    /// <summary>For those who skip it: at once.</summary>
    public void ShowLast()
    {
        fade.Complete();
        foreach (var item in items)
            item.Slide.Active = item == items[^1];
        items[^1].Group.Alpha = 1;
    }

    protected override void OnCreated()
    {
        detector.SetDetectionAllowed(false);
        detector.OnTouchDown += (_, _) => TryShowNextItem();
    }

    private void TryShowNextItem()
    {
        // Small fingers tap in bursts, and each picture wants to be seen.
        if (!IsPlaying || IsHeld || fade.IsRunning)
            return;
        itemIndex++;
        NoteProgress();
        ShowItem();
    }

    private void ShowItem()
    {
        if (itemIndex >= items.Count)
        {
            CinematicEnded();
            return;
        }
        var item = items[itemIndex];
        item.Slide.Active = true;
        item.Shown?.Invoke();
        if (itemIndex == 0)
            return; // it is there from the start
        var before = items[itemIndex - 1].Slide;
        if (item.UseTransitionAnimation)
            Motion.Value(0, 1, FadeSeconds, Ease.Linear, alpha => item.Group.Alpha = alpha, this).Play(ref fade, () => before.Active = false);
        else
            before.Active = false;
    }

    private sealed record SlideShowItem(Node Slide, UiGroup Group, Action? Shown, bool UseTransitionAnimation);
}
