namespace Tarvenor.Model.Ceremonies;

/// Other ceremonies are on offer now.
public sealed class NewCeremoniesAvailableSignal : Signal;
