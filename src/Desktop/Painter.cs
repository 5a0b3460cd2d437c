using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Plays a draw list to the graphics card.</summary>
internal sealed unsafe class Painter : IDisposable
{
    private const int GlZero = 0;
    private const int GlOne = 1;
    private const int GlSourceAlpha = 0x0302;
    private const int GlOneMinusSourceAlpha = 0x0303;
    private const int GlAdd = 0x8006;

    private readonly ShaderShelf shaders = new();
    private readonly CornerBuffer corners = new();
    private readonly Stack<Layer> open = new();
    private readonly List<Layer> layers = [];
    private readonly uint white = Rlgl.GetTextureIdDefault();
    private DrawList list = new();
    private Vector2 screen;
    private Viewport window;
    private Viewport target;
    private Blend blend;

    /// <summary>The latest picture changes on its own as time goes by.</summary>
    public bool IsMoving => shaders.HasUsedTime;

    /// <param name="seconds">For shaders that move.</param>
    public void Paint(DrawList list, Vector2 screen, Viewport window, float seconds)
    {
        (this.list, this.screen, this.window) = (list, screen, window);
        shaders.Begin(screen, seconds);
        corners.Fill(list);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Aim(window);
        SetBlend(Blend.Normal);
        var commands = list.Commands;
        for (var i = 0; i < commands.Length; i++)
        {
            ref readonly var command = ref commands[i];
            switch (command.Kind)
            {
                case DrawKind.BeginLayer:
                    BeginLayer(i);
                    break;
                case DrawKind.EndLayer when open.Count > 0:
                    EndLayer(command);
                    break;
                case DrawKind.Triangles when command.IndexCount > 0:
                    Clip(command.Clip);
                    if (command.Blend != blend)
                        SetBlend(command.Blend);
                    shaders.Use(command.Material, TextureOf);
                    Rlgl.EnableTexture(command.Picture == null ? white : TextureOf(command.Picture));
                    Rlgl.DrawVertexArray(command.FirstIndex, command.IndexCount);
                    break;
            }
        }
        while (open.Count > 0)
            EndLayer(new() { Alpha = 1 });
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    private void Aim(Viewport view)
    {
        target = view;
        Rlgl.Viewport(view.X, view.Y, view.Width, view.Height);
    }

    private void BeginLayer(int command)
    {
        var depth = open.Count;
        if (layers.Count == depth)
            layers.Add(new Layer());
        var layer = layers[depth];
        layer.Fit(window.Width, window.Height);
        layer.Area = AreaOf(command);
        open.Push(layer);
        Rlgl.EnableFramebuffer(layer.Framebuffer);
        Aim(new(0, 0, window.Width, window.Height));
        Clip(layer.Area);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    private void EndLayer(in DrawCommand command)
    {
        var layer = open.Pop();
        if (open.TryPeek(out var below))
        {
            Rlgl.EnableFramebuffer(below.Framebuffer);
        }
        else
        {
            Rlgl.DisableFramebuffer();
            Aim(window);
        }
        // A mask also takes away what lies beside it.
        var area = command.Blend == Blend.Keep ? below?.Area ?? layer.Area : layer.Area;
        if (area.Width <= 0 || area.Height <= 0)
            return;
        Clip(area);
        SetBlend(command.Blend);
        corners.SetLast(area, screen, Wumbles.Engine.Color.White.WithAlpha(command.Alpha).ToBytes());
        shaders.Use(null, TextureOf);
        Rlgl.EnableTexture(layer.Texture);
        Rlgl.DrawVertexArray(corners.Last, 6);
    }

    /// <summary>What the commands of a layer draw on: everything else of it need not be cleared and copied.</summary>
    private Rect AreaOf(int first)
    {
        var commands = list.Commands;
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        var depth = 0;
        for (var i = first; i < commands.Length; i++)
        {
            if (commands[i].Kind == DrawKind.BeginLayer)
                depth++;
            else if (commands[i].Kind == DrawKind.EndLayer && --depth == 0)
                break;
            foreach (var index in list.Indices.Slice(commands[i].FirstIndex, commands[i].IndexCount))
            {
                var place = list.Vertices[index].Position;
                min = Vector2.Min(min, place);
                max = Vector2.Max(max, place);
            }
        }
        return min.X > max.X ? default : Rect.Between(min, max).Grow(2).Intersect(commands[first].Clip);
    }

    private void Clip(Rect clip)
    {
        if (clip.X <= 0 && clip.Y <= 0 && clip.Right >= screen.X && clip.Top >= screen.Y)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        var scale = window.Width / screen.X;
        var left = (int)MathF.Round(clip.X * scale);
        var bottom = (int)MathF.Round(clip.Y * scale);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(target.X + left, target.Y + bottom, (int)MathF.Round(clip.Right * scale) - left, (int)MathF.Round(clip.Top * scale) - bottom);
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
        corners.Enable(); // Raylib lets go of it when the blending changes
        shaders.Forget();
    }

    /// <summary>The picture's texture, made or brought up to date if needed.</summary>
    private static uint TextureOf(Picture picture)
    {
        var texture = picture.Texture as Texture;
        if (texture != null && texture.Version == picture.Version || picture.Pixels == null)
            return texture?.Id ?? 0;
        texture?.Dispose();
        picture.Texture = texture = new Texture(picture);
        picture.DropPixels();
        return texture.Id;
    }

    public void Dispose()
    {
        corners.Dispose();
        foreach (var layer in layers)
            layer.Dispose();
    }
}
