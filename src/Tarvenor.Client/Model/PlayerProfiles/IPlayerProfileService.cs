namespace Tarvenor.Model.PlayerProfiles;

/// <summary>Asks for what players show of themselves. The promises stay open; the profile arrives in `PlayerProfileModel`.</summary>
public interface IPlayerProfileService : Net.IService
{
    Promise Get(int id);
    Promise GetByNickName(string nickname);
}
