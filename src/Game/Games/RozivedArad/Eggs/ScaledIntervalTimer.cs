namespace Activities.RozivedArad;

/// <summary>Counts intervals at a rate that may change at any time, without losing what it has counted.</summary>
public struct ScaledIntervalTimer
{
    private float acc;

    public void Reset() => acc = 0;

    public void Tick(float dt, float rateScale) => acc += MathF.Max(rateScale, 0) * dt;

    public bool ConsumeIfReady(float baseInterval)
    {
        if (acc < baseInterval)
            return false;
        acc -= baseInterval;
        return true;
    }
}
