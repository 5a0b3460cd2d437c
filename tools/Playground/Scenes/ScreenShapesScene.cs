using Activities.Toolkit;

namespace Wumbles.Playground;

/// <summary>Things that keep their place when the screen turns, as it does here every few seconds.</summary>
internal static class ScreenShapesScene
{
    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        var meadow = scene.Add("Meadow");
        meadow.Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        meadow.Add(new FullScreenSprite());

        var area = scene.Add("Always in full view");
        area.Add(new SpriteRenderer { Sprite = Art.Ui.PanelCard, Size = new(12, 7), Alpha = 0.5f });
        var frame = area.Add(new BoxCollider { Size = new(12, 7) });
        area.Add(new FitCameraToCollider { TargetCollider = frame });

        DrawingName[] foods = [Art.Foods.Apple, Art.Foods.Banana, Art.Foods.Carrot, Art.Foods.Cherry, Art.Foods.Grapes, Art.Foods.Lemon, Art.Foods.Pear, Art.Foods.Strawberry, Art.Foods.Orange];
        foreach (var anchor in Enum.GetValues<ScreenAnchor>())
            scene.AddSprite(foods[(int)anchor]).Node.Add(new ObjectClamperToSide { Anchor = anchor });
        foreach (var side in Enum.GetValues<AlignType>())
            scene.AddSprite(Art.ItemStar, 0.9f, new(2.5f, 1.5f)).Node.Add(new AlignWithCameraBounds { AlignType = side });

        var balloon = scene.AddSprite(Art.ItemRocket, 3, new(-3, 0)).Node;
        balloon.Add(new AspectRatioScaler { TargetTransform = balloon, NarrowestAspect = 9 / 16f, WidestAspect = 16 / 9f });

        scene.Add(new ToolkitGalleryScene.Every(4, () =>
        {
            if (ScreenOrientationHelper.PortraitMode)
                ScreenOrientationHelper.ForceLandscapeLeft();
            else
                ScreenOrientationHelper.ForcePortrait();
        }));

        var panel = scene.AddCanvas("Interface").AddUiFill("Panel");
        panel.Add(new UiImage { Color = Color.Hex("#3A2A7820"), CatchesTouches = false });
        panel.Add(new TopNotchImitator());
    }
}
