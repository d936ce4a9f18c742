using System.Diagnostics.CodeAnalysis;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Services.Sounds;

/// <summary>The sound groups, each with its own volume, and a shortcut for playing sounds.</summary>
public static class GameSounds
{
    /// <summary>Equal sounds within this time are heard as a single one that is too loud, so only the first is played.</summary>
    const double SAME_SECONDS = 0.05;

    /// <summary>Built once, because marching guardians play a sound at every step.</summary>
    static readonly string[] s_paths = [.. Enum.GetNames<GameSound>().Select(static name => $"sounds/{name}".ToLowerInvariant())];
    static readonly double[] s_startedAt = new double[s_paths.Length];
    static SoundMixer s_mixer;

    static GameSounds()
    {
        Begin();
        Statics.OnReset(Begin);
    }

    public static SoundGroup Effects { get; private set; }
    public static SoundGroup Music { get; private set; }
    /// <summary>The music of the city and the world map. It is faded out while a dialog plays its own.</summary>
    public static SoundGroup SceneMusic { get; private set; }
    /// <summary>Sounds inside the scenes. Muted while the scenes are not rendered.</summary>
    public static SoundGroup Environment { get; private set; }

    /// <param name="decibel">0 is full volume, −80 is silence.</param>
    public static void SetVolume(SoundGroup group, float decibel, float fadeSeconds = 0) => s_mixer.SetVolume(group.Parameter, decibel, fadeSeconds);

    public static float GetVolume(SoundGroup group) => s_mixer.GetVolume(group.Parameter, out float decibel) ? decibel : 0;

    /// <summary>Returns null if the content has not been built.</summary>
    public static SoundClip? Clip(GameSound sound) => BuiltIn.Load<SoundClip>(s_paths[(int)sound]);

    public static SoundClip? Clip(GameTrack track) => BuiltIn.Load<SoundClip>($"music/{track}");

    /// <summary>Plays a sound without a position in the scene. Does nothing in scenes without a `UiManager`.</summary>
    public static void Play(GameSound sound, float volume = 1)
    {
        if (!UiManager.InstanceExists || Time.UnscaledNow - s_startedAt[(int)sound] < SAME_SECONDS || Clip(sound) is not { } clip) return;
        s_startedAt[(int)sound] = Time.UnscaledNow;
        UiManager.Instance!.PlayAudio(clip, volume);
    }

    [MemberNotNull(nameof(s_mixer), nameof(Effects), nameof(Music), nameof(SceneMusic), nameof(Environment))]
    static void Begin()
    {
        Array.Fill(s_startedAt, double.NegativeInfinity);
        s_mixer = new();
        (Effects, Music) = (new(s_mixer, SoundMixer.Effects), new(s_mixer, SoundMixer.Music));
        SceneMusic = new(s_mixer, SoundMixer.SceneMusic, within: Music);
        Environment = new(s_mixer, SoundMixer.Environment, within: Effects);
    }
}
