namespace Tarvenor.Frame.Application;

/// <summary>The linked account that the master server does not know.</summary>
public readonly record struct GameCenterAccountErrorSignalData(string AccountId, string UserName);
