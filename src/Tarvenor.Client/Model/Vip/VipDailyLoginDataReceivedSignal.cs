namespace Tarvenor.Model.Vip;

/// The server sent how far a VIP is with the rewards for logins.
public sealed class VipDailyLoginDataReceivedSignal : Signal<Resp.DailyLogin>;
