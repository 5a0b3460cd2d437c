namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>A patch of mud. It fades as it is rubbed.</summary>
public sealed class Smudge : ToolTargetBase
{
    private const float SecondsToRub = 1.5f;

    private SpriteRenderer picture = null!;
    private float rubbed;

    public static Smudge Add(Node node, DrawingName drawing, float size = 1, float angle = 0, int order = Clinic.OnFur)
    {
        node.Scale = new(size);
        node.Angle = angle;
        return node.Add(new Smudge { picture = node.Add(new SpriteRenderer { Sprite = drawing, Order = order }) });
    }

    public void Rub(float seconds)
    {
        rubbed += seconds;
        picture.Alpha = 1 - 0.85f * rubbed / SecondsToRub;
        if (rubbed < SecondsToRub || IsCompleted)
            return;
        Node.Active = false;
        TargetComplete();
    }

    public void Vanish()
    {
        IsCompleted = true;
        Node.Active = false;
    }
}
