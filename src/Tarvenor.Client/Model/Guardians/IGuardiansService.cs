namespace Tarvenor.Model.Guardians;

/// Summons, raises, frees and sacrifices guardians.
public interface IGuardiansService;
