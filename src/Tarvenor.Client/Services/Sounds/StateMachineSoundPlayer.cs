using System.Collections;

namespace Tarvenor.Services.Sounds;

/// <summary>Plays sounds at fixed points of an animation state. Leaving the state cancels the sounds that have not started.</summary>
public sealed class StateMachineSoundPlayer : StateBehaviour
{
    /// <param name="m_normalizedOffset">The start time as a fraction of the state's length.</param>
    public readonly record struct Sound(GameSound m_clip, float m_normalizedOffset);

    readonly List<Routine> m_soundCoroutines = [];
    StateMachineSoundRunner? m_runner;

    public Sound[] m_sounds = [];
    /// <summary>The range of the random pitch.</summary>
    public float m_pitchMin = 1, m_pitchMax = 1;
    /// <summary>If null, uses a source on or below the animator's object, or adds one.</summary>
    public SoundSource? m_audioSource;

    public override void OnEnter(Animator animator, float stateSeconds)
    {
        m_runner = animator.SceneObject.GetOrAdd<StateMachineSoundRunner>();
        m_audioSource ??= animator.GetInChildren<SoundSource>() ?? animator.Add<SoundSource>(source => source.Group = GameSounds.Environment);
        foreach (var (clip, offset) in m_sounds) m_soundCoroutines.Add(m_runner.StartCoroutine(PlayAfter(offset * stateSeconds, clip, m_audioSource)));
    }

    public override void OnExit(Animator animator)
    {
        foreach (var routine in m_soundCoroutines) m_runner?.StopCoroutine(routine);
        m_soundCoroutines.Clear();
    }

    IEnumerator PlayAfter(float seconds, GameSound sound, SoundSource source)
    {
        yield return new WaitSeconds(seconds);
        source.Pitch = Rng.Shared.Range(m_pitchMin, m_pitchMax);
        if (GameSounds.Clip(sound) is { } clip) source.PlayOnce(clip);
    }
}
