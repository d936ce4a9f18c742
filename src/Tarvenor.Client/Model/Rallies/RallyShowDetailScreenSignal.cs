namespace Tarvenor.Model.Rallies;

/// <summary>The player wants to see all about the rally with this id.</summary>
public sealed class RallyShowDetailScreenSignal : Signal<long>;
