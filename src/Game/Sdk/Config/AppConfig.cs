namespace Wumbles.Sdk;

/// <summary>The app's remote configuration.</summary>
public static class AppConfig
{
    public static AppConfigSettings? settings => null;
}
