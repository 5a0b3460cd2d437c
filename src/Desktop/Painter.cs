using Raylib_cs;

namespace Wumbles.Desktop;

/// <summary>Plays a draw list to the graphics card.</summary>
internal sealed unsafe class Painter : IDisposable
{
    private const int GlFloat = 0x1406;
    private const int GlUnsignedByte = 0x1401;
    private const int GlZero = 0;
    private const int GlOne = 1;
    private const int GlSourceAlpha = 0x0302;
    private const int GlOneMinusSourceAlpha = 0x0303;
    private const int GlAdd = 0x8006;

    private readonly ShaderShelf shaders = new();
    private readonly uint white = Rlgl.GetTextureIdDefault();
    private Vertex[] corners = [];
    private uint vertexArray;
    private uint vertexBuffer;
    private int capacity;
    private Viewport view;

    public void Paint(DrawList list, Vector2 screen, Viewport view)
    {
        this.view = view;
        Upload(list);
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.Viewport(view.X, view.Y, view.Width, view.Height);
        Rlgl.ActiveTextureSlot(0);
        var blend = Blend.Normal;
        SetBlend(blend);
        Rlgl.EnableVertexArray(vertexArray);
        var full = new Rect(0, 0, screen.X, screen.Y);
        foreach (ref readonly var command in list.Commands)
        {
            Clip(command.Clip, full);
            switch (command.Kind)
            {
                case DrawKind.Triangles when command.IndexCount > 0:
                    if (command.Blend != blend)
                    {
                        SetBlend(blend = command.Blend);
                        Rlgl.EnableVertexArray(vertexArray); // Raylib lets go of it when the blending changes
                    }
                    shaders.Use(command.Material, screen);
                    Rlgl.EnableTexture(command.Picture == null ? white : TextureOf(command.Picture));
                    Rlgl.DrawVertexArray(command.FirstIndex, command.IndexCount);
                    break;
            }
        }
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    private void Upload(DrawList list)
    {
        var indices = list.Indices;
        var vertices = list.Vertices;
        if (corners.Length < indices.Length)
            corners = new Vertex[Math.Max(4096, indices.Length * 2)];
        for (var i = 0; i < indices.Length; i++)
            corners[i] = vertices[indices[i]];
        if (capacity < corners.Length)
            Grow();
        fixed (Vertex* data = corners)
            Rlgl.UpdateVertexBuffer(vertexBuffer, data, indices.Length * sizeof(Vertex), 0);
    }

    private void Grow()
    {
        if (vertexArray != 0)
        {
            Rlgl.UnloadVertexArray(vertexArray);
            Rlgl.UnloadVertexBuffer(vertexBuffer);
        }
        capacity = corners.Length;
        vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(vertexArray);
        vertexBuffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(Vertex), true);
        Rlgl.SetVertexAttribute(0, 2, GlFloat, false, sizeof(Vertex), 0);
        Rlgl.SetVertexAttribute(1, 2, GlFloat, false, sizeof(Vertex), 8);
        Rlgl.SetVertexAttribute(2, 4, GlUnsignedByte, true, sizeof(Vertex), 16);
        for (var i = 0u; i < 3; i++)
            Rlgl.EnableVertexAttribute(i);
    }

    private void Clip(Rect clip, Rect full)
    {
        if (clip == full)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        var scale = view.Width / full.Width;
        var left = (int)MathF.Round(clip.X * scale);
        var bottom = (int)MathF.Round(clip.Y * scale);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(view.X + left, view.Y + bottom, (int)MathF.Round(clip.Right * scale) - left, (int)MathF.Round(clip.Top * scale) - bottom);
    }

    private static void SetBlend(Blend blend)
    {
        if (blend == Blend.Opaque)
        {
            Rlgl.DisableColorBlend();
            return;
        }
        Rlgl.EnableColorBlend();
        var (source, target) = blend switch
        {
            Blend.Add => (GlOne, GlOne),
            Blend.Erase => (GlZero, GlOneMinusSourceAlpha),
            Blend.Keep => (GlZero, GlSourceAlpha),
            _ => (GlOne, GlOneMinusSourceAlpha),
        };
        Rlgl.SetBlendFactors(source, target, GlAdd);
        Rlgl.SetBlendMode(BlendMode.Custom);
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
        Rlgl.UnloadVertexArray(vertexArray);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
    }

}
