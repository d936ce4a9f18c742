/*
 * Advances an angle each frame while the loading flag is set and turns the image about Z; clearing
 * the flag leaves it at its last angle.
 */
namespace Tarvenor.Ui.Widgets.Loops;

/// <summary>Spins an image while something is loading.</summary>
public sealed class LoadingImage : Component
{
    [Authored] public Image m_image;
    [Authored] public bool m_isLoading;
    /// <summary>Degrees per second.</summary>
    [Authored] public float m_rotationSpeed = 300;
    float m_rotationAngle;

    protected override void OnFrame()
    {
        if (!m_isLoading) return;
        m_rotationAngle += m_rotationSpeed * Time.Delta;
        // Drops the excess: a step from 358 to 364 shows 0, not 4.
        if (m_rotationAngle > 360) m_rotationAngle = 0;
        m_image.Transform.Rotation = Maths.FromAngles(new(0, 0, m_rotationAngle));
    }
}
