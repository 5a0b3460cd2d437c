namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>What the sponge does to the car: it takes off the mud below it, one spot at a time, however fast it goes.</summary>
public sealed class Scrubbing : Component
{
    private const float Reach = 1.15f; // from a spot to the sponge's middle, or to the finger
    private const float StillShare = 0.35f; // a hand that only presses gets on, too
    private const float StrokeSeconds = 0.15f; // a hand that turns is still for a moment
    private const float TapRubs = 0.6f; // seconds: a tap does as much
    private const float Squeeze = 0.06f;
    private const float PauseBetweenGiggles = 5;

    private readonly AudioForTimePlayer sound = new() { AudioToPlay = "Mechanic/Sponge" };
    private float moving;
    private float way;
    private double latestGiggle;

    public required DraggableObject Sponge { get; init; }

    /// <summary>Its picture in the air, and on the paint.</summary>
    public required (Node Loose, Node Pressed) Looks { get; init; }

    public required IReadOnlyList<MudSpot> Mud { get; init; }

    public required GrannysCar Car { get; init; }

    protected override void OnCreated()
    {
        Press(false);
        Sponge.OnDragMoved += Move;
        Sponge.OnDragStarted += LookAtSponge;
        Sponge.OnDragEnded += () =>
        {
            Press(false);
            Car.Granny.StopFollowingWithBone();
        };
        Sponge.OnTapped += _ => FindNearest()?.Rub(TapRubs);
    }

    protected override void OnStep()
    {
        if (Sponge.IsDragging && FindNearest() is { } spot)
        {
            spot.Rub(Time.Delta * (moving > 0 ? 1 : StillShare));
            sound.PlayAudio();
        }
        sound.TryDisableAudio();
    }

    protected override void OnDisabled() => sound.ForceDisableAudio();

    private MudSpot? FindNearest()
    {
        MudSpot? nearest = null;
        var least = Reach;
        for (var i = 0; i < Mud.Count; i++)
        {
            var distance = Sponge.Aim.DistanceTo(Mud[i].Node.WorldPosition.XY());
            if (!Mud[i].IsCompleted && distance < least)
                (nearest, least) = (Mud[i], distance);
        }
        return nearest;
    }

    private void Move(float step)
    {
        moving = step > 0.01f ? StrokeSeconds : moving - Time.Delta;
        way += step;
        var onCar = Car.Body.ToLocal(Node.WorldPosition);
        Press(MathF.Abs(onCar.X) < 4.9f && onCar.Y is > -0.6f and < 5.3f);
        var squeeze = Squeeze * MathF.Sin(way * 2.4f);
        Looks.Pressed.Scale = new(1 + squeeze, 1 - squeeze, 1);
        if (Vector3.Distance(onCar, GrannysCar.OnBody(478, 230)) < 1.3f && Time.Now > latestGiggle + PauseBetweenGiggles)
        {
            latestGiggle = Time.Now;
            Car.Granny.PlayReaction(NPCResponseType.GoodChoice, onReactionFinished: LookAtSponge);
        }
    }

    private void LookAtSponge()
    {
        if (Sponge.IsDragging)
            Car.Granny.BeginFollowingWithBone(Node);
    }

    private void Press(bool isPressed) => (Looks.Pressed.Active, Looks.Loose.Active) = (isPressed, !isPressed);
}
