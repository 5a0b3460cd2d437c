/*
 * Puts skins on a skeleton and keeps a register, shared through the session, of which setter holds
 * which skin. SetRandomUniqueSkin gives back its former skin, reserves the excluded ones and draws
 * from the rest; OnDestroyed frees what is left. The derived classes only say whose skeleton is
 * dressed.
 */
namespace Wumbles.Characters;

/// <summary>Dresses a Wumble, if wanted in a skin that no other one wears.</summary>
public abstract class WumbleSpineSkinsSetterBase : SpineSkinsSetterBase
{
    /// <summary>Who wears or reserves what, in all scenes.</summary>
    private sealed class Wardrobe
    {
        public readonly Dictionary<WumbleSkins, WumbleSpineSkinsSetterBase> UsedUniqueSkins = [];
    }

    /// <summary>
    /// Null also while the Wumble wears a random skin that another one holds.
    /// </summary>
    private WumbleSkins? currentUniqueSkin;

    public WumbleSkinsDataset SkinsDataset { get; init; } = Session.Current.Get<WumbleSkinsDataset>();

    public WumbleSkins CurrentSkin { get; private set; } = WumbleSkins.BeeFluff;

    private Dictionary<WumbleSkins, WumbleSpineSkinsSetterBase> UsedUniqueSkins => Session.Get<Wardrobe>().UsedUniqueSkins;

    public void SetSkin(WumbleSkins skin)
    {
        // An unknown skin changes nothing: the Wumble keeps what it wears.
        if (!SkinsDataset.TryGetSkin(skin, out var path))
            return;
        CurrentSkin = skin;
        SetSkin(path);
    }

    /// <param name="excludedSkins">Kept free as long as this Wumble lives.</param>
    public void SetRandomUniqueSkin(params WumbleSkins[] excludedSkins)
    {
        var used = UsedUniqueSkins;
        // Given back before the draw, so the same skin may come up again.
        if (currentUniqueSkin is { } former)
            used.Remove(former);
        foreach (var excluded in excludedSkins)
            used.TryAdd(excluded, this);
        var skin = SkinsDataset.GetRandomSkin(used.Keys, Session.Random);
        // Fails when all skins were taken and the dataset fell back to its first.
        currentUniqueSkin = used.TryAdd(skin, this) ? skin : null;
        SetSkin(skin);
    }

    public void HideEars() => AddSkinToCurrentSkin(SkinsDataset.EarsOffSkinPath);

    protected override void OnDestroyed()
    {
        var used = UsedUniqueSkins;
        // Frees worn and excluded skins alike, since both are entered under this setter.
        foreach (var skin in used.Where(entry => entry.Value == this).Select(entry => entry.Key).ToArray())
            used.Remove(skin);
    }
}

public sealed class WumbleWorldSpineSkinsSetter : WumbleSpineSkinsSetterBase
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    protected override Skeleton Skeleton => SkeletonAnimation.Skeleton;
}

public sealed class WumbleUISpineSkinsSetter : WumbleSpineSkinsSetterBase
{
    public required SkeletonRenderer SkeletonGraphic { get; init; }

    protected override Skeleton Skeleton => SkeletonGraphic.Skeleton;
}
