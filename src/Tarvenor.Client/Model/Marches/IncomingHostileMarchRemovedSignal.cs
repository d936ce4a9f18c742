namespace Tarvenor.Model.Marches;

/// A hostile march does not come here any more; the march's id.
public sealed class IncomingHostileMarchRemovedSignal : Signal<long>;
