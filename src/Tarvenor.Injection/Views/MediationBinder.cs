namespace Tarvenor.Injection;

/// <summary>Maps view classes to mediators by exact type: a subclass of a view needs its own binding.</summary>
public sealed class MediationBinder
{
    readonly Dictionary<Type, Mediation> _mediations = [];

    public void Bind<TView, TMediator>() where TView : View where TMediator : Mediator, new()
    {
        if (_mediations.TryAdd(typeof(TView), new(typeof(TView), typeof(TMediator), static o => CopiedWith<TMediator>(o) ?? o.Add<TMediator>()))) return;
        var bound = _mediations[typeof(TView)].Mediator;
        if (bound != typeof(TMediator)) throw new InvalidOperationException($"{typeof(TView)} has {bound} already and takes no {typeof(TMediator)}");
    }

    /// <summary>Cloning a live view also clones its mediator, which then has no view yet.</summary>
    static TMediator? CopiedWith<TMediator>(SceneObject o) where TMediator : Mediator => o.Get<TMediator>() is { HasView: false } copy ? copy : null;

    internal Mediation? Of(View view) => _mediations.GetValueOrDefault(view.GetType());

    /// <summary>Whether a mediator of this class gets its view through this member.</summary>
    internal bool Gives(Type mediator, Slot slot) => _mediations.Values.Any(m => m.Mediator == mediator && m.IsForView(slot));
}
