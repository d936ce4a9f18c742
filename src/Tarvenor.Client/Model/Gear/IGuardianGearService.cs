namespace Tarvenor.Model.Gear;

/// Forges gear and puts it on guardians.
public interface IGuardianGearService
{
    /// Fetches what the forge has made.
    Promise ClaimGear(long uniqueId);
}
