namespace Tarvenor.Model.PlayerProfiles;

/// Hears of profiles.
public sealed class PlayerProfileService() : ComingService("player/profile", typeof(Resp.PlayerProfile)), IPlayerProfileService;
