namespace Activities.ColorCups;

/// <summary>The sky. A touch on it means: no glass after all.</summary>
public sealed class InteractiveBackground : AnimatableButton
{
    public static InteractiveBackground Add(Node scene)
    {
        var node = scene.Add("Sky", new(0, 0, 20));
        node.Add(new BoxCollider { Size = new(40, 25) });
        return node.Add(new InteractiveBackground { ScaleOnPointerDown = false, ClickSound = Audio.GenericSoundName.None });
    }

    public void SetBackground(DrawingName sky) => Node.Parent!.AddBackdrop(sky);
}
