namespace Tarvenor.Injection;

/// <summary>How a view of one class gets its mediator.</summary>
sealed class Mediation(Type view, Type mediator, Func<SceneObject, Mediator> add)
{
    Slot[]? _viewSlots, _otherSlots;

    public Type Mediator => mediator;

    public bool IsForView(Slot slot) => slot.Name == null && slot.Type.IsAssignableFrom(view) && slot.Type.IsAssignableTo(typeof(View));

    public Mediator Make(View owner, Binder binder)
    {
        var plan = Plan.Of(mediator);
        _viewSlots ??= Array.FindAll(plan, IsForView);
        _otherSlots ??= [.. plan.Except(_viewSlots)];

        var made = add(owner.SceneObject);
        made.HasView = true;
        foreach (var slot in _viewSlots) slot.Set(made, owner);
        binder.Inject(made, _otherSlots);
        return made;
    }
}
