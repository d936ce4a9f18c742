namespace Tarvenor.Frame.Application;

/// The linked account is unknown.
public sealed class GoogleAccountNotFoundErrorSignal : Signal<GoogleAccountErrorSignalData>;
