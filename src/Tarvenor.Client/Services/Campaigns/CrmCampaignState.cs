namespace Tarvenor.Services.Campaigns;

/// The states of a campaign. The numbers are stored in files.
public enum CrmCampaignState
{
    NewCampaign = 0,
    Downloading = 1,
    /// The picture has been saved to a file.
    DownloadedButUncached = 2,
    Uncached = 3,
    /// The picture has been loaded.
    ReadyToShow = 4,
    /// Has been shown, and is not shown again.
    Shown = 5,
    /// This state and the next one are removed with the next update.
    Accepted = 6,
    Declined = 7,
}
