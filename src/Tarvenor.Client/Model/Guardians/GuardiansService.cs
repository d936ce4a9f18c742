namespace Tarvenor.Model.Guardians;

/// Hears of guardians.
public sealed class GuardiansService() : ComingService("guardians", typeof(Resp.Guardian)), IGuardiansService;
