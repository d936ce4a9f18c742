/*
 * Slides and fades the tutorial's speaker by coroutines that run one at a time. OnWake must have
 * stored the rectangle and the authored resting position before X can be used. FadeIn and Disable
 * share Fade, which moves the dialog and its opacity together, while FadeInText leaves it at rest
 * and fades only the bubble.
 */
using System.Collections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Tutorial;

/// <summary>The speaker with his speech bubble. He slides in from the left, and back again.</summary>
public sealed class TutorialCharacterDialog : UiView
{
    /// <summary>Speaker and bubble.</summary>
    [Authored] public SceneObject m_tutorialDialog;
    /// <summary>The background darkens what lies behind them.</summary>
    [Authored] public CanvasGroup m_speechBubble, m_background;
    /// <summary>Seconds.</summary>
    [Authored] public float m_slideAnimation = 0.3f, m_textAnimation = 0.25f;
    /// <summary>Of the bubble's opacity.</summary>
    [Authored] public float m_backgroundAlpha = 1;

    RectTransform? m_rect;
    float m_xTargetPosition;
    Routine? m_fadeAnimation;

    float X { get => m_rect!.AnchoredPosition.X; set => m_rect!.AnchoredPosition = m_rect.AnchoredPosition with { X = value }; }
    /// <summary>
    /// One full width to the left of the anchor position 0.
    /// </summary>
    float Outside => -m_rect!.Size.X;

    public void FadeIn()
    {
        m_tutorialDialog.SetActive(true);
        X = Outside;
        Start(Fade(X, m_xTargetPosition, m_background.Alpha, 1, hideAtEnd: false));
    }

    /// <summary>For other words of a speaker who is there already.</summary>
    public void FadeInText()
    {
        m_tutorialDialog.SetActive(true);
        X = m_xTargetPosition;
        Start(FadeText());
    }

    /// <summary>Does nothing before the dialog exists.</summary>
    public void Disable()
    {
        // Starts from the present position and opacity, so a dialog that is still sliding in turns
        // back without a jump.
        if (m_rect != null && m_tutorialDialog.ActiveSelf) Start(Fade(X, Outside, m_speechBubble.Alpha, 0, hideAtEnd: true));
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_rect = SceneObject.Rect!;
        // Has to be read before the next line moves the dialog away from its authored place.
        m_xTargetPosition = X;
        X = Outside;
    }

    void Start(IEnumerator animation)
    {
        // This also drops a hide that is still pending in Fade, which would switch off a dialog
        // that has just been shown again.
        StopCoroutine(m_fadeAnimation);
        m_fadeAnimation = StartCoroutine(animation);
    }

    IEnumerator Fade(float startX, float targetX, float startAlpha, float targetAlpha, bool hideAtEnd)
    {
        for (double start = Time.Now; ;)
        {
            // With 0.3 seconds, t is 0.5 after 0.15 seconds; it is clamped, so the last pass lands
            // exactly on the target.
            float t = Maths.Clamp01((float)(Time.Now - start) / m_slideAnimation);
            X = Maths.LerpFree(startX, targetX, t);
            m_speechBubble.Alpha = Maths.LerpFree(startAlpha, targetAlpha, t);
            m_background.Alpha = m_speechBubble.Alpha * m_backgroundAlpha;
            if (t >= 1) break;
            yield return null;
        }
        if (hideAtEnd) m_tutorialDialog.SetActive(false);
    }

    IEnumerator FadeText()
    {
        // The background gets its full opacity at once, so it doesn't flicker between two texts.
        m_background.Alpha = m_backgroundAlpha;
        for (double start = Time.Now; ;)
        {
            m_speechBubble.Alpha = Maths.Clamp01((float)(Time.Now - start) / m_textAnimation);
            if (m_speechBubble.Alpha >= 1) break;
            yield return null;
        }
    }
}
