/*
 * Puts the shopping game together under one scene node. Build creates the activity first, since
 * its chosen difficulty decides how many shelves stand there and how often one holds only alike
 * goods. The shelves then give the wall its width and floor, the shopping list its choice of goods
 * and the camera its bounds. One randomly picked customer both visits the shop and is invited to
 * the end screen.
 */
using Activities.Toolkit;

namespace Activities.ShoppingList;

public static class ShoppingListScene
{
    private const float ScreenHeight = 10.8f;
    private const float BesideShelves = 0.3f; // the last one isn't cut off by the picture's edge
    private const float WallFoot = 2.9f; // in its picture, from the lower edge
    private const float CustomerX = 2.06f; // from the picture's left edge
    private const float CustomerBesideBubbleX = 5.4f;

    private static readonly WumbleSkins[] customers = [WumbleSkins.OrangeFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff, WumbleSkins.BowFluff, WumbleSkins.CookieFluff];

    public static void Build(Node scene)
    {
        var activity = scene.Add("Activity").Add(new ShoppingListActivityManager { Frame = ActivityFrame.Add(scene), ActivityData = ShoppingListData.Create() });
        var level = (ShoppingListDifficultyData)activity.ChosenDifficulty!;
        var shelves = activity.ShelvesManager = StoreShelvesManager.Add(scene, level.ShelvesCount, level.AlikeEvery);
        AddWall(scene, shelves);
        var camera = activity.Frame.Camera;
        activity.ShoppingList = ShoppingList.Add(ShopView.Add(scene, camera), level, shelves.InitializedItemTypes);

        // This collider only bounds the camera's scrolling, so it catches no touches.
        var area = scene.Add("Aisle").Add(new BoxCollider { Size = new(shelves.Width + 2 * BesideShelves, ScreenHeight), CatchesTouches = false });
        activity.CameraController = scene.Add("Scrolling").Add(new CameraController { CameraConfiner = area, VerticalScrollEnabled = false, EnableSmoothDamping = true });
        var customer = scene.Session.Random.Pick(customers);
        activity.CustomerController = CustomerController.Add(scene, customer, level.DifficultyRating <= DifficultyRating.Beginner ? CustomerBesideBubbleX : CustomerX, camera);
        activity.Frame.EndScreen!.Invite(customer);
        scene.Add(new LaterPictures { Sprites = [Art.Ui.Tick] });
    }

    /// <summary>Large enough for the shelves to stand at its foot.</summary>
    private static void AddWall(Node scene, StoreShelvesManager shelves)
    {
        var wall = scene.Add("Wall");
        wall.AddAisle(Art.Games.ShoppingList.BgAisle, shelves.Width);
        // Brings the wall's foot to the shelves' floor without ever shrinking the wall: a floor of
        // -2.07 lies 3.33 above the screen's lower edge, and 3.33 / 2.9 gives about 1.15.
        var size = MathF.Max(1, (shelves.Floor + ScreenHeight / 2) / WallFoot);
        wall.Scale = new(size, size, 1);
        // Growing around its middle pushes the lower edge down by (size - 1) * 5.4, so the wall is
        // raised by as much. The sideways shift reads the last child, so AddAisle has to come
        // first.
        wall.Position = new(-wall.Children[^1].X / 2 * size, (size - 1) * ScreenHeight / 2, 0);
    }
}
