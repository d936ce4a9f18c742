/*
 * Once the figure is loaded, SetTarget hangs the shackles under it, takes over its layer and
 * points the chains at its camera target. Without a model or a camera target it leaves the
 * shackles as they are.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.CityScene.Gfx;
using Tarvenor.Services.Assets.Properties;

namespace Tarvenor.CityScene.Guardians;

/// <summary>Chains that hold a captive guardian by the middle of its body.</summary>
public sealed class GuardianShackles : Component
{
    readonly List<Renderer> m_childRenderers = new(8);

    [Authored] public ChainFX[] m_chains = [];

    public void SetTarget(IAsync<SceneObject> figure) => figure.WhenLoaded(loaded =>
    {
        if (loaded.Asset is not { } model || model.GetInChildren<CameraTarget>(inactive: true) is not { } target) return;
        Transform.SetParent(model.Transform, keepWorld: false);
        (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        SceneObject.Layer = model.Layer;
        // The list is shared by all calls, so renderers from an earlier one are removed first.
        m_childRenderers.Clear();
        SceneObject.GetAllInChildren(m_childRenderers, inactive: true);
        foreach (var renderer in m_childRenderers) renderer.SceneObject.Layer = model.Layer;
        SceneObject.SetActive(true);
        // Comes last, so the chains already stand at their place on the model, and are active,
        // when they get their target.
        foreach (var chain in m_chains) chain.Init(target.Target);
    });
}
