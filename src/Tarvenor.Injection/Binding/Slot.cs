using System.Reflection;

namespace Tarvenor.Injection;

/// <summary>One injected property: the key that fills it and its compiled setter.</summary>
abstract class Slot(int key, Type type, string? name)
{
    public readonly int Key = key;
    public readonly Type Type = type;
    public readonly string? Name = name;

    public abstract void Set(object target, object value);
    public abstract void Clear(object target);
}

/// <summary>A slot with a typed setter, so that value types are not boxed.</summary>
abstract class Slot<T>(int key, string? name) : Slot(key, typeof(T), name)
{
    public abstract void Give(object target, T value);
    public sealed override void Set(object target, object value) => Give(target, (T)value);
    public sealed override void Clear(object target) => Give(target, default!);
}

sealed class Slot<TOwner, T>(int key, string? name, MethodInfo setter) : Slot<T>(key, name) where TOwner : class
{
    readonly Action<TOwner, T> _set = setter.CreateDelegate<Action<TOwner, T>>();

    public override void Give(object target, T value) => _set((TOwner)target, value);
}
