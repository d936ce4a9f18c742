namespace Tarvenor.Model.AllianceResources;

/// Hears of the stocks of the alliance.
public sealed class AllianceResourcesService() : ComingService("alliance/resource", typeof(Resp.AllianceResourceList)), IAllianceResourcesService;
