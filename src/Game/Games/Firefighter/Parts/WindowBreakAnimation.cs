using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>A piece of the pane.</summary>
public readonly record struct WindowPart(Node Rb, SpriteRenderer Renderer);

/// <summary>Breaks at a touch, so that the smoke can leave. Its pieces hop off and are gone before they reach those who stand below.</summary>
public sealed class WindowBreakAnimation : PlayerAnimationFunctionality
{
    private const float PieceSeconds = 1.1f;

    private readonly Node shards;
    private readonly WindowPart[] windowParts;

    public WindowBreakAnimation(Node window)
    {
        Window = window;
        shards = window.Parent!.Add("Shards", window.Position).AddParts(WindowShards, window.Get<SpriteRenderer>()!.Order);
        windowParts = [.. shards.Children.Select(static shard => new WindowPart(shard, shard.Get<SpriteRenderer>()!))];
        shards.Active = false;
    }

    public Node Window { get; }

    public bool IsBroken { get; private set; }

    public override void PlayAnimation()
    {
        if (IsBroken)
            ConsoleLogger.LogWarning("Window is already broken. Skipping break animation.", Window);
        else
            base.PlayAnimation();
    }

    protected override Motion MakeMotion()
    {
        IsBroken = true;
        Window.Active = false;
        shards.Active = true;
        var random = shards.Session.Random;
        return Motion.Together([.. windowParts.Select(part => Motion.Together(
            part.Rb.HopTo(part.Rb.WorldPosition + new Vector3(random.Range(-2.2f, 2.2f), -1.8f, 0), random.Range(0.6f, 1.8f), PieceSeconds, Ease.Linear),
            part.Rb.TurnTo(random.Range(-400f, 400), PieceSeconds, Ease.Linear),
            part.Renderer.FadeTo(0, PieceSeconds, Ease.InCubic)))]);
    }

    protected override void Completed()
    {
        shards.Active = false;
        base.Completed();
    }
}
