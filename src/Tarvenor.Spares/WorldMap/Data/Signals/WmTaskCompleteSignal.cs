namespace Tarvenor.WorldMap.Data;

/// The navigation task with this id ended, successfully or not.
public sealed class WmTaskCompleteSignal : Signal<long, bool>;
