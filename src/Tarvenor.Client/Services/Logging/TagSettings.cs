using System.Text.Json.Serialization;

namespace Tarvenor.Services.Logging;

/// <summary>The colour and the enabled levels of a tag.</summary>
public sealed record TagSettings
{
    public string TagName { get; init; } = "";
    /// <summary>Set by the sinks to the name of the containing category.</summary>
    public string CategoryName { get; init; } = "";
    [JsonConverter(typeof(HexColorConverter))] public Color Color { get; init; } = CoreLoggerHelpers.DefaultColor;

    public bool Verbose { get; init; }
    public bool Log { get; init; }
    public bool Info { get; init; }
    public bool Warning { get; init; }
    public bool Error { get; init; }
    public bool Exception { get; init; }
}
