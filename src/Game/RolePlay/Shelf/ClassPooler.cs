/*
 * Lends objects from a queue of free ones, makes a new one only when that is empty, and lists
 * those lent until they are given back.
 */
namespace Zudadezadar;

/// <summary>Keeps plain objects that are needed again and again. They come back as they were left.</summary>
public sealed class ClassPooler<T> where T : class, new()
{
    private readonly Queue<T> notUsedClasses = [];
    private readonly List<T> usedClasses = [];

    public IReadOnlyList<T> UsedClasses => usedClasses;

    public T GetClass()
    {
        if (!notUsedClasses.TryDequeue(out var free))
            free = new();
        usedClasses.Add(free);
        return free;
    }

    public void MakeClassFree(T obj)
    {
        // Only an object now on loan goes back into the queue. One given back twice would
        // otherwise be lent to two users at once.
        if (usedClasses.Remove(obj))
            notUsedClasses.Enqueue(obj);
        else
            ConsoleLogger.Log($"Cannot make the class free because the used classes list does not contain this class: {obj}");
    }

    public void MakeAllObjectsFree()
    {
        usedClasses.ForEach(notUsedClasses.Enqueue);
        usedClasses.Clear();
    }
}
