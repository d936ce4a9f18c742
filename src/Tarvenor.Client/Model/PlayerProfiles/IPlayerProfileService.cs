namespace Tarvenor.Model.PlayerProfiles;

/// Asks for what players show of themselves.
public interface IPlayerProfileService;
