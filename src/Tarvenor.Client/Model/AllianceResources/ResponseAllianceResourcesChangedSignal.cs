namespace Tarvenor.Model.AllianceResources;

/// The server sent the stocks of the alliance.
public sealed class ResponseAllianceResourcesChangedSignal : Signal<Resp.AllianceResourceList>;
