namespace Tarvenor.Model.Guardians;

// STAND-IN(guardians): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of guardians.
public sealed class GuardiansService() : ComingService("guardians", typeof(Resp.Guardian)), IGuardiansService
{
    public Promise SetAllFree() => SendRequest("release_all");
}
