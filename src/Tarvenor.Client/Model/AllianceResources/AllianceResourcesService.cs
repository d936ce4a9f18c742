namespace Tarvenor.Model.AllianceResources;

// STAND-IN(alliances): the service drops its answers and pushes, and most of its requests are missing.
/// Hears of the stocks of the alliance.
public sealed class AllianceResourcesService() : ComingService("alliance/resource", typeof(Resp.AllianceResourceList)), IAllianceResourcesService;
