using Tarvenor.Frame.Locales;
using Tarvenor.Net.Http;

namespace Tarvenor.Services.Campaigns;

/// <summary>Fetches campaigns and records the player's reactions. The display points are "login", "city" and "map".</summary>
public interface ICrmService
{
    void Configure(bool polling, Locale language, ICrmNetwork network);
    /// <summary>For campaigns from a web server of their own.</summary>
    void Configure(bool polling, ICoreNetworkHttp http, Locale language, string serverUrl, Dictionary<string, string> headers) =>
        Configure(polling, language, new CrmNetwork(http, serverUrl, headers));
    /// <summary>Drops the campaigns in the previous language.</summary>
    void ChangeLanguage(Locale language);
    void GetUpdateFromCrmBackendModule();
    /// <param name="updateFromBackend">Also asks for new campaigns if there is none to show.</param>
    ICrmCampaign? GetCampaignForDisplayPoint(string displayPoint, bool updateFromBackend);
    void Shown(ICrmCampaign campaign, string displayPoint);
    /// <param name="updateFromBackend">Also asks for new campaigns.</param>
    void Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
    void Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
    /// <summary>Also drops what is over.</summary>
    void SaveData();
}
