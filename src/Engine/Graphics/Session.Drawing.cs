namespace Wumbles.Engine;

/// <summary>Drawing, and the order of things in it.</summary>
public sealed partial class Session
{
    private readonly List<Renderer> worldThings = [];
    private readonly List<Canvas> canvases = [];
    private readonly List<IPickable> worldPickables = [];
    private readonly List<Collider> colliders = [];
    private readonly List<Camera> cameras = [];
    private int listedVersion = -1;
    private Camera? camera;

    /// <summary>What is seen behind everything. The last scene's stays while the next gets ready.</summary>
    public Color Background { get; private set; } = Color.Hex("#FFF6E6");

    public Camera? MainCamera
    {
        get
        {
            // Created hooks already ask what is seen, when nothing is enabled yet.
            foreach (var eye in cameras)
            {
                if (eye.IsEnabled && eye.Node.ActiveInTree)
                    return eye;
            }
            return null;
        }
    }

    /// <summary>The active shapes of the world.</summary>
    internal List<Collider> Colliders
    {
        get
        {
            ListThings();
            return colliders;
        }
    }

    internal void Register(Camera eye) => cameras.Add(eye);

    internal void Unregister(Camera eye) => cameras.Remove(eye);

    /// <summary>Writes down all that is to be seen now.</summary>
    public void Draw(DrawList list)
    {
        Enter();
        ListThings();
        list.Clear(Screen.Size, Screen.Margin);
        Background = camera is { IsLive: true } ? camera.Background : Background;
        list.Background = Background;
        var window = list.Clip;
        var frame = camera is { ShowsSurroundings: true } ? window : Rect.Around(window.Center, Screen.Size);
        list.PushClip(frame);
        DrawWorld(list);
        list.PopClip();
        for (var i = 0; i < canvases.Count; i++)
        {
            list.PushClip(canvases[i].ShowsSurroundings ? window : frame);
            DrawOne(canvases[i], list);
            list.PopClip();
        }
    }

    /// <summary>What the main camera sees, without the user interface over it.</summary>
    public void DrawWorld(DrawList list)
    {
        if (camera == null)
            return;
        SortWorld();
        var view = camera.WideView;
        list.View = camera.ToScreen * list.ScreenView;
        for (var i = 0; i < worldThings.Count; i++)
            DrawOne(worldThings[i], list, view);
        list.View = list.ScreenView;
    }

    private static void DrawOne(Renderer thing, DrawList list, Rect? view = null)
    {
        var open = list.Open;
        try
        {
            if (view is not { } seen || thing.WorldBounds.Overlaps(seen))
                thing.Draw(list);
        }
        catch (Exception exception)
        {
            list.CloseDownTo(open);
            Log.Exception(exception, thing.ToString());
            thing.IsEnabled = false; // once is enough: otherwise it fails sixty times a second
        }
    }

    private void ListThings()
    {
        if (listedVersion == TreeVersion)
            return;
        listedVersion = TreeVersion;
        worldThings.Clear();
        canvases.Clear();
        worldPickables.Clear();
        colliders.Clear();
        camera = MainCamera;
        List(Scene);
        List(Kept);
        for (var i = 0; i < worldThings.Count; i++)
            worldThings[i].TreePlace = i;
        canvases.Sort(static (a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.TreePlace.CompareTo(b.TreePlace));
    }

    private void List(Node node)
    {
        if (!node.Active)
            return;
        var components = node.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsLive)
                continue;
            if (component is Canvas { IsOnScreen: true } canvas)
            {
                canvas.TreePlace = canvases.Count;
                canvases.Add(canvas);
                return;
            }
            if (component is IPickable pickable)
                List(pickable);
            if (component is Renderer renderer)
                worldThings.Add(renderer);
        }
        var drawsTree = node.Get<TreeRenderer>() is { IsLive: true };
        for (var i = 0; i < node.Children.Count; i++)
        {
            if (drawsTree)
                ListPickables(node.Children[i]);
            else
                List(node.Children[i]);
        }
    }

    private void ListPickables(Node node)
    {
        if (!node.Active)
            return;
        foreach (var component in node.Components)
        {
            if (component is IPickable pickable && component.IsLive)
                List(pickable);
        }
        foreach (var child in node.Children)
            ListPickables(child);
    }

    private void List(IPickable pickable)
    {
        worldPickables.Add(pickable);
        if (pickable is Collider collider)
            colliders.Add(collider);
    }

    private static int Compare(Renderer a, Renderer b)
    {
        if (a.Layer != b.Layer)
            return a.Layer.CompareTo(b.Layer);
        if (a.Order != b.Order)
            return a.Order.CompareTo(b.Order);
        var depth = b.Node.WorldPosition.Z.CompareTo(a.Node.WorldPosition.Z);
        return depth != 0 ? depth : a.TreePlace.CompareTo(b.TreePlace);
    }

    // The order hardly changes between two pictures, and then this is one pass without any allocation.
    private void SortWorld()
    {
        for (var i = 1; i < worldThings.Count; i++)
        {
            var thing = worldThings[i];
            var place = i;
            while (place > 0 && Compare(worldThings[place - 1], thing) > 0)
            {
                worldThings[place] = worldThings[place - 1];
                place--;
            }
            worldThings[place] = thing;
        }
    }
}
