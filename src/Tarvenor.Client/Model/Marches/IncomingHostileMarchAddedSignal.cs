namespace Tarvenor.Model.Marches;

/// <summary>The server reported a hostile march that comes here, for the first time or again; the march's id.</summary>
public sealed class IncomingHostileMarchAddedSignal : Signal<long>;
