namespace Tarvenor.Model.Rallies;

/// The player wants to see all about the rally with this id.
public sealed class RallyShowDetailScreenSignal : Signal<long>;
