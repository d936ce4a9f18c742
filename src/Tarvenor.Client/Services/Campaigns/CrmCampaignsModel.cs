using System.Text.Json;
using System.Text.Json.Serialization;
using Tarvenor.Services.Logging;
using static Tarvenor.Services.Campaigns.CrmCampaignState;

namespace Tarvenor.Services.Campaigns;

/// The campaigns in the order of their arrival, mirrored in a file.
public sealed class CrmCampaignsModel
{
    const string FILE_NAME = "crm.json";

    [JsonPropertyName("_campaigns")] public List<CrmCampaign> Campaigns { get; set; } = [];
    /// All that any campaign has ever named.
    [JsonPropertyName("_displayPoints")] public List<string> DisplayPoints { get; set; } = [];

    static string FilePath => Path.Combine(Device.DataFolder, FILE_NAME);

    /// What was under way when the game ended begins again. A file that cannot be read counts as none.
    public static CrmCampaignsModel Load()
    {
        var model = new CrmCampaignsModel();
        try
        {
            if (File.Exists(FilePath)) model = JsonSerializer.Deserialize<CrmCampaignsModel>(File.ReadAllBytes(FilePath)) ?? model;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Logger.Exception(model, "Campaigns cannot be read", e);
        }
        foreach (var campaign in model.Campaigns)
            campaign.State = campaign.State switch { Downloading => NewCampaign, ReadyToShow => DownloadedButUncached, var state => state };
        model.Update();
        return model;
    }

    public void Add(CrmCampaign campaign)
    {
        DisplayPoints.AddRange(campaign.DisplayPoints.Except(DisplayPoints).ToArray());
        Campaigns.Add(campaign);
    }

    /// Of those in the state: the lowest priority number, then the earliest end, then the first to arrive.
    public CrmCampaign? GetBest(string displayPoint, CrmCampaignState state) => Campaigns
        .Where(campaign => campaign.State == state && !campaign.IsOutdated && campaign.DisplayPoints.Contains(displayPoint))
        .OrderBy(campaign => campaign.Priority).ThenBy(campaign => campaign.ActiveEndsTimestamp).FirstOrDefault();

    /// Drops what is over, and loads the picture of the best campaign for each display point.
    public void Update()
    {
        Remove(campaign => campaign.IsOutdated);
        foreach (string displayPoint in DisplayPoints)
            if (GetBest(displayPoint, DownloadedButUncached) is { } next) MakeReady(next);
        Save();
    }

    public void WipeAll()
    {
        Remove(_ => true);
        Save();
    }

    static void MakeReady(CrmCampaign campaign)
    {
        try
        {
            CrmPictures.Load(campaign);
            campaign.State = ReadyToShow;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            campaign.State = NewCampaign;                   // The file is gone, so it is downloaded again.
        }
        catch (InvalidDataException e)
        {
            Logger.Exception(campaign, "A campaign's picture cannot be read", e);
            campaign.State = Declined;
        }
    }

    void Remove(Predicate<CrmCampaign> isOver)
    {
        foreach (var campaign in Campaigns.FindAll(isOver))
        {
            Campaigns.Remove(campaign);
            CrmPictures.Delete(campaign);
        }
    }

    void Save()
    {
        try
        {
            if (Campaigns.Count > 0) SafeFile.Write(FilePath, JsonSerializer.SerializeToUtf8Bytes(this));
            else if (File.Exists(FilePath)) File.Delete(FilePath);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Exception(this, "Campaigns cannot be saved", e);
        }
    }
}
