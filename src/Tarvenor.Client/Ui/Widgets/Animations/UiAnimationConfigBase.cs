using Tarvenor.Services.Sounds;

namespace Tarvenor.Ui.Widgets.Animations;

/// How long something moves, and how that sounds.
public abstract class UiAnimationConfigBase : Component
{
    public record struct Sound(GameSound sound, float delaySeconds = 0, float volume = 1);

    /// This object without one.
    [Authored] public SceneObject? m_optionalTargetGameObject;
    /// Holds at the end until the player has done something.
    [Authored] public bool m_waitForUserActionWhenFinished;
    /// Seconds.
    [Authored] public float m_duration = 1;
    /// They count from the start, whatever the delay of the movement.
    [Authored] public Sound[] m_sounds = [];

    public SceneObject AnimatedObject => m_optionalTargetGameObject.OrNone() ?? SceneObject;
}
