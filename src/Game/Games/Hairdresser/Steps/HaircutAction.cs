namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Locks that belong together, and what marks them until all of them are cut.</summary>
public sealed record HairGroup(IReadOnlyList<HairLock> Locks, params IReadOnlyList<Node> Targets);

/// <summary>Done when these locks are cut. The scissors pass over all others.</summary>
public sealed class HaircutAction : HairToolAction
{
    public required HairScissorsTool ScissorsTool { get; init; }

    public required IReadOnlyList<HairGroup> HairGroupsToCut { get; init; }

    protected override HairTool Tool => ScissorsTool;

    protected override IReadOnlyList<HairLock> LocksToDo => field ??= [.. HairGroupsToCut.SelectMany(static group => group.Locks)];

    protected override void WorkProgressed()
    {
        base.WorkProgressed();
        foreach (var group in HairGroupsToCut.Where(group => group.Locks.All(strand => ScissorsTool.Done(strand) == 1)))
        {
            foreach (var target in group.Targets)
                target.Active = false;
        }
    }
}
