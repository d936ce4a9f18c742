using Tarvenor.Frame.Logins;

namespace Tarvenor.Frame.ServerTime;

/// <summary>Corrects the clock by the time of an answer, once the player is logged in.</summary>
public sealed class UpdateServerTimeCommand : Command
{
    [Inject] public long NewServerTime { get; set; }
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public override void Execute()
    {
        if (LoginModel.IsLoggedIn) ServerTimeModel.UpdateServerTime(NewServerTime);
    }
}
