using Tarvenor.Frame.ServerTime;

namespace Tarvenor.Model.Cities;

/// Takes in the player's city with its place.
public sealed class PlayerCityChangedCommand : Command
{
    [Inject] public Resp.MapCity City { get; set; }
    [Inject] public PlayerCityModel PlayerCityModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public override void Execute() => PlayerCityModel.Initialize(City, ServerTimeModel.CurrentTime);
}
