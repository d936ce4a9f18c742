using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Gear;

/// The refusals that only forge and gear have. Their texts are in `gear.tsv`.
static class GearRefusal
{
    public static Refusal InventoryFull() => new(3, 1060);
    public static Refusal ForgeTooLow() => new(3, 1061);
    public static Refusal GuardianTooLow() => new(3, 1062);
    public static Refusal BoundToAnother() => new(3, 1063);
}
