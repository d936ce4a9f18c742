/*
 * Picks one of four authored sprites by state and puts it into the target image, on waking and
 * whenever State changes. Writing m_speedUpState directly leaves the image as it is.
 */
namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Shows a sprite for the way in which a task can be sped up.</summary>
public sealed class UiImageBySpeedUpState : Component
{
    public enum SpeedUpState
    {
        Default = 0,
        CanRequestHelp = 1,
        CanBuySpeedUp = 2,
        CanInstantFinish = 3,
    }

    [Authored] public Image m_target;
    /// <summary>
    /// A sprite left null is assigned as null; m_default does not stand in for it.
    /// </summary>
    [Authored] public Sprite? m_default, m_canHelp, m_canBuySpeedUp, m_canInstantFinish;
    [Authored] public SpeedUpState m_speedUpState;

    public SpeedUpState State
    {
        get => m_speedUpState;
        set
        {
            // An equal value does nothing, so replacing the sprite of the current state does not
            // reach the image.
            if (value == m_speedUpState) return;
            m_speedUpState = value;
            UpdateImage();
        }
    }

    protected override void OnWake() => UpdateImage();

    void UpdateImage() => m_target.Sprite = m_speedUpState switch
    {
        SpeedUpState.CanRequestHelp => m_canHelp,
        SpeedUpState.CanBuySpeedUp => m_canBuySpeedUp,
        SpeedUpState.CanInstantFinish => m_canInstantFinish,
        _ => m_default,
    };
}
