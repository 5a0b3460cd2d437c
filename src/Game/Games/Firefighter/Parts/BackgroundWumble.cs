namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Lives by the road. Each time that one comes by, it is somebody else.</summary>
public sealed class BackgroundWumble : Component, IUsesPictures
{
    private static readonly WumbleSkins[] skinsPool = [WumbleSkins.StrawberryFluff, WumbleSkins.FlowerFluff, WumbleSkins.LemonadeFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff];

    private SpineRandomSkinChanger skinChanger = null!;

    public required WumbleNPCAnimator Wumble { get; init; }

    public WumbleSkins Skin => skinChanger.Skin;

    public static BackgroundWumble Add(Node road, Vector3 at, float height, int order)
    {
        var changer = new SpineRandomSkinChanger(skinsPool);
        changer.SetRandomSkin(SkinsOn(road));
        var wumble = road.AddWumbleNpc("Neighbour", changer.Skin, at, height, order);
        wumble.Node.PutShadow(default, height * 0.8f, order - 1);
        return wumble.Node.Add(new BackgroundWumble { Wumble = wumble, skinChanger = changer });
    }

    public void ChangeSkin()
    {
        skinChanger.SetRandomSkin(SkinsOn(Node.Parent!));
        Wumble.SetSkin(Skin);
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var skin in skinsPool)
            WumbleFigure.ListPictures(needs, Node.Get<SkeletonRenderer>()!, WumbleFigure.Get().FindSkin($"{skin}")!);
    }

    private static IEnumerable<WumbleSkins> SkinsOn(Node road) => road.AllBelow<BackgroundWumble>(inactiveToo: true).Select(static other => other.Skin);
}
