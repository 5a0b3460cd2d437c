using Wumbles;
using Wumbles.Characters;

namespace Activities.ShakeThePattern;

/// <summary>A Wumble who has come for a drink.</summary>
public sealed class SlushieWumbleNpcAnimator : WumbleNPCAnimator
{
    private const float Height = 6.08f;

    /// <summary>Follows its right hand.</summary>
    public required Node Hand { get; init; }

    public required Collider Body { get; init; }

    public required WumbleSkins Skin { get; init; }

    public int Order
    {
        set => SpineController.SkeletonAnimation.Order = value;
    }

    public static SlushieWumbleNpcAnimator Add(Node parent, WumbleSkins skin, Vector3 at)
    {
        var controller = parent.AddWumble(skin.ToString(), skin, at, Height);
        var node = controller.Node;
        node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3.6f, 0.6f), Order = -11 });
        var hand = node.Add("Hand");
        hand.Add(new BoneFollower { Figure = controller.SkeletonAnimation, Bone = "hand-right", Turns = true });
        node.Active = false;
        return node.Add(new SlushieWumbleNpcAnimator
        {
            SpineController = controller,
            Hand = hand,
            Body = node.Add(new BoxCollider { Offset = new(0, 2.8f), Size = new(3.6f, 5), CatchesTouches = false }),
            Skin = skin,
        });
    }

    /// <returns>Its length in seconds.</returns>
    public float Play(WumbleSpineAnimationName name, bool loop = false)
    {
        CurrentPlayingMix = WumbleSpineAnimationsMixType.None; // or its idling would cut in
        return SpineController.PlayAnimation(name, loop);
    }

    public float PlayDrinkSlushieRightAnimation() => Play(WumbleSpineAnimationName.DrinkSlushieRight);

    public float PlayDrinkSlushieWrongAnimation() => Play(WumbleSpineAnimationName.DrinkSlushieWrong);

    public float PlayHoldSlushieDrinkAnimation() => Play(WumbleSpineAnimationName.HoldSlushie, loop: true);

    public float PlayIncompleteSlushieDrinkAnimation() => Play(WumbleSpineAnimationName.IncompleteSlushie);

    public float PlaySlushieThrowAnimation() => Play(WumbleSpineAnimationName.ThrowRight01);
}
