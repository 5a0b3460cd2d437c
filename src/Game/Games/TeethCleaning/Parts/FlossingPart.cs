/*
 * Runs the flossing from the first bit of food to the last. Clean places the food, hands it to the
 * floss and waits until the list of what is left is empty. The floss reports each hit to Pull,
 * which shortens that list, lets the bit fall and has LeadOn point to the next one.
 */
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Food between the teeth is pulled out.</summary>
public sealed class FlossingPart : TeethCleaningPartBase
{
    private const float LightWidth = 2.5f;
    private const float RndToolShakeAmountOnHit = 8.4f;
    private const float WinkSeconds = 0.3f;

    private static readonly DrawingName[] bits = [BitBerry, BitBread, BitCarrot, BitCheese, BitPopcorn, BitSpinach, BitTomato];
    private static readonly DrawingName[] paleBits = [BitBread, BitCheese, BitPopcorn]; // hardly seen on yellow teeth

    private List<FlossableObject> left = [];
    private ToolFloss floss = null!;

    protected override IEnumerable<Sprite> LaterPictures => [.. bits.Select(static bit => (Sprite)bit), Art.Particles.Ring];

    protected override IEnumerator<Wait?> Clean()
    {
        var sprites = Level.HasPaleBits ? paleBits : bits;
        left = [.. MouthPlaces.PickBits(Level).Select(place => FlossableObject.Add(Mouth.Node, place.At, place.Scale, Session.Random.Pick(sprites)))];
        // A copy, so what Pull takes out of the list doesn't change the floss's own collection.
        floss.FlossableObjects = [.. left];
        yield return Wait.Seconds(FlossableObject.MaxAppearDuration + ToolAppearDelay);
        AnimateToolAppearing(floss);
        LeadOn();
        yield return Wait.Until(() => left.Count == 0);
        HideTool();
        yield return Wait.Seconds(WinkSeconds);
        Face.Enjoy();
        yield return Wait.Seconds(0.8f);
    }

    protected override void TryInitializeTools()
    {
        floss = GetTool<ToolFloss>();
        floss.OnFlossableHit += Pull;
    }

    private void Pull(FlossableObject bit)
    {
        // Taken out first, because the check below and LeadOn go by what is left, and Clean ends
        // when nothing is.
        left.Remove(bit);
        floss.Shake(RndToolShakeAmountOnHit);
        Face.Wink(bit.Node.WorldPosition);
        bit.FallDown();
        // Not after the last bit: Clean waits the same 0.3 seconds for the wink and then shows joy
        // instead.
        if (left.Count > 0)
            Motion.Pause(WinkSeconds).Play(Face.BeRelieved);
        LeadOn();
    }

    private void LeadOn()
    {
        // The first bit in the list is the goal, and with none left the chore is withdrawn, while
        // the lights always go to all that remain.
        Chore = left.Count == 0 ? null : new(floss.Node, left[0].Node, WorksAtTip: true);
        LightRest([.. left.Select(static bit => bit.Node)], LightWidth, FlossableObject.Order);
    }
}
