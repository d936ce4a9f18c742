/*
 * Delivers pointer events to components through the handler interfaces they implement. `Find`
 * climbs from an object through its parents to choose a receiver, while `Send` calls the handlers
 * on the one object it is given and does not climb. Both rely on `Next`, which passes over
 * components that are not active and enabled.
 */
namespace Tarvenor.Engine;

/// <summary>Finds and calls event handlers.</summary>
static class Messages
{
    /// <summary>The method of each handler interface.</summary>
    static class Call<T>
    {
        /// <summary>
        /// Stays null for a type that the static constructor below does not register. `Send` then
        /// throws for an existing target, whereas `Find` and `First` need no entry.
        /// </summary>
        public static Action<T, PointerEvent>? Method;
    }

    static Messages()
    {
        Call<IPointerEnter>.Method = static (h, e) => h.OnPointerEnter(e);
        Call<IPointerExit>.Method = static (h, e) => h.OnPointerExit(e);
        Call<IPointerDown>.Method = static (h, e) => h.OnPointerDown(e);
        Call<IPointerUp>.Method = static (h, e) => h.OnPointerUp(e);
        Call<IPointerClick>.Method = static (h, e) => h.OnPointerClick(e);
        Call<IPotentialDrag>.Method = static (h, e) => h.OnPotentialDrag(e);
        Call<IBeginDrag>.Method = static (h, e) => h.OnBeginDrag(e);
        Call<IDrag>.Method = static (h, e) => h.OnDrag(e);
        Call<IEndDrag>.Method = static (h, e) => h.OnEndDrag(e);
        Call<IScroll>.Method = static (h, e) => h.OnScroll(e);
    }

    /// <summary>Returns the nearest object, from the given one upwards, with an enabled handler.</summary>
    public static SceneObject? Find<T>(SceneObject? from) where T : class
    {
        for (var t = from.OrNone()?.Transform; t != null; t = t.Parent)
            if (Next<T>(t.SceneObject, 0) >= 0) return t.SceneObject;
        return null;
    }

    /// <summary>The first handler on the object that `Find` returns.</summary>
    public static T? First<T>(SceneObject? from) where T : class => Find<T>(from) is { } o ? (T)(object)o.Components[Next<T>(o, 0)] : null;

    /// <summary>Calls all handlers on exactly this object.</summary>
    public static void Send<T>(SceneObject? target, PointerEvent e) where T : class
    {
        if (!target.Exists()) return;
        var call = Call<T>.Method ?? throw new ArgumentException($"{typeof(T).Name} is no handler of the pointer");
        // `Next` looks at the components again after each call, so a handler that an earlier one
        // has disabled is not called.
        for (int i = Next<T>(target!, 0); i >= 0; i = Next<T>(target!, i + 1))
        {
            try
            {
                call((T)(object)target!.Components[i], e);
            }
            catch (Exception x)
            {
                // Caught for each handler separately, so that a failing one does not keep the
                // event from those after it.
                EngineLog.Report(x, target);
            }
        }
    }

    static int Next<T>(SceneObject o, int from) where T : class
    {
        for (int i = from; i < o.Count; i++)
            if (o.Components[i] is T && o.Components[i].IsActiveAndEnabled) return i;
        return -1;
    }
}
