using Tarvenor.Frame.Locales;

namespace Tarvenor.Services.Campaigns;

/// Fetches campaigns, and hears what became of one at a display point: "login", "city" or "map".
public interface ICrmService
{
    void Configure(bool polling, Locale language);
    void ChangeLanguage(Locale language);
    void GetUpdateFromCrmBackendModule();
    void Shown(ICrmCampaign campaign, string displayPoint);
    /// <param name="updateFromBackend">Also asks for new campaigns.</param>
    void Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
    void Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
}
