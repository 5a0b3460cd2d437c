/*
 * Lets a setting that is stored as text be read and set as a bool, a number or an enum. The base
 * class writes a value to text when it is set and parses the text at each read, so no typed copy
 * is kept here that could drift from it. The sealed classes supply the matching pair of Write and
 * Read, where numbers use the invariant culture, so that a text written under one locale reads the
 * same under another.
 */
using System.Globalization;

namespace Subscription.Auth;

/// <summary>A value that is kept as text and used as something else.</summary>
public abstract class AuthenticationDataValue<T>(string savedDataKey, string defaultText) : AuthenticationDataStringValue(savedDataKey, defaultText)
{
    public new event Action<T>? OnValueChanged;

    public new T Value
    {
        get => Read(base.Value);
        set
        {
            var text = Write(value);
            // Compares texts, not values: if a number is stored as "abc" and reads as its default
            // 5, setting 5 still writes "5".
            if (text != base.Value)
                base.Value = text;
        }
    }

    protected abstract string Write(T value);

    /// <summary>Text that doesn't fit gives the default.</summary>
    protected abstract T Read(string text);

    /// <summary>
    /// The typed listeners come after the base call and get the parsed value, not the raw text.
    /// </summary>
    protected override void InvokeValueChangeEvent(string value)
    {
        base.InvokeValueChangeEvent(value);
        OnValueChanged?.Invoke(Read(value));
    }
}

public sealed class AuthenticationDataBoolValue(string savedDataKey, bool defaultValue) : AuthenticationDataValue<bool>(savedDataKey, defaultValue ? "1" : "0")
{
    protected override string Write(bool value) => value ? "1" : "0";

    protected override bool Read(string text) => text == "1";
}

public sealed class AuthenticationDataNumberValue<T>(string savedDataKey, T defaultNumValue) : AuthenticationDataValue<T>(savedDataKey, defaultNumValue.ToString(null, CultureInfo.InvariantCulture))
    where T : struct, IFormattable, IParsable<T>
{
    protected override string Write(T value) => value.ToString(null, CultureInfo.InvariantCulture);

    protected override T Read(string text) => T.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : defaultNumValue;
}

/// <summary>Writes the number and reads the name as well.</summary>
public sealed class AuthenticationDataEnumValue<T>(string savedDataKey, T defaultEnumValue) : AuthenticationDataValue<T>(savedDataKey, defaultEnumValue.ToString("D"))
    where T : struct, Enum
{
    protected override string Write(T value) => value.ToString("D");

    protected override T Read(string text) => Enum.TryParse<T>(text, out var value) ? value : defaultEnumValue;
}
