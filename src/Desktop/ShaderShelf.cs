using System.Globalization;
using System.Runtime.InteropServices;
using Raylib_cs;
using Material = Wumbles.Engine.Material;

namespace Wumbles.Desktop;

/// <summary>The programs of the graphics card by name, compiled when first needed.</summary>
internal sealed class ShaderShelf(TextureStore textures)
{
    private readonly Dictionary<string, Shader> shaders = [];
    private Vector2 screen;
    private float seconds;
    private Shader? current;

    public void Begin(Vector2 screen, float seconds)
    {
        (this.screen, this.seconds) = (screen, seconds);
        current = null;
    }

    /// <summary>Lets go of those that nothing was drawn with since the last time.</summary>
    public void DropUnused()
    {
        foreach (var (name, shader) in shaders)
        {
            if (!shader.IsInUse && shaders.Remove(name))
                shader.Dispose();
            shader.IsInUse = false;
        }
    }

    /// <summary>Something else was in use meanwhile.</summary>
    public void Forget() => current = null;

    /// <param name="area">Where the picture lies on its texture.</param>
    public void Use(Material? material, Rect area)
    {
        var shader = Find(material?.Shader ?? "Picture");
        if (shader != current)
            shader.Enable(screen, seconds);
        current = shader;
        shader.IsInUse = true;
        if (material != null)
            shader.Set(material, area, textures);
    }

    public bool UsesTime(Material material) => Find(material.Shader).UsesTime;

    private Shader Find(string name)
    {
        if (!shaders.TryGetValue(name, out var shader))
        {
            shaders[name] = shader = Load(name);
            NativeMemory.DropShaderCompiler();
        }
        return shader;
    }

    private static Shader Load(string name)
    {
        if (Read(name + ".frag") is { } source)
            return new(Read("Shape.vert")!, Read("Start.glsl") + source);
        Log.Error($"There is no shader '{name}'. The picture is shown without it.");
        return new(Read("Shape.vert")!, Read("Start.glsl") + Read("Picture.frag"));
    }

    private static string? Read(string file)
    {
        using var stream = typeof(ShaderShelf).Assembly.GetManifestResourceStream(file);
        if (stream == null)
            return null;
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    }

    /// <summary>A named value of a shader, with what it is where a material leaves it out.</summary>
    private sealed record Value(string Name, int Place, int AreaPlace, ShaderUniformDataType Type, int Count, float[] Default);

    private sealed unsafe class Shader : IDisposable
    {
        private readonly uint id;
        private readonly int screenPlace;
        private readonly int timePlace;
        private readonly int areaPlace;
        private readonly List<Value> values = [];

        public Shader(string vertex, string fragment)
        {
            var vertexText = Marshal.StringToCoTaskMemUTF8(vertex);
            var fragmentText = Marshal.StringToCoTaskMemUTF8(fragment);
            id = Rlgl.LoadShaderCode((sbyte*)vertexText, (sbyte*)fragmentText);
            Marshal.FreeCoTaskMem(vertexText);
            Marshal.FreeCoTaskMem(fragmentText);
            screenPlace = Place("screen");
            timePlace = Place("time");
            areaPlace = Place("area");
            foreach (var line in fragment.Split('\n'))
            {
                if (line.StartsWith("uniform", StringComparison.Ordinal))
                    AddValue(line[..line.IndexOf(';')]);
            }
        }

        /// <param name="line">Such as "uniform vec4 _Colors[20]" or "uniform vec2 _Scale = vec2(1.0, 1.0)".</param>
        private void AddValue(string line)
        {
            var words = line.Split([' ', '=', '[', ']', '(', ')', ','], StringSplitOptions.RemoveEmptyEntries);
            if (words is not [_, var typeName, ['_', ..] name, .. var rest])
                return;
            var type = typeName switch
            {
                "float" => ShaderUniformDataType.Float,
                "vec2" => ShaderUniformDataType.Vec2,
                "vec4" => ShaderUniformDataType.Vec4,
                _ => ShaderUniformDataType.Sampler2D,
            };
            var count = line.Contains('[') ? int.Parse(rest[0], CultureInfo.InvariantCulture) : 1;
            var start = new float[count * 4];
            if (line.Contains('='))
            {
                float[] given = [.. rest.Where(word => !word.StartsWith("vec", StringComparison.Ordinal)).Select(word => float.Parse(word, CultureInfo.InvariantCulture))];
                given.CopyTo(start, 0);
            }
            values.Add(new(name, Place(name), Place("area" + name), type, count, start));
        }

        public bool IsInUse { get; set; }

        public bool UsesTime => timePlace >= 0;

        public void Enable(Vector2 screen, float seconds)
        {
            Rlgl.EnableShader(id);
            Rlgl.SetUniform(screenPlace, &screen, (int)ShaderUniformDataType.Vec2, 1);
            if (UsesTime)
                Rlgl.SetUniform(timePlace, &seconds, (int)ShaderUniformDataType.Float, 1);
        }

        public void Set(Material material, Rect area, TextureStore textures)
        {
            SetArea(areaPlace, area);
            var slot = 1;
            foreach (var value in values)
            {
                material.Values.TryGetValue(value.Name, out var given);
                if (value.Type == ShaderUniformDataType.Sampler2D)
                {
                    var texture = given is Picture picture ? textures.Of(picture) : null;
                    Rlgl.ActiveTextureSlot(slot);
                    Rlgl.EnableTexture(texture?.Id ?? Rlgl.GetTextureIdDefault());
                    Rlgl.ActiveTextureSlot(0);
                    SetArea(value.AreaPlace, texture?.Area ?? new(0, 0, 1, 1));
                    Rlgl.SetUniform(value.Place, &slot, (int)ShaderUniformDataType.Int, 1);
                    slot++;
                    continue;
                }
                switch (given)
                {
                    case float number: Send(value, &number, 1); break;
                    case Vector2 vector: Send(value, &vector, 1); break;
                    case Vector4 vector: Send(value, &vector, 1); break;
                    case Vector4[] list:
                        fixed (Vector4* start = list)
                            Send(value, start, list.Length);
                        break;
                    case float[] list:
                        fixed (float* start = list)
                            Send(value, start, list.Length);
                        break;
                    default:
                        fixed (float* start = value.Default)
                            Send(value, start, value.Count);
                        break;
                }
            }
        }

        public void Dispose() => Rlgl.UnloadShaderProgram(id);

        private static void SetArea(int place, Rect area) => Rlgl.SetUniform(place, &area, (int)ShaderUniformDataType.Vec4, 1);

        private static void Send(Value value, void* start, int count) => Rlgl.SetUniform(value.Place, start, (int)value.Type, Math.Min(count, value.Count));

        private int Place(string name)
        {
            var text = Marshal.StringToCoTaskMemUTF8(name);
            var place = Rlgl.GetLocationUniform(id, (sbyte*)text);
            Marshal.FreeCoTaskMem(text);
            return place;
        }
    }
}
