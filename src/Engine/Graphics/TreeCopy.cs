using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Shows another object with all below it once more, here and as it is now.</summary>
public sealed class TreeCopy : TreeRenderer
{
    private readonly List<int> orders = [];

    public required Node Of { get; set; }

    protected internal override void Draw(DrawList list)
    {
        if (!Of.Exists() || !Matrix3x2.Invert(Of.WorldMatrix, out var home))
            return;
        var view = list.View;
        list.View = home * Node.WorldMatrix * view;
        if (Of.GetAbove<TreeRenderer>() != null || Of.GetAbove<Canvas>() != null)
        {
            DrawTree(Of, list, this);
        }
        else
        {
            orders.Clear();
            ListOrders(Of);
            for (var i = 0; i < orders.Count; i++) // as in the world, where the tree alone doesn't say what lies in front
                DrawTree(Of, list, this, orders[i]);
        }
        list.View = view;
    }

    private void ListOrders(Node node)
    {
        if (!node.Active)
            return;
        for (var i = 0; i < node.Components.Count; i++)
        {
            if (node.Components[i] is not Renderer { IsLive: true } renderer)
                continue;
            if (orders.BinarySearch(renderer.Order) is < 0 and var place)
                orders.Insert(~place, renderer.Order);
            if (renderer is TreeRenderer)
                return;
        }
        for (var i = 0; i < node.Children.Count; i++)
            ListOrders(node.Children[i]);
    }
}
