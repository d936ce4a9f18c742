/*
 * Builds the clone for `Life.Clone`, which then gives it a parent or scene and activates it.
 * `Structure` walks the source tree and records each object, transform and component with its copy
 * in `_copies`. Only then does `Value` translate the authored fields through that map, so
 * references may point forwards or backwards in the tree. Each clone needs a new instance, as the
 * map and the pairs are not cleared.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tarvenor.Engine;

/// <summary>Clones a subtree: first the structure, then the authored values, with references inside the subtree replaced.</summary>
sealed class Copier
{
    const BindingFlags FIELDS = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, bool> s_shared = [];
    static readonly Dictionary<Type, FieldInfo[]> s_records = [];

    /// <summary>
    /// Compares by reference: a list held by two fields is copied once, while two separate but
    /// equal records get a copy each.
    /// </summary>
    readonly Dictionary<object, object> _copies = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> _pairs = [];

    internal static FieldInfo[] AuthoredFields(Type type) => [.. Fields(type).Where(f => f.IsDefined(typeof(AuthoredAttribute)))];

    internal SceneObject Copy(SceneObject source)
    {
        var copy = Structure(source, null);
        foreach (var (from, to) in _pairs)
            foreach (var field in from.Facts.Authored) field.SetValue(to, Value(field.GetValue(from)));
        // Waits until all values are set, so a hook can read the other cloned components, but not
        // yet the final parent.
        foreach (var (_, to) in _pairs) to.Run(Hook.Authored);
        return copy;
    }

    SceneObject Structure(SceneObject source, SceneObject? parent)
    {
        var copy = new SceneObject(source.Name, parent, source.Rect != null, Scenes.Nowhere) { Tag = source.Tag, Layer = source.Layer };
        copy.Mark(ObjectState.ActiveSelf, source.ActiveSelf);
        copy.Transform.CopyPlacement(source.Transform);
        _copies[source] = copy;
        _copies[source.Transform] = copy.Transform;
        for (int i = 0; i < source.Count; i++)
        {
            var from = source.Components[i];
            // `Life.Clone<T>` relies on this gap: with one dying component before index 3, it
            // takes index 2 of the clone.
            if (from.Is(ObjectState.Dying)) continue;
            var to = from.Facts.Make();
            copy.Insert(to, from.Facts);
            to.Mark(ObjectState.Enabled, from.Enabled);
            _copies[from] = to;
            _pairs.Add((from, to));
        }
        for (int i = 0; i < source.Transform.ChildCount; i++)
        {
            var child = source.Transform.Child(i).SceneObject;
            if (!child.Is(ObjectState.Dying)) Structure(child, copy);
        }
        return copy;
    }

    object? Value(object? value)
    {
        if (value == null || IsShared(value.GetType())) return value;
        if (_copies.TryGetValue(value, out var known)) return known;
        // An engine object missing from the map is outside the subtree or dying, so the clone
        // keeps the source's reference.
        return value switch
        {
            EngineObject => value,
            Array array => CopyArray(array),
            IList list => CopyList(list),
            _ => CopyRecord(value),
        };
    }

    Array CopyArray(Array source)
    {
        var copy = (Array)source.Clone();
        // Entered before the elements are translated, so that an array containing itself does not
        // recurse forever.
        _copies[source] = copy;
        for (int i = 0; i < copy.Length; i++) copy.SetValue(Value(copy.GetValue(i)), i);
        return copy;
    }

    IList CopyList(IList source)
    {
        var copy = (IList)Activator.CreateInstance(source.GetType())!;
        _copies[source] = copy;
        foreach (var item in source) copy.Add(Value(item));
        return copy;
    }

    object CopyRecord(object source)
    {
        var type = source.GetType();
        // No constructor runs; the loop below sets the instance fields instead, private ones
        // included.
        var copy = RuntimeHelpers.GetUninitializedObject(type);
        if (!type.IsValueType) _copies[source] = copy;
        if (!s_records.TryGetValue(type, out var fields)) s_records[type] = fields = [.. Fields(type)];
        foreach (var field in fields) field.SetValue(copy, Value(field.GetValue(source)));
        return copy;
    }

    /// <summary>Returns true for types whose values clones can share: numbers, strings, delegates, curves, and records that consist of them.</summary>
    static bool IsShared(Type type)
    {
        if (s_shared.TryGetValue(type, out bool known)) return known;
        s_shared[type] = true;      // prevents an infinite recursion for types that contain themselves
        // A struct of two floats is shared, but one holding a list is copied, so that references
        // inside it are replaced.
        return s_shared[type] = type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Curve)
            || type.IsAssignableTo(typeof(Type)) || type.IsSubclassOf(typeof(Delegate)) ||
            type.IsValueType && Fields(type).All(f => IsShared(f.FieldType));
    }

    /// <summary>
    /// Climbs base by base, because reflection on a subclass omits the private fields of its bases.
    /// </summary>
    static IEnumerable<FieldInfo> Fields(Type? type)
    {
        for (; type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(FIELDS)) yield return field;
    }
}
