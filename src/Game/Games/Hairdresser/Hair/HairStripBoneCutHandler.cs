namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Shortens its strip. What is cut falls.</summary>
public sealed class HairStripBoneCutHandler : Component
{
    private const float LeastPiece = 0.12f; // of a strip: so much falls even from its very end
    private const float WholePiece = 0.4f; // of a strip: less of it is drawn smaller
    private const float Shake = 160;
    private const int Drops = 2;

    /// <summary>Holds what has been cut.</summary>
    public required Node Clippings { get; init; }

    public IReadOnlyList<Node> ObjectsToEnable { get; init; } = [];

    /// <param name="share">Of its whole length, from the root: the rest falls.</param>
    /// <returns>False if it is as short as it gets.</returns>
    public bool CutBone(float share)
    {
        var strip = Get<HairLock>()!;
        var longest = strip.Length - LeastPiece;
        if (strip.LeastLength > longest)
            return false;
        share = Math.Clamp(share, strip.LeastLength, longest);
        var place = strip.PlaceAt(share / strip.Length);
        var size = Math.Clamp((strip.Length - share) / WholePiece, 0.5f, 1);
        strip.Cut(share);
        strip.Physics.Push(new(0, Shake));
        Spawn(strip, place, size);
        foreach (var node in ObjectsToEnable)
            node.Active = true;
        return true;
    }

    private void Spawn(HairLock strip, Vector3 place, float size)
    {
        var piece = Clippings.Add("Cut hair");
        piece.WorldPosition = place;
        piece.Scale = new(1.5f * strip.Drawing.Scale * size);
        piece.Angle = Session.Random.Range(-110f, -60);
        piece.Add(new SpriteRenderer { Sprite = new DrawingName($"games/Hairdresser/hair-cut-{strip.HairColor}"), Order = Salon.OnHair, Color = strip.Tint });
        piece.Add(new SmoothObjectFallingAnimation());
        piece.Wake();
        for (var i = 0; i < Drops * strip.Poses[HairPose.Wet]; i++)
            ParticlesPlayer.PlayParticlesSimple(Drips.Drop, place);
    }
}
