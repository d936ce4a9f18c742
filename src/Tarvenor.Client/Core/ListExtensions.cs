namespace Tarvenor.Core;

/// <summary>Lists as stacks and queues, and work on them that fills the caller's own list and leaves no garbage.</summary>
public static class ListExtensions
{
    /// <summary>Takes the last one out. The default if there is none.</summary>
    public static T? Pop<T>(this List<T> list) => list.Count == 0 ? default : TakeAt(list, list.Count - 1);
    /// <summary>Takes the first one out. There must be one.</summary>
    public static T Shift<T>(this List<T> list) => TakeAt(list, 0);

    public static void Filter<T>(this List<T> list, Func<T, bool> filter, List<T> outlist)
    {
        outlist.Clear();
        foreach (var element in list)
            if (filter(element)) outlist.Add(element);
    }

    public static void Map<T, TResult>(this List<T> list, Func<T, TResult> func, List<TResult> outlist)
    {
        outlist.Clear();
        foreach (var element in list) outlist.Add(func(element));
    }

    public static TSum Reduce<T, TSum>(this List<T> list, Func<T, TSum, TSum> func, TSum acc)
    {
        foreach (var element in list) acc = func(element, acc);
        return acc;
    }

    /// <summary>Overwrites what stands there; a list that is too short is filled up with defaults.</summary>
    public static void InsertAndExtend<T>(this List<T?> list, int index, T element)
    {
        while (list.Count <= index) list.Add(default);
        list[index] = element;
    }

    /// <summary>Equal ones keep their order. For short lists: the work grows with the square.</summary>
    public static void StableSort<T>(this List<T> list, Comparison<T> comparison)
    {
        for (int i = 1; i < list.Count; i++)
            for (int at = i; at > 0 && comparison(list[at - 1], list[at]) > 0; at--) (list[at - 1], list[at]) = (list[at], list[at - 1]);
    }

    /// <summary>The last piece takes the rest. No pieces for a size below 1.</summary>
    public static List<List<T>> Split<T>(this List<T> list, int chunkSize) => chunkSize <= 0 ? [] : [.. list.Chunk(chunkSize).Select(chunk => chunk.ToList())];

    static T TakeAt<T>(List<T> list, int index)
    {
        var element = list[index];
        list.RemoveAt(index);
        return element;
    }
}
