/*
 * Hands the field's text to EmailValidator whenever IsValid is read, which also renews
 * ValidationMessage: read IsValid before the message.
 */
namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

public sealed class EmailInputField : ParentalAreaInputFieldBase
{
    public override string DefaultText => "Enter your email address";

    public override bool IsValid
    {
        get
        {
            var isValid = EmailValidator.IsValid(InputText, out var message);
            ValidationMessage = message;
            return isValid;
        }
    }
}
