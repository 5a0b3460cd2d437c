namespace Wumbles.Engine;

/// <summary>Draws all below its object as one thing, in the order of the tree.</summary>
public class TreeRenderer : Renderer
{
    public override Rect Bounds => Rect.Everywhere;

    protected internal override void Draw(DrawList list) => DrawTree(Node, list, this);

    /// <param name="drawer">Left out itself.</param>
    /// <param name="order">Only what has this one.</param>
    internal static void DrawTree(Node node, DrawList list, TreeRenderer? drawer = null, int? order = null)
    {
        if (!node.Active)
            return;
        var components = node.Components;
        var scopes = 0;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is IDrawScope scope && components[i].IsLive)
            {
                scope.BeginDraw(list);
                scopes++;
            }
        }
        for (var i = 0; i < components.Count; i++)
        {
            // An inner tree renderer draws what is below it in its own turn.
            if (components[i] is Renderer { IsLive: true } renderer && renderer != drawer)
            {
                if (order == null || renderer.Order == order)
                    renderer.Draw(list);
                if (renderer is TreeRenderer)
                {
                    EndScopes(components, scopes, list);
                    return;
                }
            }
        }
        var children = node.Children;
        for (var i = 0; i < children.Count; i++)
            DrawTree(children[i], list, drawer, order);
        EndScopes(components, scopes, list);
    }

    private static void EndScopes(IReadOnlyList<Component> components, int scopes, DrawList list)
    {
        for (var i = components.Count - 1; i >= 0 && scopes > 0; i--)
        {
            if (components[i] is IDrawScope scope && components[i].IsLive)
            {
                scope.EndDraw(list);
                scopes--;
            }
        }
    }
}
