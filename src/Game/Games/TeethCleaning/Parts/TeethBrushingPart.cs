using static Wumbles.Art.Games.Shared;

namespace Activities.TeethCleaning;

/// <summary>Paste on the brush, and foam on every tooth.</summary>
public sealed class TeethBrushingPart : TeethCleaningPartBase
{
    private const float FoamAppearCooldown = 0.05f;
    private const float FoamDisappearDelay = 0.8f;
    private const float FoamDisappearSkipMax = 0.05f;
    private const float PauseTime = 3;
    private const float AudioFadeOutTime = 1;
    private const float ShakeStrength = 4;
    private const float OverlayAlpha = 0.5f;
    private const float OverlayChangeDuration = 1;
    private const int OverlayOrder = ToolBase.Order - 5;

    private static readonly SpokenLine reminder = new(ActivityName.TeethCleaning, "BrushingTeethNarrationReminder");

    private readonly List<ToothPasteFoam> appliedFoam = [];
    private readonly List<Node> lit = [];
    private List<ToothPasteFoam> foamObjects = [];
    private IReadOnlyList<Runaway> runaways = [];
    private ToolBrush brush = null!;
    private ToolPaste paste = null!;
    private AudioObject? sizzling;
    private Node? dab;
    private float foamAppearCooldown;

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
        SpriteOverlay.EnableOverlay(OverlayAlpha, OverlayChangeDuration);
        brush.HoldOut();
        AnimateToolAppearing(paste);
        Chore = new(paste.Node, brush.Strand, Stays: true, WorksAtTip: true);
        yield return Wait.Until(() => foamObjects.Count == 0 && brush.IsIdle); // who likes to brush on may

        HideTool();
        Mouth.HideDirt();
        yield return Wait.Seconds(FoamDisappearDelay);
        foreach (var foam in appliedFoam.Shuffled())
        {
            foam.Disappear();
            yield return Wait.Seconds(Session.Random.Range(0, FoamDisappearSkipMax));
        }
        sizzling?.StopSound(AudioFadeOutTime);
        yield return Wait.For(TeethInspectingPart.Shine(Mouth, PauseTime));
    }

    protected override void TryInitializeTools()
    {
        paste = GetTool<ToolPaste>();
        brush = GetTool<ToolBrush>();
        brush.OnPasteApplied += BeginBrushingSequence;
        brush.OnTeethHit += SpawnFoam;
    }

    protected override void OnStep()
    {
        base.OnStep();
        foamAppearCooldown -= Time.Delta;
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

    /// <summary>Tooth by tooth, wherever the brush is.</summary>
    private void SpawnFoam()
    {
        if (brush.IsRubbing)
            Face.Tickle();
        if (foamAppearCooldown > 0 || FindNearestFoam() is not { } foam)
            return;
        foamAppearCooldown = FoamAppearCooldown;
        Cover(foam);
        LeadOn();
    }

    private ToothPasteFoam? FindNearestFoam()
    {
        ToothPasteFoam? nearest = null;
        var least = float.MaxValue;
        foreach (var foam in foamObjects)
        {
            var place = foam.Node.Position.XY();
            var distance = Vector2.Distance(place, brush.TipPosition.XY());
            if (distance <= least && brush.Reaches(place))
                (nearest, least) = (foam, distance);
        }
        return nearest;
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
        brush.Shake(ShakeStrength);
        lit.Find(light => light.Position == foam.Node.Position)?.Destroy();
        if (foamObjects.Count % 4 == 0)
            ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, foam.Node.WorldPosition);
        if (foamObjects.Count == MouthPlaces.Foam.Length / 2)
            Run(Sneeze());
    }

    private void LeadOn()
    {
        if (foamObjects.Count == 0)
        {
            Chore = null;
            return;
        }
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
            runaway.Flee(brush.TipPosition.XY()); // now only these places count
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
