using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Localization;

namespace Subscription;

public static class SubscriptionUtils
{
    private const int ShortestPassword = 8;

    private sealed class Orders
    {
        public int Next = 200;
    }

    /// <summary>Where the next window is drawn: those made later lie above.</summary>
    public static int CanvasSortOrder
    {
        get => Session.Current.Get<Orders>().Next;
        set => Session.Current.Get<Orders>().Next = value;
    }

    public static bool IsEmailValid(string email) => EmailValidator.IsValid(email, out _);

    /// <param name="message">A line for each rule that it breaks, where there are texts for them.</param>
    public static bool IsPasswordValid(string password, out string message)
    {
        var broken = new List<string>();
        if (!CheckNumber(password))
            broken.Add(nameof(Translations.password_should_include_digit));
        if (!password.Any(char.IsUpper))
            broken.Add(nameof(Translations.password_should_include_upper));
        if (!CheckMinMaxLetter(password))
            broken.Add(nameof(Translations.password_length_error));
        if (!password.Any(char.IsLower))
            broken.Add(nameof(Translations.password_should_include_lower));
        message = string.Concat(broken.Select(static key => SubscriptionLocalizationManager.GetUIValue(key) + "\n"));
        return broken.Count == 0;
    }

    public static bool CheckNumber(string text) => text.Any(char.IsDigit);

    public static bool CheckMinMaxLetter(string text) => text.Length >= ShortestPassword;

    public static bool CheckLetterCasing(string text) => text.Any(char.IsUpper) && text.Any(char.IsLower);
}
