namespace Tarvenor.Model.DailyLogins;

/// The server sent how far the player is with the rewards for logins.
public sealed class DailyLoginDataReceivedSignal : Signal<Resp.DailyLogin>;
