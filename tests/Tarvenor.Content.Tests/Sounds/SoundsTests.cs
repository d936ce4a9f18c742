/*
 * Makes each recipe's sound and checks its level, its ends and its length, writing the
 * measurements to the test output.
 */
using Tarvenor.Content.Sounds;
using Tarvenor.Content.Synthesis;
using Tarvenor.Services.Sounds;

namespace Tarvenor.Content.Tests.Sounds;

public sealed class SoundsTests(ITestOutputHelper output)
{
    /// <summary>Below this volume, the end of a sound is not audible as a click.</summary>
    const float SILENT = 0.01f;

    [Fact]
    public void Short_sounds_are_heard_and_never_cut()
    {
        foreach (var (sound, recipe) in Recipes.All)
        {
            var tape = recipe.Make();
            float peak = Loudness.Peak(tape), loudness = Loudness.Of(tape, 0.1f);
            // The peak is shown in decibels relative to 1, so the limit of 0.9 is about -0.9 dB.
            output.WriteLine($"{sound,-18} {(float)tape.Length / tape.Rate:0.00} s  peak {20 * MathF.Log10(peak),5:0.0} dB  loudness {loudness,5:0.0}");
            Assert.True(peak <= 0.9f, $"{sound} is cut");
            Assert.True(loudness is > -32 and < -12, $"{sound} has a loudness of {loudness}");
            Assert.True(MathF.Abs(tape.Left[^1]) < SILENT && MathF.Abs(tape.Left[0]) < SILENT, $"{sound} clicks");
            // Relies on the order of GameSound: the values up to and including Close are held to
            // half a second.
            Assert.True(sound > GameSound.Close || recipe.Seconds <= 0.5f, $"{sound} is too long for a button");
        }
    }
}
