namespace Tarvenor.Injection;

/// The bindings of one feature. It writes only the steps that it needs.
public interface IComponentMapping
{
    void MapSignals(Binder binder) { }
    void MapCommands(CommandBinder commands) { }
    void MapModels(Binder binder) { }
    void MapServices(Binder binder) { }
    void MapViews(MediationBinder views) { }
}
