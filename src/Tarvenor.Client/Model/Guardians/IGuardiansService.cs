namespace Tarvenor.Model.Guardians;

/// <summary>Summons, evolves, frees and sacrifices guardians. The untyped promises are never resolved; `GuardianOrders` reports the outcome.</summary>
public interface IGuardiansService : Net.IService
{
    Promise<Resp.Guardian> Summon(string guardianId);
    Promise<Resp.Guardian> Evolve(string guardianId);
    /// <summary>Releases one captive.</summary>
    Promise SetFree(long uniqueId);
    /// <summary>Releases all captives.</summary>
    Promise SetAllFree();
    Promise Sacrifice(long uniqueId);
    Promise SetAsCityGuardian(long uniqueId);
}
