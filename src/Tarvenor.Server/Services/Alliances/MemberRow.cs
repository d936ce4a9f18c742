using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// The alliance of a player or bot. A bot only has a row if its membership has changed.
[Table("member")]
public sealed class MemberRow : Row
{
    /// 0 if the bot has left its alliance.
    public int AllianceId { get; set; }
    public Shr.AllianceRank Rank { get; set; }
    public long JoinedAt { get; set; }
}
