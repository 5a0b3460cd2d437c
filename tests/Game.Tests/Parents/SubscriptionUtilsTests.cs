/*
 * Checks the texts and colours that the subscription screens take from
 * SubscriptionLocalizationManager. Each test sets the bindings first, because both the password
 * messages and SubscriptionUIBinding look their texts up there. A binding names a text by its key,
 * and its type decides whether that text is shown or read as a colour.
 */
using Subscription;
using Subscription.Localization;

namespace Wumbles.Game.Tests.Parents;

public sealed class SubscriptionUtilsTests : GameTest
{
    /// <summary>
    /// Broken rules are listed one to a line, each with a line break at its end. "Ab" has its
    /// capital but neither a digit nor enough letters, which gives two lines.
    /// </summary>
    [Theory]
    [InlineData("Abcdefg1", "")]
    [InlineData("abcdefg1", "upper\n")]
    [InlineData("Ab", "digit\nlength\n")]
    public void APasswordTellsWhichRulesItBreaks(string password, string expected)
    {
        SubscriptionLocalizationManager.SetUIBindings(new() { password_should_include_digit = "digit", password_should_include_upper = "upper", password_length_error = "length" });
        Assert.Equal(expected.Length == 0, SubscriptionUtils.IsPasswordValid(password, out var message));
        Assert.Equal(expected, message);
    }

    [Fact]
    public void OnlyTextsThatAreThereReachTheScreen()
    {
        SubscriptionLocalizationManager.SetUIBindings(new() { input_email = "Your\\nmail", input_password = "#FF0000", consent_toggle_newsletter = "reddish" });
        var canvas = Session.Scene.AddCanvas("Canvas");
        var label = canvas.AddUi("Label", new(100, 100)).Add(new Label { Text = "E-mail", Color = Color.White });
        // The header has no text and "reddish" is no colour. Both come after a good entry of their
        // kind, so they would spoil its result if they were applied.
        label.Node.Add(new SubscriptionUIBinding
        {
            bindings =
            [
                new(SubscriptionUIBindingObjectType.Text, "input_email"), new(SubscriptionUIBindingObjectType.Text, "sign_in_view_header"),
                new(SubscriptionUIBindingObjectType.TextColor, "input_password"), new(SubscriptionUIBindingObjectType.TextColor, "consent_toggle_newsletter"),
            ],
        });
        canvas.Wake();
        Assert.Equal(("Your\nmail", Color.Hex("#FF0000")), (label.Text, label.Color));
    }

    /// <summary>
    /// Short forms double each digit, so f80 becomes FF8800, and a fourth digit is the alpha. Green
    /// is the darker 008000 of CSS, whatever its capitals.
    /// </summary>
    [Theory]
    [InlineData("#f80", "#FF8800")]
    [InlineData("#f808", "#FF880088")]
    [InlineData("Green", "#008000")]
    public void ColoursAreThoseOfWebPages(string text, string expected)
    {
        SubscriptionLocalizationManager.SetUIBindings(new() { input_email = text });
        var image = Session.Scene.AddCanvas("Canvas").AddUi("Image", new(100, 100)).Add(new UiImage());
        image.Node.Add(new SubscriptionUIBinding { bindings = [new(SubscriptionUIBindingObjectType.ImageColor, "input_email")] });
        Session.Step();
        Assert.Equal(Color.Hex(expected), image.Color);
    }
}
