namespace Tarvenor.Model.Rallies;

/// The player sees a list of the rallies with these ids.
public sealed class RallyOverviewIsShownSignal : Signal<List<long>>;
