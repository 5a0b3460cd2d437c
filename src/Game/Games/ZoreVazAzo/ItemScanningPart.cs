namespace Activities.ZoreVazAzo;

/// <summary>Over when the scanner has laughed at the last thing.</summary>
public sealed class ItemScanningPart : ActivityPartBase<CheckoutPartType>
{
    public required ItemScanner ItemScanner { get; init; }

    public override void Initialize()
    {
        ItemScanner.OnItemScanned += count => Progress = count / (float)ItemScanner.ItemsTotalCount;
        TryRegisterToSuccessScreenShownEvent();
    }

    private void TryRegisterToSuccessScreenShownEvent() => ItemScanner.OnSuccessScreenShown += Complete;
}
