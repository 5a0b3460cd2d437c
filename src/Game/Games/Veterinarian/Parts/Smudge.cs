namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>A patch of mud. It fades as it is rubbed.</summary>
public sealed class Smudge : ToolTargetBase
{
    private const float SecondsToRub = 1.5f;

    private static readonly Color wet = Color.Hex("#D0A08E"); // darker than the darkest fur

    private SpriteRenderer picture = null!;
    private float rubbed;

    public Rect Area => picture.WorldBounds;

    public static Smudge Add(Node node, DrawingName drawing, float size = 1, float angle = 0, int order = Clinic.OnFur)
    {
        node.Scale = new(size);
        node.Angle = angle;
        return node.Add(new Smudge { picture = node.Add(new SpriteRenderer { Sprite = drawing, Order = order, Color = wet }) });
    }

    public void Rub(float seconds)
    {
        rubbed += seconds;
        picture.Alpha = 1 - 0.5f * rubbed / SecondsToRub; // what is left to do can always be seen
        if (rubbed < SecondsToRub || IsCompleted)
            return;
        Motion.Together(picture.FadeTo(0, 0.2f, Ease.OutSine), Node.ScaleTo(Node.Scale * 1.15f, 0.2f, Ease.OutSine)).Play(() => Node.Active = false);
        TargetComplete();
    }

    public void Vanish()
    {
        IsCompleted = true;
        Node.Active = false;
    }
}
