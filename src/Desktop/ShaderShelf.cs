using System.Runtime.InteropServices;
using Raylib_cs;
using Material = Wumbles.Engine.Material;

namespace Wumbles.Desktop;

/// <summary>The programs of the graphics card by name, compiled when first needed.</summary>
internal sealed unsafe class ShaderShelf
{
    private readonly Dictionary<string, Shader> shaders = [];

    public void Use(Material? material, Vector2 screen)
    {
        var name = material?.Shader ?? "Picture";
        if (!shaders.TryGetValue(name, out var shader))
            shaders[name] = shader = Load(name);
        Rlgl.EnableShader(shader.Id);
        Rlgl.SetUniform(shader.Screen, &screen, (int)ShaderUniformDataType.Vec2, 1);
    }

    private static Shader Load(string name)
    {
        var vertex = Marshal.StringToCoTaskMemUTF8(Read("Shape.vert"));
        var fragment = Marshal.StringToCoTaskMemUTF8(Read(name + ".frag"));
        var id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        Marshal.FreeCoTaskMem(vertex);
        Marshal.FreeCoTaskMem(fragment);
        return new(id);
    }

    private static string Read(string file)
    {
        using var stream = typeof(ShaderShelf).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no shader '{file}'.");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    private sealed class Shader(uint id)
    {
        private readonly Dictionary<string, int> places = [];

        public uint Id { get; } = id;

        public int Screen { get; } = Place(id, "screen");

        public int Place(string name)
        {
            if (!places.TryGetValue(name, out var place))
                places[name] = place = Place(Id, name);
            return place;
        }

        private static int Place(uint id, string name)
        {
            var text = Marshal.StringToCoTaskMemUTF8(name);
            var place = Rlgl.GetLocationUniform(id, (sbyte*)text);
            Marshal.FreeCoTaskMem(text);
            return place;
        }
    }
}
