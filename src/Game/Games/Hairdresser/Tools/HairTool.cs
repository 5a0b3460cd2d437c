namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Works on every lock that it reaches.</summary>
public abstract class HairTool : SalonTool
{
    /// <summary>Work that a story asks for. If left out, all that the tool is good for.</summary>
    public IReadOnlyList<HairLock>? Chosen { get; set; }

    protected IEnumerable<HairLock> Wanted => Chosen ?? Salon.FrontLocks.Where(Needs);

    protected override Node Goal => Wanted.MinBy(Done)!.Middle;

    protected override IEnumerable<Vector3> Goals =>
        from strand in Wanted
        where Done(strand) < 1
        from fifth in Enumerable.Range(0, 4)
        select strand.PlaceAt(0.3f + fifth * 0.2f);

    protected override bool IsEnough => Wanted.Average(Done) >= Enough;

    /// <summary>How far it reaches, in world units.</summary>
    protected virtual float Reach => 1.1f;

    /// <summary>How much of the hair is enough.</summary>
    protected virtual float Enough => 0.9f;

    /// <summary>Its work isn't complete without this one.</summary>
    protected virtual bool Needs(HairLock strand) => true;

    /// <summary>How much of its work is done there, from 0 to 1.</summary>
    public abstract float Done(HairLock strand);

    /// <summary>One step of work.</summary>
    /// <param name="share">Where it touches the lock, from root to tip.</param>
    /// <param name="way">How it has moved since the step before.</param>
    protected abstract void Work(HairLock strand, float share, Vector2 way);

    protected override bool WorkAt(Vector3 place, Vector2 way)
    {
        var hasProgressed = false;
        foreach (var strand in Salon.FrontLocks)
        {
            var (share, distance) = strand.Nearest(place);
            if (distance > Reach)
                continue;
            if (way != default)
                NoteTouch();
            var before = Done(strand);
            Work(strand, share, way);
            hasProgressed |= Done(strand) > before;
        }
        return hasProgressed;
    }
}
