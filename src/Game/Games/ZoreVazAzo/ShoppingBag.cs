using Activities.Toolkit;

namespace Activities.ZoreVazAzo;

/// <summary>Fills from below. When it is full, what comes new lies on top and the others sink.</summary>
public sealed class ShoppingBag : Component
{
    private const float ItemScale = 0.52f;
    private const float BagScale = 0.82f; // its handle is below the customer's face

    private static readonly Vector2[] itemSlotsBottom = [new(-0.96f, 3.06f), new(-0.32f, 3), new(0.34f, 3.02f), new(0.98f, 3.06f)];
    private static readonly Vector2[] itemSlotsCenter = [new(-0.74f, 3.36f), new(0.02f, 3.4f), new(0.76f, 3.34f)];
    private static readonly Vector2[] itemSlotsTop = [new(-0.4f, 3.68f), new(0.4f, 3.66f)];

    private readonly List<SpriteRenderer> sharedSlots = [];
    private Tween jumpTween;
    private int addedItemsCount;

    public Vector3 Opening => Node.WorldPosition + new Vector3(0, 3.2f * BagScale, 0);

    public static ShoppingBag Add(Node scene, Vector2 foot)
    {
        var node = scene.Add("Bag", foot.WithZ(0));
        node.Scale = new(BagScale);
        node.Add("Back", new(0, 3, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ZoreVazAzo.BagBack, Order = 30 });
        var bag = node.Add(new ShoppingBag());
        // The top row lies behind the one below it.
        foreach (var (row, places) in ((Vector2[][])[itemSlotsBottom, itemSlotsCenter, itemSlotsTop]).Index())
        {
            foreach (var at in places.Shuffled())
            {
                var slot = node.Add("Slot", at.WithZ(0));
                slot.Scale = new(ItemScale);
                bag.sharedSlots.Add(slot.Add(new SpriteRenderer { Order = 34 - row }));
            }
        }
        node.Add("Front", new(0, 1.49f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ZoreVazAzo.BagFront, Order = 36 });
        node.Add(new BoxCollider { Size = new(3.6f, 3.4f), Offset = new(0, 1.6f) });
        node.Add(new TouchButton { ClickSound = GenericSoundName.None }).AddTriggerAction(bag.PlayJumpAnimation);
        return bag;
    }

    public void AddItem(Sprite picture)
    {
        if (addedItemsCount < sharedSlots.Count)
            sharedSlots[addedItemsCount++].Sprite = picture;
        else
            ShiftItemsToSlots(picture);
        PlayJumpAnimation();
    }

    private void ShiftItemsToSlots(Sprite picture)
    {
        var (firstCentre, firstTop) = (itemSlotsBottom.Length, itemSlotsBottom.Length + itemSlotsCenter.Length);
        var (top, centre, bottom) = (Session.Random.Next(firstTop, sharedSlots.Count), Session.Random.Next(firstCentre, firstTop), Session.Random.Next(firstCentre));
        (sharedSlots[bottom].Sprite, sharedSlots[centre].Sprite, sharedSlots[top].Sprite) = (sharedSlots[centre].Sprite, sharedSlots[top].Sprite, picture);
    }

    private void PlayJumpAnimation()
    {
        jumpTween.Complete();
        jumpTween = Node.PunchScale(new(0.08f, -0.1f, 0), 0.3f, 5).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/BagSound"));
    }
}
