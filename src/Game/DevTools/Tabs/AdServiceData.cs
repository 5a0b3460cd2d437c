using System.Globalization;
using Wumbles.Ads;

namespace Wumbles.DevTools;

/// <summary>The row of one ad: how far it is loaded, a button that shows it and one for its network.</summary>
public sealed class AdServiceData
{
    private readonly AdData ad_data;
    private readonly Node row;
    private readonly Label title_text;
    private readonly TextButton ad_state;
    private readonly TextButton disable;

    public AdServiceData(Node list, AdData _ad_data)
    {
        ad_data = _ad_data;
        row = list.AddRow(_ad_data.type);
        ad_state = row.AddButton("", ShowAd, 70);
        disable = row.AddButton("", TogleAdService, 70);
        ad_state.Caption.Color = disable.Caption.Color = Color.Black;
        title_text = row.AddCell("", 760);
    }

    public AdData Ad => ad_data;

    public void Remove() => row.Destroy();

    public static string Describe(string title, string type, int max_attempts, int attempt, int state, double preload_timeout)
    {
        var isUnlimited = max_attempts < 0;
        var left = attempt < 0 ? max_attempts : max_attempts - attempt;
        var next = state != AdData.STATE_EMPTY ? "0.00s" : isUnlimited || left > 0 ? Number(preload_timeout, "0.##") + "s" : "next session";
        return $"{title}, type: {type}, max load attempts: {(isUnlimited ? "unlimited" : Number(max_attempts))}, "
            + $"loads left: {(isUnlimited ? "unlimited" : Number(left))}, next load: {next}.";
    }

    public void Update()
    {
        title_text.Text = Describe(ad_data.ad_service?.title ?? "", ad_data.type, ad_data.max_attempts, ad_data.attempt, ad_data.state, ad_data.preload_timeout);
        (ad_state.Caption.Text, ad_state.Box.Color) = ad_data.state switch
        {
            AdData.STATE_LOADING => ("Loading", ConsoleParts.Yellow),
            AdData.STATE_LOADED => ("Loaded", ConsoleParts.Green),
            _ => ("Empty", Color.White),
        };
        (disable.Caption.Text, disable.Box.Color) = ad_data.ad_service?.state == AdService.STATE_ENABLED ? ("Disable", Color.White) : ("Enable", ConsoleParts.Red);
    }

    private void ShowAd()
    {
        if (ad_data.state != AdData.STATE_LOADED || ad_data.ad_service is not { } service || !service.ShowAd(ad_data))
            return;
        AdServices.active_service = service;
        service.location_showing = ad_data.ad_location;
    }

    private void TogleAdService() => ad_data.ad_service?.state =
        ad_data.ad_service.state == AdService.STATE_ENABLED ? AdService.STATE_DISABLED : AdService.STATE_ENABLED;

    private static string Number(double value, string format = "0") => value.ToString(format, CultureInfo.InvariantCulture);
}
