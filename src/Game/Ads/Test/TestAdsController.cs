using MVC_PortraitNavigation.Base;

namespace Wumbles.Ads;

/// <summary>Covers the game with a test ad, which says what it stands for and ends by one of two buttons.</summary>
public static class TestAdsController
{
    private sealed class State
    {
        public Node? Shown;
        public bool Panel;
        public Action<bool>? Closed;
    }

    private static State Now => Session.Current.Get<State>();

    public static bool showPanel
    {
        get => Now.Panel;
        set => Now.Panel = value;
    }

    /// <param name="close_callback">Told whether the ad that shows next counts as watched.</param>
    public static void SetCloseCallback(Action<bool> close_callback) => Now.Closed = close_callback;

    public static void ShowPanelAd() => showPanel = true;

    public static void HidePanelAd() => showPanel = false;

    public static void CloseAd(bool completed)
    {
        Remove();
        var closed = Now.Closed;
        Now.Closed = null;
        closed?.Invoke(completed);
    }

    public static void ShowAd(string ad_type, string ad_location)
    {
        Remove();
        var canvas = Session.Current.Kept.AddCanvas("TestAd", order: AdCanvas.Order);
        canvas.AddUiFill("Sheet").Add(new UiImage { Color = Color.Hex("#2B2350") });
        canvas.AddUi("Location", new(1600, 140), new(0, 240)).Add(new Label { Text = ad_location, Size = 110 });
        canvas.AddUi("Type", new(1600, 100), new(0, 110)).Add(new Label { Text = ad_type, Size = 70, Color = Color.Hex("#CFC6F5") });
        AddButton("Completed", ButtonColor.Leaf, -330, true);
        AddButton("Not completed", ButtonColor.Tomato, 330, false);
        canvas.Wake();
        Now.Shown = canvas;

        void AddButton(string text, ButtonColor color, float x, bool completed) =>
            canvas.AddPlateButton(text, new(560, 170), color, new(x, -160), text).AddTriggerAction(() => CloseAd(completed));
    }

    public static void Remove()
    {
        Now.Shown?.Destroy();
        Now.Shown = null;
    }
}
