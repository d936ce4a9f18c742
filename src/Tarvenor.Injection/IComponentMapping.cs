namespace Tarvenor.Injection;

/// <summary>The bindings of one feature. All methods are optional.</summary>
public interface IComponentMapping
{
    void MapSignals(Binder binder) { }
    void MapCommands(CommandBinder commands) { }
    void MapModels(Binder binder) { }
    void MapServices(Binder binder) { }
    void MapViews(MediationBinder views) { }
}
