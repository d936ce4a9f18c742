namespace Tarvenor.Model.Reinforcements;

/// <summary>The server told how many troops of others a player's city takes.</summary>
public sealed class ReinforcementInfoReceivedSignal : Signal<Resp.ReinforcementInfo>;
