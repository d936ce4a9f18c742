namespace Tarvenor.Model.PlayerProfiles;

/// <summary>The server sent the profile of a player.</summary>
public sealed class PlayerProfileReceivedSignal : Signal<Resp.PlayerProfile>;
