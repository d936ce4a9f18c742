using Tarvenor.Net;

namespace Tarvenor.Model.Gear;

/// Forges gear and puts it on guardians.
public interface IGuardianGearService : IService
{
    /// Fetches what the forge has made.
    Promise ClaimGear(long uniqueId);
}
