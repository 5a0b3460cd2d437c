namespace Zudadezadar.Gameplay.Police;

/// <summary>An eye behind a magnifying glass: huge, it looks where the finger goes, and blinks with the other one.</summary>
internal sealed class LensEye : Component
{
    private const float Farthest = 0.17f;
    private const float Speed = 0.12f;
    private const float LidSeconds = 0.06f;
    private const float SeenWithin = 1.2f, WholeWithin = 0.9f; // of the eye itself

    private Node eye = null!;
    private Node pupil = null!;
    private Node lid = null!;
    private Vector3 middle;
    private Vector2 goal = new(1, 0);
    private float open = 1;

    public required SkeletonRenderer Owner { get; init; }

    public static LensEye Add(Node glass, Vector3 at, int order, SkeletonRenderer owner)
    {
        var node = glass.Add("Eye", at);
        node.AddParts(Art.Games.Police.LensEye, order);
        return node.Add(new LensEye { Owner = owner, eye = node.Part("eye"), pupil = node.Part("pupil"), lid = node.Part("lid"), middle = node.Part("pupil").Position });
    }

    /// <summary>There it is!</summary>
    public void Widen() => Node.PunchScale(new(0.12f, 0.12f, 0), 0.5f, 3).Play();

    protected override void OnStep()
    {
        foreach (var touch in TouchManager.Instance.GetTouches())
        {
            if (TouchManager.Instance.TryGetTouchWorldPosition(touch.Id, out var finger))
                goal = finger - Node.WorldPosition.XY();
        }
        var way = goal.LengthSquared() > 1 ? Vector2.Normalize(goal) : goal;
        pupil.Position += (middle + (way * Farthest).WithZ(0) - pupil.Position) * Speed;
        var isShut = Owner.Skeleton.Shows(Owner.Figure.SlotIndex("lid-left"));
        open = Math.Clamp(open + (isShut ? -1 : 1) * Time.Delta / LidSeconds, 0, 1);
        var away = Vector2.Distance(Node.WorldPosition.XY(), Owner.PlaceOf(Owner.Skeleton.FindBone("eye-right")!).XY());
        var size = Math.Clamp((SeenWithin - away) / (SeenWithin - WholeWithin), 0, 1); // or it would have three eyes
        lid.Active = open == 0;
        lid.Scale = new(size);
        eye.Scale = pupil.Scale = new(size, size * open, 1);
    }
}
