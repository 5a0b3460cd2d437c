/*
 * Shows one of the landscape's two towns, or neither, by the window's width divided by its height.
 * It checks on entering the tab and whenever the window's size changes while the page is enabled;
 * disabling the page hides both.
 */
namespace Wumbles.Shell;

/// <summary>The role-play tab, with a town where the window is so high or so wide that cards leave room for one.</summary>
public sealed class MenuTabProfessions : MainMenuTabBase
{
    private const float WidestAspectWithCity = 1.3433334f;
    private const float NarrowestAspectWithFarTown = 2.2f;

    public Node? CityImage { get; init; }

    public Node? FarTown { get; init; }

    public override void EnterTab(MainMenuRow? highlightedRow)
    {
        base.EnterTab(highlightedRow);
        CheckIfBuildingsEnabled();
    }

    protected override void OnEnabled() => DimensionsChangeListener.OnDimensionsChanged += CheckIfBuildingsEnabled;

    protected override void OnDisabled()
    {
        // Drops what was to happen after a running scroll.
        base.OnDisabled();
        DimensionsChangeListener.OnDimensionsChanged -= CheckIfBuildingsEnabled;
        foreach (var town in (Node?[])[CityImage, FarTown])
        {
            if (town.Exists())
                town.Active = false;
        }
    }

    private void CheckIfBuildingsEnabled()
    {
        // 1024 by 768 gives 1.33 and the near town, 1920 by 1080 gives 1.78 and none, 2400 by 1080
        // gives 2.22 and the far one.
        var aspect = Session.Screen.WindowSize.X / Session.Screen.WindowSize.Y;
        if (CityImage.Exists())
            CityImage.Active = aspect <= WidestAspectWithCity;
        if (FarTown.Exists())
            FarTown.Active = aspect >= NarrowestAspectWithFarTown;
    }
}
