/*
 * Stores, reads and removes protected values through the bridge, with their keys encrypted as
 * well. An asynchronous call becomes a coroutine in the queue of its key. It encrypts on a pool
 * thread, puts its question, waits in Ask for the matching entry in receivedAsyncValues, and ends
 * in OnOperationEnded, which calls back and starts the next one. A coroutine must get to
 * OnOperationEnded, or the queue of its key stands still. OnCreated has to set the cipher before
 * any of this is used.
 */
using System.Security.Cryptography;

namespace Wumbles.Sdk;

/// <summary>Values that the device keeps protected. What is asked for one key happens in that order.</summary>
public sealed partial class NobiTools
{
    private const double LongestWait = 10; // seconds
    private const string WaitsForCipher = "AES.Decrypt and AES.Encrypt works bad with multithreading, inside uses lock if this is used on main thread ANR will ocur.";

    /// <summary>
    /// By plain key. The first in a queue is the operation now running, and it stays there until it
    /// has ended; a key without an entry has nothing running.
    /// </summary>
    private readonly Dictionary<string, Queue<IEnumerator<Wait?>>> pending_operations = [];
    /// <summary>
    /// Filled by OnReceiveNativeEvent and emptied by Ask, which finds its own answer by operation
    /// and encrypted key.
    /// </summary>
    private readonly List<NobiToolsAsyncData> receivedAsyncValues = [];
    private AES cipher = null!;

    [Obsolete(WaitsForCipher)]
    public void SetValue(string key, string value) => nobiTools.SetValue(cipher.Encrypt(key), cipher.Encrypt(value));

    [Obsolete(WaitsForCipher)]
    public string GetValue(string key, string defaultValue)
    {
        // The lookup goes by the encrypted key, so the cipher must turn the same key into the same
        // text each time. Empty text stands for a missing value.
        var value = nobiTools.GetValue(cipher.Encrypt(key), "");
        try
        {
            return value.Length == 0 ? defaultValue : cipher.Decrypt(value);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            return defaultValue;
        }
    }

    /// <param name="callback">Receives the default when there is no value.</param>
    public void GetValueAsync(string key, Action<string> callback, string defaultValue = "")
    {
        // Refused while the component isn't active; the callback then runs before this method
        // returns.
        if (!AddCoroutineToList(key, Read(key, callback, defaultValue)))
            callback(defaultValue);
    }

    /// <param name="callback">Told whether the value was taken.</param>
    public void SetValueAsync(string key, string value, Action<bool>? callback = null)
    {
        if (!AddCoroutineToList(key, Write(key, value, callback)))
            callback?.Invoke(false);
    }

    public void RemoveValue(string key) => AddCoroutineToList(key, Remove(key));

    /// <summary>Not yet started, for the caller to choose when.</summary>
    /// <returns>An empty text when it fails.</returns>
    public Task<string> EncryptAsync(string text) => new(() =>
    {
        try
        {
            return cipher.Encrypt(text);
        }
        catch (Exception exception) when (exception is ArgumentException or CryptographicException)
        {
            return "";
        }
    });

    /// <summary>Not yet started, for the caller to choose when.</summary>
    /// <returns>The default when it fails.</returns>
    public Task<string> DecryptAsync(string? text, string defaultValue) => new(() =>
    {
        try
        {
            return string.IsNullOrEmpty(text) ? defaultValue : cipher.Decrypt(text);
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException)
        {
            return defaultValue; // also when there was no value and the default came back as it is
        }
    });

    private IEnumerator<Wait?> Read(string key, Action<string> callback, string defaultValue)
    {
        var safeKey = EncryptAsync(key);
        yield return UntilDone(safeKey);
        var answer = new Answer();
        yield return Wait.For(Ask(NobiToolsAsyncData.EVENT_GET, safeKey.Result, () => nobiTools.GetValueAsync(safeKey.Result, defaultValue), answer));
        // After a timeout Data is still null, and DecryptAsync makes the default of it.
        var value = DecryptAsync(answer.Data?.value, defaultValue);
        yield return UntilDone(value);
        OnOperationEnded(key, () => callback(value.Result));
    }

    private IEnumerator<Wait?> Write(string key, string value, Action<bool>? callback)
    {
        var safeKey = EncryptAsync(key);
        var safeValue = EncryptAsync(value);
        yield return UntilDone(safeKey, safeValue);
        var answer = new Answer();
        yield return Wait.For(Ask(NobiToolsAsyncData.EVENT_SET, safeKey.Result, () => nobiTools.SetValueAsync(safeKey.Result, safeValue.Result), answer));
        // An answer counts as success whatever value it carries; only silence until the limit
        // gives false.
        OnOperationEnded(key, () => callback?.Invoke(answer.Data != null));
    }

    private IEnumerator<Wait?> Remove(string key)
    {
        var safeKey = EncryptAsync(key);
        yield return UntilDone(safeKey);
        yield return Wait.For(Ask(NobiToolsAsyncData.EVENT_REMOVE, safeKey.Result, () => nobiTools.RemoveValueAsync(safeKey.Result), new()));
        OnOperationEnded(key, () => { });
    }

    private static Wait UntilDone(params Task[] tasks)
    {
        // EncryptAsync and DecryptAsync hand out tasks that haven't begun, and without this start
        // the wait would not end. A task can be started only once, so none may be passed here
        // twice.
        foreach (var task in tasks)
            task.Start(TaskScheduler.Default);
        return Wait.Until(() => Array.TrueForAll(tasks, task => task.IsCompleted));
    }

    private sealed class Answer
    {
        public NobiToolsAsyncData? Data;
    }

    // A platform that never answers must not hold up all that comes after.
    private IEnumerator<Wait?> Ask(string operation, string key, Action question, Answer answer)
    {
        bool IsMine(NobiToolsAsyncData data) => data.key == key && data.operation == operation;

        // Must come before the question: a bridge may answer while it is being asked, and that
        // answer would be thrown away.
        receivedAsyncValues.RemoveAll(IsMine); // came too late for an earlier question
        question();
        var limit = Session.Clock.UnscaledNow + LongestWait;
        while (Session.Clock.UnscaledNow < limit)
        {
            // Looks once in each step. When the limit passes, the loop ends with Data still null,
            // which is how the caller learns of the silence.
            answer.Data = receivedAsyncValues.Find(IsMine);
            if (answer.Data != null)
            {
                receivedAsyncValues.Remove(answer.Data);
                yield break;
            }
            yield return null;
        }
    }

    private bool AddCoroutineToList(string key, IEnumerator<Wait?> operation)
    {
        if (!IsActiveAndEnabled)
            return false;
        // An entry means that an operation on this key is running, so this one only waits. A write
        // followed by a read gives [write, read], and the read starts when the write has ended.
        if (pending_operations.TryGetValue(key, out var queue))
        {
            queue.Enqueue(operation);
            return true;
        }
        pending_operations[key] = new([operation]);
        Run(operation);
        return true;
    }

    private void OnOperationEnded(string key, Action callback)
    {
        // The callback runs while the ended operation is still first in the queue. If it asks for
        // the same key again, that request is queued behind and started below, not beside this
        // one.
        Session.Guard(callback, $"protected value {key}");
        var queue = pending_operations[key];
        queue.Dequeue();
        if (queue.TryPeek(out var next))
            Run(next);
        else
            pending_operations.Remove(key);
    }
}
