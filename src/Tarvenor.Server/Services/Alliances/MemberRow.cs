using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>The alliance of a player or bot. A bot only has a row if its membership has changed.</summary>
[Table("member")]
public sealed class MemberRow : Row
{
    /// <summary>0 if the bot has left its alliance.</summary>
    public int AllianceId { get; set; }
    public Shr.AllianceRank Rank { get; set; }
    public long JoinedAt { get; set; }
}
