/*
 * Talks to a campaign web server over HTTP and hands results to Callbacks. GetContent sends a
 * query, and Read turns the JSON answer into CrmContent items for ContentReceived. The three
 * reactions share Post, which reports failures alone. Pictures go through CrmPictures, which
 * checks the address first.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Tarvenor.Net.Http;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Logging.Tags;

namespace Tarvenor.Services.Campaigns;

/// <summary>Fetches campaigns from a separate web server, as JSON.</summary>
public sealed class CrmNetwork : ICrmNetwork
{
    const string PATH = "core/api/crm/";

    /// <summary>
    /// The web defaults match property names regardless of case, so "targetId" in the JSON fills
    /// TargetId.
    /// </summary>
    static readonly JsonSerializerOptions s_json = new(JsonSerializerDefaults.Web);

    readonly ICoreNetworkHttp m_http;
    readonly string m_serverUrl;
    readonly Dictionary<string, string> m_headers;

    public CrmNetwork(ICoreNetworkHttp http, string serverUrl, Dictionary<string, string> headers)
    {
        m_http = http;
        // The path is appended directly, so the base address has to end in exactly one added or
        // existing slash.
        m_serverUrl = serverUrl.EndsWith('/') ? serverUrl : $"{serverUrl}/";
        // Copied, so that the defaults added below do not change the caller's dictionary. TryAdd
        // keeps a value that the caller has already set.
        m_headers = new(headers);
        m_headers.TryAdd("Content-Type", "application/json");
        m_headers.TryAdd("Accept", "application/json");
    }

    sealed record AcceptRejectShownPayload(
        [property: JsonPropertyName("displayPoint")] string DisplayPoint, [property: JsonPropertyName("targetId")] string TargetId);

    public ICrmNetworkCallbacks? Callbacks { get; set; }

    public void GetContent(string language, string deviceType, string platform)
    {
        string query = $"?locale={Uri.EscapeDataString(language)}&deviceType={Uri.EscapeDataString(deviceType)}&platform={Uri.EscapeDataString(platform)}";
        // A failed request is logged and does not reach Callbacks.
        m_http.Get<string>($"{m_serverUrl}{PATH}contents{query}",
            (answer, _) => Read(answer), (error, _) => CoreLogger.Error(CoreCrmLoggerEnum.Crm_Service, $"Error receiving content. {error}"), m_headers);
    }

    public void PostShown(string targetId, string displayPoint) => Post("shown", targetId, displayPoint);
    public void PostAccept(string targetId, string displayPoint) => Post("accept", targetId, displayPoint);
    public void PostReject(string targetId, string displayPoint) => Post("reject", targetId, displayPoint);
    /// <summary>
    /// The download keeps the Callbacks value of this moment, so it has to be set before the call.
    /// </summary>
    public void DownloadImageFor(CrmCampaign campaign) => CrmPictures.Download(m_http, campaign, Callbacks);

    void Read(string? answer)
    {
        try
        {
            // A missing answer and a JSON null both become an empty list, which is still reported.
            var items = JsonSerializer.Deserialize<CrmContent?[]>(answer ?? "[]", s_json) ?? [];
            // OfType drops null elements. The pattern also rejects a null TargetId, since its
            // Length cannot be matched; an empty ImageLocation passes here and fails later in
            // CrmPictures.Download.
            Callbacks?.ContentReceived([.. items.OfType<CrmContent>()
                .Where(item => item is { TargetId.Length: > 0, ImageLocation: not null, DisplayPoints: not null })]);
        }
        catch (JsonException e)
        {
            Logger.Exception(this, "Campaigns cannot be read", e);
        }
    }

    /// <summary>A successful response is ignored.</summary>
    void Post(string answer, string targetId, string displayPoint) => m_http.Post<string, string>(
        JsonSerializer.Serialize(new AcceptRejectShownPayload(displayPoint, targetId)), $"{m_serverUrl}{PATH}content/{answer}", null,
        (error, _) => Callbacks?.CrmRequestFailed(error), m_headers);
}
