namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>Pictures of parts, of which one can be on the car. Touched again, it comes off.</summary>
public sealed class DressupPanelController : Component, IResettable
{
    private const float SecondTapSeconds = 0.5f;

    private double putOnAt;

    public required DressupCarShake DressupCarShake { get; init; }

    public required WeightDistribution ItemWeightDistribution { get; init; }

    public required IReadOnlyList<DressupPanelItem> DressupPanelItems { get; init; }

    /// <summary>What the car has there by itself, seen while none of these parts is on.</summary>
    public IReadOnlyList<Node> ItemsToDisableAfterFirstSelection { get; init; } = [];

    public AudioPlayerFunctionality DeselectSFX { get; init; } = "Mechanic/PartOff";

    /// <summary>Where the part was.</summary>
    public ParticleTemplate DeselectVFX { get; init; } = Effects.Dust;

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
        ShowInitialItems(false);
    }

    public void ResetObject()
    {
        if (!Node.ActiveInTree || CurrentSelectedItem is not { } item)
            return; // the button is there for all panels
        TakeOff(item);
        CurrentSelectedItem = null;
        ShowInitialItems(true);
        DeselectSFX.Play();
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
            if (Time.Now < putOnAt + SecondTapSeconds)
                return; // children tap twice, and want it
            ResetObject();
            ShakeCar();
            return;
        }
        if (CurrentSelectedItem is { } before)
            TakeOff(before);
        CurrentSelectedItem = item;
        putOnAt = Time.Now;
        ShowInitialItems(false);
        item.Select(ShakeCar);
        Garage.Say(item.CorrespondingDressupItem.Line);
        OnSelectionChanged?.Invoke();
    }

    private void TakeOff(DressupPanelItem item)
    {
        foreach (var piece in item.CorrespondingDressupItem.Pieces)
            ParticlesPlayer.PlayParticlesSimple(DeselectVFX, piece.WorldPosition);
        item.Deselect();
    }

    private void ShakeCar()
    {
        switch (ItemWeightDistribution)
        {
            case WeightDistribution.Rear:
                DressupCarShake.PutWeightOnRear();
                break;
            case WeightDistribution.Front:
                DressupCarShake.PutWeightOnFront();
                break;
            default:
                DressupCarShake.PutWeightOnCenter();
                break;
        }
    }

    private void ShowInitialItems(bool isShown)
    {
        foreach (var part in ItemsToDisableAfterFirstSelection)
            part.Active = isShown;
    }
}
