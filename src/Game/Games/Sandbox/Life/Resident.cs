using Activities;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A Wumble that lives in the town: it looks at what happens near it, is glad of it, and goes for little walks.</summary>
public sealed class Resident : Component
{
    private const float Sight = 5;
    private const float Speed = 1.1f;

    private float rest;
    private Tween walk;

    public required SandboxDynamicItem Item { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    protected override void OnCreated()
    {
        rest = Session.Random.Range(3f, 12f);
        Item.Town.Happened += Look;
        Item.Dragging.OnDragStarted += Stop;
    }

    protected override void OnDestroyed() => Item.Town.Happened -= Look;

    protected override void OnStep()
    {
        if (walk.IsRunning || Item.IsBusy)
            return;
        rest -= Time.Delta;
        if (rest > 0)
            return;
        rest = Session.Random.Range(6f, 16f);
        Walk();
    }

    private void Walk()
    {
        var way = Session.Random.Range(1f, 2.5f) * (Session.Random.Next(2) == 0 ? -1 : 1);
        var goal = Item.Town.Ground.Below(Item.Node.Position + new Vector3(way, 0, 0));
        if (MathF.Abs(goal.Y - Item.Node.Y) > 0.2f || Item.Town.Ground.IsWater(goal))
            return; // a house or a pond lies there
        if (goal.X > Item.Node.X)
            Wumble.PlayWalkRightAnimation();
        else
            Wumble.PlayWalkLeftAnimation();
        Item.Node.MoveTo(goal, MathF.Abs(way) / Speed, Ease.Linear).Play(ref walk, Wumble.PlayRandomIdleAnimation);
    }

    private void Look(Vector3 place)
    {
        var distance = Vector3.Distance(place, Item.Middle);
        if (Item.IsBusy || distance > Sight)
            return;
        Stop();
        Wumble.PlayReaction(distance < 1 ? NPCResponseType.Funny : NPCResponseType.GoodChoice);
    }

    private void Stop()
    {
        if (!walk.IsRunning)
            return;
        walk.Stop();
        Wumble.PlayRandomIdleAnimation();
    }
}
