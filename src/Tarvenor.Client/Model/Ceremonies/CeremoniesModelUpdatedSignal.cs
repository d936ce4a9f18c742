namespace Tarvenor.Model.Ceremonies;

/// <summary>The ceremonies changed.</summary>
public sealed class CeremoniesModelUpdatedSignal : Signal;
