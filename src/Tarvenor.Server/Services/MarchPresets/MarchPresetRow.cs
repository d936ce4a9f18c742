using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.MarchPresets;

/// An army that a player has saved. The key is the number of its slot.
[Table("march_preset")]
public sealed class MarchPresetRow : Row
{
    public int Index { get; set; }
    public string Name { get; set; } = "";
    /// The id of the guardian's kind; empty for none.
    public string Guardian { get; set; } = "";
    /// A colour in hexadecimal notation.
    public string Color { get; set; } = "";
    public Dictionary<Shr.TroopId, int> Troops { get; set; } = [];
}
