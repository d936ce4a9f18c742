namespace Tarvenor.Services.Campaigns;

/// The way of a campaign from its arrival to the player's answer. The numbers are stored.
public enum CrmCampaignState
{
    NewCampaign = 0,
    Downloading = 1,
    /// Its picture is a file.
    DownloadedButUncached = 2,
    Uncached = 3,
    /// Its picture is in memory.
    ReadyToShow = 4,
    /// Not offered again.
    Shown = 5,
    /// Removed with the next update, as the next one is.
    Accepted = 6,
    Declined = 7,
}
