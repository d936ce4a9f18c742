namespace Tarvenor.Model.DailyLogins;

/// <summary>Stores the player's progress with the login rewards.</summary>
public sealed class DailyLoginDataReceivedCommand : Command
{
    [Inject] public Resp.DailyLogin DailyLoginResponse { get; set; }
    [Inject] public DailyLoginModel DailyLoginModel { get; set; }

    public override void Execute() => DailyLoginModel.UpdateState(DailyLoginResponse);
}
