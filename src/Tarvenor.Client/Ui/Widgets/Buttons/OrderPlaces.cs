using System.Reflection;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Remembers where the player has pressed a button that gives an order, such as "Use". Once his last item is used up, a price takes the place of
/// "Use", and his next click is often still meant for it. A press or a turn of the wheel on another control shows that he has looked again, unless it is in a
/// window that has opened since: the order itself may have opened it, to show a reward.</summary>
static class OrderPlaces
{
    /// <param name="Area">That of the button, in world coordinates.</param>
    sealed record Order(UiOpenCloseAnimator Window, Rect Area, MethodInfo? Action, double At);

    /// <summary>The last order in each window.</summary>
    static readonly List<Order> s_orders = [];
    /// <summary>The last order in the window that the player has just pressed. Null if he has done something else since.</summary>
    static Order? s_last;
    static Vector3 s_pressedAt;

    static OrderPlaces()
    {
        EventSystem.Touched += OnTouched;
        Statics.OnReset(static () =>
        {
            s_orders.Clear();
            s_last = null;
        });
    }

    /// <summary>Call this at each click on a button. Returns true if the player has clicked where his last order did something else.</summary>
    public static bool Note(SceneObject button, MethodInfo? action, bool isOrder)
    {
        if (button.Rect is not { } rect || button.GetInParents<UiOpenCloseAnimator>() is not { } window) return false;
        var area = Rect.FromMinMax(rect.ToWorld(new(rect.Rect.Min, 0)).AsVector2(), rect.ToWorld(new(rect.Rect.Max, 0)).AsVector2());
        if (isOrder) s_orders.Add(new(window, area, action, Time.UnscaledNow));
        return s_last is { } last && last.Window == window && last.Action != action && last.Area.Contains(s_pressedAt.AsVector2());
    }

    static void OnTouched(SceneObject? target, PointerEvent e)
    {
        if (target?.Rect is { } rect) Rects.ScreenToWorld(rect, e.Position, e.Camera, out s_pressedAt);
        if (target?.GetInParents<Selectable>() == null) return;         // beside all controls, where an impatient player goes on clicking
        var window = target.GetInParents<UiOpenCloseAnimator>();
        s_last = s_orders.FindLast(order => order.Window == window && order.At >= window.OpenedAt);
        s_orders.RemoveAll(order => order.Window == window || window == null || order.At > window.OpenedAt);
    }
}
