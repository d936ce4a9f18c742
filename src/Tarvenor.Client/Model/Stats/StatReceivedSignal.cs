namespace Tarvenor.Model.Stats;

/// <summary>The server sent a statistic.</summary>
public sealed class StatReceivedSignal : Signal<Shr.PlayerStat>;
