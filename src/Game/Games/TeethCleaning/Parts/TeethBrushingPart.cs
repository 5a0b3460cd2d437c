using static Wumbles.Art.Games.Shared;

namespace Activities.TeethCleaning;

/// <summary>Paste on the brush, and foam on every tooth.</summary>
public sealed class TeethBrushingPart : TeethCleaningPartBase
{
    private const float BrushReaches = 1.25f; // from the middle of a tooth up to its rim
    private const float FoamDisappearDelay = 0.8f;
    private const float FoamDisappearSkip = 0.04f;
    private const float OverlayAlpha = 0.25f;
    private const float OverlayChangeDuration = 1;
    private const int OverlayOrder = ToolBase.Order - 5;

    private static readonly SpokenLine reminder = new(ActivityName.TeethCleaning, "BrushingTeethNarrationReminder");

    private readonly List<ToothPasteFoam> appliedFoam = [];
    private readonly List<Node> lit = [];
    private List<ToothPasteFoam> foamObjects = [];
    private IReadOnlyList<Runaway> runaways = [];
    private ToolBrush brush = null!;
    private AudioObject? sizzling;
    private Node? dab;

    /// <summary>While the brush waits for its paste, one sees first what is to be done.</summary>
    public required SpriteOverlay SpriteOverlay { get; init; }

    /// <param name="mouth">Lies in the dark.</param>
    public static SpriteOverlay AddOverlay(ActivityPartsMouth mouth)
    {
        var node = mouth.Node.Add("Overlay");
        return node.Add(new SpriteOverlay { SpriteRenderer = node.Add(new Backdrop { Sprite = Art.Games.TeethCleaning.BgCloseUp, Color = Color.Black.WithAlpha(0), Order = OverlayOrder }) });
    }

    protected override IEnumerable<Sprite> LaterPictures => [Foam1, Foam2, Foam3, .. Enumerable.Range(1, 6).SelectMany(Bacteria.Pictures)];

    protected override IEnumerator<Wait?> Clean()
    {
        foamObjects = [.. MouthPlaces.Foam.Select(place => ToothPasteFoam.Add(Mouth.Node, place.At, place.Kind, place.Scale))];
        brush = GetTool<ToolBrush>();
        brush.OnPasteApplied += BeginBrushingSequence;
        brush.OnTeethHit += SpawnFoam;
        SpriteOverlay.EnableOverlay(OverlayAlpha, OverlayChangeDuration);
        brush.HoldOut();
        var paste = GetTool<ToolPaste>();
        AnimateToolAppearing(paste);
        Chore = new(paste.Node, brush.Bristles.Node, Stays: true);
        yield return Wait.Until(() => foamObjects.Count == 0);

        HideTool();
        Mouth.HideDirt();
        yield return Wait.Seconds(FoamDisappearDelay);
        foreach (var foam in appliedFoam.Shuffled())
        {
            foam.Disappear();
            yield return Wait.Seconds(FoamDisappearSkip);
        }
        sizzling?.StopSound(0.5f);
        yield return Wait.For(TeethInspectingPart.Shine(Mouth, 1.6f));
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (dab != null)
            Face.Watched = dab;
    }

    private void BeginBrushingSequence()
    {
        HideTool();
        SpriteOverlay.DisableOverlay(OverlayChangeDuration, disableOnComplete: true);
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName.TeethCleaning, "BrushingTeethNarration"));
        brush.TurnToTeeth();
        Tool = brush;
        runaways = Runaway.AddAll(Mouth.Node, brush);
        LeadOn();
    }

    /// <summary>On each tooth over which the brush is.</summary>
    private void SpawnFoam()
    {
        if (brush.IsRubbing)
            Face.Tickle();
        var count = foamObjects.Count;
        for (var i = count - 1; i >= 0; i--)
        {
            var place = foamObjects[i].Node.Position.XY();
            if (brush.IsOver(place, BrushReaches) || brush.IsFingerOn(place))
                Cover(foamObjects[i]);
        }
        if (foamObjects.Count < count)
            LeadOn();
    }

    private void Cover(ToothPasteFoam foam)
    {
        if (appliedFoam.Count == 0)
        {
            sizzling = TeethSounds.Play("SizzlingFoam", loop: true);
            brush.HideToothPasteLayer();
        }
        foamObjects.Remove(foam);
        appliedFoam.Add(foam);
        foam.Appear();
        brush.Shake();
        lit.Find(light => light.Position == foam.Node.Position)?.Destroy();
        if (foamObjects.Count % 4 == 0)
            ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, foam.Node.WorldPosition);
        if (foamObjects.Count == MouthPlaces.Foam.Length / 2)
            Run(Sneeze());
    }

    private void LeadOn()
    {
        if (foamObjects.Count == 0)
            return;
        Chore = new(brush.Node, Mark(foamObjects[0].Node.Position.XY()), WorksAtTip: true, Reminder: reminder);
        if (foamObjects.Count > MostLit || lit.Count > 0)
            return;
        foreach (var foam in foamObjects)
        {
            var light = Mouth.Node.Add("Left", foam.Node.Position);
            Glimmer.Add(light, 1.5f, ActivityPartsMouth.DirtOrder + 1);
            lit.Add(light);
        }
        foreach (var runaway in runaways)
            runaway.Flee(brush.Node.WorldPosition.XY()); // now only these places count
    }

    /// <summary>A dab of foam lands on the nose, and doesn't stay there long.</summary>
    private IEnumerator<Wait?> Sneeze()
    {
        dab = Mouth.Node.Add("Dab", new(0.3f, 2.34f, 0));
        dab.Scale = Vector3.Zero;
        dab.Add(new SpriteRenderer { Sprite = Foam1, Order = 30 });
        dab.ScaleTo(0.44f, 0.25f, Ease.OutBack).Play();
        yield return Wait.Seconds(0.9f);
        Face.Sneeze();
        yield return Wait.Seconds(0.15f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, dab.WorldPosition);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, dab.WorldPosition);
        dab.Destroy();
        dab = null;
    }
}
