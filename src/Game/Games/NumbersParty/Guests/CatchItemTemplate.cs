namespace Activities.NumbersParty;

/// <summary>What all items are made of: a wrapper in two halves with a Wumble between them.</summary>
internal static class CatchItemTemplate
{
    public const float FeetBelowMiddle = 1.2f;

    private const float WumbleHeight = 2.4f;
    private const int Order = 0; // before the numeral

    /// <param name="size">While it hangs in the air.</param>
    public static CatchItem Add(Node parent, float size, Func<CatchWumbleAnimator, SpriteRenderer, SpriteRenderer, BoxCollider, TreeRenderer, CatchItem> make)
    {
        var item = parent.Add("Item");
        // One after the other in the tree, so that items that overlap stay whole.
        var layer = item.Add(new TreeRenderer { Order = Order });
        var shadow = item.Add("Shadow", new(0, -FeetBelowMiddle, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.2f, 0.36f), Alpha = 0 });
        var back = item.Add("Back").Add(new SpriteRenderer());
        var controller = item.AddWumble("Wumble", WumbleSkins.OrangeFluff, new(0, -FeetBelowMiddle, 0), WumbleHeight);
        controller.Node.Add(new WatchesFinger { Wumble = controller.SkeletonAnimation, LooksBack = true });
        var wumble = controller.Node.Add(new CatchWumbleAnimator
        {
            SpineController = controller,
            IdleOnInitialize = false,
            Shadow = shadow,
            StartAnimations = [WumbleSpineAnimationName.FloatMix01, WumbleSpineAnimationName.FloatMix02],
            DirectionalStartAnimations = new Dictionary<Direction, WumbleSpineAnimationName> { [Direction.Down] = WumbleSpineAnimationName.FallUmbrella01 },
        });
        var front = item.Add("Front").Add(new SpriteRenderer());
        item.Scale = new(size, size, 1);
        var result = item.Add(make(wumble, back, front, item.Add(new BoxCollider()), layer));
        result.InitScale = item.Scale;
        return result;
    }
}
