namespace Tarvenor.Model.Rallies;

/// <summary>The player sees a list of the rallies with these ids.</summary>
public sealed class RallyOverviewIsShownSignal : Signal<List<long>>;
