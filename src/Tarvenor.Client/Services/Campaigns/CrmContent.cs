using System.Text.Json.Serialization;

namespace Tarvenor.Services.Campaigns;

/// <summary>A campaign in the format of the server's JSON.</summary>
public sealed record CrmContent(string Id, string TargetId, int Priority, IReadOnlyList<string> DisplayPoints, bool AcceptOnView, string ImageLocation,
    [property: JsonPropertyName("cta")] string CallToAction, string ValidFrom, string ValidTo);
