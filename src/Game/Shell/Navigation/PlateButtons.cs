namespace MVC_PortraitNavigation.Base;

/// <summary>Builds the app's thick buttons: a face that sinks onto its lip.</summary>
public static class PlateButtons
{
    public const float LipHeight = 16;

    /// <param name="button">Must not shrink on its own: <see cref="AnimatableButton.ScaleOnPointerDown"/> is off.</param>
    /// <returns>The button; what belongs on it goes onto the face: <see cref="FaceOf"/>.</returns>
    public static T AddPlateButton<T>(this Node parent, string name, Vector2 size, ButtonColor color, T button, Vector2 at = default, string text = "", float textSize = 60, bool isPill = false)
        where T : AnimatableButton
    {
        var node = parent.AddUi(name, size, at);
        var (_, face) = AddLayers(node, isPill ? color.Pill : color.Plate);
        if (text.Length > 0)
        {
            var words = face.Node.AddUiFill("Text", 20);
            if (isPill)
                words.Rect!.SizeDelta = new(-88, -40); // its ends are round
            words.Add(new Label
            {
                Text = text,
                Size = textSize,
                MinSize = textSize / 2,
                Weight = 135,
                Color = color.Lettering,
                ShadowColor = color.LetteringShade,
                ShadowOffset = new(0, -textSize * 0.05f - 1),
            });
        }
        node.Add(button);
        node.Add(new SinkingFace { Button = button, Face = face.Node });
        return button;
    }

    public static AnimatableButton AddPlateButton(this Node parent, string name, Vector2 size, ButtonColor color, Vector2 at = default, string text = "", float textSize = 60, bool isPill = false) =>
        parent.AddPlateButton(name, size, color, new AnimatableButton { ScaleOnPointerDown = false }, at, text, textSize, isPill);

    /// <summary>One of the ready round buttons.</summary>
    public static AnimatableButton AddRoundButton(this Node parent, string name, DrawingName drawing, float size, Vector2 at = default, Vector2? anchor = null)
    {
        var node = parent.AddUi(name, new(size), at, anchor);
        node.Add(new UiImage { Sprite = drawing });
        return node.Add(new AnimatableButton());
    }

    public static Node FaceOf(AnimatableButton button) => button.Node.Child("Face")!;

    /// <summary>Lip and face of a drawing that has both, in a frame that covers them together.</summary>
    public static (UiImage Lip, UiImage Face) AddLayers(Node node, DrawingName drawing)
    {
        var drawings = node.Session.Get<Drawings>();
        var lip = node.AddUiFill("Lip");
        lip.Rect!.OffsetMax = new(0, -LipHeight);
        var face = node.AddUiFill("Face");
        face.Rect!.OffsetMin = new(0, LipHeight);
        return (lip.Add(new UiImage { Sprite = drawings.Sprite(drawing, "lip") }), face.Add(new UiImage { Sprite = drawings.Sprite(drawing, "face") }));
    }
}
