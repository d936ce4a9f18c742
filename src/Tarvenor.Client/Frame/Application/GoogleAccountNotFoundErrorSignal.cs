namespace Tarvenor.Frame.Application;

/// <summary>The linked account is unknown.</summary>
public sealed class GoogleAccountNotFoundErrorSignal : Signal<GoogleAccountErrorSignalData>;
