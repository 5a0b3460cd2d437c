using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>A test of the configuration, which opens to show its variants.</summary>
public sealed class ABTestGroup : Component
{
    private static readonly Color expandedColor = new(0.5f, 0.5f, 0.5f);

    private readonly List<Node> variants = [];
    private AppConfigABTest ab_test = null!;
    private TextButton expand_button = null!;

    /// <summary>Without a variant if the test has none.</summary>
    public event Action<AppConfigABTest, AppConfigABTestVariant?>? ABTestAssignedEvent;

    public void Init(AppConfigABTest test)
    {
        ab_test = test;
        if (test.variants.Count == 0)
        {
            Node.AddButton("Assign", OnClickAssignTest, 70);
        }
        else
        {
            expand_button = Node.AddButton("+", OnClickExpandButton, 30);
            (expand_button.Caption.Color, expand_button.Box.Color) = (Color.Black, Color.White);
        }
        Node.AddCell(string.Create(CultureInfo.CurrentCulture,
            $"Test {test.test_id}, countries: {test.enabled_countries}, share: {test.percentage:P2}, variants: {test.variants.Count}"), 700);
    }

    private void OnClickAssignTest() => ABTestAssignedEvent?.Invoke(ab_test, null);

    private void OnABTestVariantAssigned(AppConfigABTestVariant variant) => ABTestAssignedEvent?.Invoke(ab_test, variant);

    private void OnClickExpandButton()
    {
        var expanded = variants.Count == 0;
        if (expanded)
        {
            ab_test.variants.ForEach(AddVariant);
        }
        else
        {
            variants.ForEach(static variant => variant.Destroy());
            variants.Clear();
        }
        expand_button.Caption.Text = expanded ? "-" : "+";
        expand_button.Box.Color = expanded ? expandedColor : Color.White;
    }

    private void AddVariant(AppConfigABTestVariant variant)
    {
        var row = Node.Parent!.AddRow($"Variant {variant.variant_id}");
        var group = row.Add(new ABTestVariantGroup());
        group.Init(variant);
        group.ABTestVariantAssignedEvent += OnABTestVariantAssigned;
        variants.Add(row);
        row.Index = Node.Index + variants.Count;
    }
}
