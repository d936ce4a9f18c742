using System.Diagnostics.CodeAnalysis;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Services.Sounds;

/// Every sound of the game belongs to one of these groups, and each group has its own loudness.
public static class GameSounds
{
    static SoundMixer s_mixer;

    static GameSounds()
    {
        Begin();
        Statics.OnReset(Begin);
    }

    public static SoundGroup Effects { get; private set; }
    public static SoundGroup Music { get; private set; }
    /// The music of city and world map. It fades away while a dialog plays its own.
    public static SoundGroup SceneMusic { get; private set; }
    /// What sounds in the scenes. It falls silent while they are not drawn.
    public static SoundGroup Environment { get; private set; }

    /// <param name="decibel">0 leaves sounds as they are, −80 is silence.</param>
    public static void SetVolume(SoundGroup group, float decibel, float fadeSeconds = 0) => s_mixer.SetVolume(group.Parameter, decibel, fadeSeconds);

    public static float GetVolume(SoundGroup group) => s_mixer.GetVolume(group.Parameter, out float decibel) ? decibel : 0;

    /// None while there is no content.
    public static SoundClip? Clip(GameSound sound) => BuiltIn.Load<SoundClip>($"sounds/{sound}");

    public static SoundClip? Clip(GameTrack track) => BuiltIn.Load<SoundClip>($"music/{track}");

    /// Everywhere, over what sounds already. Silent in scenes without the frame of the game.
    public static void Play(GameSound sound, float volume = 1)
    {
        if (UiManager.InstanceExists && Clip(sound) is { } clip) UiManager.Instance!.PlayAudio(clip, volume);
    }

    [MemberNotNull(nameof(s_mixer), nameof(Effects), nameof(Music), nameof(SceneMusic), nameof(Environment))]
    static void Begin()
    {
        s_mixer = new();
        (Effects, Music) = (new(s_mixer, SoundMixer.Effects), new(s_mixer, SoundMixer.Music));
        SceneMusic = new(s_mixer, SoundMixer.SceneMusic, within: Music);
        Environment = new(s_mixer, SoundMixer.Environment, within: Effects);
    }
}
