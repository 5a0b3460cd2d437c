/*
 * Looks at the field's text on every step and, when it has changed, judges three rules and updates
 * their checkmarks. IsPasswordFormatValid judges the same rules on demand, without looking at the
 * marks. Both read the text through Password, so the prompt counts as empty. Until Initialize has
 * given it a field, no mark changes and the password counts as too short.
 */
namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

/// <summary>Ticks the rules that a new password keeps, while it is typed.</summary>
public sealed class PasswordValidator : Component, IUsesPictures
{
    private const int MinLength = 8;
    private const string ERROR_MESSAGE_PASSWORD_LENGTH = "Password must be at least 8 characters long.";
    private const string ERROR_MESSAGE_PASSWORD_UPPERCASE = "Password must contain at least one lower & Uppercase letter.";
    private const string ERROR_MESSAGE_PASSWORD_NUMBER = "Password must contain at least one number.";
    private const float PUNCH_SCALE_DURATION = 0.8f;
    private const float PUNCH_SCALE_FACTOR = 0.3f;
    private const float PUNCH_VIBRATO = 2;

    /// <summary>
    /// The latest punch of each mark, kept so that Show can finish it before starting another.
    /// </summary>
    private readonly Dictionary<UiImage, Tween> punches = [];
    private TextField? pwInputField;
    private string? checkedText;

    public required UiImage LengthCheckmark { get; init; }

    public required UiImage UpperCheckmark { get; init; }

    public required UiImage NumberCheckmark { get; init; }

    public required Sprite CheckmarkValidSprite { get; init; }

    public required Sprite CheckmarkInvalidSprite { get; init; }

    /// <summary>The stars in an empty field keep no rule.</summary>
    private string Password => pwInputField?.Text is { } text and not PasswordInputField.PLACEHOLDER_PWD ? Clean(text) : "";

    /// <summary>A copied password may bring blanks of no width along.</summary>
    public static string Clean(string password) => password.Trim('\u200B');

    public void Initialize(TextField field) => pwInputField = field;

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(CheckmarkValidSprite);
        needs.Add(CheckmarkInvalidSprite);
    }

    public bool IsPasswordFormatValid(out string errorMessage)
    {
        var password = Password;
        // The first broken rule gives the message: "Abc1" is too short, "abcdefgh" lacks an
        // upper-case letter, "Abcdefgh" lacks a number, and "Abcdefg1" passes with an empty
        // message.
        errorMessage = password.Length < MinLength ? ERROR_MESSAGE_PASSWORD_LENGTH
            : !HasBothCases(password) ? ERROR_MESSAGE_PASSWORD_UPPERCASE
            : !password.Any(char.IsDigit) ? ERROR_MESSAGE_PASSWORD_NUMBER
            : "";
        return errorMessage.Length == 0;
    }

    protected override void OnStep()
    {
        // Comparing references avoids reading the text on each step. Before Initialize both are
        // null, so the code below always has a field. An equal text in a new string is only judged
        // again, with no visible change.
        if (ReferenceEquals(checkedText, pwInputField?.Text))
            return;
        checkedText = pwInputField!.Text;
        var password = Password;
        Show(LengthCheckmark, password.Length >= MinLength);
        Show(UpperCheckmark, HasBothCases(password));
        Show(NumberCheckmark, password.Any(char.IsDigit));
    }

    public void SetAsValid(UiImage mark) => Show(mark, true);

    public void SetAsInvalid(UiImage mark) => Show(mark, false);

    /// <summary>
    /// Goes by Unicode, so accented letters count too, while letters without case count for
    /// neither.
    /// </summary>
    private static bool HasBothCases(string password) => password.Any(char.IsUpper) && password.Any(char.IsLower);

    private void Show(UiImage mark, bool isMet)
    {
        var sprite = isMet ? CheckmarkValidSprite : CheckmarkInvalidSprite;
        // Without this, every keystroke would punch all three marks, not just the one whose rule
        // has changed.
        if (mark.Sprite == sprite)
            return;
        mark.Sprite = sprite;
        punches.GetValueOrDefault(mark).Complete(); // or the next one would start from a size in between
        punches[mark] = mark.Node.PunchScale(new(PUNCH_SCALE_FACTOR), PUNCH_SCALE_DURATION, PUNCH_VIBRATO, ease: Ease.InSine).Play();
    }
}
