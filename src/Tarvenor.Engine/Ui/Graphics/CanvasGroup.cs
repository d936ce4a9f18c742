/*
 * Combines alpha and input settings along the transform hierarchy. Alpha is pushed down: a change
 * makes Fade walk the subtree and hand the graphics and canvases in it their new product. Input
 * settings are pulled instead: Allows climbs from a transform until a group refuses, a group
 * ignores its parents or the top is reached. Groups that are not active and enabled are skipped
 * both ways, so a setter on one only stores its value.
 */
namespace Tarvenor.Engine;

/// <summary>Sets the alpha and the interactivity of everything below it.</summary>
public sealed class CanvasGroup : Component
{
    [field: Authored]
    public float Alpha
    {
        get;
        set
        {
            // Clamped before the comparison, so setting 3 on a group at 1 does not walk the
            // subtree.
            value = Maths.Clamp01(value);
            if (field == value) return;
            field = value;
            if (IsActiveAndEnabled) Fade(Transform, AlphaAbove(Transform.Parent));
        }
    } = 1;
    /// <summary>True if controls below react to input.</summary>
    [field: Authored]
    public bool Interactable
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (IsActiveAndEnabled) Selectable.RefreshAll(Transform);
        }
    } = true;
    /// <summary>True if graphics below stop the pointer. Otherwise it reaches the objects behind them.</summary>
    [field: Authored] public bool BlocksPointer { get; set; } = true;
    /// <summary>Ignores the canvas groups above.</summary>
    [field: Authored]
    public bool IgnoreParents
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (IsActiveAndEnabled) Changed();
        }
    }

    internal static bool LetsInteract(Transform t) => Allows(t, static g => g.Interactable);
    internal static bool TakesPointer(Transform t) => Allows(t, static g => g.BlocksPointer);

    internal static float AlphaAbove(Transform? t)
    {
        float alpha = 1;
        for (; t != null; t = t.Parent)
        {
            if (On(t) is not { } group) continue;
            alpha *= group.Alpha;
            // Stops only after multiplying, so the group's own alpha counts: 0.5 below an ignoring
            // group with 0.8 gives 0.4, whatever is above.
            if (group.IgnoreParents) break;
        }
        return alpha;
    }

    /// <summary>Returns the combined alpha of the group and the ones above.</summary>
    internal static float Through(Transform t, float above) =>
        On(t) is not { } group ? above : group.IgnoreParents ? group.Alpha : above * group.Alpha;

    internal override void Attach() => Changed();
    internal override void Detach() => Changed();

    void Changed()
    {
        Fade(Transform, AlphaAbove(Transform.Parent));
        if (!Interactable) Selectable.RefreshAll(Transform);
    }

    static void Fade(Transform t, float above)
    {
        float alpha = Through(t, above);
        var o = t.SceneObject;
        if ((o.Carries & (Carries.Graphic | Carries.Canvas)) != 0)
            for (int i = 0; i < o.Count; i++)
            {
                // A canvas gets the alpha from above its object, because CanvasOrder.Visit applies
                // a group on that object itself and would otherwise count it twice.
                if (o.Components[i] is Graphic graphic) graphic.FadeTo(alpha);
                else if (o.Components[i] is Canvas canvas) canvas.FadeTo(above);
            }
        for (int i = 0; i < t.ChildCount; i++) Fade(t.Child(i), alpha);
    }

    static CanvasGroup? On(Transform t)
    {
        if ((t.SceneObject.Carries & Carries.Group) == 0) return null;
        return t.SceneObject.Get<CanvasGroup>() is { IsActiveAndEnabled: true } group ? group : null;
    }

    static bool Allows(Transform? t, Func<CanvasGroup, bool> asked)
    {
        for (; t != null; t = t.Parent)
        {
            if (On(t) is not { } group) continue;
            // Asked before IgnoreParents, so a group that ignores its parents can still refuse for
            // itself.
            if (!asked(group)) return false;
            if (group.IgnoreParents) return true;
        }
        return true;
    }
}
