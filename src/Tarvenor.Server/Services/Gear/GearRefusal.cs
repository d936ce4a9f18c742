using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;

namespace Tarvenor.Server.Services.Gear;

/// <summary>The refusals that only forge and gear have. Their texts are in `gear.tsv`.</summary>
static class GearRefusal
{
    public static Refusal InventoryFull() => new(3, RefusalCode.INVENTORY_FULL);
    public static Refusal ForgeTooLow() => new(3, RefusalCode.FORGE_TOO_LOW);
    public static Refusal GuardianTooLow() => new(3, RefusalCode.GUARDIAN_TOO_LOW);
    public static Refusal BoundToAnother() => new(3, RefusalCode.BOUND_TO_ANOTHER);
}
