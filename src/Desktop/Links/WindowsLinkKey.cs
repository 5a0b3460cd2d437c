using System.Runtime.Versioning;
using Microsoft.Win32;

namespace Wumbles.Desktop.Links;

/// <summary>A key in this user's part of the registry.</summary>
[SupportedOSPlatform("windows")]
internal static class WindowsLinkKey
{
    public static void Register(string program)
    {
        using var scheme = Registry.CurrentUser.CreateSubKey(@"Software\Classes\" + LinkRegistration.Scheme);
        using var command = scheme.CreateSubKey(@"shell\open\command");
        var registered = (command.GetValue(null) as string)?.Split('"').ElementAtOrDefault(1);
        if (LinkRegistration.BelongsToAnother(registered, program))
            return;
        scheme.SetValue(null, "URL:Wumbles");
        scheme.SetValue("URL Protocol", ""); // without it the key is one for files
        command.SetValue(null, $"\"{program}\" {StartOptions.LinkOption} \"%1\"");
    }
}
