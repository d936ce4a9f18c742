namespace Tarvenor.Model.PlayerProfiles;

/// The server sent the profile of a player.
public sealed class PlayerProfileReceivedSignal : Signal<Resp.PlayerProfile>;
