namespace Tarvenor.Model.Vip;

/// <summary>The server sent the player's progress with the login rewards for VIPs.</summary>
public sealed class VipDailyLoginDataReceivedSignal : Signal<Resp.DailyLogin>;
