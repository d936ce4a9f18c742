/*
 * Synthesises whole tracks and measures their samples, so that a loop has an even loudness, no
 * click and no gap.
 */
using Tarvenor.Content.Music;
using Tarvenor.Content.Synthesis;
using Tarvenor.Services.Sounds;

namespace Tarvenor.Content.Tests.Sounds;

public sealed class MusicTests(ITestOutputHelper output)
{
    [Theory]
    [InlineData(GameTrack.Palace)]
    [InlineData(GameTrack.WorldMap)]
    [InlineData(GameTrack.Guardians)]
    [InlineData(GameTrack.Login)]
    public void Music_goes_round_without_a_seam(GameTrack track)
    {
        var tape = Tracks.Make(track);
        float[] left = tape.Left;
        output.WriteLine($"{track}: peak {Loudness.Peak(tape):0.00}, loudness {Loudness.Of(tape):0.0}");
        Assert.True(Loudness.Peak(tape) <= 0.9f);
        Assert.Equal(-25, Loudness.Of(tape), 0.5f);

        float largestStep = 0;
        for (int i = 1; i < left.Length; i++) largestStep = MathF.Max(largestStep, MathF.Abs(left[i] - left[i - 1]));
        // The jump from the last sample back to the first is measured against the steepest step
        // within the track, so the limit adapts to the music.
        Assert.True(MathF.Abs(left[0] - left[^1]) < largestStep / 4, "the seam clicks");
        // A second passes with one sample beyond 0.02 either way; the last second is left out.
        for (int second = 0; second < Piece.Seconds - 1; second++)
            Assert.True(left.AsSpan(second * tape.Rate, tape.Rate).ContainsAnyExceptInRange(-0.02f, 0.02f), $"silence after {second} s");
    }
}
