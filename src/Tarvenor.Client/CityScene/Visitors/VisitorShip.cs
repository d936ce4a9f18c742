namespace Tarvenor.CityScene.Visitors;

/// <summary>The ship that brings the visitor's chest. It remembers when it arrives or left, so that it resumes at the right point
/// when the city is shown again.</summary>
public sealed class VisitorShip : Component
{
    public enum State
    {
        Invalid = 0,
        Approaching = 1,
        Idle = 2,
        Leaving = 3,
    }

    static readonly int s_incoming = Animator.Hash(ShipVoyage.INCOMING), s_moored = Animator.Hash(ShipVoyage.MOORED),
        s_leaving = Animator.Hash(ShipVoyage.LEAVING);

    /// <summary>Game times in seconds.</summary>
    double m_arrivesAt, m_leftAt;

    [Authored] public Animator m_animator;
    [Authored] public SceneObject m_crowd;

    public State CurrentState { get; private set; }

    /// <summary>Seconds.</summary>
    public static float GetRequiredTimeForArrival() => ShipVoyage.Approach.Length;

    /// <param name="remainingSeconds">Until the visitor arrives. The ship joins its approach at the matching point.</param>
    public void Arrive(int remainingSeconds)
    {
        m_arrivesAt = Time.Now + remainingSeconds;
        SetState(remainingSeconds < 1 ? State.Idle : State.Approaching);
    }

    public void Leave()
    {
        m_leftAt = Time.Now;
        SetState(State.Leaving);
    }

    /// <summary>Called at the end of the approach.</summary>
    public void Moor()
    {
        CurrentState = State.Idle;
        Welcome.Show(m_crowd);
    }

    /// <summary>Called at the end of the departure.</summary>
    public void Vanish()
    {
        Life.Destroy(m_crowd);
        Life.Destroy(SceneObject);
    }

    protected override void OnEnabled() => SetState(CurrentState == State.Approaching && CalculateRemainingTimeForArrival() <= 0 ? State.Idle : CurrentState);

    float CalculateRemainingTimeForArrival() => (float)(m_arrivesAt - Time.Now);
    float CalculateTimeSinceLeft() => (float)(Time.Now - m_leftAt);

    void SetState(State state)
    {
        CurrentState = state;
        if (state == State.Leaving) Welcome.Dismiss(m_crowd);
        switch (state)
        {
            case State.Approaching:
                m_animator.Play(s_incoming, normalizedTime: Maths.Clamp01(1 - CalculateRemainingTimeForArrival() / ShipVoyage.Approach.Length));
                break;
            case State.Idle:
                m_animator.Play(s_moored);
                Moor();
                break;
            case State.Leaving when CalculateTimeSinceLeft() >= ShipVoyage.Departure.Length:
                Vanish();
                break;
            case State.Leaving:
                m_animator.Play(s_leaving, normalizedTime: CalculateTimeSinceLeft() / ShipVoyage.Departure.Length);
                break;
        }
    }
}
