using Tarvenor.Ui.Widgets.Animations;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>A row of stars: filled ones up to the guardian's evolution, and empty ones up to the highest that it can reach.
/// Evolution 0 is one star. Set `MaxEvolution` first, because it limits the evolution.</summary>
public sealed class UiGuardianEvolution : Component
{
    const int NOT_SUMMONED_EVOLUTION = -1, NEVER_SET_EVOLUTION = -2, NEVER_SET_MAXIMUM = -1;

    /// <summary>The filled and the empty version of each star.</summary>
    [Authored] public SceneObject[] m_unlocked = [], m_locked = [];
    /// <summary>Leaves the unused places at the beginning of the row instead of its end.</summary>
    [Authored] public bool m_rightAligned;
    /// <summary>Keeps the empty star visible below the filled one.</summary>
    [Authored] public bool m_alwaysShowLockedStars;
    /// <summary>Is played when a star is gained, on the object that is placed over that star.</summary>
    [Authored] public UiAnimationController? m_optionalNewStarAnimationController;
    [Authored] public RectTransform? m_optionalNewStar;

    float m_startX;
    int m_evolution = NEVER_SET_EVOLUTION, m_maxEvolution = NEVER_SET_MAXIMUM;

    int LastStar => m_unlocked.Length - 1;

    public int MaxEvolution
    {
        get => m_maxEvolution;
        set
        {
            if (value == m_maxEvolution) return;
            m_maxEvolution = Math.Clamp(value, 0, LastStar);
            m_evolution = Math.Min(m_evolution, m_maxEvolution);
            Redraw();
        }
    }

    /// <summary>-1 before the guardian is summoned.</summary>
    public int EvolutionLevel
    {
        get => m_evolution;
        set
        {
            if (value == m_evolution) return;
            m_maxEvolution = Math.Min(m_maxEvolution, LastStar);
            m_evolution = Math.Clamp(value, NOT_SUMMONED_EVOLUTION, m_maxEvolution);
            Redraw();
        }
    }

    /// <summary>Adds one star, with the animation if the row has one.</summary>
    public void Upgrade()
    {
        if (m_evolution >= m_maxEvolution) return;
        if (m_optionalNewStarAnimationController is not { } animation)
        {
            EvolutionLevel++;
            return;
        }
        var place = m_unlocked[m_evolution + 1].Rect!;
        if (m_optionalNewStar is { } star)
        {
            (star.AnchorMin, star.AnchorMax, star.AnchoredPosition) = (place.AnchorMin, place.AnchorMax, place.AnchoredPosition);
            star.SceneObject.SetActive(true);
        }
        animation.m_animationFinishedDelegate = _ =>
        {
            m_optionalNewStar?.SceneObject.SetActive(false);
            EvolutionLevel++;
        };
        animation.Play();
    }

    /// <summary>Moves the row so that the stars of a guardian with a lower maximum stand in its middle.</summary>
    public void CenterX()
    {
        var row = SceneObject.Rect!;
        float star = row.Size.X * row.LocalScale.X / m_unlocked.Length;
        row.AnchoredPosition = row.AnchoredPosition with { X = m_startX + star * (LastStar - m_maxEvolution) / 2 };
    }

    protected override void OnWake()
    {
        m_startX = SceneObject.Rect!.AnchoredPosition.X;
        if (m_evolution != NEVER_SET_EVOLUTION && m_maxEvolution != NEVER_SET_MAXIMUM) return;
        if (m_evolution == NEVER_SET_EVOLUTION) m_evolution = NOT_SUMMONED_EVOLUTION;
        if (m_maxEvolution == NEVER_SET_MAXIMUM) m_maxEvolution = LastStar;
        Redraw();
    }

    void Redraw()
    {
        int first = m_rightAligned ? LastStar - m_maxEvolution : 0;
        for (int i = 0; i < m_unlocked.Length; i++)
        {
            bool isFilled = i >= first && i <= first + m_evolution;
            bool isPlace = i >= first && i <= first + m_maxEvolution;
            m_unlocked[i].SetActive(isFilled);
            m_locked[i].SetActive(isPlace && (!isFilled || m_alwaysShowLockedStars));
        }
    }
}
