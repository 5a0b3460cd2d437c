namespace Subscription.Auth;

/// <summary>A value that is kept with the progress and, protected, by the device: there it outlives a reset.</summary>
public class AuthenticationDataStringValue
{
    private sealed class Loads
    {
        public readonly HashSet<string> Keys = [];
    }

    private readonly string savedDataKey;
    private readonly string defaultValue;
    private string? cachedValue;
    private bool wasSet;

    public AuthenticationDataStringValue(string savedDataKey, string defaultValue)
    {
        (this.savedDataKey, this.defaultValue) = (savedDataKey, defaultValue);
        Session.Current.Get<Loads>().Keys.Add(savedDataKey);
        Authentication.Instance.Run(Load());
    }

    /// <summary>The device has not answered for each of them yet.</summary>
    public static bool IsAnyValueLoading => Session.Current.Get<Loads>().Keys.Count > 0;

    public event Action<string>? OnValueChanged;

    public virtual string Value
    {
        get => cachedValue ??= SavedData.GetString(savedDataKey, defaultValue);
        set
        {
            if (value == cachedValue)
                return;
            wasSet = true;
            SavedData.SetString(savedDataKey, value);
            NobiTools.instance?.SetValueAsync(savedDataKey, value);
            cachedValue = value;
            InvokeValueChangeEvent(value);
        }
    }

    protected virtual void InvokeValueChangeEvent(string value) => OnValueChanged?.Invoke(value);

    private IEnumerator<Wait?> Load()
    {
        yield return Wait.Until(static () => NobiTools.instance != null);
        NobiTools.instance!.GetValueAsync(savedDataKey, Take, defaultValue);
    }

    private void Take(string value)
    {
        Session.Current.Get<Loads>().Keys.Remove(savedDataKey);
        if (wasSet || value == cachedValue)
            return; // what was set meanwhile is newer
        cachedValue = value;
        SavedData.SetString(savedDataKey, value);
        InvokeValueChangeEvent(value);
    }
}
