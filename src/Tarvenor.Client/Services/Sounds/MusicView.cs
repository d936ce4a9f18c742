using Tarvenor.Frame.Options;

namespace Tarvenor.Services.Sounds;

/// <summary>Loops a piece of music while it is enabled and the music option is on.</summary>
public sealed class MusicView : View
{
    [Authored] public GameTrack m_track;
    [Authored] public SoundSource m_audio;
    /// <summary>The delay after the view has been enabled.</summary>
    [Authored] public float m_delaySeconds;

    [Inject] public OptionsModel? Options { get; set; }
    [Inject] public OptionChangedSignal? OptionChanged { get; set; }

    public bool MusicEnabled => Options?.GetOptionBool(OptionsModel.Option.Music) == true;

    /// <summary>Restarts the music from the beginning, or stops it.</summary>
    public void Play(bool play, float delaySeconds)
    {
        if (!play)
        {
            m_audio.Stop();
            return;
        }
        m_audio.Clip ??= GameSounds.Clip(m_track);
        m_audio.Play(delaySeconds);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        OptionChanged?.AddListener(OnOptionChanged);
        Play(MusicEnabled, m_delaySeconds);
    }

    protected override void OnDisabled() => OptionChanged?.RemoveListener(OnOptionChanged);

    void OnOptionChanged(OptionsModel.Option option, float value, bool on)
    {
        if (option == OptionsModel.Option.Music) Play(on, 0);
    }
}
