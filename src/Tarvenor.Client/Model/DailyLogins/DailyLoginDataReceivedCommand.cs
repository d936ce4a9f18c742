namespace Tarvenor.Model.DailyLogins;

/// Takes in how far the player is with the rewards for logins.
public sealed class DailyLoginDataReceivedCommand : Command
{
    [Inject] public Resp.DailyLogin DailyLoginResponse { get; set; }
    [Inject] public DailyLoginModel DailyLoginModel { get; set; }

    public override void Execute() => DailyLoginModel.UpdateState(DailyLoginResponse);
}
