namespace Tarvenor.Model.Marches;

/// Another player's march towards the player has been discovered: its id, and who sends it.
public sealed class IncomingReportAddedSignal : Signal<long, Shr.PlayerInfo>;
