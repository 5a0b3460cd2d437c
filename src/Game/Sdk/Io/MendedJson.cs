using System.Text.Json;
using System.Text.Json.Nodes;

namespace Wumbles.Sdk;

/// <summary>Objects of which some values can't be understood: those keep their defaults, and all else stays.</summary>
public static class MendedJson
{
    public static T Read<T>(JsonObject damaged, T defaults)
    {
        var mended = JsonNode.Parse(SdkJson.Write(defaults))!.AsObject();
        foreach (var (name, value) in damaged)
        {
            try
            {
                var alone = new JsonObject { [name] = value?.DeepClone() };
                SdkJson.Read<T>(alone.ToJsonString());
                mended[name] = value?.DeepClone();
            }
            catch (JsonException exception)
            {
                Log.Error($"A saved {typeof(T).Name} has an {name} that can't be read, and keeps the usual one: {exception.Message}");
            }
        }
        return SdkJson.Read<T>(mended.ToJsonString())!;
    }
}
