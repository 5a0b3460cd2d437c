/*
 * Turns a figure's JSON into a Figure whose bones, slots and motions refer to one another by list
 * index instead of by name. Bones come first, then slots, motions and clips, then trails, gaze and
 * blinks, and last the figure with its skins, because a step looks names up in what earlier steps
 * have collected. A nested ClipReader holds the bone and slot lists and the motions read so far,
 * and reads or mirrors motions and clips alike. A name that can't be found throws, and the outer
 * method rethrows that with the file's name in front.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Wumbles.Engine;

/// <summary>Reads a figure from its JSON file. A mistake in it is the author's, so it says where.</summary>
internal static partial class FigureReader
{
    public static Figure Read(string file)
    {
        using var text = PackedText.Open(file);
        // Disposed on return, so whatever the figure reads later, such as a skin's drawing, must
        // hold plain strings and no JsonElement.
        using var json = JsonDocument.Parse(text);
        try
        {
            return Read(file, json.RootElement);
        }
        catch (Exception exception) when (exception is KeyNotFoundException or FormatException or InvalidOperationException or ArgumentException)
        {
            // Clips have already put their own name in front, so a message grows from the inside
            // out: file, then clip, then the mistake.
            throw new FormatException($"{file}: {exception.Message}", exception);
        }
    }

    private static Figure Read(string file, JsonElement root)
    {
        var bones = new List<FigureBone>();
        foreach (var bone in root.GetProperty("bones").EnumerateArray())
        {
            // Looks only among the bones added so far, so a parent's index is smaller than its
            // child's and no bone can be its own ancestor.
            var parent = bone.TryGetProperty("parent", out var above) ? Find(bones, above.GetString()!) : -1;
            (int, float)? with = bone.TryGetProperty("with", out var other) ? (Find(bones, other[0].GetString()!), other[1].GetSingle()) : null;
            bones.Add(new(bone.GetProperty("name").GetString()!, parent, Point(bone.GetProperty("at")), bone.TryGetProperty("upright", out var upright) && upright.GetBoolean(), with));
        }
        var slots = new List<FigureSlot>();
        var places = new Skin("places");
        foreach (var slot in root.GetProperty("slots").EnumerateArray())
        {
            var name = slot.GetProperty("name").GetString()!;
            // A place gets a rectangle instead of a drawn group. Its entry is set before the slot
            // is added, while slots.Count is still the index that this slot will get.
            var isPlace = slot.TryGetProperty("place", out var room);
            if (isPlace)
                places.Set(slots.Count, name, new PlaceAttachment(new(room[0].GetSingle(), room[1].GetSingle(), room[2].GetSingle(), room[3].GetSingle())));
            // Empty keeps MakeSkin from giving a place a drawing. Other slots show the group they
            // name, or else the one called like themselves.
            var shows = isPlace ? "" : slot.TryGetProperty("show", out var group) ? group.GetString()! : name;
            slots.Add(new(name, Find(bones, slot.GetProperty("bone").GetString()!), shows, slot.TryGetProperty("hidden", out var hidden) && hidden.GetBoolean()));
        }

        // Needs both lists complete. Motions are read before clips, as an include is looked up
        // only among the motions.
        var reader = new ClipReader(bones, slots);
        if (root.TryGetProperty("motions", out var motions))
        {
            foreach (var motion in motions.EnumerateObject())
                reader.ReadOrMirror(motion, reader.Motions);
        }
        var clips = new Dictionary<string, Clip>();
        foreach (var clip in root.GetProperty("clips").EnumerateObject())
            reader.ReadOrMirror(clip, clips);

        var trails = root.TryGetProperty("trails", out var loose)
            ? loose.EnumerateObject().Select(part => new Trail(Find(bones, part.Name), part.Value[0].GetSingle(), part.Value[1].GetSingle())).ToArray()
            : [];
        var gaze = root.TryGetProperty("gaze", out var look)
            ? new Gaze(Find(bones, look.GetProperty("at").GetString()!), [.. look.GetProperty("reach").EnumerateObject().Select(part => (Find(bones, part.Name), part.Value.GetSingle()))])
            : null;
        // A figure with this entry must also have a motion called "blink" and these four slots, or
        // reading fails.
        var blinks = root.TryGetProperty("blinks", out var pause)
            ? new Blinks(reader.Motions["blink"], pause[0].GetSingle(), pause[1].GetSingle(), [reader.Slot("eye-left"), reader.Slot("eye-right")], [reader.Slot("lid-left"), reader.Slot("lid-right")])
            : null;
        var picture = Path.GetFullPath(Path.Combine(Path.GetDirectoryName(file)!, root.GetProperty("picture").GetString()!));
        var figure = new Figure(Path.GetFileNameWithoutExtension(file), picture, SvgHead.Read(picture).Size, [.. bones], [.. slots], clips.Values) { Trails = trails, Gaze = gaze, Blinks = blinks };
        // Must be the first skin added, as AddSkin makes the first one the figure's default.
        figure.AddSkin(figure.MakeSkin("default", () => PackedText.Read(picture)));
        if (places.Entries.Count > 0)
            figure.AddSkin(places);
        if (root.TryGetProperty("skins", out var skins))
        {
            foreach (var skin in skins.EnumerateObject())
                figure.AddSkin(ReadSkin(figure, skin));
        }
        return figure;
    }

    private static Skin ReadSkin(Figure figure, JsonProperty source)
    {
        // Copies the pairs into strings at once, as the colours are used only when the drawing is
        // read. A missing entry gives no pairs.
        Dictionary<string, string> Pairs(string name) => source.Value.TryGetProperty(name, out var pairs)
            ? pairs.EnumerateObject().ToDictionary(pair => pair.Name, pair => pair.Value.GetString()!)
            : [];
        var (colours, shows, adds) = (Pairs("colours"), Pairs("show"), Pairs("adds"));
        // Colours are exchanged in a single pass over the drawing's text, so two can swap places
        // without one undoing the other. When there are "adds", "show" is ignored.
        var skin = figure.MakeSkin(
            source.Name,
            () => Colour().Replace(PackedText.Read(figure.Picture), colour => colours.GetValueOrDefault(colour.Value, colour.Value)),
            adds.Count > 0 ? adds : shows);
        // One that only adds something is joined onto others and must not bring the rest of a figure.
        foreach (var entry in skin.Entries.Where(entry => adds.Count > 0 && !adds.ContainsKey(entry.Name)).ToArray())
            skin.Remove(entry.Slot, entry.Name);
        return skin;
    }

    /// <summary>
    /// Matches capital hex digits only, so the keys under "colours" must be written that way, too.
    /// </summary>
    [GeneratedRegex("#[0-9A-F]{6}")]
    private static partial Regex Colour();

    private static int Find(List<FigureBone> bones, string name)
    {
        var index = bones.FindIndex(bone => bone.Name == name);
        return index >= 0 ? index : throw new KeyNotFoundException($"There is no bone '{name}' (parents come before their children).");
    }

    private static Vector2 Point(JsonElement at) => new(at[0].GetSingle(), at[1].GetSingle());

    private sealed class ClipReader(List<FigureBone> bones, List<FigureSlot> slots)
    {
        /// <summary>
        /// Grows while motions are read, and one is entered only once it is complete. So none can
        /// include itself, even by a detour, and Clip's recursion through includes ends.
        /// </summary>
        public Dictionary<string, Clip> Motions { get; } = [];

        public void ReadOrMirror(JsonProperty source, Dictionary<string, Clip> all)
        {
            if (!source.Value.TryGetProperty("mirror", out var original))
                all[source.Name] = Read(source);
            else if (all.TryGetValue(original.GetString()!, out var clip))
                all[source.Name] = Mirror(source.Name, clip);
            else
                throw new KeyNotFoundException($"'{source.Name}' mirrors '{original}', which does not come before it.");
        }

        private Clip Read(JsonProperty source)
        {
            var json = source.Value;
            try
            {
                // The spreads run the lazy readers here, inside the try, so that their mistakes
                // get the clip's name. Events are sorted by time, but keys are not: they must
                // already stand in rising order, at least one to a list, as the lookups in Clip
                // rely on it.
                return new Clip(
                    source.Name,
                    json.GetProperty("seconds").GetSingle(),
                    json.TryGetProperty("loop", out var loop) && loop.GetBoolean(),
                    [.. Each(json, "bones").SelectMany(ReadBone)],
                    [.. Each(json, "slots").Select(ReadSlot)],
                    [.. List(json, "include").Select(ReadInclude)],
                    [.. List(json, "events").Select(item => new ClipEvent(item[0].GetSingle(), item[1].GetString()!)).OrderBy(item => item.Time)],
                    json.TryGetProperty("trails", out var trails) && trails.GetBoolean());
            }
            catch (Exception exception) when (exception is KeyNotFoundException or FormatException or InvalidOperationException or ArgumentException)
            {
                throw new FormatException($"'{source.Name}': {exception.Message}", exception);
            }
        }

        private Clip Mirror(string name, Clip clip) => clip.Mirror(
            name,
            bone => Other(bones.Select(item => item.Name), bone),
            slot => Other(slots.Select(item => item.Name), slot));

        /// <summary>
        /// With head, eye-left and eye-right, 1 becomes 2, 2 becomes 1 and 0 stays 0. A name
        /// without a counterpart keeps its own index.
        /// </summary>
        private static int Other(IEnumerable<string> names, int index)
        {
            var all = names.ToList();
            var name = all[index];
            var other = all.IndexOf(name.Contains("left") ? name.Replace("left", "right") : name.Replace("right", "left"));
            return other < 0 ? index : other;
        }

        private static JsonElement.ObjectEnumerator Each(JsonElement json, string name) =>
            json.TryGetProperty(name, out var found) ? found.EnumerateObject() : default;

        private static JsonElement.ArrayEnumerator List(JsonElement json, string name) =>
            json.TryGetProperty(name, out var found) ? found.EnumerateArray() : default;

        private IEnumerable<BoneKeys> ReadBone(JsonProperty source)
        {
            var bone = Find(bones, source.Name);
            foreach (var channel in source.Value.EnumerateObject())
            {
                var kind = Enum.Parse<Channel>(channel.Name, ignoreCase: true);
                var numbers = kind == Channel.Rotate ? 2 : 3;
                // The count includes the time, so it is also the index of the optional ease: [0.5,
                // 10, "in-out-sine"] turns to 10 degrees, with its ease at 2. An angle lies in X,
                // where Clip looks for it.
                yield return new(bone, kind, [.. channel.Value.EnumerateArray().Select(key => new BoneKey(
                    key[0].GetSingle(),
                    new(key[1].GetSingle(), numbers == 3 ? key[2].GetSingle() : 0),
                    key.GetArrayLength() > numbers ? ReadEase(key[numbers].GetString()!) : Ease.Linear))]);
            }
        }

        private static Ease ReadEase(string name) => Enum.Parse<Ease>(name.Replace("-", ""), ignoreCase: true);

        public int Slot(string name) => slots.FindIndex(item => item.Name == name) is >= 0 and var slot ? slot : throw new KeyNotFoundException($"There is no slot '{name}'.");

        private SlotKeys ReadSlot(JsonProperty source) =>
            new(Slot(source.Name), [.. source.Value.GetProperty("show").EnumerateArray().Select(key => (key[0].GetSingle(), key[1].GetInt32() != 0))]);

        /// <summary>
        /// Optional values are told apart by position, so giving a later one means giving those
        /// before it.
        /// </summary>
        private static float Number(JsonElement list, int index, float missing) => list.GetArrayLength() > index ? list[index].GetSingle() : missing;

        private Include ReadInclude(JsonElement item)
        {
            var name = item[0].GetString()!;
            if (!Motions.TryGetValue(name, out var motion))
                throw new KeyNotFoundException($"There is no motion '{name}' (a motion comes before those that include it).");
            // Name, start, strength, until, fade. ["nod", 0.5, 0.8, 2] fades in from 0.5 to 0.75
            // and out from 1.75 to 2. Without an until, it is 0 and the fade goes unused.
            return new(motion, item[1].GetSingle(), Number(item, 2, 1), Number(item, 3, 0), Number(item, 4, 0.25f));
        }
    }
}
