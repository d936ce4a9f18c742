namespace Tarvenor.Model.HelpRequests;

/// An ally has helped with the player's building: its type and slot, the ally, and how many more can help.
public sealed class HelpRequestReceivedSignal : Signal<Shr.BuildingType, long, Shr.PlayerInfo, int>;
