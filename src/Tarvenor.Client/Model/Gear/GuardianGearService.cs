namespace Tarvenor.Model.Gear;

// STAND-IN(guardians): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of gear.
public sealed class GuardianGearService() : ComingService(
    "guardians/gear", typeof(Resp.GuardianGearList), typeof(Resp.CraftingProgressItemList), typeof(Resp.GuardianGear), typeof(Resp.ClaimedGuardianGear)), IGuardianGearService
{
    public Promise ClaimGear(long uniqueId) => SendRequest("claim", new Req.ClaimByLongId { id = uniqueId });
}
