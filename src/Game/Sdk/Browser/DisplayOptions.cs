namespace Wumbles.Sdk;

/// <param name="navigation_enabled">Links lead away from the opened page.</param>
/// <param name="input_html_tags_enabled">Forms can be filled in.</param>
public readonly record struct DisplayOptions(bool navigation_enabled, bool input_html_tags_enabled)
{
    public static DisplayOptions GetDefaultOptions() => new(AppConfig.settings?.allow_webview_navigation ?? false, false);
}
