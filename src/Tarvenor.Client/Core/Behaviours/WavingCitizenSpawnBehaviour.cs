using System.Collections;

namespace Tarvenor.Core.Behaviours;

/// <summary>A figure that grows to its size with a wobble, and shrinks when it goes.</summary>
public sealed class WavingCitizenSpawnBehaviour : Component
{
    const float SHRINK_SECONDS = 0.2f;
    const float TEST_EVERY_SECONDS = 10, TEST_STAY_SECONDS = 5, TEST_SHRINK_SECONDS = 0.5f;

    [Authored] public float m_ScaleUpTime = 0.78f;
    /// <summary>How far it wobbles, as a part of its size, and how fast, in radians per second.</summary>
    [Authored] public float m_SinScale = 0.12f, m_SinSpeed = 11.9f;
    /// <summary>Comes and goes again and again, to be looked at.</summary>
    [Authored] public bool m_TestScale;

    Vector3 m_Prescale;

    /// <summary>It only shrinks; the object stays.</summary>
    public void DestroyObject() => StartCoroutine(Shrink(SHRINK_SECONDS, 0));

    protected override void OnWake() => m_Prescale = Transform.LocalScale;
    protected override void OnEnabled() => StartCoroutine(Grow());

    protected override void OnFirstFrame()
    {
        if (m_TestScale) StartCoroutine(LoopRespawn());
    }

    protected override void OnDisabled()
    {
        if (!m_TestScale && SceneObject.ActiveInHierarchy) DestroyObject();
    }

    IEnumerator LoopRespawn()
    {
        while (true)
        {
            yield return new WaitSeconds(TEST_EVERY_SECONDS);
            StartCoroutine(Grow());
            StartCoroutine(Shrink(TEST_SHRINK_SECONDS, TEST_STAY_SECONDS));
        }
    }

    IEnumerator Grow() => Scale(m_ScaleUpTime, t => t / m_ScaleUpTime - MathF.Sin((m_ScaleUpTime - t) * m_SinSpeed) * m_SinScale, 1);

    IEnumerator Shrink(float seconds, float delay)
    {
        yield return new WaitSeconds(delay);
        yield return Scale(seconds, t => 1 - t / seconds, 0);
    }

    /// <summary>The end is set by itself: after one slow frame the figure would stay half grown.</summary>
    IEnumerator Scale(float seconds, Func<float, float> sizeAt, float end)
    {
        for (float t = 0; t < seconds; t += Time.Delta)
        {
            Transform.LocalScale = m_Prescale * Maths.Clamp01(sizeAt(t));
            yield return null;
        }
        Transform.LocalScale = m_Prescale * end;
    }
}
