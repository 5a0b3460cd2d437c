using Activities.LogicLink;

namespace Wumbles.Playground;

/// <summary>What the robot of each pair does, again and again. The arrow leads to more of them.</summary>
internal static class RobotActsScene
{
    private const int Columns = 7;
    private const int Rows = 3;

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera());
        scene.Add("Background").Add(new SpriteRenderer { Sprite = Art.Games.LogicLink.BgWorkshopDay, Order = -10 });
        var pairs = MagnetIconGroupsDataset.IconGroups.SelectMany(static group => group.IconsData).Distinct();
        var pages = pairs.Chunk(Columns * Rows).Select(page => AddPage(scene, page)).ToArray();
        scene.AddPageArrow(pages);
    }

    private static Node AddPage(Node scene, MagnetIconsData[] pairs)
    {
        var page = scene.Add("Page");
        foreach (var (i, pair) in pairs.Index())
        {
            var figure = MagnetRobot.AddFigure(page.Add("Place", new(-7.8f + i % Columns * 2.5f, 2 - i / Columns * 3.5f, 0)), "Sky", pair, height: 2.5f);
            var actor = MagnetRobot.AddActor(figure, pair);
            figure.Node.Add(new ToolkitGalleryScene.Every(2, () => actor.Play(volume: 0)));
        }
        page.Active = scene.Children.Count(static child => child.Name == "Page") == 1;
        return page;
    }
}
