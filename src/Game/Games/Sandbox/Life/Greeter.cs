namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>One friend comes quite close and waves before all others, then leaves the town to the child.</summary>
public sealed class Greeter : Component
{
    private const float Height = 3; // twice as tall as those in the town
    private const float X = 430, Feet = 1090, Hidden = -4; // on the screen
    private const float Seconds = 3;

    private static readonly WumbleSkins[] friends = [WumbleSkins.CookieFluff, WumbleSkins.FireFox, WumbleSkins.LemonadeFluff, WumbleSkins.SakuraFluff, WumbleSkins.StarlightFluff];

    public required WumbleWorldSpineController Wumble { get; init; }

    public static Greeter Add(Town town)
    {
        var edge = town.Scene.Add("Greeter");
        edge.Add(new TreeRenderer { Order = Town.InTray - 1 });
        edge.Add(new WindowEdge { Eye = town.Eye, Side = -1 });
        var wumble = edge.AddWumble("Friend", town.Scene.Session.Random.Pick(friends), Props.At(X, Feet) + new Vector3(0, Hidden, 0), Height);
        return edge.Add(new Greeter { Wumble = wumble });
    }

    public void Wave()
    {
        var place = Props.At(X, Feet).Y;
        Wumble.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true);
        Motion.Sequence(Wumble.Node.MoveYTo(place, 0.5f, Ease.OutBack), Motion.Pause(Seconds), Wumble.Node.MoveYTo(place + Hidden, 0.5f, Ease.InBack)).Play(Node.Destroy);
    }
}
