using System.Text.Json.Serialization;
using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Core.Worlds;

/// <summary>A scheduled action. Jobs that fall due while the server is stopped run at the next start.</summary>
[Table("job")]
public sealed class JobRow : Row
{
    public long Id { get; set; }
    public long Due { get; set; }
    /// <summary>The time of the next attempt, once the job has failed.</summary>
    public long RetryAt { get; set; }
    [JsonIgnore] public long RunsAt => Math.Max(Due, RetryAt);
    public string Kind { get; set; } = "";
    public long Player { get; set; }
    public string Target { get; set; } = "";
}
