using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;

namespace Wumbles.Parents;

/// <summary>Builds the strip of children, for the parents' home card and for the children's panel.</summary>
internal static class ChildPieces
{
    private static readonly Color arrows = Color.Hex("#8F70D9");

    public static AvatarDataset Avatars { get; } = new([.. Enum.GetValues<AvatarType>().Select(type => new AvatarEntry(type, new DrawingName($"parents/avatar-{type}")))]);

    /// <param name="place">From one child to the next.</param>
    /// <param name="face">The size of a picture.</param>
    public static ChildrenContainer AddChildren(this Node parent, Vector2 at, float place, float face, float nameSize, bool showPencil)
    {
        var strip = parent.AddUi("Children", new(place * 3, face + nameSize * 1.7f), at);
        var add = strip.AddUi("AddChild", new(place, strip.Rect!.Size.Y));
        add.Add(new UiImage { Color = Color.Clear });
        AddFace(add, face).Add(new UiImage { Sprite = Art.Parents.AddChild, CatchesTouches = false });
        AddName(add, nameSize, "Add child", ButtonColor.PaleInk);
        return strip.Add(new ChildrenContainer
        {
            SpawnParent = strip,
            LeftButton = AddArrow(strip, Art.Ui.ScrollLeft, -1),
            RightButton = AddArrow(strip, Art.Ui.ScrollRight, 1),
            AddChildButton = add.Add(new AnimatableButton()),
            AvatarDataset = Avatars,
            ShowPencil = showPencil,
            ProfileButtonTemplate = place => AddChild(place, strip.Rect.Size, face, nameSize),
        });
    }

    private static ProfileButton AddChild(Node strip, Vector2 size, float face, float nameSize)
    {
        var node = strip.AddUi("Child", new(size.X / 3, size.Y));
        node.Add(new UiImage { Color = Color.Clear });
        var picture = AddFace(node, face);
        var ring = picture.AddUi("Ring", new(face), new(0, 3));
        ring.Add(new UiImage { Sprite = Art.Parents.AvatarRing, CatchesTouches = false });
        var pencil = AddMark(picture, face, Art.Parents.MarkPencil, 78);
        var tick = AddMark(picture, face, Art.Ui.Tick, 84);
        return node.Add(new ProfileButton
        {
            ProfileImage = picture.Add(new UiImage { CatchesTouches = false }),
            ProfileName = AddName(node, nameSize, "", ButtonColor.Ink),
            PencilIcon = pencil,
            Ring = ring,
            Tick = tick,
        });
    }

    private static Node AddFace(Node button, float size) => button.AddUi("Face", new(size), new(0, -size / 2), new(0.5f, 1));

    private static Node AddMark(Node face, float faceSize, DrawingName drawing, float size)
    {
        var mark = face.AddUi("Mark", new(size), new Vector2(0.36f, -0.34f) * faceSize);
        mark.Add(new UiImage { Sprite = drawing, CatchesTouches = false });
        return mark;
    }

    private static Label AddName(Node button, float size, string text, Color color) =>
        button.AddUi("Name", new(button.Rect!.Size.X - 20, size * 1.4f), new(0, size * 0.8f), new(0.5f, 0))
            .Add(new Label { Text = text, HasTags = false, Size = size, MinSize = size / 2, Weight = 115, Color = color, Wraps = false });

    private static AnimatableButton AddArrow(Node strip, DrawingName drawing, int side)
    {
        var node = strip.AddUi("Arrow", new(84), new(side * 42, 20), new(side < 0 ? 0 : 1, 0.5f));
        node.Add(new UiImage { Sprite = drawing, Color = arrows });
        return node.Add(new AnimatableButton());
    }
}
