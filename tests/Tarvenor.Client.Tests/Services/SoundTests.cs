using Tarvenor.Services.Sounds;

namespace Tarvenor.Client.Tests.Services;

public sealed class SoundTests
{
    [Theory]
    [InlineData(0, -80)]
    [InlineData(0.1, -20)]
    [InlineData(1, 0)]
    public void Loudness_in_decibels(float volume, float decibel) => Assert.Equal(decibel, TvAudioListener.FloatToDecibel(volume), 3);
}
