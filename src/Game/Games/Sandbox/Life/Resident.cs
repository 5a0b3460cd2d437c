/*
 * Gives a Wumble in the town a life of its own between the child's touches. OnStep reacts to being
 * lifted and set down, and counts down rest to the next Walk, which ends in Arrive or is broken
 * off by Stop. The town's events lead to Look and Watch, and an interruption of the item leads to
 * Stop. The walk tween and Item.IsBusy decide who may play an animation, and Item.Goal is set only
 * for the length of a walk here.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A Wumble that lives in the town: it looks at what is carried about, is glad of what happens near it, and goes for little walks.</summary>
public sealed class Resident : Component
{
    private const float Sight = 5;
    private const float Speed = 1.1f;
    private const float Beside = 1.8f;
    private const float CalmSeconds = 3; // between two answers, as small children tap in bursts

    private float rest;
    private float calm;
    private bool isInAir;
    private Tween walk;

    public required SandboxDynamicItem Item { get; init; }

    public required WumbleNPCAnimator Wumble { get; init; }

    protected override void OnCreated()
    {
        rest = Session.Random.Range(3f, 12f);
        Item.Town.Happened += Look;
        Item.Town.Carrying += Watch;
        Item.Interrupted += Stop;
    }

    protected override void OnDestroyed()
    {
        // The town would otherwise go on calling a resident that is gone.
        Item.Town.Happened -= Look;
        Item.Town.Carrying -= Watch;
    }

    protected override void OnStep()
    {
        calm -= Time.Delta;
        // Holds only in the step in which it is lifted or set down, so each animation starts once.
        // Unmute comes first, as Arrive or Look may have silenced it.
        if (isInAir != (Item.IsCarried || Item.PlaysAlong))
        {
            isInAir = !isInAir;
            Wumble.Unmute();
            if (isInAir)
                Wumble.PlayJumpAnimation();
            else
                Wumble.PlayReaction(NPCResponseType.Success);
        }
        // The pause runs only while it is idle, so a walk or a trick doesn't use it up.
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
        if (Item.IsAfloat)
            return;
        // Tries the other side once. If both are closed it stays, and OnStep has already drawn the
        // next pause.
        if (!IsOpen(way))
            way = -way;
        if (!IsOpen(way))
            return;
        var goal = GoalOf(way);
        Item.Goal = goal;
        if (goal.X > Item.Node.X)
            Wumble.PlayWalkRightAnimation();
        else
            Wumble.PlayWalkLeftAnimation();
        // The time comes from the distance, so the pace stays the same: 2.2 units take 2 seconds.
        Item.Node.MoveTo(goal, MathF.Abs(way) / Speed, Ease.Linear).Play(ref walk, Arrive);
    }

    // No house, pond or friend is there.
    private bool IsOpen(float way)
    {
        var goal = GoalOf(way);
        // Below can put the goal at another height; more than 0.2 units up or down counts as
        // closed.
        return MathF.Abs(goal.Y - Item.Node.Y) <= 0.2f && !Item.Town.Ground.IsWater(goal) && Crowd.IsFree(Item, goal);
    }

    private Vector3 GoalOf(float way) => Item.Town.Ground.Below(Item.Node.Position + new Vector3(way, 0, 0));

    // Two who meet are glad, quietly.
    private void Arrive()
    {
        Item.Goal = null;
        foreach (var other in Item.Town.Items)
        {
            if (other == Item || !other.Kind.IsAlive || other.IsBusy || Vector3.Distance(other.Node.Position, Node.Position) > Beside)
                continue;
            Wumble.Mute();
            Wumble.PlayReaction(NPCResponseType.GoodChoice);
            other.Do(Tricks.Hop);
            return;
        }
        // Reached only if nobody was near; after a greeting it would replace the reaction.
        Wumble.PlayRandomIdleAnimation();
    }

    private void Look(Vector3 place)
    {
        var distance = Vector3.Distance(place, Item.Middle);
        if (calm > 0 || Item.IsBusy || distance > Sight)
            return;
        calm = CalmSeconds;
        // Has to come before the reaction, as it starts an idle animation when it breaks off a
        // walk.
        Stop();
        var isMeant = distance < 1.5f;
        if (isMeant)
            Wumble.Unmute();
        else
            Wumble.Mute(); // it is glad quietly: one voice is enough
        Wumble.PlayReaction(isMeant ? NPCResponseType.Funny : NPCResponseType.GoodChoice);
    }

    private void Watch(SandboxDynamicItem? carried)
    {
        if (carried == Item)
            return;
        if (carried != null && !Item.IsBusy && !walk.IsRunning)
            Wumble.BeginFollowingWithBone(carried.Body);
        else
            Wumble.StopFollowingWithBone();
        // Once nothing is carried it goes back to idling, but not in the middle of a walk, whose
        // animation would be replaced.
        if (carried == null && !Item.IsBusy && !walk.IsRunning)
            Wumble.PlayRandomIdleAnimation();
    }

    private void Stop()
    {
        if (!walk.IsRunning)
            return;
        // Arrive belongs to walks that reach their end, so Goal is cleared here as well.
        walk.Stop();
        Item.Goal = null;
        Wumble.PlayRandomIdleAnimation();
    }
}
