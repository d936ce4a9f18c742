namespace Tarvenor.Model.Ceremonies;

/// <summary>Other ceremonies are on offer now.</summary>
public sealed class NewCeremoniesAvailableSignal : Signal;
