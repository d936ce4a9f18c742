using Tarvenor.Server.Core.Storage;

namespace Tarvenor.Server.Services.Modifiers;

/// A modifier in force.
[Table("modifier")]
public sealed class ModifierRow : Row
{
    public long Id { get; set; }
    public Shr.ModifierSource Source { get; set; }
    public Shr.ModifierTarget Target { get; set; }
    public float Factor { get; set; }
    public float Summand { get; set; }
    /// 0 for those that last as long as what they come from.
    public long ExpiresAt { get; set; }
    public Shr.BoostCategory Category { get; set; }
    public string Item { get; set; } = "";
}
