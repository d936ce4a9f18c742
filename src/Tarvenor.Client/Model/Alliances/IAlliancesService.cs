using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// Everything that alliances and their members ask of the server.
public interface IAlliancesService : IService
{
    Promise EditLanguage(string languageFlag);
    Promise<Resp.AllianceDetail> Detail(int allianceId);
    Promise ClearExpiredGifts();

    // In the methods for divine powers, a level is the index of the one to be researched, from 0.
    Promise Research(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise Cancel(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise Favorite(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise GetDonationOptions(string divinePowerId, UiDivinePowerGroup group, int level);
    Promise Donate(string divinePowerId, UiDivinePowerGroup group, int level, int donationIndex, UiResourceType type, int amount);
    Promise ResetCooldown(UiResourceType type, int amount);
}
