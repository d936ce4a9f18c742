/*
 * Fixes its end when the chain reaches it, not when it is built, so the time that earlier tasks
 * take does not shorten the wait.
 */
namespace Tarvenor.WorldMap.Tasks;

/// <summary>Lets some seconds of game time pass.</summary>
public sealed class WmAutomatedWaitTask() : WmAutomatedTaskBase(WmAutomatedTaskType.WmAutomatedWaitTask)
{
    float m_duration;
    double m_endsAt;

    public void Initialize(float duration) => m_duration = duration;

    public override void Prepare()
    {
        base.Prepare();
        m_endsAt = Time.Now + m_duration;
    }

    public override void PerformTask()
    {
        // A duration of zero ends at the first call.
        if (Time.Now >= m_endsAt) Succeed();
    }
}
