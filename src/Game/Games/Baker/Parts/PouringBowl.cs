using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The glass bowl full of batter. That stays level, whichever way the bowl is turned.</summary>
public sealed class PouringBowl : Component
{
    private static readonly Vector2 lip = new(24, 72); // in its drawings: about it the bowl turns
    private static readonly Span angles = (34, 54); // to half of it
    private const float LastAngle = 78;

    public required SpineDraggableObject Container { get; init; }

    public required GlassBowl.Layer Batter { get; init; }

    /// <summary>What is seen of it in the tipped bowl, from full to the last drop.</summary>
    public required IReadOnlyList<SpriteRenderer> Levels { get; init; }

    public required Node Shadow { get; init; }

    /// <param name="standing">Its lip, there and while it pours.</param>
    public static PouringBowl Add(Node room, bool isCocoa, Vector3 standing, Vector3 pouring, Stream stream, float seconds)
    {
        var shadow = room.PutShadow(Props.At(1250, 960), 3.6f, Bakery.Back);
        var bowl = new GlassBowl(room, 0, 0, Bakery.Front, 0.86f, lip);
        bowl.Node.Position = standing;
        var batter = isCocoa ? bowl.AddLayer(GlassBatterCocoaTop, GlassBatterCocoaSide, 0.5f, 102) : bowl.AddLayer(GlassBatterTop, GlassBatterSide, 0.5f, 102);
        SpriteRenderer[] levels = [.. (isCocoa ? new[] { GlassPour1Cocoa, GlassPour2Cocoa, GlassPour3Cocoa } : [GlassPour1, GlassPour2, GlassPour3]).Select(level => bowl.AddInside(level).Get<SpriteRenderer>()!)];
        bowl.Node.Add(new BoxCollider { Offset = new(3.2f, -1.6f), Size = new(6.6f, 4.4f) });
        bowl.Node.Add(new SpriteRendererOutlineCreator { IsGlass = true });
        var container = bowl.Node.Add(new SpineDraggableObject { TouchToPour = true, PourPosition = pouring, Seconds = seconds, Stream = stream, DuringInteractionAudioPlayer = "Baker/Milk" });
        return bowl.Node.Add(new PouringBowl { Container = container, Batter = batter, Levels = levels, Shadow = shadow });
    }

    /// <summary>At once, and it stands where it stood.</summary>
    public void Empty()
    {
        Container.Empty();
        Show();
    }

    protected override void OnCreated() => Show();

    protected override void OnLateStep() => Show();

    private void Show()
    {
        var (tip, poured) = (Container.Tipped, Container.Progress);
        Shadow.Scale = new(1 - tip);
        Node.Angle = tip * (poured < 0.5f ? Maths.Lerp(angles.Min, angles.Max, poured * 2) : Maths.Lerp(angles.Max, LastAngle, poured * 2 - 1));
        Batter.Leave(tip < 0.5f ? 1 - poured : 0);
        for (var i = 0; i < Levels.Count; i++)
        {
            Levels[i].Alpha = Math.Clamp(1.5f - MathF.Abs(poured * 2 - i) * 1.5f, 0, 1);
            Levels[i].Node.Active = tip >= 0.5f && poured < 1;
        }
    }
}
