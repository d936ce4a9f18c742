/*
 * Moves campaigns through their states and saves them in the model. New content enters through
 * ContentReceived, Update starts the picture downloads, and the image callbacks store the result
 * or prepare another attempt. The UI then asks for a campaign by display point and reports Shown,
 * Accepted or Declined, which are posted to the network and recorded locally. Configure has to
 * come first, because without a network the requests are silently skipped.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Services.Devices;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;
using static Tarvenor.Services.Campaigns.CrmCampaignState;

namespace Tarvenor.Services.Campaigns;

/// <summary>Manages the campaigns: fetches them, downloads pictures, selects the one to show and reports the player's reaction.</summary>
public sealed class CoreCrmService : ICrmService, ICrmNetworkCallbacks
{
    readonly DeviceInfoService m_deviceInfo = new();
    bool m_usePolling;
    Locale m_language = Locale.en_US;
    ICrmNetwork? m_network;

    /// <summary>Loaded on first use.</summary>
    CrmCampaignsModel Model => field ??= CrmCampaignsModel.Load();

    public void Configure(bool polling, Locale language, ICrmNetwork network)
    {
        (m_usePolling, m_language, m_network) = (polling, language, network);
        // The network delivers content and pictures through these callbacks, not as return values.
        network.Callbacks = this;
    }

    public void ChangeLanguage(Locale language)
    {
        m_language = language;
        // Wipes before asking again, because ContentReceived skips known target ids and would
        // otherwise keep the campaigns in the old language.
        WipeAllCampaigns();
        GetUpdateFromCrmBackendModule();
    }

    public void SaveData() => Model.Update();
    public void WipeAllCampaigns() => Model.WipeAll();

    public void GetUpdateFromCrmBackendModule()
    {
        var device = m_deviceInfo.GetDeviceInfoExtras();
        m_network?.GetContent(m_language.ToString(), device.DeviceTypeBaseOnPixelDensity, device.Platform);
    }

    public ICrmCampaign? GetCampaignForDisplayPoint(string displayPoint, bool updateFromBackend)
    {
        var campaign = Model.GetBest(displayPoint, ReadyToShow);
        // The backend is asked only if nothing was found and the caller allows it; otherwise
        // Update starts downloads that are still due. The campaign was chosen before either step,
        // so new content can only appear in a later call.
        if (campaign != null || !updateFromBackend) Update();
        else AskForContentIfPollingIsUsed();
        return campaign;
    }

    public void Shown(ICrmCampaign campaign, string displayPoint)
    {
        m_network?.PostShown(campaign.TargetId, displayPoint);
        // The enum name is needed despite the static using, because plain Shown would mean this
        // method. The same goes for Accepted and Declined.
        SetState(campaign, CrmCampaignState.Shown);
    }

    public void Accepted(ICrmCampaign campaign, string displayPoint, bool updateFromBackend)
    {
        m_network?.PostAccept(campaign.TargetId, displayPoint);
        SetState(campaign, CrmCampaignState.Accepted);
        if (updateFromBackend) AskForContentIfPollingIsUsed();
    }

    public void Declined(ICrmCampaign campaign, string displayPoint, bool updateFromBackend)
    {
        m_network?.PostReject(campaign.TargetId, displayPoint);
        SetState(campaign, CrmCampaignState.Declined);
        if (updateFromBackend) AskForContentIfPollingIsUsed();
    }

    /// <summary>Ignores campaigns that are already known, in any state, and those without valid dates.</summary>
    public void ContentReceived(IReadOnlyList<CrmContent>? content)
    {
        if (content == null) return;
        foreach (var item in content)
        {
            // Keeps the player's answer when the backend sends the campaign again. Changed texts,
            // dates or pictures under a known target id are therefore not taken over.
            if (Model.Campaigns.Exists(known => known.TargetId == item.TargetId)) continue;
            if (CrmTime.ToUtcTimestamp(item.ValidFrom) is not { } start || CrmTime.ToUtcTimestamp(item.ValidTo) is not { } end) continue;
            Model.Add(new()
            {
                Id = item.Id,
                TargetId = item.TargetId,
                Interstitial = new() { ImageUrl = item.ImageLocation },
                CallToAction = item.CallToAction,
                IsAcceptOnView = item.AcceptOnView,
                DisplayPoints = [.. item.DisplayPoints],
                Priority = item.Priority,
                ActiveStartTimestamp = start,
                ActiveEndsTimestamp = end,
            });
        }
        // Starts the downloads for the campaigns just added, and saves them.
        Update();
    }

    /// <summary>Only logged: the campaign keeps the player's answer.</summary>
    public void CrmRequestFailed(string error) => Logger.Warning(this, $"The answer to a campaign was not delivered: {error}");

    public void ImageDownloadSuccess(byte[] image, CrmCampaign campaign)
    {
        if (!Model.Campaigns.Contains(campaign)) return;    // The campaigns were reloaded in another language.
        try
        {
            // Saved before the state changes, so a campaign whose picture could not be stored does
            // not count as downloaded.
            CrmPictures.Save(campaign, image);
            campaign.State = DownloadedButUncached;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Logger.Exception(this, "A campaign's picture is of no use", e);
            // Update downloads only for NewCampaign, so this state stops further attempts with a
            // picture that cannot be stored. The backend is not told.
            campaign.State = CrmCampaignState.Declined;
        }
        Model.Update();
    }

    /// <summary>The download is repeated with the next update.</summary>
    public void ImageDownloadFailed(CrmCampaign campaign, string error)
    {
        // Update is not called here, because it would start the same download again at once and
        // could repeat a lasting failure without pause.
        campaign.State = NewCampaign;
        CoreLogger.Error(CoreCrmLoggerEnum.Crm_Service, $"issues downloading campaign image with error message: {error}");
    }

    void AskForContentIfPollingIsUsed()
    {
        if (m_usePolling) GetUpdateFromCrmBackendModule();
    }

    void SetState(ICrmCampaign campaign, CrmCampaignState state)
    {
        // Only the service's own campaign class has a state to set; for other implementations just
        // the update runs.
        if (campaign is CrmCampaign own) own.State = state;
        Update();
    }

    void Update()
    {
        // FindAll returns a separate list, so the loop is not disturbed if a callback changes the
        // model's campaigns meanwhile.
        foreach (var campaign in Model.Campaigns.FindAll(each => each.State == NewCampaign && !each.IsOutdated))
        {
            // Addresses that begin with two slashes name no scheme, so https is put in front
            // before the download.
            if (campaign.Interstitial.ImageUrl.StartsWith("//", StringComparison.Ordinal))
                campaign.Interstitial.ImageUrl = $"https:{campaign.Interstitial.ImageUrl}";
            // Set before the call, so that a later Update does not start a second download and a
            // callback that comes at once is not overwritten.
            campaign.State = Downloading;
            m_network?.DownloadImageFor(campaign);
        }
        Model.Update();
    }
}
