namespace Activities.ShoppingList;

/// <summary>In a tall window one stands nearer, so that the shelves fill it; the rest of the aisle is a pull away.</summary>
public sealed class ShopView : FollowsWindow
{
    private const float UsualSize = 5.4f;

    public required Camera Camera { get; init; }

    /// <summary>As high as the window, and as wide as the screen: its lower edge is the window's.</summary>
    public required Node Frame { get; init; }

    /// <summary>How much larger things of the user interface are than those of the shop, compared with a wide window.</summary>
    public static float SizeOf(Camera camera) => camera.Size / UsualSize;

    /// <returns>The frame for what belongs to the shopping list.</returns>
    public static Node Add(Node scene, Camera camera)
    {
        var frame = scene.AddCanvas("ShoppingList", order: 4, showsSurroundings: true).AddUiFill("Height");
        scene.Add("View").Add(new ShopView { Camera = camera, Frame = frame });
        return frame;
    }

    protected override void Fit()
    {
        var (screen, window) = (Session.Screen.Size.Y, Session.Screen.WindowSize.Y);
        Camera.Size = UsualSize * screen / window;
        Frame.Rect!.SizeDelta = new(0, window - screen);
    }
}
