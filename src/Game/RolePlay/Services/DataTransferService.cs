using System.Diagnostics.CodeAnalysis;
using Wumbles.Parents;

namespace Zudadezadar.Gameplay.Shared;

public sealed class DataTransferService : ServiceBase<IDataTransferService>, IDataTransferService
{
    private readonly Dictionary<(int Child, string Key), object> storedData = [];
    private GenericObjectsParentSetter parentSetter = null!;

    /// <summary>The registered one, which is made when first asked for.</summary>
    public static IDataTransferService Current
    {
        get
        {
            if (!ServiceLocator.IsRegistered<IDataTransferService>())
                Session.Current.Kept.Add("DataTransferService").Wake().Add(new DataTransferService());
            return ServiceLocator.Get<IDataTransferService>();
        }
    }

    public override bool DontDestroyOnLoad => true;

    public void Set<T>(string key, T data) where T : notnull
    {
        // What nobody has taken would stay for ever.
        if (storedData.TryGetValue(For(key), out var old))
        {
            foreach (var forgotten in GenericObjectsParentSetter.FindObjects(old).Except(GenericObjectsParentSetter.FindObjects(data)))
                forgotten.Destroy();
        }
        storedData[For(key)] = data;
        parentSetter.PutAway(data);
    }

    public bool TryGet<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        value = default;
        if (!storedData.TryGetValue(For(key), out var data))
            return false;
        if (data is T found)
        {
            value = found;
            return true;
        }
        ConsoleLogger.LogWarning($"DataTransferService: Value for key '{key}' is not of type {typeof(T).Name}. Returning default value.");
        return false;
    }

    public bool TryGetAndRemove<T>(string key, [MaybeNullWhen(false)] out T value)
    {
        if (!TryGet(key, out value))
            return false;
        storedData.Remove(For(key));
        parentSetter.BringBack(value!);
        return true;
    }

    protected override void Initialize()
    {
        var shelf = Node.Add("Handed over");
        shelf.Active = false;
        parentSetter = new(shelf);
    }

    private static (int, string) For(string key) => (ProfileDataController.CurrentSelectedProfile.ID, key);
}
