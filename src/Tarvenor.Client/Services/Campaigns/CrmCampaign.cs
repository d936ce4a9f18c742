/*
 * Holds one campaign's content and progress as CrmCampaignsModel serializes it. Properties without
 * a JSON name are stored under their C# name, so renaming one loses its value in existing files.
 */
using System.Text.Json.Serialization;

namespace Tarvenor.Services.Campaigns;

/// <summary>A campaign with its state, in the format of the stored file.</summary>
public sealed class CrmCampaign : ICrmCampaign
{
    [JsonPropertyName("_id")] public string Id { get; set; } = "";
    [JsonPropertyName("_targetId")] public string TargetId { get; set; } = "";
    [JsonPropertyName("_interstitial")] public CrmInterstitial Interstitial { get; set; } = new();
    [JsonPropertyName("_callToAction")] public string CallToAction { get; set; } = "";
    [JsonPropertyName("_isAcceptOnView")] public bool IsAcceptOnView { get; set; }
    public List<string> DisplayPoints { get; set; } = [];
    public CrmCampaignState State { get; set; }
    /// <summary>The lowest number has the highest priority.</summary>
    public int Priority { get; set; }
    public long ActiveStartTimestamp { get; set; }
    public long ActiveEndsTimestamp { get; set; }

    /// <summary>
    /// Recomputed from the clock on each read, so it is not stored. Negative after the end; the
    /// clamp keeps distant timestamps from overflowing the int.
    /// </summary>
    [JsonIgnore] public int RemainingActiveTimeInSeconds => (int)Math.Clamp(CrmTime.GetSecondsUntilTimestamp(ActiveEndsTimestamp), int.MinValue, int.MaxValue);
    /// <summary>
    /// With an end of 1000, the campaign still counts at 999 (1 second left) and is outdated at
    /// 1000 (0 left).
    /// </summary>
    [JsonIgnore] public bool IsOutdated => State is CrmCampaignState.Accepted or CrmCampaignState.Declined || RemainingActiveTimeInSeconds < 1;

    public override string ToString() => $"Crm Campaign; State: {State}";
}
