/*
 * Hands the city from the signal, with the current server time, to PlayerCityModel.Initialize,
 * which also creates the city data if there is none yet.
 */
using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.Cities;

/// <summary>Stores the player's city and its position.</summary>
public sealed class PlayerCityChangedCommand : Command
{
    [Inject] public Resp.MapCity City { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public override void Execute() => PlayerCityModel.Initialize(City, ServerTimeModel.CurrentTime);
}
