namespace Activities.LogicLink;

/// <summary>Robots of earlier rounds look on from the rail, so that one sees what one has made. They cheer at each new one.</summary>
public sealed class RobotGallery : Component
{
    private const int Order = 6; // before the rail
    private const float Height = 1.08f;
    private const float FeetY = 4.06f;
    private const float LastX = 9; // the bar ends far to the left of the first
    private const float Step = 0.68f;
    private const float ComeSeconds = 0.35f;
    private const float ComeDelay = 0.12f;

    private readonly List<MagnetRobotWorldSpineController> robots = [];
    private int present;

    /// <summary>While the scene is built, so that all pictures are ready when they come.</summary>
    public static RobotGallery Add(Node scene, IEnumerable<Magnet> magnets)
    {
        var gallery = scene.Add("Gallery", new(0, FeetY, 0)).Add(new RobotGallery());
        foreach (var magnet in magnets)
        {
            var place = gallery.Node.Add("Place", new(LastX - Step * gallery.robots.Count, 0, 0));
            place.Active = false;
            gallery.robots.Add(MagnetRobot.AddFigure(place, magnet.RobotSkin, magnet.Icons.Found, Height, Order));
        }
        return gallery;
    }

    public void Welcome(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var place = robots[present++].Node.Parent!;
            place.Active = true;
            place.Scale = Vector3.Zero;
            place.ScaleTo(1, ComeSeconds, Ease.OutBack).Play(i * ComeDelay);
        }
        Cheer();
    }

    /// <summary>Then they stand still again: what happens below matters more.</summary>
    public void Cheer()
    {
        foreach (var robot in robots.Take(present))
            robot.PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Happy, loop: false);
    }
}
