namespace Tarvenor.Model.Marches;

/// The server reported a hostile march that comes here, for the first time or again; the march's id.
public sealed class IncomingHostileMarchAddedSignal : Signal<long>;
