/*
 * Builds the test ad on a canvas of its own and keeps its two labels, which
 * TestAdsController.ShowAd fills in once Add has returned. The buttons go through TestAdsEvents to
 * TestAdsController.CloseAd, which destroys the ad's node before it tells the result.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Ads;

/// <summary>A test ad: two lines that say what it stands for, and two buttons that end it.</summary>
public sealed class TestAdsReferences : Component
{
    public required Label textAdLocationName { get; init; }

    public required Label textAdTypeName { get; init; }

    public static TestAdsReferences Add()
    {
        var canvas = Session.Current.Kept.AddCanvas("TestAd", order: AdCanvas.Order);
        canvas.AddUiFill("Sheet").Add(new UiImage { Color = Color.Hex("#2B2350") });
        var ad = canvas.Add(new TestAdsReferences
        {
            textAdLocationName = canvas.AddUi("Location", new(1600, 140), new(0, 240)).Add(new Label { Size = 110 }),
            textAdTypeName = canvas.AddUi("Type", new(1600, 100), new(0, 110)).Add(new Label { Size = 70, Color = Color.Hex("#CFC6F5") }),
        });
        // The buttons are 560 wide and their positions 660 apart, which leaves a gap of 100.
        AddButton("Completed", ButtonColor.Leaf, -330, TestAdsEvents.CloseCompleted);
        AddButton("Not completed", ButtonColor.Tomato, 330, TestAdsEvents.CloseNotCompleted);
        // Woken last, when the labels and buttons are in place.
        canvas.Wake();
        return ad;

        void AddButton(string text, ButtonColor color, float x, Action close) =>
            canvas.AddPlateButton(text, new(560, 170), color, new(x, -160), text).AddTriggerAction(close);
    }
}
