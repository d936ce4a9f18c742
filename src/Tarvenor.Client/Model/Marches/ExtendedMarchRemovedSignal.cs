namespace Tarvenor.Model.Marches;

/// <summary>A march is about to leave the model. The record is still stored, and must not be kept.</summary>
public sealed class ExtendedMarchRemovedSignal : Signal<Resp.ExtendedMarch>;
