using System.Globalization;
using MVC_PortraitNavigation.Base;

namespace Wumbles.Parents;

/// <summary>
/// Lies over the picture of a child without a friend: a Wumble without fur, in a colour of its own and with the first letter
/// of the name. So children know themselves before they can read.
/// </summary>
public sealed class FurlessFace(Node face, UiImage friend, Label letter)
{
    private static readonly Color[] colors = [Palette.RoseLight, Palette.SkyLight, Palette.SunnyLight, Palette.LagoonLight, Palette.TangerineLight, Palette.PlumLight];

    public Node Face => face;

    /// <param name="size">Of the picture.</param>
    public static FurlessFace Add(Node picture, float size)
    {
        var drawing = Art.Parents.AvatarNone;
        var scale = size / ((Sprite)drawing).Size.X;
        var face = picture.AddUi("Furless", new(size));
        face.AddLayer(drawing, "place", scale);
        var friend = face.AddLayer(drawing, "friend", scale);
        var letter = face.AddUi("Letter", new Vector2(200) * scale, new(0, -54 * scale)).Add(new Label { HasTags = false, Size = 164 * scale, Weight = 150, Color = ButtonColor.Ink, Wraps = false });
        return new(face, friend, letter);
    }

    public void Show(ProfileData child)
    {
        face.Active = child.AvatarType == AvatarType.None || !Enum.IsDefined(child.AvatarType);
        friend.Color = colors[Math.Max(child.ID - 1, 0) % colors.Length];
        letter.Text = child.Name == ProfileData.DEFAULT_NAME ? "?" : StringInfo.GetNextTextElement(child.Name);
    }
}
