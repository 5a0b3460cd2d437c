namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Pictures of parts, of which one can be on the car. Touched again, it comes off.</summary>
public sealed class DressupPanelController : Component, IResettable
{
    public required DressupCarShake DressupCarShake { get; init; }

    public required WeightDistribution ItemWeightDistribution { get; init; }

    public required IReadOnlyList<DressupPanelItem> DressupPanelItems { get; init; }

    /// <summary>What the car has there by itself, seen while none of these parts is on.</summary>
    public IReadOnlyList<Node> InitialParts { get; init; } = [];

    public AudioPlayerFunctionality DeselectSound { get; init; } = "Mechanic/PartOff";

    public DressupPanelItem? CurrentSelectedItem { get; private set; }

    public event Action? OnSelectionChanged;

    /// <summary>For those who skip it: what the child has chosen before, or any part, without a show.</summary>
    public void SelectAny()
    {
        if (CurrentSelectedItem != null)
            return;
        var chosen = CarParts.Chosen;
        CurrentSelectedItem = DressupPanelItems.FirstOrDefault(item => chosen.Contains(item.CorrespondingDressupItem.Line)) ?? Session.Random.Pick(DressupPanelItems);
        CurrentSelectedItem.CorrespondingDressupItem.Show();
        ShowInitialParts(false);
    }

    public void ResetObject()
    {
        if (!Node.ActiveInTree || CurrentSelectedItem is not { } item)
            return; // the button is there for all panels
        item.CorrespondingDressupItem.Deselect();
        item.SetOutline(false);
        CurrentSelectedItem = null;
        ShowInitialParts(true);
        DeselectSound.Play();
        Garage.Say("PartOff");
        OnSelectionChanged?.Invoke();
    }

    protected override void OnCreated()
    {
        foreach (var item in DressupPanelItems)
            item.OnClick += Tap;
    }

    private void Tap(DressupPanelItem item)
    {
        if (item == CurrentSelectedItem)
        {
            ResetObject();
            Rock();
            return;
        }
        if (CurrentSelectedItem is { } before)
        {
            before.CorrespondingDressupItem.Deselect();
            before.SetOutline(false);
        }
        CurrentSelectedItem = item;
        ShowInitialParts(false);
        item.SetOutline(true);
        item.CorrespondingDressupItem.Select(Rock);
        Garage.Say(item.CorrespondingDressupItem.Line);
        OnSelectionChanged?.Invoke();
    }

    private void Rock() => DressupCarShake.PutWeight(ItemWeightDistribution);

    private void ShowInitialParts(bool isShown)
    {
        foreach (var part in InitialParts)
            part.Active = isShown;
    }
}
