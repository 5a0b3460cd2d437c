namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Locks that belong together, and what marks them until all of them are cut.</summary>
public sealed record HairGroup(IReadOnlyList<HairLock> Locks, params IReadOnlyList<Node> Targets)
{
    /// <summary>So short they have to be: the end of this bone falls. Their tips are enough if it is left out.</summary>
    public int BoneIndexToCut { get; init; } = BonesHolder.Count - 1;

    public IEnumerable<HairStripBone> BonesToCut => Locks.Select(strand => new HairStripBone(strand, BoneIndexToCut));
}

/// <summary>Done when these locks are cut. The scissors pass over all others.</summary>
public sealed class HaircutAction : HairToolAction
{
    public required HairScissorsTool ScissorsTool { get; init; }

    public required IReadOnlyList<HairGroup> HairGroupsToCut { get; init; }

    protected override HairTool Tool => ScissorsTool;

    protected override IReadOnlyList<HairLock> LocksToDo => field ??= [.. HairGroupsToCut.SelectMany(static group => group.Locks)];

    public override void StartAction()
    {
        ScissorsTool.SetBonesToCut([.. HairGroupsToCut.SelectMany(static group => group.BonesToCut)]);
        base.StartAction();
    }

    protected override void WorkProgressed()
    {
        base.WorkProgressed();
        foreach (var group in HairGroupsToCut.Where(static group => group.BonesToCut.All(static bone => bone.IsCutted)))
        {
            foreach (var target in group.Targets)
                target.Active = false;
        }
    }
}
