/*
 * Sets the shadow distance before the camera renders, from the distance between the camera and the
 * selected figure's look target. The target is found again whenever the selected figure changes,
 * once its asset has loaded.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>Limits the shadow distance of the stage's camera to just behind the selected guardian, for the best shadow resolution.</summary>
public sealed class GuardianShadowDistance : View, IPostConstruct, ICameraHooks
{
    Transform? m_lookTarget;

    [Inject] public SelectedGuardian3dViewChangedSignal Guardian3DViewChangedSignal { get; set; }
    [Inject] public IUiSelectionModel SelectionModel { get; set; }

    [Authored] public float m_additionalShadowDistance = 8;

    public void PostConstruct() => Guardian3DViewChangedSignal.AddListener(OnViewChanged);

    public void OnBeforeRender(Camera camera)
    {
        // A camera 12 units from the target gives 12 + 8 = 20. Without a target the current
        // setting is left as it is.
        if (m_lookTarget.OrNone() is { } target)
            RenderState.ShadowDistance = Vector3.Distance(camera.Transform.Position, target.Position) + m_additionalShadowDistance;
    }

    public void OnAfterRender(Camera camera) { }

    protected override void OnDestroyed()
    {
        Guardian3DViewChangedSignal?.RemoveListener(OnViewChanged);
        base.OnDestroyed();
    }

    void OnViewChanged()
    {
        // Cleared at once, so the previous figure's target is not used while the new one loads.
        m_lookTarget = null;
        var selected = SelectionModel.SelectedGuardianView;
        selected?.Asset?.WhenLoaded(figure =>
        {
            // Loading can finish after the player has moved on; a late figure must not replace the
            // target of the current one.
            if (selected == SelectionModel.SelectedGuardianView) m_lookTarget = figure.Asset?.Get<GuardianCameraTarget>()?.Target;
        });
    }
}
