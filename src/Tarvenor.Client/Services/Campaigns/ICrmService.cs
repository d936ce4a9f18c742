using Tarvenor.Frame.Locales;

namespace Tarvenor.Services.Campaigns;

/// Fetches campaigns and records the player's reactions. The display points are "login", "city" and "map".
public interface ICrmService
{
    void Configure(bool polling, Locale language, ICrmNetwork network);
    /// Drops the campaigns in the previous language.
    void ChangeLanguage(Locale language);
    void GetUpdateFromCrmBackendModule();
    /// <param name="updateFromBackend">Also asks for new campaigns if there is none to show.</param>
    ICrmCampaign? GetCampaignForDisplayPoint(string displayPoint, bool updateFromBackend);
    void Shown(ICrmCampaign campaign, string displayPoint);
    /// <param name="updateFromBackend">Also asks for new campaigns.</param>
    void Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
    void Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
}
