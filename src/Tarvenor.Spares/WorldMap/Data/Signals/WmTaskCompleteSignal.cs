namespace Tarvenor.WorldMap.Data;

/// <summary>The navigation task with this id ended, successfully or not.</summary>
public sealed class WmTaskCompleteSignal : Signal<long, bool>;
