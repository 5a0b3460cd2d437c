namespace Subscription.Localization;

/// <summary>Texts and colours for the account's screens, named by screen and role. What is missing stays as it is.</summary>
public sealed record Translations
{
    public string? parental_gate_top_text { get; init; }
    public string? parental_gate_bottom_text { get; init; }
    public string? parental_gate_info_text { get; init; }
    public string? sign_in_view_header { get; init; }
    public string? sign_in_view_forgot_password_button { get; init; }
    public string? create_account_view_header { get; init; }
    public string? create_account_view_email_consent { get; init; }
    public string? forgot_password_popup_header { get; init; }
    public string? delete_account_popup_header { get; init; }
    public string? feedback_email_popup_header { get; init; }
    public string? consent_toggle_promotions { get; init; }
    public string? consent_toggle_newsletter { get; init; }
    public string? input_email { get; init; }
    public string? input_password { get; init; }
    public string? password_should_include_digit { get; init; }
    public string? password_should_include_upper { get; init; }
    public string? password_should_include_lower { get; init; }
    public string? password_length_error { get; init; }

    /// <summary>By their names.</summary>
    internal IEnumerable<(string Key, string? Text)> All =>
    [
        (nameof(parental_gate_top_text), parental_gate_top_text),
        (nameof(parental_gate_bottom_text), parental_gate_bottom_text),
        (nameof(parental_gate_info_text), parental_gate_info_text),
        (nameof(sign_in_view_header), sign_in_view_header),
        (nameof(sign_in_view_forgot_password_button), sign_in_view_forgot_password_button),
        (nameof(create_account_view_header), create_account_view_header),
        (nameof(create_account_view_email_consent), create_account_view_email_consent),
        (nameof(forgot_password_popup_header), forgot_password_popup_header),
        (nameof(delete_account_popup_header), delete_account_popup_header),
        (nameof(feedback_email_popup_header), feedback_email_popup_header),
        (nameof(consent_toggle_promotions), consent_toggle_promotions),
        (nameof(consent_toggle_newsletter), consent_toggle_newsletter),
        (nameof(input_email), input_email),
        (nameof(input_password), input_password),
        (nameof(password_should_include_digit), password_should_include_digit),
        (nameof(password_should_include_upper), password_should_include_upper),
        (nameof(password_should_include_lower), password_should_include_lower),
        (nameof(password_length_error), password_length_error),
    ];
}
