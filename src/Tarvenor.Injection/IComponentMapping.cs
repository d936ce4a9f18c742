namespace Tarvenor.Injection;

/// The bindings of one feature. All methods are optional.
public interface IComponentMapping
{
    void MapSignals(Binder binder) { }
    void MapCommands(CommandBinder commands) { }
    void MapModels(Binder binder) { }
    void MapServices(Binder binder) { }
    void MapViews(MediationBinder views) { }
}
