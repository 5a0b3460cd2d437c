using System.Runtime.InteropServices;
using Raylib_cs;
using SkiaSharp;
using Material = Wumbles.Engine.Material;

namespace Wumbles.Desktop;

/// <summary>Plays a draw list to the graphics card.</summary>
internal sealed class Painter : IDisposable
{
    private const int GlZero = 0;
    private const int GlOne = 1;
    private const int GlSourceAlpha = 0x0302;
    private const int GlOneMinusSourceAlpha = 0x0303;
    private const int GlAdd = 0x8006;

    private static readonly Rect whole = new(0, 0, 1, 1);

    private readonly TextureStore textures = new();
    private readonly ShaderShelf shaders;
    private readonly CornerBuffer corners = new();
    private readonly List<Run> runs = [];
    private readonly Stack<Layer> open = new();
    private readonly List<Layer> layers = [];
    private readonly Layer? sheet;
    private readonly Scenery? scenery = SoftwareRenderer.IsInUse ? new() : null;
    private Vector2 screen;
    private Viewport window;
    private Viewport target;
    private Rect part;
    private Blend blend;
    private bool isFilled;
    private int sceneryRuns;

    /// <summary>Pixels for a virtual pixel. Across and up it differs a little, as the room beside the screen is in whole pixels.</summary>
    private Vector2 Scale => new Vector2(window.Width, window.Height) / screen;

    /// <param name="isHidden">Nobody sees the window, which then need not keep what is drawn on it.</param>
    public Painter(bool isHidden = false)
    {
        shaders = new(textures);
        sheet = isHidden || !SoftwareRenderer.IsInUse ? new() : null;
    }

    /// <summary>Neighbouring commands that can be drawn in one go.</summary>
    /// <param name="Bounds">Beyond, it leaves no pixel.</param>
    private record struct Run(DrawKind Kind, uint Texture, Rect Area, Material? Material, Blend Blend, Rect Clip, int First, int Count, float Alpha, Rect Bounds);

    /// <summary>It looks different as time goes by, though nothing about it has changed.</summary>
    public bool MovesByItself(Material material) => shaders.UsesTime(material);

    /// <summary>Brings a new picture to the graphics card before it is seen: then scrolling to it is smooth.</summary>
    public void TakeOver(Picture picture, bool isForLater) => textures.TakeOver(picture, isForLater);

    /// <summary>From now on pictures count as used by the next scene.</summary>
    public void BeginScene() => textures.Scene++;

    /// <summary>Lets go of the last scene's drawings and layers. What the new one needs has been taken over by now.</summary>
    public void DropUnused()
    {
        textures.DropUnused();
        shaders.DropUnused();
        foreach (var layer in layers)
            layer.Dispose();
        layers.Clear();
    }

    public void Pack(bool isTight) => textures.Pack(isTight);

    /// <param name="seconds">For shaders that move.</param>
    /// <param name="areas">Where the picture differs from the one before; everything else stays as it is.</param>
    public void Paint(DrawList list, Vector2 screen, Viewport window, float seconds, IReadOnlyList<Rect> areas)
    {
        (this.screen, this.window) = (screen, window);
        textures.Sweep();
        if (scenery?.Sheet.Fit(window.Width, window.Height) == true)
            scenery.Forget();
        var isSceneryNew = scenery?.Watch(list) == true;
        Gather(list);
        isFilled = list.IsFilled && runs is [{ Blend: Blend.Opaque }, ..];
        corners.Upload();
        shaders.Begin(screen, seconds);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        sheet?.Fit(window.Width, window.Height);
        if (isSceneryNew)
            PaintScenery(list);
        AimAtGround();
        SetBlend(Blend.Normal);
        for (var i = 0; i < areas.Count; i++)
            Paint(areas[i], list.Background);
        if (sheet != null)
            Show(sheet, list);
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    /// <summary>What was painted last, for a hidden window.</summary>
    public SKBitmap Read()
    {
        AimAtGround();
        return Textures.Read(window.Width, window.Height);
    }

    private void Paint(Rect area, Wumbles.Engine.Color background)
    {
        part = InWholePixels(area);
        Clip(part);
        if (sceneryRuns > 0)
            ShowSheet(scenery!.Sheet, part);
        else if (!isFilled)
            Clear(background);
        for (var i = sceneryRuns; i < runs.Count; i++)
        {
            ref readonly var run = ref CollectionsMarshal.AsSpan(runs)[i];
            if (run.Kind == DrawKind.BeginLayer)
                i = BeginLayer(i);
            else if (run.Kind == DrawKind.EndLayer)
                EndLayer(run.Blend, run.Alpha, run.Material);
            else if (run.Bounds.Overlaps(part))
                Draw(run);
        }
        while (open.Count > 0)
            EndLayer(Blend.Normal, 1, null);
    }

    private void PaintScenery(DrawList list)
    {
        NativeMemory.FinishDrawing();
        Rlgl.EnableFramebuffer(scenery!.Sheet.Framebuffer);
        Aim(new(0, 0, window.Width, window.Height));
        part = list.Whole;
        Clip(part);
        Clear(list.Background);
        SetBlend(Blend.Normal);
        for (var i = 0; i < sceneryRuns; i++)
            Draw(runs[i]);
        NativeMemory.FinishDrawing();
    }

    // An edge in the middle of a pixel would fall to one side in a layer and to the other in the window, and leave a line of the old picture.
    private Rect InWholePixels(Rect area)
    {
        var scale = Scale;
        var (min, max) = (area.Min * scale, area.Max * scale);
        return Rect.Between(new Vector2(MathF.Floor(min.X), MathF.Floor(min.Y)) / scale, new Vector2(MathF.Ceiling(max.X), MathF.Ceiling(max.Y)) / scale);
    }

    /// <summary>Brings the whole sheet to the window, which may hold any older picture.</summary>
    private void Show(Layer sheet, DrawList list)
    {
        Rlgl.DisableFramebuffer();
        Rlgl.DisableScissorTest();
        Clear(list.Background);
        Aim(window);
        ShowSheet(sheet, list.Whole);
    }

    private void ShowSheet(Layer sheet, Rect area)
    {
        SetBlend(Blend.Opaque);
        var first = corners.SetLayer(area, screen, uint.MaxValue);
        shaders.Use(null, whole);
        Rlgl.EnableTexture(sheet.Texture);
        Rlgl.DrawVertexArray(first, 6);
    }

    private static void Clear(Wumbles.Engine.Color color)
    {
        var bytes = color.ToBytes();
        Rlgl.ClearColor((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), 255);
        Rlgl.ClearScreenBuffers();
    }

    private void Gather(DrawList list)
    {
        runs.Clear();
        corners.Clear();
        sceneryRuns = 0;
        var left = scenery?.Count ?? 0;
        foreach (ref readonly var command in list.Commands)
        {
            if (left-- == 0)
                sceneryRuns = runs.Count;
            if (command.Kind != DrawKind.Triangles)
            {
                runs.Add(new(command.Kind, 0, whole, command.Material, command.Blend, command.Clip, corners.Count, 0, command.Alpha, default));
                continue;
            }
            var (texture, area) = Find(command.Picture, command.Material);
            if (texture == 0)
                continue;
            // Shaders want to know the whole picture's own shares, and find the place on the atlas themselves.
            var first = corners.Count;
            corners.Add(list, command, command.Material == null ? area : whole);
            var bounds = BoundsOf(first, command.IndexCount).Intersect(command.Clip);
            if (runs.Count > sceneryRuns)
            {
                ref var last = ref CollectionsMarshal.AsSpan(runs)[^1];
                if (last.Kind == DrawKind.Triangles && last.Texture == texture && last.Material == null && command.Material == null
                    && last.Blend == command.Blend && last.Clip == command.Clip)
                {
                    last.Count += command.IndexCount;
                    last.Bounds = last.Bounds.Union(bounds);
                    continue;
                }
            }
            runs.Add(new(DrawKind.Triangles, texture, area, command.Material, command.Blend, command.Clip, first, command.IndexCount, 1, bounds));
        }
        if (left == 0)
            sceneryRuns = runs.Count;
    }

    private (uint Texture, Rect Area) Find(Picture? picture, Material? material)
    {
        if (picture == null)
            return material == null ? (textures.White, new(Atlas.White.X, Atlas.White.Y, 0, 0)) : (Rlgl.GetTextureIdDefault(), whole);
        return textures.Of(picture) is { } texture ? (texture.Id, texture.Area) : (0, whole);
    }

    private void Draw(in Run run)
    {
        if (run.Blend != blend)
            SetBlend(run.Blend);
        shaders.Use(run.Material, run.Area);
        Clip(run.Clip.Intersect(part)); // after the shader, whose pictures may just be made
        Rlgl.EnableTexture(run.Texture);
        Rlgl.DrawVertexArray(run.First, run.Count);
    }

    private void Aim(Viewport view)
    {
        target = view;
        Rlgl.Viewport(view.X, view.Y, view.Width, view.Height);
    }

    private void AimAtGround()
    {
        Rlgl.EnableFramebuffer(sheet?.Framebuffer ?? 0);
        Aim(sheet == null ? window : new(0, 0, window.Width, window.Height));
    }

    /// <returns>The last run that is dealt with: the layer's end where nothing of it is to be seen.</returns>
    private int BeginLayer(int run)
    {
        var end = EndOf(run);
        var material = end < runs.Count ? runs[end].Material : null;
        var area = AreaOf(run, end);
        // A shader may look at any place of the layer, so that needs to be whole.
        if (material == null)
            area = area.Intersect(part);
        else if (!area.Overlaps(part))
            area = default;
        if (area.Width <= 0 || area.Height <= 0)
            return end;
        var depth = open.Count;
        if (layers.Count == depth)
            layers.Add(new Layer());
        var layer = layers[depth];
        layer.Fit(window.Width, window.Height);
        (layer.Area, layer.PartBelow) = (area, part);
        if (material != null)
            part = area;
        open.Push(layer);
        NativeMemory.FinishDrawing();
        Rlgl.EnableFramebuffer(layer.Framebuffer);
        Aim(new(0, 0, window.Width, window.Height));
        Clip(area);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        return run;
    }

    private void EndLayer(Blend blend, float alpha, Material? material)
    {
        var layer = open.Pop();
        part = layer.PartBelow;
        NativeMemory.FinishDrawing();
        if (open.TryPeek(out var below))
            Rlgl.EnableFramebuffer(below.Framebuffer);
        else
            AimAtGround();
        Clip(layer.Area.Intersect(part));
        SetBlend(blend);
        var first = corners.SetLayer(layer.Area, screen, Wumbles.Engine.Color.White.WithAlpha(alpha).ToBytes());
        shaders.Use(material, whole);
        Rlgl.EnableTexture(layer.Texture);
        Rlgl.DrawVertexArray(first, 6);
    }

    private int EndOf(int first)
    {
        var depth = 0;
        for (var i = first; i < runs.Count; i++)
        {
            if (runs[i].Kind == DrawKind.BeginLayer)
                depth++;
            else if (runs[i].Kind == DrawKind.EndLayer && --depth == 0)
                return i;
        }
        return runs.Count;
    }

    /// <summary>What is drawn on a layer: everything else of it need not be cleared and copied.</summary>
    private Rect AreaOf(int first, int end)
    {
        // A mask also takes away what lies beside it.
        if (end < runs.Count && runs[end].Blend == Blend.Keep && open.TryPeek(out var below))
            return below.Area;
        var count = (end < runs.Count ? runs[end].First : corners.Count) - runs[first].First;
        return BoundsOf(runs[first].First, count).Intersect(runs[first].Clip);
    }

    /// <summary>With a little room, as pixels are rounded.</summary>
    private Rect BoundsOf(int first, int count)
    {
        var (min, max) = corners.Span(first, count);
        return min.X > max.X ? default : Rect.Between(min, max).Grow(2);
    }

    private void Clip(Rect clip)
    {
        if (clip.X <= 0 && clip.Y <= 0 && clip.Right >= screen.X && clip.Top >= screen.Y)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        var (min, max) = (clip.Min * Scale, clip.Max * Scale);
        var (left, bottom) = ((int)MathF.Round(min.X), (int)MathF.Round(min.Y));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(target.X + left, target.Y + bottom, (int)MathF.Round(max.X) - left, (int)MathF.Round(max.Y) - bottom);
    }

    private void SetBlend(Blend next)
    {
        blend = next;
        if (next == Blend.Opaque)
        {
            Rlgl.DisableColorBlend();
        }
        else
        {
            Rlgl.EnableColorBlend();
            var (source, below) = next switch
            {
                Blend.Add => (GlOne, GlOne),
                Blend.Erase => (GlZero, GlOneMinusSourceAlpha),
                Blend.Keep => (GlZero, GlSourceAlpha),
                _ => (GlOne, GlOneMinusSourceAlpha),
            };
            Rlgl.SetBlendFactors(source, below, GlAdd);
            Rlgl.SetBlendMode(BlendMode.Custom);
        }
        corners.Enable(); // Raylib lets go of both when the blending changes
        shaders.Forget();
    }

    public void Dispose()
    {
        corners.Dispose();
        sheet?.Dispose();
        scenery?.Dispose();
        foreach (var layer in layers)
            layer.Dispose();
    }
}
