/*
 * AddChildren puts together a ChildrenContainer: the strip, two arrows, the adding button and a
 * template from which the container makes a button for each child later on. The parents' strip
 * gets a second, row-shaped look of the adding button, which LyingLayout swaps in when the screen
 * lies; the children's panel has a single look and an invitation. The isRow flag goes down through
 * AddPlace and AddFaceAndName, so that a child, the adding face and the naming face line up alike.
 * A change to the row sizes has to suit all three.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;

namespace Wumbles.Parents;

/// <summary>Builds the strip of children, for the parents' home card and for the children's panel.</summary>
internal static class ChildPieces
{
    private const float RowFace = 136;
    private const float RowNameSize = 56;
    private const string NameYourChild = "Name your child";

    private static readonly Color arrows = Palette.Plum;

    /// <summary>
    /// Has an entry for each value of AvatarType, None included, so users that offer a choice must
    /// leave None out. The drawing's name is made from the enum name: renaming a value also changes
    /// which drawing is looked up.
    /// </summary>
    public static AvatarDataset Avatars { get; } = new([.. Enum.GetValues<AvatarType>().Select(type => new AvatarEntry(type, new DrawingName($"parents/avatar-{type}")))]);

    /// <param name="place">From one child to the next.</param>
    /// <param name="face">The size of a picture.</param>
    /// <param name="isForParents">A tap changes a child. Where the screen lies, each has a row of its own.</param>
    public static ChildrenContainer AddChildren(this Node parent, Vector2 at, float place, float face, float nameSize, bool isForParents)
    {
        // Three places wide, and high enough for the name below the picture: a face of 200 with a
        // name size of 50 gives 200 + 85 = 285.
        var strip = parent.AddUi("Children", new(place * 3, face + nameSize * 1.7f), at);
        var add = strip.AddUi("AddChild", new(place, strip.Rect!.Size.Y));
        var addBelow = AddPlace(add, isRow: false);
        List<Node> further = [AddAddingFace(addBelow, face, nameSize, isRow: false)];
        List<Node> first = [];
        var (left, right) = (AddArrow(strip, Art.Ui.ScrollLeft, -1), AddArrow(strip, Art.Ui.ScrollRight, 1));
        if (isForParents)
        {
            // Both shapes go into the same lists. AddChildButton.Ask chooses between naming and
            // adding, while LyingLayout chooses the place around them, so the two switches don't
            // get in each other's way.
            var addBeside = AddPlace(add, isRow: true);
            further.Add(AddAddingFace(addBeside, RowFace, RowNameSize, isRow: true));
            first.Add(AddNamingFace(addBelow, face, nameSize, isRow: false));
            first.Add(AddNamingFace(addBeside, RowFace, RowNameSize * 0.9f, isRow: true)); // in one line
            LyingLayout.Of(parent)
                .Put(strip, 152, 411, 664, 522)
                .Show(addBelow, whenLying: false)
                .Show(addBeside, whenLying: true)
                .Set(left.Node, new(548, 304), new(72))
                .Set(right.Node, new(-32, 304), new(72));
        }
        else
        {
            first.Add(AddInvitation(add));
        }
        return strip.Add(new ChildrenContainer
        {
            SpawnParent = strip,
            LeftButton = left,
            RightButton = right,
            AddChildButton = add.Add(new AddChildButton { First = first, Further = further }),
            AvatarDataset = Avatars,
            ShowPencil = isForParents,
            StacksWhenLying = isForParents,
            ProfileButtonTemplate = (strip, isRow, note) =>
            {
                // Runs whenever the container rebuilds its buttons, not while the strip is built.
                // A row takes the fixed row sizes, whatever face and nameSize the caller gave.
                var child = AddChild(strip, isRow ? RowFace : face, isRow ? RowNameSize : nameSize, isRow);
                if (isForParents && note.Length > 0)
                    AddNote(child, note, isRow);
                return child;
            },
        });
    }

    private static ProfileButton AddChild(Node strip, float face, float nameSize, bool isRow)
    {
        // Read at each call, as the layout may have resized the strip since. Three children share
        // it along the side on which they line up: a lying strip of 664 by 522 gives rows of 664
        // by 174. The three has to agree with MAX_VISIBLE_CHILDREN in ChildrenContainer.
        var size = strip.Rect!.Size;
        var node = strip.AddUi("Child", isRow ? new(size.X, size.Y / 3) : new(size.X / 3, size.Y));
        var (picture, name) = AddFaceAndName(AddPlace(node, isRow), face, nameSize, isRow);
        var ring = picture.AddUi("Ring", new(face), new(0, 3));
        ring.Add(new UiImage { Sprite = Art.Parents.AvatarRing, CatchesTouches = false });
        var furless = FurlessFace.Add(picture, face);
        // The ring was added to the picture first; index 0 puts the face before it, so that the
        // ring lies on top.
        furless.Face.Index = 0;
        return node.Add(new ProfileButton
        {
            ProfileImage = picture.Add(new UiImage { CatchesTouches = false }),
            FurlessFace = furless,
            ProfileName = name,
            PencilIcon = AddMark(picture, face, Art.Parents.MarkPencil, isRow ? 56 : 78),
            Ring = ring,
            Tick = AddMark(picture, face, Art.Ui.Tick, 84),
            ClickCancelThreshPixels = AnimatableButton.SlidingTap,
        });
    }

    /// <summary>
    /// Makes room for a second line by moving the name up, 22 in a row or 12 below a picture, and
    /// cutting its box to 96 or 60 high. The note becomes a sibling of the name, so it moves along
    /// with the place.
    /// </summary>
    private static void AddNote(ProfileButton child, string text, bool isRow)
    {
        var name = child.ProfileName.Node;
        name.Rect!.Offset += new Vector2(0, isRow ? 22 : 12);
        name.Rect.SizeDelta = name.Rect.SizeDelta with { Y = isRow ? 96 : 60 };
        var note = isRow ? name.Parent!.AddUi("Note", new(424, 50), new(-123, -38), pivot: new(0, 0.5f)) : name.Parent!.AddUi("Note", new(260, 40), new(0, 6), new(0.5f, 0));
        note.Add(new Label { Text = text, Size = isRow ? 38 : 32, Weight = 105, Color = ButtonColor.SoftInk, Align = isRow ? TextAlign.Left : TextAlign.Center });
    }

    private static Node AddPlace(Node button, bool isRow)
    {
        var place = button.AddUi("Place", isRow ? new(664, 182) : button.Rect!.Size);
        // The clear image draws nothing but, unlike the pictures inside, does not turn
        // CatchesTouches off, so the whole place can take a tap and not just what is seen.
        place.Add(isRow ? new UiImage { Sprite = Art.Parents.Row } : new UiImage { Color = Color.Clear });
        return place;
    }

    /// <summary>
    /// In a row the face stands left of the middle with the name beside it. Otherwise the face
    /// hangs from the top edge and the name stands on the bottom one: a name size of 50 gives a box
    /// 80 high with its middle at 40.
    /// </summary>
    private static (Node Face, Label Name) AddFaceAndName(Node place, float face, float nameSize, bool isRow)
    {
        var picture = isRow ? place.AddUi("Face", new(face), new(-226, 5)) : place.AddUi("Face", new(face), new(0, -face / 2), new(0.5f, 1));
        var name = isRow ? place.AddUi("Name", new(424, 140), new(-123, 5), pivot: new(0, 0.5f)) : place.AddUi("Name", new(place.Rect!.Size.X - 20, nameSize * 1.6f), new(0, nameSize * 0.8f), new(0.5f, 0));
        // Tags are off because the text can be a name that somebody typed.
        return (picture, name.Add(new Label { HasTags = false, Size = nameSize, MinSize = nameSize / 2, Weight = 115, LineSpacing = 1.1f, Color = ButtonColor.Ink, Align = isRow ? TextAlign.Left : TextAlign.Center }));
    }

    private static Node AddAddingFace(Node place, float face, float nameSize, bool isRow)
    {
        // One node around picture and name, so that Ask can switch both together.
        var look = place.AddUiFill("Adding");
        var (picture, name) = AddFaceAndName(look, face, nameSize, isRow);
        picture.Add(new UiImage { Sprite = Art.Parents.AddChild, CatchesTouches = false });
        (name.Text, name.Color) = ("Add child", ButtonColor.SoftInk);
        return look;
    }

    private static Node AddNamingFace(Node place, float face, float nameSize, bool isRow)
    {
        var look = place.AddUiFill("Naming");
        var (picture, name) = AddFaceAndName(look, face, nameSize, isRow);
        EmptyPlace.Add(picture, face);
        name.Text = NameYourChild;
        if (!isRow)
            name.Node.Rect!.SetSize(face * 2, name.Node.Rect.Size.Y); // it stands alone
        return look;
    }

    /// <summary>Fills the children's panel, as nobody else is there yet.</summary>
    private static Node AddInvitation(Node add)
    {
        var look = add.AddUiFill("Naming");
        EmptyPlace.Add(look, 400, new(0, 112));
        var row = look.AddRow("Name", new(636, 142), new(0, -165));
        row.AddUi("Text", new(560, 100), new(0, 5)).Add(new Label { Text = NameYourChild, Size = 58, Weight = 115, Color = ButtonColor.Ink });
        return look;
    }

    private static Node AddMark(Node face, float faceSize, DrawingName drawing, float size)
    {
        // The offset grows with the face, which keeps the mark at the lower right: on a row's face
        // of 136 it stands at about (49, -46).
        var mark = face.AddUi("Mark", new(size), new Vector2(0.36f, -0.34f) * faceSize);
        mark.Add(new UiImage { Sprite = drawing, CatchesTouches = false });
        return mark;
    }

    private static AnimatableButton AddArrow(Node strip, DrawingName drawing, int side)
    {
        // With side -1 or 1 the arrow is tied to the left or right edge. Moved out by 42, half its
        // width, it lies just outside the strip and covers no child.
        var node = strip.AddUi("Arrow", new(84), new(side * 42, 20), new(side < 0 ? 0 : 1, 0.5f));
        node.Add(new UiImage { Sprite = drawing, Color = arrows });
        return node.Add(new AnimatableButton());
    }
}
