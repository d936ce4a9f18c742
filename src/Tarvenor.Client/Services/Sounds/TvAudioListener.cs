/*
 * Carries a sound listener from scene to scene and turns the volume options into mixer levels.
 * OnWake publishes the instance, remembers the first parent and subscribes to the signals. A scene
 * that becomes visible then calls SetAsChildOf, and OnSwitchScene takes the listener back before
 * that scene's camera goes. The levels are set once in OnWake and again when either volume option
 * changes.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;

namespace Tarvenor.Services.Sounds;

/// <summary>Places the sound listener at the camera of the visible scene, and applies the volume options.</summary>
public sealed class TvAudioListener : View
{
    const float MINIMUM_VOLUME_DB = -80;
    const float SILENT = 0.0001f;

    Transform? m_initialParent;

    static TvAudioListener() => Statics.OnReset(() => Instance = null);

    public static TvAudioListener? Instance { get; private set; }

    [Inject] public OptionsModel Options { get; set; }
    [Inject] public OptionChangedSignal OptionChanged { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }

    /// <summary>
    /// Decibels are 20 times the base-10 logarithm of the volume: 1 gives 0, 0.5 about −6 and 0.1
    /// gives −20. The limit of 0.0001 is −80 on the same curve, so the level does not jump there,
    /// and zero never reaches the logarithm, which would return minus infinity.
    /// </summary>
    public static float FloatToDecibel(float volume) => volume < SILENT ? MINIMUM_VOLUME_DB : 20 * MathF.Log10(volume);

    public static void PlayStartupJingle() => GameSounds.Play(GameSound.Welcome);

    /// <summary>Called by the scene that becomes visible, with its camera.</summary>
    public void SetAsChildOf(SceneObject? scene)
    {
        if (scene.Exists()) MoveTo(scene!.Transform);
    }

    protected override void OnWake()
    {
        Instance = this;
        // Must be read before the first MoveTo, which replaces the parent.
        m_initialParent = Transform.Parent;
        SceneObject.GetOrAdd<SoundListener>();
        base.OnWake();
        SwitchSceneSignal.AddListener(OnSwitchScene);
        OptionChanged.AddListener(OnOptionChanged);
        ApplyOptions();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        PlayStartupJingle();
    }

    protected override void OnDestroyed()
    {
        SwitchSceneSignal.RemoveListener(OnSwitchScene);
        OptionChanged.RemoveListener(OnOptionChanged);
        // Another listener may have set itself as the instance since, and must stay.
        if (Instance == this) Instance = null;
        base.OnDestroyed();
    }

    /// <summary>Moves the listener back, because the scene's camera is about to be destroyed.</summary>
    void OnSwitchScene(string scene) => MoveTo(m_initialParent.OrNone());

    void OnOptionChanged(OptionsModel.Option option, float value, bool on)
    {
        if (option is OptionsModel.Option.SoundFx or OptionsModel.Option.Music) ApplyOptions();
    }

    void ApplyOptions()
    {
        GameSounds.SetVolume(GameSounds.Effects, FloatToDecibel(Options.GetOptionFloat(OptionsModel.Option.SoundFx)));
        GameSounds.SetVolume(GameSounds.Music, FloatToDecibel(Options.GetOptionFloat(OptionsModel.Option.Music)));
    }

    void MoveTo(Transform? parent)
    {
        Transform.SetParent(parent, keepWorld: false);
        Transform.LocalPosition = Vector3.Zero;
        Transform.LocalRotation = Quaternion.Identity;
        Transform.LocalScale = Vector3.One;
    }
}
