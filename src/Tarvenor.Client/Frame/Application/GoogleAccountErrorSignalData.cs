namespace Tarvenor.Frame.Application;

/// The linked account that the master server does not know.
public readonly record struct GoogleAccountErrorSignalData(string AccountId, string EMail, string DisplayName);
