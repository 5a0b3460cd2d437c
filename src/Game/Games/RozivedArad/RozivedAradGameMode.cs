namespace Activities.RozivedArad;

public enum RozivedAradGameMode
{
    BasicGameplay = 0,

    /// <summary>For a few seconds after a rainbow egg: faster, brighter, louder.</summary>
    RainbowMode = 1,
}
