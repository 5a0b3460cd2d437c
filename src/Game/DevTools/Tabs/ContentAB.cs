using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>Puts this device into a test of the configuration, or into any other.</summary>
public sealed class ContentAB : ConsoleTab
{
    private static readonly Color expandedColor = new(0.5f, 0.5f, 0.5f);

    private Label current_test_id_label_text = null!;
    private Label current_variant_id_label_text = null!;
    private TextField custom_test_input_field = null!;
    private TextField custom_variant_input_field = null!;
    private TextButton custom_test_assign_button = null!;
    private (int Test, int Variant) shown = (-1, -1);

    protected override void Build()
    {
        Tools.AddCell("Test:", 40);
        current_test_id_label_text = Tools.AddCell("", 60);
        Tools.AddCell("Variant:", 55);
        current_variant_id_label_text = Tools.AddCell("", 60);
        custom_test_input_field = Tools.AddField("Test");
        custom_variant_input_field = Tools.AddField("Variant");
        custom_test_assign_button = Tools.AddButton("Assign", OnClickAssignCustomTestButton);
        if (AppConfig.state == AppConfig.STATE_LOADED)
            InitEntries();
        else
            AppConfig.OnStateChanged += OnAppConfigStateChanged;
    }

    protected override void OnStep()
    {
        var canAssign = !string.IsNullOrWhiteSpace(custom_test_input_field.Text) && !string.IsNullOrWhiteSpace(custom_variant_input_field.Text);
        custom_test_assign_button.Button.IsInteractable = canAssign;
        custom_test_assign_button.Caption.Color = ConsoleParts.TextColor.WithAlpha(canAssign ? 1 : 0.3f);
        if (shown == (ABTesting.test_id, ABTesting.variant_id))
            return;
        shown = (ABTesting.test_id, ABTesting.variant_id);
        current_test_id_label_text.Text = shown.Test.ToString(CultureInfo.InvariantCulture);
        current_variant_id_label_text.Text = shown.Variant.ToString(CultureInfo.InvariantCulture);
    }

    private void OnAppConfigStateChanged(int _state)
    {
        if (_state == AppConfig.STATE_LOADED)
            InitEntries();
    }

    private void InitEntries()
    {
        List.DestroyChildren();
        foreach (var test in AppConfig.settings?.ab_tests.tests ?? [])
            AddTest(test);
    }

    private void AddTest(AppConfigABTest test)
    {
        var row = List.AddRow($"Test {test.test_id}");
        if (test.variants.Count == 0)
        {
            row.AddButton("Assign", () => ABTesting.Assign(test.test_id, 0, ""), 70);
        }
        else
        {
            var variants = test.variants.ConvertAll(variant => (Func<Node>)(() => AddVariant(test, variant)));
            AddExpandButton(row, variants);
        }
        row.AddCell(string.Create(CultureInfo.CurrentCulture,
            $"Test {test.test_id}, countries: {test.enabled_countries}, share: {test.percentage:P2}, variants: {test.variants.Count}"), 700);
    }

    private static void AddExpandButton(Node row, List<Func<Node>> variants)
    {
        var rows = new List<Node>();
        TextButton expand = null!;
        expand = row.AddButton("+", () =>
        {
            if (rows.Count > 0)
            {
                rows.ForEach(static variant => variant.Destroy());
                rows.Clear();
            }
            else
            {
                rows.AddRange(variants.Select(static add => add()));
                for (var i = 0; i < rows.Count; i++)
                    rows[i].Index = row.Index + 1 + i;
            }
            expand.Caption.Text = rows.Count > 0 ? "-" : "+";
            expand.Box.Color = rows.Count > 0 ? expandedColor : Color.White;
        }, 30);
        expand.Caption.Color = Color.Black;
        expand.Box.Color = Color.White;
    }

    private Node AddVariant(AppConfigABTest test, AppConfigABTestVariant variant)
    {
        var row = List.AddRow($"Variant {variant.variant_id}");
        row.AddCell("", 30);
        row.AddButton("Assign", () => ABTesting.Assign(test.test_id, variant.variant_id, variant.parameters), 70);
        row.AddCell($"Variant {variant.variant_id}", 200);
        return row;
    }

    private void OnClickAssignCustomTestButton()
    {
        if (!int.TryParse(custom_test_input_field.Text, CultureInfo.InvariantCulture, out var test)
            || !int.TryParse(custom_variant_input_field.Text, CultureInfo.InvariantCulture, out var variant))
            return;
        custom_test_input_field.Text = custom_variant_input_field.Text = "";
        ABTesting.Assign(test, variant, "");
    }
}
