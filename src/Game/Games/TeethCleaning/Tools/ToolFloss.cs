using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>Pulls out what it meets between the teeth.</summary>
public sealed class ToolFloss : ToolBase
{
    private const float Reach = 1;

    public override ToolType ToolType => ToolType.Floss;

    /// <summary>What there is to pull out.</summary>
    public IReadOnlyList<FlossableObject> FlossableObjects { get; set; } = [];

    public event Action<FlossableObject>? OnFlossableHit;

    public static ToolFloss Add(Node room)
    {
        var picture = AddPicture(room, Floss, new(210, 70));
        return picture.Parent!.Add(new ToolFloss { Picture = picture, Tip = picture.Parent, PositionWhenActive = new(6.4f, -1.4f, 0), RotationWhenActive = -20, ScaleWhenActive = 0.9f, DragRotationTarget = 6 });
    }

    /// <summary>Who touches food beside it means that, and not the floss.</summary>
    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        if (IsActiveInPart && FlossableObjects.Any(bit => !bit.IsHit && Vector2.Distance(bit.Node.WorldPosition.XY(), Aim.Finger) < Aim.FingersWidth))
            Come();
    }

    protected override void UpdateDraggingState()
    {
        base.UpdateDraggingState();
        for (var i = 0; i < FlossableObjects.Count && IsActiveInPart; i++)
        {
            var (bit, place) = (FlossableObjects[i], FlossableObjects[i].Node.WorldPosition.XY());
            if (!bit.IsHit && (!IsCalled && IsOver(place, Reach) || IsFingerOn(place))) // on its way to a tap it passes others
                OnFlossableHit?.Invoke(bit);
        }
    }
}
