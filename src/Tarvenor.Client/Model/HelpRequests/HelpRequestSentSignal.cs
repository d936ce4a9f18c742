namespace Tarvenor.Model.HelpRequests;

/// An ally asks for help with a building: its type and slot in the ally's city, the ally, and how many more can help.
public sealed class HelpRequestSentSignal : Signal<Shr.BuildingType, long, Shr.PlayerInfo, int>;
