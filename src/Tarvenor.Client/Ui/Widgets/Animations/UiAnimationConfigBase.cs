using Tarvenor.Services.Sounds;

namespace Tarvenor.Ui.Widgets.Animations;

/// <summary>Base class for the settings of an animation: its object, duration and sounds.</summary>
public abstract class UiAnimationConfigBase : Component
{
    public record struct Sound(GameSound sound, float delaySeconds = 0, float volume = 1);

    /// <summary>The object to animate; the one of this component if null.</summary>
    [Authored] public SceneObject? m_optionalTargetGameObject;
    /// <summary>The animation stays at its end until `ContinueWaitingAnimations` is called.</summary>
    [Authored] public bool m_waitForUserActionWhenFinished;
    /// <summary>Seconds.</summary>
    [Authored] public float m_duration = 1;
    /// <summary>Their delays count from the start, not from the end of the animation's own delay.</summary>
    [Authored] public Sound[] m_sounds = [];

    public SceneObject AnimatedObject => m_optionalTargetGameObject.OrNone() ?? SceneObject;
}
