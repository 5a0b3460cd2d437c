/*
 * Lays two sets of things, Tools and Colors, on one pair of towels and shows one set at a time.
 * Bring slides the towels up and lets the box grow, a tap on the box has Show swap the sets, and
 * PutAway hides it all. The three share the sliding tween.
 */
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Two towels with tools. A tap on the box beside them brings pots of dye and decorations in their place, and back.</summary>
public sealed class Towels
{
    private const float Hidden = -4;
    private const float Seconds = 0.3f;
    private const float BoxSize = 0.46f;

    private readonly Node cloths;
    private readonly Node box;
    private Tween sliding;
    private Tween hop;

    public Towels(Salon salon)
    {
        cloths = salon.Things.Add("Towels");
        cloths.Put(ToolTowel, 284, 921, order: Salon.Counter + 1);
        cloths.Put(ToolTowel, 1636, 921, order: Salon.Counter + 1).Get<SpriteRenderer>()!.FlipX = true;
        Tools = cloths.Add("Tools");
        Colors = cloths.Add("Colours");
        Colors.Active = false;
        box = salon.Things.Put(DecoBox, 140, 800, BoxSize, Salon.Counter + 1, new(200, 322));
        box.Put(DecoFlower, 880, 325, 0.6f, Salon.Counter);
        box.Put(DecoBowLagoon, 1040, 330, 0.62f, Salon.Counter, angle: 12);
        box.Put(DecoHeart, 962, 305, 0.6f, Salon.Counter);
        cloths.Active = box.Active = false;
        // Goes by the set that is active now: a tap while the towels still sink asks for the same
        // set again.
        box.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop01 }).AddTriggerAction(() => Show(Colors.Active ? Tools : Colors));
        box.Add(new BoxCollider { Offset = new(0, 1.5f), Size = new(4, 3.4f) });
    }

    /// <summary>For washing, cutting and drying.</summary>
    public Node Tools { get; }

    /// <summary>For everything that makes a guest colourful.</summary>
    public Node Colors { get; }

    /// <summary>With a guest in the chair, work can begin.</summary>
    public void Bring()
    {
        // The set that was active last comes up again, as nothing here goes back to Tools.
        cloths.Active = box.Active = true;
        cloths.Y = Hidden;
        cloths.MoveYTo(0, Seconds * 2, Ease.OutBack).Play(ref sliding);
        box.Scale = new(BoxSize * 0.3f);
        box.ScaleTo(BoxSize, 0.5f, Ease.OutBack).Play();
    }

    public void Show(Node side)
    {
        if (side.Active)
            return;
        // An unfinished hop is brought to its end first, or box.Position would be a point in
        // mid-air and the box would land there.
        hop.Complete();
        hop = box.HopTo(box.Position, 0.3f, 0.3f, Ease.Linear).Play();
        // The sets change only at the bottom, after 0.3 seconds, so that the swap isn't seen.
        Motion.Sequence(
            cloths.MoveYTo(Hidden, Seconds, Ease.InSine),
            Motion.Call(() => (Tools.Active, Colors.Active) = (side == Tools, side == Colors)),
            cloths.MoveYTo(0, Seconds, Ease.OutBack)).Play(ref sliding);
    }

    public void PutAway()
    {
        // The towels may stop halfway: Bring sets their height anew.
        sliding.Stop();
        cloths.Active = box.Active = false;
    }
}
