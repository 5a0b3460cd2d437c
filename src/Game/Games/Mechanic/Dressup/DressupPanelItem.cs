using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>A picture on its plate, which is golden while its part is on the car.</summary>
public sealed class DressupPanelItem : Component
{
    private const float ChangeDuration = 0.3f;
    private const float PlateSize = 0.92f;
    private const float Rise = 0.26f;

    private SpriteRenderer gold = null!;
    private float restY;
    private Tween tween;

    public required DressupItem CorrespondingDressupItem { get; init; }

    public event Action<DressupPanelItem>? OnClick;

    public static DressupPanelItem Add(Node panel, float x, float y, int order, DressupItem part)
    {
        var node = panel.Add(part.Line, Props.At(x, y));
        Put(PicturePlate);
        var gold = Put(PicturePlateOn);
        gold.Alpha = 0;
        node.Add(new CircleCollider { Radius = 1.3f });
        node.Add(new InteractionDetector());
        return node.Add(new DressupPanelItem { CorrespondingDressupItem = part, gold = gold });

        SpriteRenderer Put(DrawingName drawing)
        {
            var plate = node.Put(drawing, 960, 540, PlateSize, order);
            return plate.Get<SpriteRenderer>()!;
        }
    }

    /// <summary>Shows whether its part is on the car.</summary>
    public void SetOutline(bool isOn)
    {
        CorrespondingDressupItem.SetOutline(isOn, ChangeDuration);
        Motion.Together(
            gold.FadeTo(isOn ? 1 : 0, ChangeDuration, Ease.Linear),
            Node.MoveYTo(isOn ? restY + Rise : restY, ChangeDuration, Ease.OutBack),
            Node.ScaleTo(isOn ? 1.06f : 1, ChangeDuration, Ease.OutBack)).Play(ref tween);
    }

    protected override void OnCreated()
    {
        restY = Node.Y;
        Get<InteractionDetector>()!.OnTouchDown += (_, _) => OnClick?.Invoke(this);
    }
}
