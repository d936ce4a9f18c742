namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Turns the ring of the map's locator into its needle and back. The needle winds down its turns and rests upright.</summary>
public sealed class UiLocatorAnimator : Component
{
    enum State
    {
        FadingIn = 0,
        FadingOut = 1,
        FadedIn = 2,
        FadedOut = 3,
    }

    [Authored] public Transform m_rotationTarget;
    [Authored] public Image m_needle, m_ring;
    [Authored] public float m_fadeDuration = 1;
    [Authored] public int m_turnsDuringFade = 1;

    State m_state = State.FadedOut;
    float m_animationDurationLeft;

    public bool InTransition => m_state is State.FadingIn or State.FadingOut;

    public void FadeIn() => Start(State.FadedOut, State.FadingIn);
    public void FadeOut() => Start(State.FadedIn, State.FadingOut);

    protected override void OnFrame()
    {
        if (!InTransition) return;
        m_animationDurationLeft = MathF.Max(0, m_animationDurationLeft - Time.Delta);
        float left = m_animationDurationLeft / m_fadeDuration, needle = m_state == State.FadingIn ? 1 - left : left;
        m_needle.Color = m_needle.Color with { A = needle };
        m_ring.Renderer.Alpha = 1 - needle;         // the button sets the colour with each change of its state
        m_rotationTarget.LocalAngles = new(0, 0, m_turnsDuringFade * 360 * left);
        if (left <= 0) m_state = m_state == State.FadingIn ? State.FadedIn : State.FadedOut;
    }

    void Start(State from, State to)
    {
        if (m_state != from) return;
        m_state = to;
        m_animationDurationLeft = m_fadeDuration;
    }
}
