/*
 * Each transition is started by one call and answers through a callback, which gets m_asset as it
 * is at that moment, possibly null. Summon and Evolve wait for assets and pass them on through the
 * pending fields, while Sacrifice runs a coroutine that finishes by itself or is cut short by
 * EndSacrifice. Summon has to come before PlayManifestAnimation, because it hands the animation
 * its two materials and the figure.
 */
using System.Collections;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Guardians;

/// The transitions that the guardian screens start. Each callback gets the present figure.
public sealed partial class Guardian3DView
{
    Action<IAsync<SceneObject>?>? m_onSacrificedCallback;
    Routine? m_sacrificeCoroutine;

    /// Loads what a summoned guardian looks like. <see cref="PlayManifestAnimation"/> shows it.
    public void Summon(Action<IAsync<SceneObject>?> onPreparationsDone)
    {
        if (m_manifestAnimation.IsRunning || m_asset == null) return;
        m_pendingAnimatorController = UpdateContoller(UiGuardianState.Summoned);
        m_pendingMaterial = UpdateMaterial(UiGuardianState.Summoned);
        if (m_pendingAnimatorController is not { } controller || m_pendingMaterial is not { } material) return;
        // The animation needs the old material too, so this must run before the swap below
        // overwrites m_material.
        m_manifestAnimation.Init(material, m_material, m_asset);
        InvokeWhenBothAreLoaded(controller, material, onPreparationsDone);
        controller.WhenLoaded(SwapPendingAndCurrentController);
        material.WhenLoaded(SwapPendingAndCurrentMaterial);
    }

    /// Shows the figure of the next evolution.
    public void Evolve(Action<IAsync<SceneObject>?> onLoaded)
    {
        // A guardian of evolution 2 gets the model of evolution 3 here, while the data provider
        // may still report 2.
        var next = UpdateAsset(m_guardianDataProvider.GetEvolution(UniqueId) + 1);
        if (next == null || next == m_asset)
        {
            // There is no other model to wait for, but the caller still gets its answer.
            onLoaded(m_asset);
            return;
        }
        if (m_pendingAsset != m_asset && m_pendingAsset != next) m_gfxManager.ReleaseGuardian(ref m_pendingAsset);
        m_pendingAsset = next;
        next.WhenLoaded(figure =>
        {
            // A figure that is no longer wanted is ignored in this call, yet onLoaded runs all the
            // same and gets the figure that is current then.
            ApplySpawnParameters(figure);
            onLoaded(m_asset);
        });
    }

    public void Sacrifice(Action<IAsync<SceneObject>?> onSacrificed)
    {
        // A call during a running sacrifice is dropped together with its callback.
        if (m_sacrificeCoroutine != null) return;
        m_onSacrificedCallback = onSacrificed;
        var routine = RoutineRunner.StartCoroutine(DoSacrifice());
        // Without a model the coroutine can end inside StartCoroutine and has then already cleared
        // the callback. Storing the routine in that case would block each later sacrifice.
        if (m_onSacrificedCallback != null) m_sacrificeCoroutine = routine;
    }

    public void MarchAndRescue(Action<IAsync<SceneObject>?> done) => done(m_asset);
    public void SetFree(Action<IAsync<SceneObject>?> done) => done(m_asset);

    public void PlayManifestAnimation() => m_manifestAnimation.PlayWhenLoaded();
    public void FinishManifestAnimationInstant() => m_manifestAnimation.FinishInstant();

    public void TriggerEvolveAnimation()
    {
        if (Model?.GetInChildren<Animator>(inactive: true) is not { } animator) return;
        // A trigger stays set until a transition uses it, so a leftover idle trigger could end the
        // evolve animation early.
        animator.ResetTrigger(s_idleTrigger);
        animator.SetTrigger(s_evolveTrigger);
    }

    public void TriggerIdleAnimation()
    {
        if (Model?.GetInChildren<Animator>(inactive: true) is not { } animator) return;
        animator.StopPlayback();
        animator.SetTrigger(s_idleTrigger);
    }

    /// Calls `done` once, when the later of the two assets is loaded.
    void InvokeWhenBothAreLoaded(IAsync<AnimatorController> controller, IAsync<Material> material, Action<IAsync<SceneObject>?> done)
    {
        bool isDone = false;
        controller.WhenLoaded(_ => InvokeIfBothAreLoaded());
        material.WhenLoaded(_ => InvokeIfBothAreLoaded());

        void InvokeIfBothAreLoaded()
        {
            // If both assets are already loaded, both callbacks get past the load checks, and
            // isDone stops the second.
            if (isDone || !controller.IsLoaded || !material.IsLoaded) return;
            isDone = true;
            done(m_asset);
        }
    }

    void SwapPendingAndCurrentController(IAsync<AnimatorController> loaded)
    {
        if (loaded != m_pendingAnimatorController) return;
        (m_animatorController, m_pendingAnimatorController) = (loaded, null);
        // Only the controller is exchanged. A full assembly would reset the manifest animation
        // that is about to play.
        AssignAnimatorController();
    }

    /// The renderer keeps its materials, which the dissolve replaces.
    void SwapPendingAndCurrentMaterial(IAsync<Material> loaded)
    {
        if (loaded == m_pendingMaterial) (m_material, m_pendingMaterial) = (loaded, null);
    }

    IEnumerator DoSacrifice()
    {
        if (Model is { } model && m_renderer.Exists())
        {
            var effect = m_gfxManager.GetSacrificeEffect();
            effect.Transform.SetParent(model.Transform, keepWorld: false);
            SetLayer(effect.SceneObject);
            effect.m_skinnedMesh = m_renderer!;
            // The effect is stepped by hand so that its own existence and that of the renderer are
            // checked before each step.
            for (var burning = effect.Burn(); effect.Exists() && m_renderer.Exists() && burning.MoveNext();) yield return null;
            Life.Destroy(effect.OrNone()?.SceneObject);
        }
        // Cleared before the callback runs, so that the callback can start another sacrifice.
        m_sacrificeCoroutine = null;
        TellSacrificed();
    }

    /// The callback also runs if the figure is destroyed before the end.
    void EndSacrifice()
    {
        if (m_sacrificeCoroutine != null) Routines.StopCoroutine(m_sacrificeCoroutine);
        m_sacrificeCoroutine = null;
        TellSacrificed();
    }

    void TellSacrificed()
    {
        var callback = m_onSacrificedCallback;
        // The field is emptied before the call, so the callback runs once and may set a new one.
        m_onSacrificedCallback = null;
        callback?.Invoke(m_asset);
    }
}
