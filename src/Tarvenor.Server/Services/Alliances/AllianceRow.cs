using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// An alliance. All rows belong to the world, because alliance ids and player ids overlap.
[Table("alliance")]
public sealed class AllianceRow : Row
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";
    public string Language { get; set; } = "INT";
    /// True if players have to apply before they can join.
    public bool IsLocked { get; set; }
    public string Description { get; set; } = "";
    /// Visible to members only.
    public string InternalDescription { get; set; } = "";
    public long Experience { get; set; }
    /// The power that the alliance's buildings add to each member.
    public long BuildingPower { get; set; }
}
