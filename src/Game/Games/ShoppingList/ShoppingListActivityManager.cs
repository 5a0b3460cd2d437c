/*
 * Ties shelves, list, customer and camera together and decides what becomes of a product.
 * Initialize subscribes to their events: a touch holds the aisle, a drag shows what is carried,
 * and a click ends in TryMarkShelfItem, which accepts the product, lets the customer taste it, or
 * refuses it. The list knows what is wanted and raises completion, which starts the ending here.
 * NextItem serves both the idle hint and the offered touches. The four public properties must be
 * set before Initialize runs.
 */
using Activities.Products;
using Activities.Toolkit;
using Wumbles.Engine.Testing;

namespace Activities.ShoppingList;

/// <summary>The child finds what the customer wants. Other food may be offered for a taste; anything else flies back.</summary>
public sealed class ShoppingListActivityManager : BaseActivityController<BaseActivityData>, IOffersTouches
{
    private const string DropOffPointItemFoundLabelSuffix = " item found";
    private const float AwningY = 3.3f; // there no product lies under the finger, nor the list
    private const float SwipeWay = 5;
    private const float LandingSeconds = 1; // one sees that all is there

    private IdleHint hint = null!;
    private int itemsMarkedCount;
    private bool isDone;

    public CameraController CameraController { get; set; } = null!;

    public StoreShelvesManager ShelvesManager { get; set; } = null!;

    public ShoppingList ShoppingList { get; set; } = null!;

    public CustomerController CustomerController { get; set; } = null!;

    /// <summary>The nearest.</summary>
    private StoreItem? NextItem => ShelvesManager.Items
        .Where(item => item.IsThere && ShoppingList.IsWanted(item.Data.Type))
        .MinBy(item => MathF.Abs(item.Node.WorldPosition.X - CameraX));

    private float CameraX => CameraController.MainCamera.Node.WorldPosition.X;

    protected override void Initialize()
    {
        base.Initialize();
        ShelvesManager.OnShelfItemTouched += HoldAisle;
        ShelvesManager.OnShelfItemDragStart += Carry;
        ShelvesManager.OnShelfItemDragEnd += () => Carry(null);
        ShelvesManager.OnShelfItemClick += TryMarkShelfItem;
        // Both places accept the same products; the state they give the item later tells Accept
        // how it came.
        Invite(CustomerController.Node, StoreItemState.OnCustomer);
        Invite(CustomerController.ShoppingCart.Node, StoreItemState.OnShoppingCart);
        ShoppingList.OnShoppingListProgressUpdated += UpdateProgress;
        ShoppingList.OnShoppingListCompleted += EndActivitySuccess;
        CameraController.IsScrollingEnabled = true;
        hint = Node.Add(new IdleHint { Show = ShowHint });
    }

    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        NarrationRequests.AnnounceActivity();
    }

    /// <summary>
    /// Takes the place of the base ending, which EndWhenAllHasLanded calls later.
    /// </summary>
    protected override void EndActivitySuccess()
    {
        // Without it HoldAisle would free the aisle again when the finger lets go of the last
        // product.
        isDone = true;
        CameraController.IsScrollingEnabled = false;
        foreach (var item in ShelvesManager.Items)
            item.IsInteractive = false;
        Run(EndWhenAllHasLanded());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        // Nothing is offered while a touched product holds the aisle, nor after the end.
        if (!CameraController.IsScrollingEnabled || NextItem is not { } item)
            return;
        var place = RobotTouch.OnScreen(item.Node);
        var awning = CameraController.MainCamera.WorldToScreen(new(CameraX, AwningY, 0));
        // An unseen product to the right needs a pull to the left, so the drag runs 500 away from
        // its side.
        touches.Add(IsSeen(item) ? RobotTouch.Tap(item.Node) : RobotTouch.Drag(awning, awning + new Vector2(place.X > awning.X ? -500 : 500, 0), "the aisle"));
    }

    /// <summary>Whoever touches a product means the product, wherever it is pulled.</summary>
    private void HoldAisle(bool isTouched) => CameraController.IsScrollingEnabled = !isTouched && !isDone;

    /// <summary>
    /// Null means that the hand is empty: nothing is watched, no row is framed and the cart's glow
    /// fades.
    /// </summary>
    private void Carry(StoreItem? item)
    {
        CustomerController.Watched = item?.Node;
        ShoppingList.ShowHeld(item?.Data.Type ?? StoreItemType.None);
        CustomerController.ShoppingCart.Invite(item != null);
    }

    private IEnumerator<Wait?> EndWhenAllHasLanded()
    {
        // The list raises completion before Accept sends the last product off, so asking at once
        // could find nothing jumping and end too early.
        do
            yield return null; // the last thing sets out in this very step
        while (ShelvesManager.Items.Any(static item => item.IsJumping));
        yield return Wait.Seconds(LandingSeconds);
        base.EndActivitySuccess();
    }

    /// <summary>Over this place a product knows where it is, and can be let go.</summary>
    private void Invite(Node place, StoreItemState state) => place.Add(new DropTarget
    {
        Accepts = thing => thing is StoreItem item && ShoppingList.IsWanted(item.Data.Type),
        Entered = (thing, _) => ((StoreItem)thing).ChangeState(state),
        Left = static thing => ((StoreItem)thing).ChangeState(StoreItemState.Default),
    });

    /// <summary>It was tapped, or brought to the cart or the customer.</summary>
    private void TryMarkShelfItem(StoreItem item)
    {
        // The count rises only for a wanted product, and after its use: the labels run "0 item
        // found", "1 item found".
        if (ShoppingList.TryMarkItemInShoppingList(item.Data.Type, onItemFound: () => TrackDropOffPoint(itemsMarkedCount++ + DropOffPointItemFoundLabelSuffix)))
        {
            Accept(item);
        }
        else if (item.CanCustomerEat || item.CanCustomerDrink)
        {
            item.HideToInitialPosition();
            CustomerController.TryPlayEatAnimation(item.Data.Picture, item.CanCustomerDrink);
        }
        else
        {
            Refuse(item);
        }
    }

    private void Accept(StoreItem item)
    {
        hint.NoteProgress();
        // Only a drop on the customer gives this state; a tapped product and one brought to the
        // cart both take the other way.
        if (item.CurrentItemState == StoreItemState.OnCustomer)
        {
            CustomerController.PlayDirectionalThrowAnimation(item);
        }
        else
        {
            CustomerController.PickItem(item);
            CustomerController.TryPlayHappyReaction();
        }
        NarrationRequests.GivePositiveFeedback(forcePlay: true);
    }

    /// <summary>
    /// A taste does not come here, so it is not counted among the mistakes.
    /// </summary>
    private void Refuse(StoreItem item)
    {
        MistakesCount++;
        item.Wobble();
        AudioController.TryPlaySound(SoundClip.Find("sounds/ShoppingList/ItemRefused"));
        CustomerController.TryPlayDisapproveReaction();
        NarrationRequests.GiveNegativeFeedback(forcePlay: true);
    }

    /// <summary>
    /// Measured from the middle of the camera to the product's position; the 1 keeps those close to
    /// the limit from counting as seen.
    /// </summary>
    private bool IsSeen(StoreItem item) => MathF.Abs(item.Node.WorldPosition.X - CameraX) < CameraController.CameraWidth - 1;

    /// <summary>Points at what is wanted, or along the aisle to it.</summary>
    private IHintHandController? ShowHint()
    {
        if (NextItem is not { } item)
            return null;
        if (IsSeen(item))
            return HintHandManager.HintTap(item.Node, times: 3);
        // With the camera at 10 and the product to the right, the hand goes from 12.5 to 2 * 10 -
        // 12.5 = 7.5, as one pulls the aisle to the left.
        var start = new Vector3(CameraX + (item.Node.WorldPosition.X > CameraX ? SwipeWay : -SwipeWay) / 2, AwningY, 0);
        return HintHandManager.HintAlong([start, start with { X = 2 * CameraX - start.X }]);
    }
}
