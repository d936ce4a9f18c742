using Tarvenor.Services.Sounds;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Client.Tests.Services;

public sealed class SoundTests
{
    [Theory]
    [InlineData(0, -80)]
    [InlineData(0.1, -20)]
    [InlineData(1, 0)]
    public void Loudness_in_decibels(float volume, float decibel) => Assert.Equal(decibel, TvAudioListener.FloatToDecibel(volume), 3);

    [Theory]
    [InlineData(CityBuildingState_IDLE, CityBuildingState_UPGRADING, false, GameSound.BuildingBegun)]
    [InlineData(CityBuildingState_UPGRADING, CityBuildingState_IDLE, true, GameSound.BuildingFinished)]
    [InlineData(CityBuildingState_UPGRADING, CityBuildingState_IDLE, false, null)]      // cancelled
    [InlineData(CityBuildingState_IDLE, CityBuildingState_DESTRUCTING, false, GameSound.TearingDown)]
    [InlineData(CityBuildingState_DESTRUCTING, CityBuildingState_UNDEFINED, true, null)]
    public void Work_in_the_city_is_heard(Shr.CityBuildingState old, Shr.CityBuildingState now, bool hasOtherLevel, GameSound? sound) =>
        Assert.Equal(sound, AudioView.SoundOf(new(old, now), hasOtherLevel));
}
