namespace Tarvenor.Model.Vip;

/// The server sent the player's progress with the login rewards for VIPs.
public sealed class VipDailyLoginDataReceivedSignal : Signal<Resp.DailyLogin>;
