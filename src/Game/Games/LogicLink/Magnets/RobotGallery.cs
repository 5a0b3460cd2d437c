namespace Activities.LogicLink;

/// <summary>The robots of the round before look on from the rail, so that one sees what one has made. They cheer at each new one.</summary>
public sealed class RobotGallery : Component
{
    private const int Order = 6; // before the rail
    private const float Height = 1.3f;
    private const float FeetY = 4.06f;
    private const float LastX = 8.8f; // the bar ends far to the left of the first
    private const float Step = 1.2f;
    private const float ComeSeconds = 0.35f;
    private const float ComeDelay = 0.12f;
    private const float LeaveSeconds = 0.2f;

    private readonly List<MagnetRobotWorldSpineController[]> rounds = [];
    private MagnetRobotWorldSpineController[] present = [];

    /// <summary>While the scene is built, so that all pictures are ready when they come.</summary>
    public static RobotGallery Add(Node scene, IEnumerable<LinkingPart> parts)
    {
        var gallery = scene.Add("Gallery", new(0, FeetY, 0)).Add(new RobotGallery());
        gallery.rounds.AddRange(parts.Select(part => part.Magnets.Select(gallery.AddRobot).ToArray()));
        return gallery;
    }

    /// <summary>They take the place of those who stand there.</summary>
    public void Welcome(int round)
    {
        foreach (var robot in present)
        {
            var place = robot.Node.Parent!;
            place.ScaleTo(0, LeaveSeconds, Ease.InQuad).Play(() => place.Active = false);
        }
        present = rounds[round];
        for (var i = 0; i < present.Length; i++)
        {
            var place = present[i].Node.Parent!;
            place.Active = true;
            place.Scale = Vector3.Zero;
            place.ScaleTo(1, ComeSeconds, Ease.OutBack).Play(LeaveSeconds + i * ComeDelay);
        }
        Cheer();
    }

    /// <summary>Then they stand still again: what happens below matters more.</summary>
    public void Cheer()
    {
        foreach (var robot in present)
            robot.PlayRandomAnimation(MagnetRobotSpineAnimationsMixType.Happy, loop: false);
    }

    private MagnetRobotWorldSpineController AddRobot(Magnet magnet, int i)
    {
        var place = Node.Add("Place", new(LastX - Step * i, 0, 0));
        place.Active = false;
        return MagnetRobot.AddFigure(place, magnet.RobotSkin, magnet.Icons.Found, Height, Order);
    }
}
