/*
 * Moves a walker in each frame: `Patrol` steers it and picks the next point, then `OnFrame` turns
 * the route around at its ends, may start a pause, and adjusts size and animation. The pause is a
 * coroutine that only flips `speedDirection`; `Patrol` turns this into gradual braking or
 * acceleration.
 */
using System.Collections;

namespace Tarvenor.CityScene.Environment;

/// <summary>Walks back and forth along a path. It can pause near one of the points, and shrink at the ends.</summary>
public sealed class WayPoint : Component
{
    const float FULL_SIZE_FROM = 1 / 1.2f;

    [Authored] public Vector3[] waypoint = [];
    /// <summary>Metres per second.</summary>
    [Authored] public float patrolSpeed = 3;
    [Authored] public float dampingLook = 6;
    /// <summary>The distance at which a point counts as reached.</summary>
    [Authored] public float waypointRadius = 1;
    [Authored] public bool scaleAtEndpoints, stopAtWaypoint;
    [Authored] public int StopAtWaypointNr = 1;
    [Authored] public float stopDistance = 12;
    /// <summary>The walk animation. Its speed follows the walker's.</summary>
    [Authored] public Animator? animator;

    /// <summary>
    /// The current and the last point start out equal, so `Scale` sees a length of zero and leaves
    /// the size alone until the first point is reached.
    /// </summary>
    int currentWaypoint = 1, m_lastWaypoint = 1, m_wayPointDirection = 1, speedDirection = 1;
    /// <summary>
    /// Speeds are never negative after clamping, so -1 makes the first frame set the animation
    /// speed.
    /// </summary>
    float initialPatrolSpeed, m_lastPatrolSpeed = -1;
    bool isPausing;

    Vector3 Goal => waypoint[currentWaypoint];

    /// <summary>Starts the animation at a random point, so that walkers do not move in step.</summary>
    protected override void OnFirstFrame()
    {
        initialPatrolSpeed = patrolSpeed;
        animator?.Play(animator.CurrentState, normalizedTime: Rng.Shared.Next());
    }

    protected override void OnFrame()
    {
        if (waypoint.Length < 2) return;
        Patrol();
        // Must run before `Goal` is read again, as the index may be out of range. With three
        // points, reaching point 2 makes it 3; it returns to 2 with direction -1, and goes on to 1
        // when `Patrol` next finds point 2 reached.
        if (currentWaypoint < 0 || currentWaypoint >= waypoint.Length)
        {
            currentWaypoint -= m_wayPointDirection;
            m_wayPointDirection = -m_wayPointDirection;
        }
        if (stopAtWaypoint && !isPausing && currentWaypoint == StopAtWaypointNr && Vector3.Distance(Transform.Position, Goal) < stopDistance)
            StartCoroutine(Pause());
        if (scaleAtEndpoints) Scale();
        if (animator == null || patrolSpeed == m_lastPatrolSpeed) return;
        animator.Speed = patrolSpeed / initialPatrolSpeed;
        m_lastPatrolSpeed = patrolSpeed;
    }

    void Patrol()
    {
        // Speed changes by 1 m/s per second, so a walker at 3 m/s stops after 3 seconds and about
        // 4.5 metres.
        patrolSpeed = Math.Clamp(patrolSpeed + Time.Delta * speedDirection, 0, initialPatrolSpeed);
        // Height is ignored, both for steering and for deciding whether the point is reached.
        var way = (Goal - Transform.Position) with { Y = 0 };
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Maths.LookRotation(way), Maths.Clamp01(Time.Delta * dampingLook));
        Transform.Position += Transform.Forward * patrolSpeed * Time.Delta;
        if (way.LengthSquared() >= waypointRadius * waypointRadius) return;
        m_lastWaypoint = currentWaypoint;
        currentWaypoint += m_wayPointDirection;
    }

    IEnumerator Pause()
    {
        isPausing = true;
        speedDirection = -1;
        yield return new WaitSeconds(20);
        speedDirection = 1;
        // The flag stays set while the walker speeds up and moves away, or the same point could
        // stop it again at once.
        yield return new WaitSeconds(10);
        isPausing = false;
    }

    void Scale()
    {
        int last = waypoint.Length - 1;
        float length = Vector3.Distance(waypoint[m_lastWaypoint], Goal), left = Vector3.Distance(Transform.Position, Goal);
        if (length <= 0) return;
        bool nearsEnd = currentWaypoint == 0 || currentWaypoint == last;
        bool leavesEnd = m_lastWaypoint == 0 && currentWaypoint == 1 || m_lastWaypoint == last && currentWaypoint == last - 1;
        // Full size lasts until 5/6 of the leg remains; halfway the scale is 0.5 × 1.2 = 0.6.
        if (nearsEnd) Transform.LocalScale = new(Maths.Clamp01(left / length / FULL_SIZE_FROM));
        else if (leavesEnd) Transform.LocalScale = new(1 - Maths.Clamp01(left / length));
    }
}
