namespace Tarvenor.Model.Reinforcements;

/// Asks how many troops the city of this player can take.
public sealed class RequestReinforcementInfoSignal : Signal<int>;
