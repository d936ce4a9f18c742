namespace Tarvenor.Model.Ceremonies;

/// The ceremonies changed.
public sealed class CeremoniesModelUpdatedSignal : Signal;
