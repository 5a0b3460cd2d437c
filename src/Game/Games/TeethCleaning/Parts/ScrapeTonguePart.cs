/*
 * Has the coating rubbed off the tongue with the scraper. Clean lays an erasable picture over the
 * tongue and waits until the eraser reports that enough is gone. Meanwhile OnStep passes the
 * scraper's tip to the eraser while it is dragged, and the end of each drag lets LeadOn look for
 * what is still undone. The hint hand follows the goal that LeadOn has set.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Stroke by stroke the tongue comes clean.</summary>
public sealed class ScrapeTonguePart : TeethCleaningPartBase
{
    private const float CompletionFrac = 0.978f; // 99 of 100 of the whole picture, more than half of which is clear from the start
    private const float HandRubs = 0.8f; // to both sides
    private const float HandNeeds = 0.9f; // below its fingertip, or it would leave the picture

    private const float ShakeCooldown = 0.1f;
    private const float ShakeStrength = 4;

    private ToolTongueScraper scraper = null!;
    /// <summary>
    /// Null until Clean has begun, though the scraper's events are connected before; hence the
    /// checks in OnStep and at the end of a drag.
    /// </summary>
    private EraserController? eraser;
    private Node rest = null!;
    private bool isClean;
    private float shakeCooldown;

    protected override IEnumerable<Sprite> LaterPictures => [TongueCoating, .. EraserController.Crumbs.Sprites];

    protected override IEnumerator<Wait?> Clean()
    {
        var coating = Mouth.Tongue.Add("Coating");
        eraser = coating.Add(new EraserController
        {
            SpriteToErase = TongueCoating,
            DrawingFunctionality = new()
            {
                DrawingRenderer = coating.Add(new SpriteRenderer { Sprite = TongueCoating, Order = ActivityPartsMouth.TongueOrder + 1 }),
                DrawMode = DrawMode.Erase,
                DrawingProgressDetector = new() { RequiredCompletionPercentage = CompletionFrac },
            },
        });
        eraser.OnEraseCompleted += () => isClean = true;
        // Carries the glimmer over what is left; LeadOn moves it and switches it on.
        rest = Mouth.Node.Add("Left");
        rest.Active = false;
        yield return Wait.Seconds(ToolAppearDelay);
        AnimateToolAppearing(scraper);
        LeadOn();
        yield return Wait.Until(() => isClean);
        // LeadOn uses this node, but returns early when the tongue is clean, so a drag that ends
        // after this does no harm.
        rest.Destroy();
        HideTool();
        Face.Enjoy();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Mouth.Tongue.WorldPosition);
        yield return Wait.Seconds(1);
    }

    public override void Initialize()
    {
        base.Initialize();
        Hint = new() { Show = ShowRubbing, Remind = Remind };
    }

    protected override void TryInitializeTools()
    {
        scraper = GetTool<ToolTongueScraper>();
        scraper.OnDragEnd += _ =>
        {
            // Without this the next stroke would wipe a line from where the last one ended.
            eraser?.EndStroke();
            LeadOn();
        };
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (eraser == null || isClean || !scraper.IsDragging)
            return;
        if (scraper.IsRubbing)
            Face.Tickle();
        shakeCooldown -= Time.Delta;
        if (!eraser.EraseManually(scraper.TipPosition))
            return;
        // Noted at each wipe that took something off, before the cooldown below, which only holds
        // back the shaking to ten times a second.
        Hint.NoteProgress();
        if (shakeCooldown > 0)
            return;
        shakeCooldown = ShakeCooldown;
        scraper.Shake(ShakeStrength);
    }

    private void LeadOn()
    {
        // The place that is left and its light mean nothing any more once enough is gone.
        if (isClean)
            return;
        var undone = eraser!.DrawingFunctionality.FindUndone().XY();
        var goal = Mark(undone);
        Chore ??= new(scraper.Node, goal, WorksAtTip: true); // or who scrapes elsewhere would get on, too
        rest.WorldPosition = undone.WithZ(0);
        // The light comes only late in the work, above 0.978 / 2 = 0.489; before that there is
        // enough to see without it.
        rest.Active = eraser.ErasedFraction > CompletionFrac / 2;
        if (rest.Active)
            Glimmer.Add(rest, 1.5f, ActivityPartsMouth.TongueOrder + 2);
    }

    /// <summary>On the tongue itself: at the scraper's handle the hand would leave the picture.</summary>
    private IHintHandController? ShowRubbing()
    {
        // No hand is shown before LeadOn has set a goal.
        if (Chore?.Goal is not { } goal)
            return null;
        // Raised if it is too low: with the view's Y at -5, a goal at -4.6 becomes -4.1, and one
        // at -3 stays.
        var place = goal.WorldPosition with { Y = MathF.Max(goal.WorldPosition.Y, Session.MainCamera!.WideView.Y + HandNeeds) };
        var side = new Vector3(HandRubs, 0, 0);
        // Left, right and left again, 0.8 to each side, so the hand sweeps 1.6 across and ends
        // where it began.
        return HintHandManager.HintAlong([place - side, place + side, place - side], scraper.Node);
    }
}
