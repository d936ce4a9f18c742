/*
 * Holds a rating and its maximum for derived classes that draw them. Both setters end in Update,
 * which limits the rating and then calls Redraw.
 */
namespace Tarvenor.Ui.Hud.SmallWidgets;

/// <summary>Base class for star ratings.</summary>
public abstract class StarRankingBase : Component
{
    [Authored] public int m_maxRating = 5, m_currentRating = 1;

    /// <summary>Also limits the current rating.</summary>
    public int MaxRating
    {
        get => m_maxRating;
        set
        {
            m_maxRating = Math.Max(0, value);
            Update();
        }
    }

    /// <summary>Values above the maximum are ignored.</summary>
    public int CurrentRating
    {
        get => m_currentRating;
        set
        {
            // With a maximum of 5, setting 6 keeps the old rating and draws nothing.
            if (value < 0 || value > m_maxRating) return;
            m_currentRating = value;
            Update();
        }
    }

    protected abstract void Redraw();

    /// <summary>
    /// Authored values bypass the setters, so they are limited and drawn here.
    /// </summary>
    protected override void OnFirstFrame() => Update();

    void Update()
    {
        // Lowering the maximum from 5 to 3 turns a rating of 5 into 3.
        m_currentRating = Math.Min(m_currentRating, m_maxRating);
        Redraw();
    }
}
