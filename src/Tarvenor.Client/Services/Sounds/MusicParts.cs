using Tarvenor.CityScene.Cameras;

namespace Tarvenor.Services.Sounds;

/// <summary>Adds music and ambient sounds to scenes.</summary>
static class MusicParts
{
    const float FadeSeconds = 1.5f;

    static readonly (GameTrack Track, float Angle)[] s_sides =
        [(GameTrack.Palace, 180), (GameTrack.War, 270), (GameTrack.Protection, 0), (GameTrack.Wealth, 90)];

    /// <param name="group">The default group is not faded out by dialogs.</param>
    public static SoundSource Music(this SceneObject scene, GameTrack track, float delaySeconds, SoundGroup? group = null)
    {
        var music = new SceneObject($"Music {track}", scene);
        var source = music.Add<SoundSource>(s =>
        {
            s.Group = group ?? GameSounds.Music;
            s.Loop = true;
            s.FadeSeconds = FadeSeconds;
        });
        music.Add<MusicView>(m =>
        {
            m.m_track = track;
            m.m_audio = source;
            m.m_delaySeconds = delaySeconds;
        });
        return source;
    }

    /// <summary>Adds music to a dialog, which replaces that of the scene behind it.</summary>
    public static void StageMusic(this SceneObject stage, GameTrack track) =>
        stage.Music(track, StageMusicView.FADE_SECONDS / 2).Add<StageMusicView>();

    /// <summary>Adds an ambient sound with the same volume everywhere in the scene.</summary>
    public static void Ambience(this SceneObject thing, GameTrack track)
    {
        var source = thing.Add<SoundSource>(s =>
        {
            s.Group = GameSounds.Environment;
            s.Loop = true;
            s.FadeSeconds = FadeSeconds;
        });
        thing.Add<Ambience>(a =>
        {
            a.m_track = track;
            a.m_source = source;
        });
    }

    /// <summary>All tracks start in the same frame, so that they stay synchronized.</summary>
    public static void CityMusic(this SceneObject city, CameraOrbital camera)
    {
        CityMusicMixer.Side[] sides = [.. s_sides.Select(s => new CityMusicMixer.Side(city.Music(s.Track, delaySeconds: 2, GameSounds.SceneMusic), s.Angle))];
        city.Add<CityMusicMixer>(m =>
        {
            m.m_sides = sides;
            m.m_camera = camera;
        });
    }
}
