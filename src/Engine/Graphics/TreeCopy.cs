using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Shows another object with all below it once more, here and as it is now.</summary>
public sealed class TreeCopy : TreeRenderer
{
    public required Node Of { get; set; }

    protected internal override void Draw(DrawList list)
    {
        if (!Of.Exists() || !Matrix3x2.Invert(Of.WorldMatrix, out var home))
            return;
        var view = list.View;
        list.View = home * Node.WorldMatrix * view;
        DrawTree(Of, list, this);
        list.View = view;
    }
}
