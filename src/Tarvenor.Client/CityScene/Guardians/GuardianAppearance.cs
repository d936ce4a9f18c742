/*
 * Keeps a current and a pending handle for each of the three assets, so that an old look can stay
 * until the new one is loaded. Update chooses the handles, Take files them and registers the
 * callbacks, and the ApplySpawnParameters overload for each type makes a loaded handle current.
 * When IsComplete holds, the overload without parameters joins the assets and reports to the view,
 * which places and shows the figure. Summon is the exception: it swaps material and controller
 * without a new assembly, because the manifest animation makes the change visible. The view must
 * have its GfxManager before Update is called.
 */
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Loads the model, material and animator controller of a guardian, and puts them together once all three are there.</summary>
sealed class GuardianAppearance(Guardian3DView view)
{
    /// <summary>
    /// Holds the last value for each property while there is no renderer. The next assembly writes
    /// the values and empties this.
    /// </summary>
    readonly Dictionary<int, float> m_pendingMaterialProperties = [];

    /// <summary>
    /// Both fields hold the same handle during a first load, and code that releases one of them has
    /// to allow for that.
    /// </summary>
    IAsync<SceneObject>? m_asset, m_pendingAsset;
    IAsync<Material>? m_material, m_pendingMaterial;
    IAsync<AnimatorController>? m_animatorController, m_pendingAnimatorController;
    SkinnedRenderer? m_renderer;

    public IAsync<SceneObject>? Asset => m_asset;
    /// <summary>
    /// Null while loading and also after the scene object was destroyed, even though the handle
    /// still counts as loaded.
    /// </summary>
    public SceneObject? Model => m_asset is { IsLoaded: true } loaded ? loaded.Asset.OrNone() : null;
    public SkinnedRenderer? Renderer => m_renderer.OrNone();
    /// <summary>
    /// Looks at the current handles only, so an old set still counts as complete while a
    /// replacement is loading.
    /// </summary>
    public bool IsComplete => Model != null && m_material is { IsLoaded: true } && m_animatorController is { IsLoaded: true };

    GuardianGfxManager GfxManager => view.GfxManager;

    /// <summary>What stays the same is not loaded again.</summary>
    public void Update(int evolution, UiGuardianState state)
    {
        // Handles that match the current ones cause no callback, so an update without a visible
        // change does not assemble the figure again.
        Take(UpdateAsset(evolution));
        Take(UpdateMaterial(state), ref m_material, ref m_pendingMaterial, ApplySpawnParameters);
        Take(UpdateContoller(state), ref m_animatorController, ref m_pendingAnimatorController, ApplySpawnParameters);
    }

    /// <summary>Loads what a summoned guardian looks like. The animation shows it later.</summary>
    public void Summon(ManifestAnimation animation, Action<IAsync<SceneObject>?> onPreparationsDone)
    {
        // Without a figure there is nothing to summon, and the callback is not called.
        if (m_asset == null) return;
        m_pendingAnimatorController = UpdateContoller(UiGuardianState.Summoned);
        m_pendingMaterial = UpdateMaterial(UiGuardianState.Summoned);
        if (m_pendingAnimatorController is not { } controller || m_pendingMaterial is not { } material) return;
        // Has to come before the swaps are registered, because m_material must still be the old
        // material here.
        animation.Init(material, m_material, m_asset);
        InvokeWhenBothAreLoaded(controller, material, onPreparationsDone);
        controller.WhenLoaded(SwapPendingAndCurrentController);
        material.WhenLoaded(SwapPendingAndCurrentMaterial);
    }

    /// <summary>Replaces the model by that of another evolution.</summary>
    public void Evolve(int evolution, Action<IAsync<SceneObject>?> onLoaded)
    {
        var next = UpdateAsset(evolution);
        if (next == null || next == m_asset)
        {
            // No other model exists or it is already current, so the caller is answered at once,
            // with null if there is no figure.
            onLoaded(m_asset);
            return;
        }
        // A load that this one overtakes is released, unless it is the first load, whose handle
        // m_asset also holds.
        if (m_pendingAsset != m_asset && m_pendingAsset != next) GfxManager.ReleaseGuardian(ref m_pendingAsset);
        m_pendingAsset = next;
        next.WhenLoaded(figure =>
        {
            // Does nothing for a figure that is no longer wanted. The callback still runs and gets
            // the handle that is current then.
            ApplySpawnParameters(figure);
            onLoaded(m_asset);
        });
    }

    public void Release()
    {
        m_renderer.OrNone()?.DropOwnMaterial();
        m_renderer = null;
        // During a first load both fields share one handle, which must be released only once,
        // through m_asset below.
        if (m_pendingAsset != m_asset) GfxManager.ReleaseGuardian(ref m_pendingAsset);
        m_pendingAsset = null;
        GfxManager.ReleaseGuardian(ref m_asset);
    }

    public void SetMaterialFloat(int property, float value)
    {
        // If 0.5 is set before the figure is assembled, it waits in the dictionary, and
        // GetMaterialFloat does not see it until then.
        if (m_renderer.OrNone()?.Material is { } material) material.Set(property, value);
        else m_pendingMaterialProperties[property] = value;
    }

    /// <summary>0 while there is no material, or for a property that it lacks.</summary>
    public float GetMaterialFloat(int property) =>
        (m_renderer.OrNone()?.SharedMaterial ?? m_material?.Asset.OrNone()) is { } material && material.Has(property) ? material.GetFloat(property) : 0;

    IAsync<SceneObject>? UpdateAsset(int evolution)
    {
        // Compares asset paths, so two evolutions that share a model also share the loaded figure.
        if (m_asset != null && GfxManager.UsesSameModel(m_asset.AssetPath, view.GuardianId, evolution)) return m_asset;
        // A model already on its way is reused instead of being requested a second time.
        if (m_pendingAsset != null && GfxManager.UsesSameModel(m_pendingAsset.AssetPath, view.GuardianId, evolution)) return m_pendingAsset;
        return GfxManager.GetGuardianAsset(view.GuardianId, evolution);
    }

    IAsync<Material>? UpdateMaterial(UiGuardianState state)
    {
        // Ownership is part of the choice, so the same guardian in the same state can need another
        // material for another owner.
        bool isOwn = view.IsOwn;
        return m_material != null && GfxManager.UsesSameMaterial(m_material.AssetPath, view.GuardianId, state, isOwn)
            ? m_material
            : GfxManager.GetMaterial(view.GuardianId, state, isOwn);
    }

    IAsync<AnimatorController>? UpdateContoller(UiGuardianState state) =>
        m_animatorController != null && GfxManager.UsesSameAnimatorController(m_animatorController.AssetPath, view.GuardianId, state)
            ? m_animatorController
            : GfxManager.GetAnimatorController(view.GuardianId, state);

    /// <summary>The old model stays until the new one is loaded.</summary>
    void Take(IAsync<SceneObject>? chosen)
    {
        // Releases a replacement that is no longer wanted, but not a first load, which is also
        // m_asset.
        if (m_pendingAsset != chosen && m_pendingAsset != m_asset) GfxManager.ReleaseGuardian(ref m_pendingAsset);
        if (chosen == null) GfxManager.ReleaseGuardian(ref m_asset);
        Take(chosen, ref m_asset, ref m_pendingAsset, ApplySpawnParameters);
    }

    static void Take<T>(IAsync<T>? chosen, ref IAsync<T>? current, ref IAsync<T>? pending, Action<IAsync<T>> loaded) where T : EngineObject
    {
        if (chosen != null && chosen == pending) return;        // on its way already
        // If A is current and B pending, choosing A clears pending, and B's callback then finds no
        // match. A null choice leaves the current handle in place.
        pending = chosen == current ? null : chosen;
        if (pending == null) return;
        // Set before the registration, because the callback accepts only a handle that one of the
        // two fields holds.
        current ??= pending;
        chosen!.WhenLoaded(loaded);
    }

    void ApplySpawnParameters(IAsync<SceneObject> figure)
    {
        // Drops a load that was overtaken by another choice or by Release.
        if (figure != m_pendingAsset && figure != m_asset) return;
        m_pendingAsset = null;
        if (m_asset != figure)
        {
            // The renderer still belongs to the old figure, so its material is dropped before that
            // figure goes.
            m_renderer.OrNone()?.DropOwnMaterial();
            GfxManager.ReleaseGuardian(ref m_asset);
            m_asset = figure;
        }
        // Forces a new lookup during the assembly. Until then SetMaterialFloat stores its values.
        m_renderer = null;
        if (figure.Asset is not { } model) return;
        view.Attach(model);
        // Material and controller are often there already, as after Evolve, and then the new model
        // is assembled at once.
        if (IsComplete) ApplySpawnParameters();
        else model.SetActive(false);
    }

    void ApplySpawnParameters(IAsync<Material> material)
    {
        if (material != m_pendingMaterial && material != m_material) return;
        (m_material, m_pendingMaterial) = (material, null);
        // The model may still be loading, in which case its own callback does the assembly.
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
        // Includes inactive objects, since the model is hidden until it is complete.
        m_renderer = Model!.GetInChildren<SkinnedRenderer>(inactive: true);
        AssignMaterial();
        // Must follow AssignMaterial, which drops the renderer's own material and any values
        // written to it.
        foreach (var (property, value) in m_pendingMaterialProperties) m_renderer?.Material?.Set(property, value);
        m_pendingMaterialProperties.Clear();
        AssignAnimatorController();
        // Comes last, because the view shows the figure in this call.
        view.OnAssembled(Model!);
    }

    void AssignMaterial()
    {
        if (m_renderer == null || m_material?.Asset is not { } material) return;
        // The own copy goes first, then the whole list of materials is replaced by this single
        // one.
        m_renderer.DropOwnMaterial();
        m_renderer.SharedMaterials = [material];
    }

    void AssignAnimatorController()
    {
        if (Model?.Get<Animator>() is { } animator) animator.Controller = m_animatorController?.Asset;
    }

    /// <summary>Calls `done` once, when the later of the two assets is loaded.</summary>
    void InvokeWhenBothAreLoaded(IAsync<AnimatorController> controller, IAsync<Material> material, Action<IAsync<SceneObject>?> done)
    {
        bool isDone = false;
        controller.WhenLoaded(_ => InvokeIfBothAreLoaded());
        material.WhenLoaded(_ => InvokeIfBothAreLoaded());

        void InvokeIfBothAreLoaded()
        {
            // The first load to end finds the other one missing and returns. If both were there
            // from the start, isDone stops the second call.
            if (isDone || !controller.IsLoaded || !material.IsLoaded) return;
            isDone = true;
            done(m_asset);
        }
    }

    void SwapPendingAndCurrentController(IAsync<AnimatorController> loaded)
    {
        // A newer choice may have replaced this controller while it was loading.
        if (loaded != m_pendingAnimatorController) return;
        (m_animatorController, m_pendingAnimatorController) = (loaded, null);
        // Assembling again instead would make the view reset the manifest animation.
        AssignAnimatorController();
    }

    /// <summary>The renderer keeps its materials, which the dissolve replaces.</summary>
    void SwapPendingAndCurrentMaterial(IAsync<Material> loaded)
    {
        if (loaded == m_pendingMaterial) (m_material, m_pendingMaterial) = (loaded, null);
    }
}
