namespace Wumbles.Shell;

/// <summary>Keeps the tabs' buttons side by side while the open one grows.</summary>
internal sealed class TabRow : Component
{
    private const float Gap = 4; // besides what the drawings keep free at their ends

    protected override void OnLateStep()
    {
        var left = 0f;
        for (var i = 0; i < Node.Children.Count; i++)
        {
            var tab = Node.Children[i];
            var width = tab.Rect!.Size.X * tab.Scale.X;
            var middle = left + width / 2;
            if (MathF.Abs(tab.X - middle) > 0.01f)
                tab.X = middle;
            left += width + Gap;
        }
    }
}
