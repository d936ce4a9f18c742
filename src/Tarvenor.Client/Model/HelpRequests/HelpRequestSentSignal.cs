namespace Tarvenor.Model.HelpRequests;

/// <summary>An ally asks for help with a building: its type and slot in the ally's city, the ally, and how many more can help.</summary>
public sealed class HelpRequestSentSignal : Signal<Shr.BuildingType, long, Shr.PlayerInfo, int>;
