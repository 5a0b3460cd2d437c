namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Chooses looks, so that no two of those who are seen are twins.</summary>
public sealed class SpineRandomSkinChanger(IReadOnlyList<WumbleSkins> skinsPool)
{
    public WumbleSkins Skin { get; private set; }

    /// <param name="taken">By all who are there, this one too.</param>
    public void SetRandomSkin(IEnumerable<WumbleSkins> taken)
    {
        WumbleSkins[] free = [.. skinsPool.Except(taken)];
        if (free.Length == 0)
            ConsoleLogger.LogWarning("No skins in the pool to choose from.");
        else
            Skin = Session.Current.Random.Pick(free);
    }
}
