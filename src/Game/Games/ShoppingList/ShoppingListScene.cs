using Activities.Toolkit;

namespace Activities.ShoppingList;

public static class ShoppingListScene
{
    private const float ScreenHeight = 10.8f;
    private const float CustomerX = -7.54f;
    private const float CustomerBesideBubbleX = -4.4f;

    private static readonly WumbleSkins[] customers = [WumbleSkins.OrangeFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff, WumbleSkins.BowFluff, WumbleSkins.CookieFluff];

    public static void Build(Node scene)
    {
        var activity = scene.Add("Activity").Add(new ShoppingListActivityManager { Frame = ActivityFrame.Add(scene), ActivityData = ShoppingListData.Create() });
        var level = (ShoppingListDifficultyData)activity.ChosenDifficulty!;
        var shelves = activity.ShelvesManager = StoreShelvesManager.Add(scene, level.ShelvesCount, level.AlikeEvery);
        var wall = scene.Add("Wall");
        wall.AddAisle(Art.Games.ShoppingList.BgAisle, shelves.Width);
        wall.X = -wall.Children[^1].X / 2;
        activity.ShoppingList = ShoppingList.Add(scene, level, shelves.InitializedItemTypes);

        var area = scene.Add("Aisle").Add(new BoxCollider { Size = new(shelves.Width, ScreenHeight), CatchesTouches = false });
        activity.CameraController = scene.Add("Scrolling").Add(new CameraController { CameraConfiner = area, VerticalScrollEnabled = false, EnableSmoothDamping = true });
        var customer = scene.Session.Random.Pick(customers);
        activity.CustomerController = CustomerController.Add(scene, customer, level.DifficultyRating <= DifficultyRating.Beginner ? CustomerBesideBubbleX : CustomerX, activity.Frame.Camera.Node);
        activity.LookAgain = LookAgain.Add(scene, new(310, 270));
        activity.Frame.EndScreen!.Invite(customer);
        scene.Add(new LaterPictures { Sprites = [Art.Ui.Tick] });
    }
}
