namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A spot of mud on the car. Under the sponge it gets wet, then thin, and then it is gone.</summary>
public sealed class MudSpot : ToolTargetBase
{
    private const float SecondsToRub = 1.6f;
    private const float Wet = 1 / 3f; // of the work

    private SpriteRenderer dry = null!;
    private SpriteRenderer wet = null!;
    private float rubbed;

    /// <summary>How much of it is done, from 0 to 1.</summary>
    public event Action<float>? Rubbed;

    /// <param name="place">On the car's sheet.</param>
    public static MudSpot Add(Node parent, (DrawingName Dry, DrawingName Wet) drawings, Vector2 place, float size, float angle, int order)
    {
        var spot = parent.Add("Mud", GrannysCar.OnBody(place.X, place.Y));
        spot.Scale = new(size);
        spot.Angle = -angle;
        var wet = Put(drawings.Wet);
        wet.Alpha = 0;
        return spot.Add(new MudSpot { wet = wet, dry = Put(drawings.Dry) });

        SpriteRenderer Put(DrawingName drawing) => spot.Put(drawing, 960, 540, 1, order, new(120, 92)).Get<SpriteRenderer>()!;
    }

    public void Rub(float seconds)
    {
        rubbed += seconds;
        var share = MathF.Min(rubbed / SecondsToRub, 1);
        dry.Alpha = 1 - MathF.Min(share / Wet, 1);
        wet.Alpha = share < Wet ? share / Wet : 1 - 0.5f * (share - Wet) / (1 - Wet); // what is left to do can always be seen
        Rubbed?.Invoke(share);
        if (share < 1 || IsCompleted)
            return;
        wet.FadeTo(0, 0.25f, Ease.OutSine).Play(() => Node.Active = false);
        TargetComplete();
    }
}
