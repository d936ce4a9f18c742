namespace Tarvenor.Model.Marches;

/// <summary>Another player's march towards the player has been discovered: its id, and who sends it.</summary>
public sealed class IncomingReportAddedSignal : Signal<long, Shr.PlayerInfo>;
