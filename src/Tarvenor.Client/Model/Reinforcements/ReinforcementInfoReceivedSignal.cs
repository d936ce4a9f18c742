namespace Tarvenor.Model.Reinforcements;

/// The server told how many troops of others a player's city takes.
public sealed class ReinforcementInfoReceivedSignal : Signal<Resp.ReinforcementInfo>;
