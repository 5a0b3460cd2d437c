using System.Globalization;

namespace Wumbles.Sdk;

/// <summary>What only the device knows.</summary>
public static class NobiTools
{
    public static string GetDeviceLanguage() => CultureInfo.CurrentUICulture.Name;
}
