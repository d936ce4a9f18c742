namespace Tarvenor.Model.Stats;

/// The server sent a statistic.
public sealed class StatReceivedSignal : Signal<Shr.PlayerStat>;
