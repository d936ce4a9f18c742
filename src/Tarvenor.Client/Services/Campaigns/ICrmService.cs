namespace Tarvenor.Services.Campaigns;

/// Hears what became of a campaign at a display point: "login", "city" or "map".
public interface ICrmService
{
    void Shown(ICrmCampaign campaign, string displayPoint);
    /// <param name="updateFromBackend">Also asks for new campaigns.</param>
    void Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
    void Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend);
}
