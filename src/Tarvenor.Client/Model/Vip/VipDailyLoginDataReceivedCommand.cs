namespace Tarvenor.Model.Vip;

/// <summary>Stores the player's progress with the login rewards for VIPs.</summary>
public sealed class VipDailyLoginDataReceivedCommand : Command
{
    [Inject] public Resp.DailyLogin DailyLoginResponse { get; set; }
    [Inject] public VipDailyLoginModel VipDailyLoginModel { get; set; }

    public override void Execute() => VipDailyLoginModel.UpdateState(DailyLoginResponse);
}
