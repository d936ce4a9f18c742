using Tarvenor.Net;

namespace Tarvenor.Model.Alliances;

/// Everything that alliances and their members ask of the server.
public interface IAlliancesService : IService
{
    Promise EditLanguage(string languageFlag);
    Promise<Resp.AllianceDetail> Detail(int allianceId);
    Promise ClearExpiredGifts();
}
