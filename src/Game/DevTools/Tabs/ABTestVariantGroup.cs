namespace Wumbles.DevTools;

/// <summary>A variant of a test.</summary>
public sealed class ABTestVariantGroup : Component
{
    private AppConfigABTestVariant ab_test_variant = null!;

    public event Action<AppConfigABTestVariant>? ABTestVariantAssignedEvent;

    public void Init(AppConfigABTestVariant variant)
    {
        ab_test_variant = variant;
        Node.AddCell("", 30);
        Node.AddButton("Assign", OnClickAssignButton, 70);
        Node.AddCell($"Variant {variant.variant_id}", 200);
    }

    private void OnClickAssignButton() => ABTestVariantAssignedEvent?.Invoke(ab_test_variant);
}
