using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// The request of a player or bot to join an alliance. Its key is its id.
[Table("invite")]
public sealed class InviteRow : Row
{
    public long Id { get; set; }
    public int AllianceId { get; set; }
}
