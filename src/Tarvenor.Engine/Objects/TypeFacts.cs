/*
 * Reflects over a component class once and keeps the answers for later requests. `Of` looks the
 * type up in a shared dictionary and builds its entry on the first request, while `TypeFacts<T>`
 * keeps that same instance in a static field. `SceneObject` combines the `Carries` flags of its
 * components, so that a transform can test for a canvas or graphic without a search.
 */
using System.Reflection;

namespace Tarvenor.Engine;

/// <summary>Cached reflection data of a component class.</summary>
sealed class TypeFacts
{
    static readonly Dictionary<Type, TypeFacts> s_all = [];
    static readonly Hook[] s_hooks = Enum.GetValues<Hook>();

    readonly int _hooks;

    public readonly int FrameOrder, LateOrder;
    public readonly Carries Carries;
    public readonly bool IsLayoutElement, IsEngineClass;
    public readonly FieldInfo[] Authored;
    public readonly Func<Component> Make;

    TypeFacts(Type type)
    {
        // Has to run before `CarriedBy`, which asks `Has` about two hooks. A hook with the value 3
        // sets bit 8; values must stay below 32, because the shift would wrap round and two hooks
        // would share a bit.
        foreach (var hook in s_hooks)
            if (Answers(type, hook)) _hooks |= 1 << (int)hook;
        FrameOrder = type.GetCustomAttribute<FrameOrderAttribute>()?.Order ?? 0;
        LateOrder = type.GetCustomAttribute<LateOrderAttribute>()?.Order ?? 0;
        Carries = CarriedBy(type);
        IsLayoutElement = type.IsAssignableTo(typeof(ILayoutElement));
        IsEngineClass = type.Assembly == typeof(Component).Assembly;
        Authored = Copier.AuthoredFields(type);
        Make = () => (Component)Activator.CreateInstance(type)!;
    }

    public bool Has(Hook hook) => (_hooks & 1 << (int)hook) != 0;

    public static TypeFacts Of(Type type) => s_all.TryGetValue(type, out var facts) ? facts : s_all[type] = new TypeFacts(type);

    /// <summary>
    /// A hook counts as answered if its parameterless `On` method is overridden below `Component`.
    /// Without such a method for a `Hook` value, the lookup gives null and the constructor throws.
    /// </summary>
    static bool Answers(Type type, Hook hook) =>
        type.GetMethod("On" + hook, BindingFlags.NonPublic | BindingFlags.Instance, [])!.DeclaringType != typeof(Component);

    /// <summary>True for layout elements that have to calculate their size in advance.</summary>
    static bool Calculates(Type type) =>
        type.IsAssignableTo(typeof(ILayoutElement)) && !type.IsAbstract &&
        type.GetInterfaceMap(typeof(ILayoutElement)).TargetMethods.Any(m => m.Name.Contains("Calculate") && m.DeclaringType != typeof(ILayoutElement));

    Carries CarriedBy(Type type) =>
        (type == typeof(Canvas) ? Carries.Canvas : 0) |
        (type.IsAssignableTo(typeof(ILayoutController)) || Calculates(type) ? Carries.Layout : 0) |
        (type.IsAssignableTo(typeof(Graphic)) ? Carries.Graphic : 0) |
        (type == typeof(CanvasGroup) ? Carries.Group : 0) |
        (type.IsAssignableTo(typeof(Renderer)) ? Carries.Renderer : 0) |
        (type == typeof(RectMask) || type == typeof(ShapeMask) ? Carries.Mask : 0) |
        (type.IsAssignableTo(typeof(MeshModifier)) ? Carries.Modifier : 0) |
        (Has(Hook.BecameVisible) ? Carries.SightHook : 0) |
        (Has(Hook.RectChanged) ? Carries.SizeHook : 0);
}

/// <summary>Returns the data of a class that is known at compile time without a lookup.</summary>
static class TypeFacts<T>
{
    public static readonly TypeFacts Value = TypeFacts.Of(typeof(T));
}
