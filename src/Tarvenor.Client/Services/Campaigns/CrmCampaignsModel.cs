using System.Text.Json;
using System.Text.Json.Serialization;
using Tarvenor.Services.Logging;
using static Tarvenor.Services.Campaigns.CrmCampaignState;

namespace Tarvenor.Services.Campaigns;

/// <summary>The campaigns in the order in which they arrived, saved to a file after each change.</summary>
public sealed class CrmCampaignsModel
{
    const string FILE_NAME = "crm.json";

    /// <summary>A null where a value must be makes the file unreadable.</summary>
    static readonly JsonSerializerOptions s_strict = new() { RespectNullableAnnotations = true };

    [JsonPropertyName("_campaigns")] public List<CrmCampaign> Campaigns { get; set; } = [];
    /// <summary>All display points that any campaign has named so far.</summary>
    [JsonPropertyName("_displayPoints")] public List<string> DisplayPoints { get; set; } = [];

    static string FilePath => Path.Combine(Device.DataFolder, FILE_NAME);

    /// <summary>Downloads that were interrupted by the end of the program start again. An unreadable file is treated as empty.</summary>
    public static CrmCampaignsModel Load()
    {
        var model = new CrmCampaignsModel();
        try
        {
            if (File.Exists(FilePath)) model = JsonSerializer.Deserialize<CrmCampaignsModel>(File.ReadAllBytes(FilePath), s_strict) ?? model;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Logger.Exception(model, "Campaigns cannot be read", e);
        }
        model.Campaigns.RemoveAll(campaign => campaign is null);        // the serializer does not check the elements of lists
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

    /// <summary>Returns the campaign in this state with the lowest priority number, then the earliest end.</summary>
    public CrmCampaign? GetBest(string displayPoint, CrmCampaignState state) => Campaigns
        .Where(campaign => campaign.State == state && !campaign.IsOutdated && campaign.DisplayPoints.Contains(displayPoint))
        .OrderBy(campaign => campaign.Priority).ThenBy(campaign => campaign.ActiveEndsTimestamp).FirstOrDefault();

    /// <summary>Removes expired campaigns, and loads the picture of the best one for each display point.</summary>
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
