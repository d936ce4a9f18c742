namespace Tarvenor.Model.Vip;

/// Takes in how far a VIP is with the rewards for logins.
public sealed class VipDailyLoginDataReceivedCommand : Command
{
    [Inject] public Resp.DailyLogin DailyLoginResponse { get; set; }
    [Inject] public VipDailyLoginModel VipDailyLoginModel { get; set; }

    public override void Execute() => VipDailyLoginModel.UpdateState(DailyLoginResponse);
}
