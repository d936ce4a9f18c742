using Tarvenor.Frame.Locales;

namespace Tarvenor.Services.Campaigns;

// STAND-IN(shop): campaigns are neither fetched nor reported.
/// The game has no server that runs campaigns: none comes, and there is nobody to tell.
public sealed class NoCrmService : ICrmService
{
    public void Configure(bool polling, Locale language) { }
    public void ChangeLanguage(Locale language) { }
    public void GetUpdateFromCrmBackendModule() { }
    public void Shown(ICrmCampaign campaign, string displayPoint) { }
    public void Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend) { }
    public void Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend) { }
}
