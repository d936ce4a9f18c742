using System.Reflection;

namespace Tarvenor.Injection;

/// <summary>Everything that lives from one login to the next: signals, commands, models, services. Each login makes a new one.</summary>
public abstract class Context
{
    readonly List<Func<IComponentMapping>> _mappings = [];
    readonly View _rootView;

    static Context() => Statics.OnReset(() => Root = null);

    protected Context(View rootView)
    {
        _rootView = rootView;
        Commands = new(Binder);
        Binder.Value(rootView.SceneObject, "contextView");
    }

    /// <summary>The context that all views register with. Null while a logout reloads the first scene.</summary>
    public static Context? Root { get; private set; }

    public Binder Binder { get; } = new();
    public CommandBinder Commands { get; }
    public MediationBinder Views { get; } = new();

    /// <summary>Maps all features and launches. An exception ends the start.</summary>
    public void Start()
    {
        MapBindings();
        Root = this;
        Launch();
    }

    /// <summary>Lists each injected member of an assembly that has no binding.</summary>
    public List<string> Missing(Assembly client)
    {
        var missing = new List<string>();
        foreach (var type in Plan.Classes(client))
            foreach (var slot in Plan.Of(type))
                if (!Binder.CanFill(slot.Key) && !Commands.Gives(type, slot) && !Views.Gives(type, slot))
                    missing.Add($"{type} wants {Keys.Text(slot.Key)}");
        return missing;
    }

    protected void Add<TMapping>() where TMapping : IComponentMapping, new() => _mappings.Add(static () => new TMapping());

    /// <summary>Adds every registered class that implements `TMapping`, in the order of their names.</summary>
    protected void AddAll<TMapping>() where TMapping : IComponentMapping
    {
        foreach (var type in KnownTypes.Implementing<TMapping>()) _mappings.Add(() => (IComponentMapping)Activator.CreateInstance(type)!);
    }

    /// <summary>All signals of all features come first. Features that are listed later map first, so their commands run first.</summary>
    protected virtual void MapBindings()
    {
        var mappings = _mappings.ConvertAll(make => make());
        mappings.Reverse();
        foreach (var mapping in mappings) mapping.MapSignals(Binder);
        foreach (var mapping in mappings)
        {
            mapping.MapCommands(Commands);
            mapping.MapModels(Binder);
            mapping.MapServices(Binder);
            mapping.MapViews(Views);
        }
    }

    protected virtual void Launch() { }

    internal void Take(View view)
    {
        Binder.Inject(view);
        if (!view.Exists() || Views.Of(view) is not { } mediation) return;
        view.Mediator = mediation.Make(view, Binder);
        view.Mediator.Register();
    }

    internal void Remove(View view)
    {
        if (view.Mediator is { } mediator)
        {
            view.Mediator = null;
            mediator.Remove();
            Life.Destroy(mediator);
        }
        if (view == _rootView && Root == this) Root = null;
    }
}
