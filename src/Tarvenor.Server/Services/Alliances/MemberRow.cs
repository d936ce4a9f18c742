using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// The alliance of a player or bot. A bot has a row only once its membership has changed.
[Table("member")]
public sealed class MemberRow : Row
{
    /// 0 for a bot that has left.
    public int AllianceId { get; set; }
    public Shr.AllianceRank Rank { get; set; }
    public long JoinedAt { get; set; }
}
