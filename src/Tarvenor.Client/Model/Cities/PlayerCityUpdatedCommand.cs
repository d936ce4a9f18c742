/*
 * Hands the city from the signal, with the current server time, to PlayerCityModel.Update, which
 * ignores it until Initialize has run.
 */
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.Cities;

/// <summary>Stores the player's city.</summary>
public sealed class PlayerCityUpdatedCommand : Command
{
    [Inject] public Resp.City City { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public override void Execute() => PlayerCityModel.Update(City, ServerTimeModel.CurrentTime);
}
