namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>
/// Stands in a pot of dye. Whoever pulls at another pot has it in the hand with that colour. Once a pot was tapped, it also comes to a
/// bare finger on the hair, until something else is taken.
/// </summary>
public sealed class DyeBrush : HairTool
{
    private readonly HashSet<HairLock> painted = []; // maybe in the colour that it had
    private string color = "";
    private Tween hop;
    private bool isChosen;

    /// <summary>The wet bristles.</summary>
    public required SpriteRenderer Paint { get; init; }

    public required IReadOnlyDictionary<string, InteractionDetector> Pots { get; init; }

    protected override bool SoundLasts => false;

    protected override float Enough => 0.4f; // the rest may stay as it is

    public override float Done(HairLock strand) => painted.Contains(strand) ? 1 : 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (dye, pot) in Pots)
        {
            pot.OnTouchDown += (_, _) => Dip(dye, pot.Node);
            ComeToFingersOn(pot, static () => true);
        }
        DraggableObject.OnDraggableDragStartedGlobal += taken => isChosen = taken == Tool;
        ComeToFingersOn(Salon.Guest.Get<InteractionDetector>()!, () => isChosen && Tool.IsDraggableEnabled() && !Tool.IsDragging);
        var (first, stands) = Session.Random.Pick([.. Pots.Where(pot => pot.Key != Salon.NaturalColor && pot.Key != Salon.Wumble.FurColor)]);
        Dip(first, stands.Node);
    }

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        if (!painted.Add(strand) && strand.HairColor == color)
            return;
        strand.Dye(color);
        Sound.Play();
        strand.Physics.Push(way * 60);
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, strand.PlaceAt(0.6f));
        Salon.SpreadDye();
    }

    private void ComeToFingersOn(InteractionDetector place, Func<bool> isMeant)
    {
        place.OnTouchDown += (finger, at) =>
        {
            if (!isMeant())
                return;
            Node.WorldPosition = at.WithZ(0);
            Tool.InteractionDetectorFunctionality.TouchDownDetected(finger, at);
        };
        place.OnTouchMove += Tool.InteractionDetectorFunctionality.TouchDragDetected;
        place.OnTouchUp += Tool.InteractionDetectorFunctionality.TouchUpDetected;
    }

    private void Dip(string dye, Node pot)
    {
        Tool.RemoveTouch();
        color = dye;
        Paint.Sprite = new DrawingName($"games/Hairdresser/dye-tip-{dye}");
        Home.WorldPosition = pot.WorldPosition + new Vector3(0.15f, 0.1f, 0);
        hop.Complete();
        hop = pot.HopTo(pot.Position, 0.2f, 0.25f, Ease.Linear).Play();
    }
}
