/*
 * Runs a figure by the road whose behaviour follows from its place in the world. Add builds the
 * figure, its shadow and this component. Each OnStep compares x with that of the step before: a
 * jump means a new appearance, with another draw of the skin and a fresh greeting. Then it ducks
 * if the engine's mate passes, and greets once when the engine is near. OnLateStep afterwards
 * undoes what a duck did to the shadow's height.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Waves by the road, and greets the engine. Each time that the road brings it along anew, it is somebody else.</summary>
public sealed class BackgroundWumble : Component, IUsesPictures
{
    private const float Near = 4;
    private const float DucksFrom = 0.8f; // to the middle of the one who passes
    private const float HelmetTop = 1.9f; // from its feet
    private const float DuckSeconds = 0.5f;

    private static readonly WumbleSkins[] skinsPool = [WumbleSkins.StrawberryFluff, WumbleSkins.FlowerFluff, WumbleSkins.LemonadeFluff, WumbleSkins.StarlightFluff, WumbleSkins.CloverFluff];

    private SpineRandomSkinChanger skinChanger = null!;
    /// <summary>
    /// Makes the first step count as a jump, so the waving starts there too.
    /// </summary>
    private float latestX = float.NegativeInfinity;
    /// <summary>
    /// Taken from the shadow once, in Add; the road may carry the figure sideways, but not up or
    /// down.
    /// </summary>
    private float groundY;
    private Node shadow = null!;
    private Tween ducking;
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
        // ChangeSkin may draw any of the pool later, so all of them are listed, not just the
        // present one.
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
        // Ordinary scrolling has to stay within one unit a step, or it would pass for a jump.
        if (MathF.Abs(x - latestX) > 1)
            BeSomebodyElse();
        latestX = x;
        DuckBehindHelmet();
        // True outside 0 to 8 units ahead of the engine's point: with the engine at 0 it greets at
        // 8, but not at 9 or -1.
        if (hasGreeted || MathF.Abs(x - Engine.Node.WorldPosition.X - Near) > Near)
            return;
        hasGreeted = true;
        Greeted?.Invoke();
    }

    // Its shadow stays on the ground.
    protected override void OnLateStep() => shadow.WorldPosition = shadow.WorldPosition with { Y = groundY };

    private void BeSomebodyElse()
    {
        hasGreeted = false;
        ChangeSkin();
        Wumble.SpineController.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: true);
    }

    // Or its eyes would seem to grow out of the helmet that passes.
    private void DuckBehindHelmet()
    {
        var mate = Engine.Mate!.Node.WorldPosition;
        // What shows above the helmet: 5 tall, with the mate's feet 2 above the ground, leaves 5 -
        // 3.9 = 1.1, and it dips by that much. The engine must have a mate.
        var seen = Tall - (mate.Y + HelmetTop - groundY);
        if (seen > 0 && Node.WorldPosition.X - mate.X is > 0 and < DucksFrom && !ducking.IsRunning)
            Node.HopTo(Node.WorldPosition, -seen, DuckSeconds, Ease.Linear).Play(ref ducking);
    }

    private static IEnumerable<WumbleSkins> SkinsOn(Node road) => road.AllBelow<BackgroundWumble>(inactiveToo: true).Select(static other => other.Skin);
}
