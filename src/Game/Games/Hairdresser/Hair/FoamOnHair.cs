/*
 * Add hangs three hidden blobs with random pictures and angles under a lock's node. At each step
 * they are shown, sized and placed anew from the lock's foam and its present bend, so nothing here
 * needs to be told when either changes.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Blobs that lie along a lock, as many as it has foam, and swing with it.</summary>
public sealed class FoamOnHair : Component
{
    private const float Size = 0.5f;

    private static readonly DrawingName[] drawings = [Art.Games.Shared.Foam1, Art.Games.Shared.Foam2, Art.Games.Shared.Foam3];
    private static readonly float[] shares = [0.1f, 0.45f, 0.8f];

    private Node[] blobs = [];

    public required HairLock Strand { get; init; }

    public static void Add(HairLock strand)
    {
        var foam = strand.Node.Add("Foam");
        var random = foam.Session.Random;
        Node[] blobs = [.. shares.Select(_ =>
        {
            var blob = foam.Add("Blob");
            blob.Add(new SpriteRenderer { Sprite = random.Pick(drawings), Order = Salon.OnHair });
            blob.Angle = random.Range(-30f, 30);
            blob.Active = false;
            return blob;
        })];
        foam.Add(new FoamOnHair { Strand = strand, blobs = blobs });
    }

    protected override void OnStep()
    {
        for (var i = 0; i < blobs.Length; i++)
        {
            // The blobs grow one after another from the root. With foam at 0.5, 0.5 * 3 = 1.5,
            // which gives sizes of 1, 0.5 and 0.
            var size = Math.Clamp(Strand.Foam * blobs.Length - i, 0, 1);
            blobs[i].Active = size > 0;
            if (size == 0)
                continue;
            blobs[i].WorldPosition = Strand.PlaceAt(shares[i]);
            blobs[i].Scale = new(Size * Strand.Drawing.Scale * Eases.At(Ease.OutBack, size));
        }
    }
}
