using System.Globalization;

namespace Wumbles.DevTools;

/// <summary>Puts this device into a test of the configuration, or into any other.</summary>
public sealed class ContentAB : ConsoleTab
{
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
            ABTestGroup.Add(List, test).ABTestAssignedEvent += OnABTestAssigned;
    }

    private static void OnABTestAssigned(AppConfigABTest test, AppConfigABTestVariant? variant) =>
        ABTesting.Assign(test.test_id, variant?.variant_id ?? 0, variant?.parameters ?? "");

    private void OnClickAssignCustomTestButton()
    {
        if (!int.TryParse(custom_test_input_field.Text, CultureInfo.InvariantCulture, out var test)
            || !int.TryParse(custom_variant_input_field.Text, CultureInfo.InvariantCulture, out var variant))
            return;
        custom_test_input_field.Text = custom_variant_input_field.Text = "";
        ABTesting.Assign(test, variant, "");
    }
}
