namespace Tarvenor.Frame;

/// <summary>Bindings of one feature's providers, interface commands and views. `MainContext` finds all classes that implement this interface,
/// so a feature adds a file and edits no list. Bindings whose order matters are listed in `BaseMainContext` instead.</summary>
public interface IFeatureBindings : IComponentMapping;
