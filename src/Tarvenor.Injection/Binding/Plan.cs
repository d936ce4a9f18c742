using System.Collections.Concurrent;
using System.Reflection;

namespace Tarvenor.Injection;

/// <summary>The injected properties of a class, examined once per run. Subclasses share the setters of their base classes.</summary>
static class Plan
{
    const BindingFlags PUBLIC = BindingFlags.Public | BindingFlags.Instance;

    static readonly ConcurrentDictionary<Type, Slot[]> s_plans = [];
    static readonly Dictionary<PropertyInfo, Slot> s_slots = [];
    static readonly Lock s_lock = new();

    public static Slot[] Of(Type type) => s_plans.TryGetValue(type, out var plan) ? plan : Examine(type);

    /// <summary>All instantiable classes that have injected members.</summary>
    public static IEnumerable<Type> Classes(Assembly assembly) => assembly.GetTypes()
        .Where(t => t.IsClass && !t.IsAbstract && !t.ContainsGenericParameters && t.GetProperties(PUBLIC).Any(IsInjected));

    static Slot[] Examine(Type type)
    {
        // Locks per class, so that the main thread never waits long for a worker that examines them all.
        lock (s_lock) return s_plans.GetOrAdd(type, static t => [.. t.GetProperties(PUBLIC).Where(IsInjected).Select(SlotOf)]);
    }

    static bool IsInjected(PropertyInfo property) => Attribute.IsDefined(property, typeof(InjectAttribute), inherit: true);

    static Slot SlotOf(PropertyInfo property)
    {
        var owner = property.DeclaringType!;
        var declared = owner.GetProperty(property.Name, PUBLIC | BindingFlags.DeclaredOnly)!;
        if (s_slots.TryGetValue(declared, out var slot)) return slot;

        var setter = declared.GetSetMethod() ?? throw new InvalidOperationException($"{owner}.{property.Name} is injected and needs a public setter");
        string? name = ((InjectAttribute)Attribute.GetCustomAttribute(property, typeof(InjectAttribute), inherit: true)!).Name;
        var type = typeof(Slot<,>).MakeGenericType(owner, declared.PropertyType);
        return s_slots[declared] = (Slot)Activator.CreateInstance(type, Keys.Of(declared.PropertyType, name), name, setter)!;
    }
}
