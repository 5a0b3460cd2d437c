/*
 * Copies the running scene's active backdrops onto a canvas and fades the copies in together.
 * OnCreated prepares an invisible, inactive group with an empty world node; Show fills that node,
 * switches the whole on and raises the group's alpha from 0 to 1.
 */
using Wumbles.Shell;

namespace Activities;

/// <summary>The game's scenery once more, without all that stands in it: what celebrates must not be seen twice.</summary>
public sealed class EndScreenScenery : Component
{
    private const float FadeSeconds = 0.4f;

    private UiGroup group = null!;
    private Node world = null!;

    /// <param name="canvas">Below all else on it.</param>
    public static EndScreenScenery Add(Node canvas) => FillsWindow.Add(canvas, "Scenery").Add(new EndScreenScenery());

    public void Show()
    {
        var scenery = Session.Scene.AllBelow<Backdrop>().Where(static backdrop => backdrop.IsActiveAndEnabled).ToList();
        // Without an active backdrop the node stays inactive, and no fade starts.
        if (scenery.Count == 0)
            return;
        Node.Active = true;
        // Lower Order is added first and, where it is equal, the larger Z: Order 0 at Z 5, then
        // Order 0 at Z 2, then Order 1.
        foreach (var part in scenery.OrderBy(static backdrop => backdrop.Order).ThenByDescending(static backdrop => backdrop.Node.WorldPosition.Z))
        {
            var place = world.Add(part.Node.Name, part.Node.WorldPosition);
            (place.Scale, place.Angle) = (part.Node.WorldScale, part.Node.WorldAngle);
            place.Add(new Backdrop { Sprite = part.Sprite, Size = part.Size, Color = part.Color, IsSeenFromAbove = part.IsSeenFromAbove, SidesOnly = part.SidesOnly, HeightOnly = part.HeightOnly });
        }
        Motion.Value(0, 1, FadeSeconds, Ease.OutSine, alpha => group.Alpha = alpha, this).Play();
    }

    protected override void OnCreated()
    {
        group = Node.Add(new UiGroup { Alpha = 0, FadesAsOne = true, BlocksTouches = false });
        world = Node.Add("World");
        world.Add(new WorldOnScreen());
        Node.Active = false;
    }
}
