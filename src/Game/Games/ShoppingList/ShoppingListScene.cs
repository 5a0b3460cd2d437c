using Activities.Toolkit;

namespace Activities.ShoppingList;

public static class ShoppingListScene
{
    private const float ScreenWidth = 19.2f;
    private const float ScreenHeight = 10.8f;
    private const int BasketsOrder = 30;
    private const float CustomerX = -7.54f;
    private const float CustomerBesideBubbleX = -4.4f;

    private static readonly WumbleSkins[] customers = [WumbleSkins.OrangeFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff, WumbleSkins.BowFluff, WumbleSkins.CookieFluff];

    public static void Build(Node scene)
    {
        var activity = scene.Add("Activity").Add(new ShoppingListActivityManager { Frame = ActivityFrame.Add(scene), ActivityData = ShoppingListData.Create() });
        var level = (ShoppingListDifficultyData)activity.ChosenDifficulty!;
        var shelves = activity.ShelvesManager = StoreShelvesManager.Add(scene, level.ShelvesCount);
        scene.AddAisle(Art.Games.ShoppingList.BgAisle, shelves.Width);
        scene.Add("Baskets", new(7.7f, -3.56f, 0)).Add(new SpriteRenderer { Sprite = Art.Games.ShoppingList.Baskets, Order = BasketsOrder });
        activity.ShoppingList = ShoppingList.Add(scene, level, shelves.InitializedItemTypes);

        var area = scene.Add("Aisle", new((shelves.Width - ScreenWidth) / 2, 0, 0)).Add(new BoxCollider { Size = new(shelves.Width, ScreenHeight), CatchesTouches = false });
        activity.CameraController = scene.Add("Scrolling").Add(new CameraController { CameraConfiner = area, VerticalScrollEnabled = false, EnableSmoothDamping = true });
        var customer = scene.Session.Random.Pick(customers);
        activity.CustomerController = CustomerController.Add(scene, customer, level.DifficultyRating <= DifficultyRating.Beginner ? CustomerBesideBubbleX : CustomerX, activity.Frame.Camera.Node);
        activity.Frame.EndScreen!.Invite(customer);
        scene.Add(new LaterPictures { Sprites = [Art.Ui.Tick] });
    }
}
