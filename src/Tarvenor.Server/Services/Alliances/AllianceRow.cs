using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Alliances;

/// An alliance. All belong to the world, because their ids are also those of players.
[Table("alliance")]
public sealed class AllianceRow : Row
{
    public int Id { get; set; }
    public string Name { get; set; } = "";
    public string Tag { get; set; } = "";
    public string Language { get; set; } = "INT";
    /// Players have to ask before they join.
    public bool IsLocked { get; set; }
    public string Description { get; set; } = "";
    /// For members only.
    public string InternalDescription { get; set; } = "";
    public long Experience { get; set; }
    /// What its buildings add to the power of its members.
    public long BuildingPower { get; set; }
}
