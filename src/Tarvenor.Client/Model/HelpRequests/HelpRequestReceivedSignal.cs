namespace Tarvenor.Model.HelpRequests;

/// <summary>An ally has helped with the player's building: its type and slot, the ally, and how many more can help.</summary>
public sealed class HelpRequestReceivedSignal : Signal<Shr.BuildingType, long, Shr.PlayerInfo, int>;
