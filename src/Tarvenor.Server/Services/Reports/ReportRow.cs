using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Reports;

/// A report in a player's list, keyed by its id. It is stored as it was written, so later changes of the game never change what it tells.
[Table("report")]
public sealed class ReportRow : Row
{
    public bool IsRead { get; set; }
    /// An encoded `response.ReportHeader`.
    public byte[] Header { get; set; } = [];
    /// An encoded `shared.Report`.
    public byte[] Body { get; set; } = [];
}
