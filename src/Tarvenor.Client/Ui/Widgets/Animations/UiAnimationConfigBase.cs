using Tarvenor.Services.Sounds;

namespace Tarvenor.Ui.Widgets.Animations;

/// Base class for the settings of an animation: its object, duration and sounds.
public abstract class UiAnimationConfigBase : Component
{
    public record struct Sound(GameSound sound, float delaySeconds = 0, float volume = 1);

    /// The object to animate; the one of this component if null.
    [Authored] public SceneObject? m_optionalTargetGameObject;
    /// The animation stays at its end until `ContinueWaitingAnimations` is called.
    [Authored] public bool m_waitForUserActionWhenFinished;
    /// Seconds.
    [Authored] public float m_duration = 1;
    /// Their delays count from the start, not from the end of the animation's own delay.
    [Authored] public Sound[] m_sounds = [];

    public SceneObject AnimatedObject => m_optionalTargetGameObject.OrNone() ?? SceneObject;
}
