namespace Tarvenor.Model.Marches;

/// <summary>A hostile march does not come here any more; the march's id.</summary>
public sealed class IncomingHostileMarchRemovedSignal : Signal<long>;
