namespace Wumbles.Shell;

/// <summary>The role-play tab, with a city on its horizon where the screen is high enough.</summary>
public sealed class MenuTabProfessions : MainMenuTabBase
{
    private const float WidestAspectWithCity = 1.3433334f;

    public Node? CityImage { get; init; }

    public override void EnterTab(MainMenuRow? highlightedRow)
    {
        base.EnterTab(highlightedRow);
        CheckIfBuildingsEnabled();
    }

    protected override void OnEnabled() => DimensionsChangeListener.OnDimensionsChanged += CheckIfBuildingsEnabled;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        DimensionsChangeListener.OnDimensionsChanged -= CheckIfBuildingsEnabled;
        if (CityImage.Exists())
            CityImage.Active = false;
    }

    private void CheckIfBuildingsEnabled()
    {
        if (CityImage.Exists())
            CityImage.Active = Session.Screen.WindowSize is var window && window.X / window.Y <= WidestAspectWithCity;
    }
}
