/*
 * Checks sound sources, the mixer, the wave format and real output through SDL. Apart from the
 * last test, no test here sets up an audio device, and playing time follows the steps of the rig,
 * so sounds end after a known number of frames. Gain can be read directly, which lets distance,
 * mixer volume and fades be tested without listening. The file tests write samples, read them back
 * and measure the difference.
 */
using SDL;

namespace Tarvenor.Engine.Tests.Sound;

public sealed class SoundTests : RigTest
{
    const int RATE = 1000;

    /// <summary>
    /// Half a second of silence, enough for tests of time and volume. The device test replaces it
    /// with a tone.
    /// </summary>
    readonly SoundSource _source = new SceneObject("source").Add<SoundSource>(s => s.Clip = Clip(0.5f));

    [Fact]
    public void Without_a_device_sounds_end_on_time()
    {
        _source.Play(delaySeconds: 0.2f);
        // The sound ends after 0.2 + 0.5 = 0.7 seconds: 11 steps make 0.55, and the 5 below bring
        // it to 0.8.
        Rig.Step(11, 0.05f);
        Assert.True(_source.IsPlaying);
        Rig.Step(5, 0.05f);
        Assert.False(_source.IsPlaying);

        _source.Loop = true;
        _source.Play();
        // Five seconds are ten times the length of the clip, so it must have started again.
        Rig.Step(100, 0.05f);
        Assert.True(_source.IsPlaying);
        _source.SceneObject.SetActive(false);
        Assert.False(_source.IsPlaying);
    }

    [Fact]
    public void The_oldest_one_shots_give_way_and_music_stays()
    {
        _source.Loop = true;
        _source.Play();
        for (int i = 0; i < 100; i++) _source.PlayOnce(Clip(1));
        Assert.Equal(32, Sounds.Count);
        // The loop was started before the one-shots, so a rule that went by age alone would have
        // dropped it first.
        Assert.True(_source.IsPlaying);
    }

    [Fact]
    public void One_shots_that_nobody_hears_take_no_place()
    {
        _source.Spatial = 1;
        _source.PlayOnce(Clip(1));
        // A fully spatial sound without a listener would be inaudible, so it is not started at
        // all. With a listener in place the same call counts.
        Assert.Equal(0, Sounds.Count);
        new SceneObject("ears").Add<SoundListener>();
        _source.PlayOnce(Clip(1));
        Assert.Equal(1, Sounds.Count);
    }

    /// <summary>
    /// With the limits 2 and 10, Natural gives 2 / distance, held at 1 below 2 and at 2 / 10 = 0.2
    /// beyond 10. Linear falls from 1 to 0 between the limits: (10 − 6) / (10 − 2) = 0.5. A spatial
    /// share of 0 leaves the distance out.
    /// </summary>
    [Theory]
    [InlineData(Rolloff.Natural, 1, 1, 1)]
    [InlineData(Rolloff.Natural, 4, 1, 0.5f)]
    [InlineData(Rolloff.Natural, 100, 1, 0.2f)]
    [InlineData(Rolloff.Linear, 6, 1, 0.5f)]
    [InlineData(Rolloff.Linear, 100, 1, 0)]
    [InlineData(Rolloff.Linear, 100, 0, 1)]
    public void Distance_and_mixer_make_it_quieter(Rolloff rolloff, float distance, float spatial, float gain)
    {
        // Stays at the source, where the gain would be 1. The expected values therefore show that
        // the listener added later is the one that counts.
        new SceneObject("old ears").Add<SoundListener>();
        new SceneObject("ears").Add<SoundListener>().Transform.Position = new(distance, 0, 0);
        _source.Rolloff = rolloff;
        _source.MinDistance = 2;
        _source.MaxDistance = 10;
        _source.Spatial = spatial;
        Assert.Equal(gain, _source.Gain, 0.001f);

        var mixer = new SoundMixer();
        _source.Group = new(mixer, SoundMixer.Effects);
        // Volumes are in decibels: −20 is a factor of 0.1, while −80 counts as complete silence,
        // compared below without tolerance.
        Assert.True(mixer.SetVolume("volFX", -20));
        Assert.Equal(gain / 10, _source.Gain, 0.001f);
        mixer.SetVolume("volFX", -80);
        Assert.Equal(0, _source.Gain);
        Assert.False(mixer.SetVolume("volVoices", 0));
    }

    [Fact]
    public void A_volume_can_fade_and_turn_back_half_way()
    {
        var mixer = new SoundMixer();
        _source.Group = new(mixer, SoundMixer.Music);
        mixer.SetVolume(SoundMixer.Music, -80, fadeSeconds: 2);
        Rig.Step(1, 1);
        // The fade is even in gain, not in decibels: half way between 0 and −80 would be −40
        // decibels, a gain of 0.01.
        Assert.Equal(0.5f, _source.Gain, 0.001f);
        mixer.SetVolume(SoundMixer.Music, 0, fadeSeconds: 2);
        // Turning back starts from the gain reached so far, without a jump. Half of the new two
        // seconds then leads from 0.5 to 0.75.
        Assert.Equal(0.5f, _source.Gain, 0.001f);
        Rig.Step(1, 1);
        Assert.Equal(0.75f, _source.Gain, 0.001f);
        Rig.Step(5, 1);
        Assert.Equal(1, _source.Gain);
    }

    [Fact]
    public void Wave_files_are_read_and_damaged_ones_refused()
    {
        // Two obstacles for the reader: a LIST chunk of odd length 3, followed by a padding byte,
        // and a data chunk that claims far more than the 9 bytes present. A complete sample of two
        // channels takes 4 bytes, so 8 are kept.
        byte[] file =
        [
            .. "RIFF____WAVE"u8, .. "LIST"u8, 3, 0, 0, 0, 1, 2, 3, 0, .. "fmt "u8, 16, 0, 0, 0, 1, 0, 2, 0, 0x44, 0xAC, 0,
            0, 0, 0, 0, 0, 4, 0, 16, 0, .. "data"u8, 255, 255, 0, 0, 1, 2, 3, 4, 5, 6, 7, 8, 9,
        ];
        var clip = WaveFile.Read(file);
        Assert.Equal((44100, 2, 8), (clip.Rate, clip.Channels, clip.Piece(0).Length * 2));        // truncated files are played up to the last complete sample
        // Cut within the fmt chunk, the file lacks a complete format and is refused.
        Assert.Throws<InvalidDataException>(() => WaveFile.Read(file.AsMemory(0, 40)));
        Assert.Throws<InvalidDataException>(() => WaveFile.Read("OggS"u8.ToArray()));
    }

    [Theory]
    [InlineData(1, false, 90)]
    [InlineData(1, true, 30)]
    [InlineData(2, true, 30)]
    public void Written_sounds_are_read_again(int channels, bool packed, double clearness)
    {
        const int frames = 5000;                                    // two and a half compressed blocks
        // The second channel has twice the frequency of the first, so exchanged or mixed channels
        // would show up as noise.
        short[] samples = [.. Enumerable.Range(0, frames * channels).Select(i => (short)(9000 * Math.Sin(i / channels * (i % channels + 1) * 0.05)))];
        var clip = WaveFile.Read(WaveFile.Write(samples, 32000, channels, packed));
        Assert.Equal(frames / 32000f, clip.Length);
        short[] read = [.. Enumerable.Range(0, clip.Pieces).SelectMany(i => clip.Piece(i).ToArray())];
        Assert.Equal(samples.Length, read.Length);
        // The small addend prevents a division by zero when the samples come back unchanged.
        double sound = samples.Sum(s => (double)s * s), noise = samples.Zip(read, (a, b) => Math.Pow(a - b, 2)).Sum() + 1e-9;
        Assert.True(10 * Math.Log10(sound / noise) > clearness, $"{10 * Math.Log10(sound / noise)} dB");
    }

    /// <summary>Uses SDL's disk driver, which writes the sound to a file.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_device_plays_the_sound(bool loop)
    {
        string file = Path.GetTempFileName();
        // The hints choose the driver and its output file, so they must be set before SdlAudio is
        // created.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DRIVER, "disk");
        SDL3.SDL_SetHint(SDL3.SDL_HINT_AUDIO_DISK_OUTPUT_FILE, file);
        Host.Audio = new SdlAudio();
        short[] tone = [.. Enumerable.Range(0, RATE / 2).Select(i => (short)(8000 * Math.Sin(i)))];
        // The clip from the field is silent and would leave nothing to count among the bytes that
        // are not zero.
        _source.Clip = WaveFile.Read(WaveFile.Write(tone, RATE, 1, packed: false));
        _source.Loop = loop;
        _source.Play();
        Rig.Step(2);
        long enough = new FileInfo(file).Length + (128 << 10);          // about a third of a second, whenever the driver's thread processes it
        // The driver writes in real time on a thread of its own, so the test waits for the file to
        // grow instead of stepping frames.
        Assert.True(SpinWait.SpinUntil(() => new FileInfo(file).Length > enough, TimeSpan.FromMinutes(2)));
        // Closes the device before the file is read and deleted.
        Host.Audio.Dispose();
        byte[] heard = File.ReadAllBytes(file);
        File.Delete(file);
        Assert.True(heard.Count(b => b != 0) > RATE, $"{heard.Length} bytes, {heard.Count(b => b != 0)} of them heard");
    }

    /// <summary>
    /// Two bytes per sample and one channel: half a second at 1000 samples a second is 1000 bytes.
    /// </summary>
    static SoundClip Clip(float seconds) => new(new byte[(int)(seconds * RATE) * 2], RATE, 1);
}
