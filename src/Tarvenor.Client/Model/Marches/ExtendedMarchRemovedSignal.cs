namespace Tarvenor.Model.Marches;

/// A march is about to leave the model. The record is still stored, and must not be kept.
public sealed class ExtendedMarchRemovedSignal : Signal<Resp.ExtendedMarch>;
