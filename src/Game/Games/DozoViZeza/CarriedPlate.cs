namespace Activities.DozoViZeza;

/// <summary>A full plate on its way out with its guest. So the next one finds a fresh one at once.</summary>
public sealed class CarriedPlate : Component
{
    private const float CarriedScale = 0.74f;
    private const float CarriedHeight = 1.26f;
    private const float SwayAngle = 3;
    private const float PutDownSeconds = 0.3f;

    private Tween swayTween;

    public static CarriedPlate Add(Node scene)
    {
        var node = scene.Add("Carried plate");
        node.Active = false;
        Plate.AddPicture(node);
        return node.Add(new CarriedPlate());
    }

    /// <summary>Its guest lifts it over the counter. From then on it goes where that one goes, with all that lies on it.</summary>
    public void LiftFrom(Plate plate, Node guest, float seconds)
    {
        swayTween.Stop();
        Node.SetParent(plate.Node.Parent!);
        (Node.Position, Node.Scale, Node.Angle, Node.Active) = (plate.InitPos, Vector3.One, 0, true);
        plate.HandOver(Node);
        Node.SetParent(guest);
        Motion.Together(
            Node.MoveTo(new(0, CarriedHeight / guest.Scale.Y, 0), seconds, Ease.InOutSine),
            Node.ScaleTo(CarriedScale / guest.Scale.Y, seconds, Ease.InOutSine)).Play();
    }

    /// <summary>Then the other one is there in its place, with the same food on it.</summary>
    public void PutDown(Node tablePlate)
    {
        swayTween.Stop();
        Node.SetParent(tablePlate.Parent!);
        Motion.Together(
            Node.MoveTo(tablePlate.Position, PutDownSeconds, Ease.InOutSine),
            Node.ScaleTo(tablePlate.Scale, PutDownSeconds, Ease.InOutSine),
            Node.TurnTo(0, PutDownSeconds, Ease.OutSine)).Play(() => (Node.Active, tablePlate.Active) = (false, true));
    }

    /// <summary>To and fro with each step.</summary>
    public void Sway(float stepSeconds)
    {
        Node.Angle = -SwayAngle;
        swayTween = Node.TurnTo(SwayAngle, stepSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
    }
}
