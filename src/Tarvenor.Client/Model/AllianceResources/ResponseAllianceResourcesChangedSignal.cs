namespace Tarvenor.Model.AllianceResources;

/// <summary>The server sent the stocks of the alliance.</summary>
public sealed class ResponseAllianceResourcesChangedSignal : Signal<Resp.AllianceResourceList>;
