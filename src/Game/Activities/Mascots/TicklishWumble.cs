/*
 * Makes a Wumble touchable: Add puts a collider and this button on its node, and Click plays a hop
 * and a funny reaction.
 */
using Activities.Toolkit;

namespace Activities;

/// <summary>Answers when it is touched: children greet whoever looks at them, and point while they count.</summary>
public sealed class TicklishWumble : TouchButton
{
    private const float Volume = 0.5f;

    public required WumbleNPCAnimator Wumble { get; init; }

    public static void Add(WumbleNPCAnimator wumble)
    {
        var height = wumble.Get<SkeletonRenderer>()!.Height;
        // Scales with the skeleton: a height of 4 gives a box 2.2 wide and 3 high, moved up by
        // 1.6.
        wumble.Node.Add(new BoxCollider { Offset = new(0, height * 0.4f), Size = new(height * 0.55f, height * 0.75f) });
        // No click sound, as Click plays its own.
        wumble.Node.Add(new TicklishWumble { Wumble = wumble, ClickSound = GenericSoundName.None });
    }

    public override void Click()
    {
        base.Click();
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Hop"), volume: Volume, pitch: Session.Random.Range(0.95f, 1.2f));
        Wumble.PlayReaction(NPCResponseType.Funny);
    }
}
