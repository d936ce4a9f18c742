using System.Reflection;
using Tarvenor.Frame.Orders;
using Tarvenor.Ui.Framework.Dialogs;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Remembers where the player has pressed a button that gives an order, such as "Use". Once his last item is used up, a price takes the place of
/// "Use", and his next click is often still meant for it. The next row of a list takes the place of one that is done, too, and so may the window to which a
/// finished order leads back. A press or a turn of the wheel elsewhere shows that he has looked again, unless it is in a window that has opened since: the
/// order itself may have opened it, to show a reward.</summary>
static class OrderPlaces
{
    /// <param name="Area">That of the button, in world coordinates.</param>
    sealed record Order(UiOpenCloseAnimator Window, Rect Area, MethodInfo? Action, OrderKey Key, double At);

    /// <summary>The last order in each window.</summary>
    static readonly List<Order> s_orders = [];
    /// <summary>The order of the last click, wherever it was. Null if the player has pressed another place since.</summary>
    static Order? s_newest;
    /// <summary>The last order in the window that the player has just pressed, or else the newest. Null if he has done something else since.</summary>
    static Order? s_last;
    static Vector3 s_pressedAt;

    static OrderPlaces()
    {
        EventSystem.Touched += OnTouched;
        Statics.OnReset(static () =>
        {
            s_orders.Clear();
            s_newest = s_last = null;
        });
    }

    /// <summary>Call this at each click on a button. Returns true if the player has clicked where his last order did something else.</summary>
    /// <param name="key">What the button's order is about. Null if it gives none.</param>
    public static bool Note(SceneObject button, MethodInfo? action, OrderKey? key)
    {
        if (button.Rect is not { } rect || button.GetInParents<UiOpenCloseAnimator>() is not { } window) return false;
        var area = Rect.FromMinMax(rect.ToWorld(new(rect.Rect.Min, 0)).AsVector2(), rect.ToWorld(new(rect.Rect.Max, 0)).AsVector2());
        if (key is { } order) s_orders.Add(s_newest = new(window, area, action, order, Time.UnscaledNow));
        return s_last is { } last && (last.Action != action || last.Key != key) && IsPressed(last.Area) && IsPressed(area);
    }

    static bool IsPressed(Rect area) => area.Contains(s_pressedAt.AsVector2());

    static void OnTouched(SceneObject? target, PointerEvent e)
    {
        if (target?.Rect is { } rect) Rects.ScreenToWorld(rect, e.Position, e.Camera, out s_pressedAt);
        if (s_newest is { } newest && !IsPressed(newest.Area)) s_newest = null;
        var window = target?.GetInParents<UiOpenCloseAnimator>();
        var last = s_orders.FindLast(order => order.Window == window && order.At >= window.OpenedAt) ?? s_newest;
        // An impatient player goes on clicking where the button was, although there is no control now.
        if (target?.GetInParents<Selectable>() == null && (window == null || last != null && IsPressed(last.Area))) return;
        (s_last, s_newest) = (last, null);
        s_orders.RemoveAll(order => order.Window == window || window == null || order.At > window.OpenedAt);
    }
}
