namespace Tarvenor.Model.DailyLogins;

/// <summary>The server sent the player's progress with the login rewards.</summary>
public sealed class DailyLoginDataReceivedSignal : Signal<Resp.DailyLogin>;
