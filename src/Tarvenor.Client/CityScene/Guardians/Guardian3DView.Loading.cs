/*
 * Each part of a figure has a current and a pending handle, and the Take methods decide which of
 * the two a newly chosen handle becomes. When a load ends, the ApplySpawnParameters overload for
 * its type makes the handle current and, if IsComplete holds, calls the overload without
 * parameters, which assembles the figure. The three loads may therefore end in any order. A handle
 * that is neither current nor pending when its load ends is ignored.
 */
using Tarvenor.Core;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Guardians;

/// Loads model, material and animator controller, and puts them together once all three are there.
public sealed partial class Guardian3DView
{
    readonly List<ParticleSystem> m_particleSystems = [];
    readonly Dictionary<int, float> m_pendingMaterialProperties = [];

    /// <summary>
    /// During a first load both fields hold the same handle. During a replacement m_asset is the
    /// figure still shown and m_pendingAsset the one on its way.
    /// </summary>
    IAsync<SceneObject>? m_asset, m_pendingAsset;
    IAsync<Material>? m_material, m_pendingMaterial;
    IAsync<AnimatorController>? m_animatorController, m_pendingAnimatorController;
    SkinnedRenderer? m_renderer;

    bool IsComplete => Model != null && m_material is { IsLoaded: true } && m_animatorController is { IsLoaded: true };
    /// True for captives, and for guardians that were just released.
    bool RequiresShackles => m_state is UiGuardianState.Captured or UiGuardianState.ToBeSacrificed or UiGuardianState.Released;

    IAsync<SceneObject>? UpdateAsset(int evolution)
    {
        // The asset paths decide, so an evolution that uses the same model as the one before
        // causes no new request.
        if (m_asset != null && m_gfxManager.UsesSameModel(m_asset.AssetPath, GuardianId, evolution)) return m_asset;
        if (m_pendingAsset != null && m_gfxManager.UsesSameModel(m_pendingAsset.AssetPath, GuardianId, evolution)) return m_pendingAsset;
        return m_gfxManager.GetGuardianAsset(GuardianId, evolution);
    }

    IAsync<Material>? UpdateMaterial(UiGuardianState state)
    {
        bool isOwn = Owner == PlayerDataProvider.GetId();
        return m_material != null && m_gfxManager.UsesSameMaterial(m_material.AssetPath, GuardianId, state, isOwn)
            ? m_material
            : m_gfxManager.GetMaterial(GuardianId, state, isOwn);
    }

    IAsync<AnimatorController>? UpdateContoller(UiGuardianState state) =>
        m_animatorController != null && m_gfxManager.UsesSameAnimatorController(m_animatorController.AssetPath, GuardianId, state)
            ? m_animatorController
            : m_gfxManager.GetAnimatorController(GuardianId, state);

    /// The old model stays until the new one is loaded.
    void Take(IAsync<SceneObject>? chosen)
    {
        // During a first load the pending handle is also the current one, and releasing it here
        // would take the figure away from m_asset.
        if (m_pendingAsset != chosen && m_pendingAsset != m_asset) m_gfxManager.ReleaseGuardian(ref m_pendingAsset);
        if (chosen == null) m_gfxManager.ReleaseGuardian(ref m_asset);
        Take(chosen, ref m_asset, ref m_pendingAsset, ApplySpawnParameters);
    }

    static void Take<T>(IAsync<T>? chosen, ref IAsync<T>? current, ref IAsync<T>? pending, Action<IAsync<T>> loaded) where T : EngineObject
    {
        if (chosen != null && chosen == pending) return;        // on its way already
        // With A current and B chosen, B becomes pending and A stays. If A is chosen again before
        // B is loaded, pending goes back to null, and B's callback then matches neither field and
        // does nothing.
        pending = chosen == current ? null : chosen;
        if (pending == null) return;
        // Both fields must be set before the callback is registered, because the callback compares
        // the loaded handle with them.
        current ??= pending;
        chosen!.WhenLoaded(loaded);
    }

    void ApplySpawnParameters(IAsync<SceneObject> figure)
    {
        if (figure != m_pendingAsset && figure != m_asset) return;
        m_pendingAsset = null;
        if (m_asset != figure)
        {
            // This renderer belongs to the old figure, so its own material has to go before that
            // figure is released.
            m_renderer.OrNone()?.DropOwnMaterial();
            m_gfxManager.ReleaseGuardian(ref m_asset);
            m_asset = figure;
        }
        m_renderer = null;
        if (figure.Asset is not { } model) return;
        // Under a scaled parent the figure keeps its authored local scale: 1.2 below a parent of
        // 0.5 looks like 0.6.
        var scale = model.Transform.LocalScale;
        model.Transform.SetParent(m_spawnParent, m_keepWorldScale);
        (model.Transform.LocalPosition, model.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        if (!m_keepWorldScale) model.Transform.LocalScale = scale;
        // A figure without its material or controller stays hidden until the load that completes
        // the set assembles it.
        if (IsComplete) ApplySpawnParameters();
        else model.SetActive(false);
    }

    void ApplySpawnParameters(IAsync<Material> material)
    {
        if (material != m_pendingMaterial && material != m_material) return;
        (m_material, m_pendingMaterial) = (material, null);
        if (IsComplete) ApplySpawnParameters();
    }

    void ApplySpawnParameters(IAsync<AnimatorController> controller)
    {
        if (controller != m_pendingAnimatorController && controller != m_animatorController) return;
        (m_animatorController, m_pendingAnimatorController) = (controller, null);
        if (IsComplete) ApplySpawnParameters();
    }

    void ApplySpawnParameters()
    {
        var model = Model!;
        SetLayer(model);
        model.Transform.LocalPosition = m_spawnPosition;
        model.Transform.LocalRotation = m_spawnRotation;
        m_manifestAnimation.Reset();
        // The model may still be inactive here, so the search has to include inactive objects.
        m_renderer = model.GetInChildren<SkinnedRenderer>(inactive: true);
        // The shared material comes first, because the kept values are written to the renderer's
        // Material and a later replacement would lose them.
        AssignMaterial();
        foreach (var (property, value) in m_pendingMaterialProperties) m_renderer?.Material?.Set(property, value);
        m_pendingMaterialProperties.Clear();
        AssignAnimatorController();
        model.SetActive(m_showOnSpawn);
        HandleShackles();
        HandleParticles();
        // Invalid is passed only to the camera. m_targetType keeps the last requested target for
        // PostModelLoadCallback.
        AimCamera(GuardianCameraTargetType.Invalid);
    }

    void AssignMaterial()
    {
        if (m_renderer == null || m_material?.Asset is not { } material) return;
        m_renderer.DropOwnMaterial();
        m_renderer.SharedMaterials = [material];
    }

    void AssignAnimatorController()
    {
        if (Model?.Get<Animator>() is { } animator) animator.Controller = m_animatorController?.Asset;
    }

    /// Updates what depends on the guardian's state, but needs no new asset.
    void PostModelLoadCallback(IAsync<SceneObject> figure)
    {
        // The figure may have been replaced while this callback waited.
        if (figure != m_asset) return;
        HandleShackles();
        SetAsLookTarget(m_targetType);
    }

    void HandleShackles()
    {
        if (Model == null) return;
        if (RequiresShackles) m_gfxManager.SpawnShacklesIfNotPresent(m_asset!);
        else m_gfxManager.RemoveShacklesIfPresent(m_asset);
    }

    /// Guardians that are not summoned or were sacrificed have no particles.
    void HandleParticles()
    {
        m_particleSystems.Clear();
        Model!.GetAllInChildren(m_particleSystems, inactive: true);
        foreach (var particles in m_particleSystems) particles.SceneObject.SetActive(IsAwake);
    }

    void SetLayer(SceneObject part)
    {
        part.Layer = m_renderLayer;
        // Only children present now are reached, so whatever is attached later needs a call of its
        // own.
        for (int i = 0; i < part.Transform.ChildCount; i++) SetLayer(part.Transform.Child(i).SceneObject);
    }
}
