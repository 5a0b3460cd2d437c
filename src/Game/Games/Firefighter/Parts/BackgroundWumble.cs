namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Waves by the road, and greets the engine. Each time that the road brings it along anew, it is somebody else.</summary>
public sealed class BackgroundWumble : Component, IUsesPictures
{
    private const float Near = 4;
    private const float HopsFrom = 0.8f; // to the middle of the one who passes
    private const float HelmetTop = 1.9f; // from its feet
    private const float HopSeconds = 0.5f; // and so it is highest above the helmet

    private static readonly WumbleSkins[] skinsPool = [WumbleSkins.StrawberryFluff, WumbleSkins.FlowerFluff, WumbleSkins.LemonadeFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff];

    private SpineRandomSkinChanger skinChanger = null!;
    private float latestX = float.NegativeInfinity;
    private float groundY;
    private Node shadow = null!;
    private Tween hopping;
    private bool hasGreeted;

    public required WumbleNPCAnimator Wumble { get; init; }

    public required float Tall { get; init; }

    public required Engine Engine { get; init; }

    public WumbleSkins Skin => skinChanger.Skin;

    public event Action? Greeted;

    public static BackgroundWumble Add(Node road, Vector3 at, float height, Engine engine, int order)
    {
        var changer = new SpineRandomSkinChanger(skinsPool);
        changer.SetRandomSkin(SkinsOn(road));
        var wumble = road.AddWumbleNpc("Neighbour", changer.Skin, at, height, order);
        var shadow = wumble.Node.PutShadow(default, height * 0.8f, order - 1);
        return wumble.Node.Add(new BackgroundWumble { Wumble = wumble, Tall = height, Engine = engine, skinChanger = changer, shadow = shadow, groundY = shadow.WorldPosition.Y });
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var skin in skinsPool)
            WumbleFigure.ListPictures(needs, Node.Get<SkeletonRenderer>()!, WumbleFigure.Get().FindSkin($"{skin}")!);
    }

    public void ChangeSkin()
    {
        skinChanger.SetRandomSkin(SkinsOn(Node.Parent!));
        Wumble.SetSkin(Skin);
    }

    protected override void OnStep()
    {
        var x = Node.WorldPosition.X;
        if (MathF.Abs(x - latestX) > 1)
            BeSomebodyElse();
        latestX = x;
        LookOverHelmet();
        if (hasGreeted || MathF.Abs(x - Engine.Node.WorldPosition.X - Near) > Near)
            return;
        hasGreeted = true;
        Greeted?.Invoke();
    }

    // Its shadow doesn't hop.
    protected override void OnLateStep() => shadow.WorldPosition = shadow.WorldPosition with { Y = groundY };

    private void BeSomebodyElse()
    {
        hasGreeted = false;
        ChangeSkin();
        Wumble.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true);
    }

    // It hops up, or its eyes would seem to grow out of the helmet that passes.
    private void LookOverHelmet()
    {
        var mate = Engine.Mate!.Node.WorldPosition;
        var hidden = mate.Y + HelmetTop - groundY;
        if (hidden < Tall && Node.WorldPosition.X - mate.X is > 0 and < HopsFrom && !hopping.IsRunning)
            Node.HopTo(Node.WorldPosition, hidden, HopSeconds, Ease.Linear).Play(ref hopping);
    }

    private static IEnumerable<WumbleSkins> SkinsOn(Node road) => road.AllBelow<BackgroundWumble>(inactiveToo: true).Select(static other => other.Skin);
}
