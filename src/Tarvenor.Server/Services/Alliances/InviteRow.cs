using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// <summary>The application of a player or bot to join an alliance. The key is its id.</summary>
[Table("invite")]
public sealed class InviteRow : Row
{
    public long Id { get; set; }
    public int AllianceId { get; set; }
}
