namespace Tarvenor.Model.Alliances;

/// Everything that alliances and their members ask of the server.
public interface IAlliancesService
{
    Promise EditLanguage(string languageFlag);
    Promise<Resp.AllianceDetail> Detail(int allianceId);
    Promise ClearExpiredGifts();
}
