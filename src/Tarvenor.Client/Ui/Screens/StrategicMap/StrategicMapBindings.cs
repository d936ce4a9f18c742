namespace Tarvenor.Ui.Screens.StrategicMap;

/// The map of the whole world in small.
public sealed class StrategicMapBindings : IComponentMapping;
