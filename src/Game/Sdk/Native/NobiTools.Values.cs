using System.Security.Cryptography;

namespace Wumbles.Sdk;

/// <summary>Values that the device keeps protected. What is asked for one key happens in that order.</summary>
public sealed partial class NobiTools
{
    private const double LongestWait = 10; // seconds

    private readonly Dictionary<string, Queue<IEnumerator<Wait?>>> pending_operations = [];
    private readonly List<NobiToolsAsyncData> answers = [];
    private AES cipher = null!;

    /// <param name="callback">Receives the default when there is no value.</param>
    public void GetValueAsync(string key, Action<string> callback, string defaultValue = "")
    {
        if (!Enqueue(key, Read(key, callback, defaultValue)))
            callback(defaultValue);
    }

    /// <param name="callback">Told whether the value was taken.</param>
    public void SetValueAsync(string key, string value, Action<bool>? callback = null)
    {
        if (!Enqueue(key, Write(key, value, callback)))
            callback?.Invoke(false);
    }

    public void RemoveValue(string key) => Enqueue(key, Remove(key));

    private IEnumerator<Wait?> Read(string key, Action<string> callback, string defaultValue)
    {
        var safeKey = Task.Run(() => cipher.Encrypt(key));
        yield return Wait.Until(() => safeKey.IsCompleted);
        var answer = new Answer();
        yield return Wait.For(Ask(NobiToolsAsyncData.EVENT_GET, safeKey.Result, () => nobiTools.GetValueAsync(safeKey.Result, defaultValue), answer));
        var value = Task.Run(() => Decrypt(answer.Data?.value, defaultValue));
        yield return Wait.Until(() => value.IsCompleted);
        Finish(key, () => callback(value.Result));
    }

    private IEnumerator<Wait?> Write(string key, string value, Action<bool>? callback)
    {
        var safe = Task.Run(() => (Key: cipher.Encrypt(key), Value: cipher.Encrypt(value)));
        yield return Wait.Until(() => safe.IsCompleted);
        var answer = new Answer();
        yield return Wait.For(Ask(NobiToolsAsyncData.EVENT_SET, safe.Result.Key, () => nobiTools.SetValueAsync(safe.Result.Key, safe.Result.Value), answer));
        Finish(key, () => callback?.Invoke(answer.Data != null));
    }

    private IEnumerator<Wait?> Remove(string key)
    {
        var safeKey = Task.Run(() => cipher.Encrypt(key));
        yield return Wait.Until(() => safeKey.IsCompleted);
        yield return Wait.For(Ask(NobiToolsAsyncData.EVENT_REMOVE, safeKey.Result, () => nobiTools.RemoveValueAsync(safeKey.Result), new()));
        Finish(key, () => { });
    }

    private sealed class Answer
    {
        public NobiToolsAsyncData? Data;
    }

    // A platform that never answers must not hold up all that comes after.
    private IEnumerator<Wait?> Ask(string operation, string key, Action question, Answer answer)
    {
        bool IsMine(NobiToolsAsyncData data) => data.key == key && data.operation == operation;

        answers.RemoveAll(IsMine); // came too late for an earlier question
        question();
        var limit = Session.Clock.UnscaledNow + LongestWait;
        while (Session.Clock.UnscaledNow < limit)
        {
            answer.Data = answers.Find(IsMine);
            if (answer.Data != null)
            {
                answers.Remove(answer.Data);
                yield break;
            }
            yield return null;
        }
    }

    private bool Enqueue(string key, IEnumerator<Wait?> operation)
    {
        if (!IsActiveAndEnabled)
            return false;
        if (pending_operations.TryGetValue(key, out var queue))
        {
            queue.Enqueue(operation);
            return true;
        }
        pending_operations[key] = new([operation]);
        Run(operation);
        return true;
    }

    private void Finish(string key, Action callback)
    {
        Session.Guard(callback, $"protected value {key}");
        var queue = pending_operations[key];
        queue.Dequeue();
        if (queue.TryPeek(out var next))
            Run(next);
        else
            pending_operations.Remove(key);
    }

    private string Decrypt(string? value, string defaultValue)
    {
        try
        {
            return string.IsNullOrEmpty(value) ? defaultValue : cipher.Decrypt(value);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            return defaultValue; // also when there was no value and the default came back as it is
        }
    }
}
