namespace Tarvenor.Model.DailyLogins;

/// The server sent the player's progress with the login rewards.
public sealed class DailyLoginDataReceivedSignal : Signal<Resp.DailyLogin>;
