/*
 * Dissolves one material into another on a guardian's renderer. Init stores the inputs;
 * PlayWhenLoaded waits for the old material, then for the new one, and starts a coroutine that
 * lowers the dissolve value from 1 to 0 and leaves just the new material. IsRunning covers the
 * waiting as well as the dissolve. The target is not waited for, so it should be loaded by the
 * time both materials are.
 */
using System.Collections;
using Tarvenor.Services;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Turns the statue of a guardian into the living one: the new material appears over the old one, piece by piece.</summary>
public sealed class ManifestAnimation(ICoroutineService routineRunner)
{
    /// <summary>The change of the dissolve value per 1/60 second.</summary>
    const float STEP = 0.01f;
    const float DONE = 0.001f;

    static readonly int s_shaderDissolveId = Shader.Id("_Dissolve");

    IAsync<Material>? m_notSummonedMaterial, m_summonedMaterial;
    IAsync<SceneObject>? m_target;
    Routine? m_manifestCoroutine;
    bool m_finishInstant;

    public bool IsRunning { get; private set; }

    /// <summary>Prepares the animation. <see cref="PlayWhenLoaded"/> starts it.</summary>
    public void Init(IAsync<Material> summoned, IAsync<Material>? notSummoned, IAsync<SceneObject> target) =>
        (m_summonedMaterial, m_notSummonedMaterial, m_target, m_finishInstant) = (summoned, notSummoned, target, false);

    public void PlayWhenLoaded()
    {
        // Without a material to start from nothing runs. A finished run clears m_summonedMaterial,
        // so another one needs Init first.
        if (IsRunning || m_summonedMaterial == null || m_notSummonedMaterial == null) return;
        IsRunning = true;
        m_notSummonedMaterial.WhenLoaded(ManifestWhenNotSummonedAndSummonedMaterialLoaded);
    }

    /// <summary>Skips to the end.</summary>
    public void FinishInstant()
    {
        // The coroutine reads this flag in every step, so it also ends a dissolve that is under
        // way. Materials that are still loading are waited for all the same.
        m_finishInstant = true;
        PlayWhenLoaded();
    }

    public void Reset()
    {
        if (m_manifestCoroutine != null) routineRunner.StopCoroutine(m_manifestCoroutine);
        (m_manifestCoroutine, m_target, m_summonedMaterial, IsRunning) = (null, null, null, false);
    }

    void ManifestWhenNotSummonedAndSummonedMaterialLoaded(IAsync<Material> notSummoned) => m_summonedMaterial?.WhenLoaded(summoned =>
    {
        // A load can finish after Reset or a new Init. The check then finds that nothing runs or
        // that the material is no longer the current one, and a second coroutine cannot start
        // beside a first.
        if (IsRunning && m_manifestCoroutine == null && summoned == m_summonedMaterial)
            m_manifestCoroutine = routineRunner.StartCoroutine(TransitionFromNotSummonedToSummoned(summoned.Asset, notSummoned.Asset));
    });

    IEnumerator TransitionFromNotSummonedToSummoned(Material? summoned, Material? notSummoned)
    {
        if (summoned != null && notSummoned != null && m_target?.Asset.OrNone()?.GetInChildren<SkinnedRenderer>(inactive: true) is { } renderer)
        {
            renderer.DropOwnMaterial();
            renderer.SharedMaterials = [summoned, notSummoned];
            for (float dissolve = 1; dissolve > DONE && renderer.Exists();)
            {
                // The value falls by 0.6 per second at any frame rate, for example 0.02 in a frame
                // of 1/30 second, so the whole change takes about 1.7 seconds.
                dissolve = m_finishInstant ? 0 : Math.Max(0, dissolve - STEP * 60 * Time.Delta);
                renderer.Material!.Set(s_shaderDissolveId, dissolve);
                yield return null;
            }
            // The loop also ends when the renderer is destroyed during a wait, so its existence is
            // checked again.
            renderer.OrNone()?.DropOwnMaterial();
            if (renderer.Exists()) renderer.SharedMaterials = [summoned];
        }
        // Also reached when a material or the renderer was missing, so IsRunning does not stay
        // true.
        m_manifestCoroutine = null;
        m_summonedMaterial = null;
        IsRunning = false;
    }
}
