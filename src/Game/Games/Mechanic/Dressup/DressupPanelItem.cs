/*
 * Joins a touchable picture to its part: a touch only raises OnClick, and the listener decides
 * whether Select or Deselect then changes part and outline together.
 */
namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>A picture to choose from, and the part of the car that it stands for.</summary>
public sealed class DressupPanelItem : Component
{
    public required DressupItem CorrespondingDressupItem { get; init; }

    public required DressupPanelItemOutline ItemOutline { get; init; }

    public event Action<DressupPanelItem>? OnClick;

    public static DressupPanelItem Add(Node panel, float x, float y, int order, DressupItem part)
    {
        // The node has its place before the outline is added, which takes that height as the one
        // to return to.
        var node = panel.Add(part.Line, Props.At(x, y));
        node.Add(new CircleCollider { Radius = 1.3f });
        node.Add(new InteractionDetector());
        return node.Add(new DressupPanelItem { CorrespondingDressupItem = part, ItemOutline = DressupPanelItemOutline.Add(node, order, part) });
    }

    /// <param name="landed">The car feels its weight.</param>
    public void Select(Action landed)
    {
        CorrespondingDressupItem.Select(landed);
        ItemOutline.Show();
    }

    public void Deselect()
    {
        CorrespondingDressupItem.Deselect();
        ItemOutline.Hide();
    }

    /// <summary>
    /// Relies on the detector being on the same node already, which is why Add puts it there before
    /// this component.
    /// </summary>
    protected override void OnCreated() => Get<InteractionDetector>()!.OnTouchDown += (_, _) => OnClick?.Invoke(this);
}
