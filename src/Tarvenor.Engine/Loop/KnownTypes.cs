using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>The classes of all assemblies that were registered with `App.Register`. Features use it to register themselves without a central list.</summary>
public static class KnownTypes
{
    static readonly HashSet<Assembly> s_assemblies = [];
    static readonly List<Type> s_classes = [];

    /// <summary>The concrete classes that implement or derive from `T`, ordered by full name.</summary>
    public static List<Type> Implementing<T>()
    {
        var found = s_classes.FindAll(typeof(T).IsAssignableFrom);
        found.Sort(static (a, b) => string.CompareOrdinal(a.FullName, b.FullName));
        return found;
    }

    /// <summary>Creates an instance of each class that `Implementing` returns.</summary>
    public static List<T> CreateAll<T>() where T : class => Implementing<T>().ConvertAll(static type => (T)Activator.CreateInstance(type)!);

    internal static void Add(Assembly assembly)
    {
        if (!s_assemblies.Add(assembly)) return;
        foreach (var type in assembly.GetTypes())
            if (type is { IsClass: true, IsAbstract: false, ContainsGenericParameters: false }) s_classes.Add(type);
    }
}
