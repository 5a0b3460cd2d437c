namespace Wumbles.Playground;

/// <summary>Small movements that others are made of.</summary>
internal static class PlaceKitPieces
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var place = scene.Add("Cart place");
        place.Active = false;
        var cart = place.Add("Cart", Props.At(300, 800));
        cart.Put(Art.Ui.PillPlum, 960, 540, order: 4);
        Node[] wheels = [cart.Put(Art.ItemStar, 860, 640, 0.7f, order: 5), cart.Put(Art.ItemStar, 1060, 640, 0.4f, order: 5)];
        cart.Add(new WheelRotator { Wheels = wheels, Radius = 1 });
        foreach (var (x, delay) in ((float, float)[])[(900, 0), (1020, 0.4f)])
            cart.Put(Art.Ui.RoundTomato, x, 440, 0.3f, order: 5).Add(new FireTruckSirenAnimation { Duration = 0.4f, Delay = delay });
        script.AddMilestone("Cart")
            .Then(() => place.Active = true)
            .Then(() => cart.MoveXTo(cart.X + 10, 2, Ease.InOutSine).Play())
            .Wait(1)
            .Wait(2)
            .Then(() => place.Active = false)
            .IfSkipped(() => place.Active = false);
    }
}
