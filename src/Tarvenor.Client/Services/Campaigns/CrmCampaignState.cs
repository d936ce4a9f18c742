namespace Tarvenor.Services.Campaigns;

/// <summary>The states of a campaign. The numbers are stored in files.</summary>
public enum CrmCampaignState
{
    NewCampaign = 0,
    Downloading = 1,
    /// <summary>The picture has been saved to a file.</summary>
    DownloadedButUncached = 2,
    Uncached = 3,
    /// <summary>The picture has been loaded.</summary>
    ReadyToShow = 4,
    /// <summary>Has been shown, and is not shown again.</summary>
    Shown = 5,
    /// <summary>This state and the next one are removed with the next update.</summary>
    Accepted = 6,
    Declined = 7,
}
