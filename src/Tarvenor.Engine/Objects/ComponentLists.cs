namespace Tarvenor.Engine;

/// <summary>Pooled lists for traversals that may nest.</summary>
static class ComponentLists
{
    static readonly Stack<List<Component>> s_free = [];

    internal static List<Component> Rent() => s_free.TryPop(out var list) ? list : [];
    internal static void Return(List<Component> list)
    {
        list.Clear();
        s_free.Push(list);
    }
}
