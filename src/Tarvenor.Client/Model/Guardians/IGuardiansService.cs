namespace Tarvenor.Model.Guardians;

/// Summons, evolves, frees and sacrifices guardians. The untyped promises are never resolved; `GuardianOrders` reports the outcome.
public interface IGuardiansService : Net.IService
{
    Promise<Resp.Guardian> Summon(string guardianId);
    Promise<Resp.Guardian> Evolve(string guardianId);
    /// Releases one captive.
    Promise SetFree(long uniqueId);
    /// Releases all captives.
    Promise SetAllFree();
    Promise Sacrifice(long uniqueId);
    Promise SetAsCityGuardian(long uniqueId);
}
