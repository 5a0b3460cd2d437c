using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>A test of the configuration, with its variants below it.</summary>
public sealed class ABTestGroup : Component
{
    private static readonly Color expandedColor = new(0.5f, 0.5f, 0.5f);

    private readonly List<ABTestVariantGroup> ab_test_variant_groups = [];
    private AppConfigABTest ab_test = null!;
    private TextButton? expand_button;

    /// <summary>Without a variant where the test has none.</summary>
    public event Action<AppConfigABTest, AppConfigABTestVariant?>? ABTestAssignedEvent;

    public static ABTestGroup Add(Node list, AppConfigABTest test) => list.AddRow($"Test {test.test_id}").Add(new ABTestGroup()).Init(test);

    private ABTestGroup Init(AppConfigABTest test)
    {
        ab_test = test;
        if (test.variants.Count == 0)
        {
            Node.AddButton("Assign", OnClickAssignTest, 70);
        }
        else
        {
            expand_button = Node.AddButton("+", OnClickExpandButton, 30);
            expand_button.Caption.Color = Color.Black;
            OnEntryExpandedStateChanged(false);
        }
        Node.AddCell(string.Create(CultureInfo.CurrentCulture,
            $"Test {test.test_id}, countries: {test.enabled_countries}, share: {test.percentage:P2}, variants: {test.variants.Count}"), 700);
        return this;
    }

    private void OnClickAssignTest() => ABTestAssignedEvent?.Invoke(ab_test, null);

    private void OnABTestVariantAssigned(AppConfigABTestVariant variant) => ABTestAssignedEvent?.Invoke(ab_test, variant);

    private void OnClickExpandButton() => OnEntryExpandedStateChanged(ab_test_variant_groups.Count == 0);

    private void OnEntryExpandedStateChanged(bool _state)
    {
        foreach (var group in ab_test_variant_groups)
            group.Node.Destroy();
        ab_test_variant_groups.Clear();
        for (var i = 0; _state && i < ab_test.variants.Count; i++)
        {
            var group = ABTestVariantGroup.Add(Node.Parent!, ab_test.variants[i]);
            group.ABTestVariantAssignedEvent += OnABTestVariantAssigned;
            group.Node.Index = Node.Index + 1 + i;
            ab_test_variant_groups.Add(group);
        }
        expand_button!.Caption.Text = _state ? "-" : "+";
        expand_button.Box.Color = _state ? expandedColor : Color.White;
    }
}

/// <summary>One way of a test.</summary>
public sealed class ABTestVariantGroup : Component
{
    private AppConfigABTestVariant ab_test_variant = null!;

    public event Action<AppConfigABTestVariant>? ABTestVariantAssignedEvent;

    public static ABTestVariantGroup Add(Node list, AppConfigABTestVariant variant) =>
        list.AddRow($"Variant {variant.variant_id}").Add(new ABTestVariantGroup()).Init(variant);

    private ABTestVariantGroup Init(AppConfigABTestVariant variant)
    {
        ab_test_variant = variant;
        Node.AddCell("", 30);
        Node.AddButton("Assign", OnClickAssignButton, 70);
        Node.AddCell($"Variant {variant.variant_id}", 200);
        return this;
    }

    private void OnClickAssignButton() => ABTestVariantAssignedEvent?.Invoke(ab_test_variant);
}
