namespace Tarvenor.Model.PlayerProfiles;

/// Asks for what players show of themselves. The promises stay open; the profile arrives in `PlayerProfileModel`.
public interface IPlayerProfileService : Net.IService
{
    Promise Get(int id);
    Promise GetByNickName(string nickname);
}
