namespace Tarvenor.Model.Guardians;

/// Summons, raises, frees and sacrifices guardians.
public interface IGuardiansService : Net.IService
{
    /// Releases all captive guardians.
    Promise SetAllFree();
}
