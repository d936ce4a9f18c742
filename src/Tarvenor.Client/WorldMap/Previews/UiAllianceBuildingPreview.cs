/*
 * Keeps a small scene of one alliance building alive while the view is enabled, and has it
 * rendered into a RawImage when something has changed. InitScene borrows a slot from the shared
 * manager and points the render texture controller at its camera, ShowState hands over the
 * building's state, and OnLateFrame asks for pictures while m_framesToDraw or movement calls for
 * them. Type and state may arrive before there is a scene: they are stored and used once InitScene
 * runs. A slot taken must go back through Release, or its scene stays in the world.
 */
using Tarvenor.CityScene.Pictures;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Previews;

/// <summary>Shows the model of an alliance building in its present state. Set its type first.</summary>
[LateOrder(50)]
public sealed partial class UiAllianceBuildingPreview : UiServerDrivenView
{
    /// <summary>So long it takes until everything in a new scene has found its place.</summary>
    const int SETTLING_FRAMES = 4;

    [Authored] public SceneRenderTextureControllerDynamic m_renderTextureController;
    [Authored] public RawImage m_image;
    [Authored] public Material m_displayMaterial, m_displayMaterialGrey;
    [Authored] public UiColorAnim? m_underAttackColorAnim;
    [Authored] public bool m_showTerrain = true;

    AllianceBuildingSceneManager.SceneSlot? m_sceneSlot;
    AllianceBuildingType? m_buildingType;
    AllianceBuildingStateInfo? m_builidngInfo;
    bool m_isDisabled;
    int m_framesToDraw;

    [Inject] public AllianceBuildingSceneManager Manager { get; set; }
    [Inject] public IAllianceBuildingsDataProvider AllianceBuildingsDataProvider { get; set; }

    AllianceBuildingPreviewScene? CurrentScene => m_sceneSlot?.m_scene;

    /// <summary>True for buildings that the alliance cannot place yet.</summary>
    public static bool IsDisabled(AllianceBuildingUiState state) => state < AllianceBuildingUiState.WaitingForPlacement;

    public void SetBuildingType(AllianceBuildingType type, bool isDisabled = false)
    {
        // Repeating the same values keeps the running scene; a change of type or of the disabled
        // flag rebuilds it.
        if (type == m_buildingType && isDisabled == m_isDisabled) return;
        (m_buildingType, m_isDisabled) = (type, isDisabled);
        // While the view is inactive the new values are just kept, and OnEnabled builds the scene
        // from them.
        if (!IsActiveAndEnabled || !PostConstructCompleted) return;
        Release();
        InitScene();
    }

    public void SetData(AllianceBuildingStateInfo info)
    {
        m_builidngInfo = info;
        ShowState();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        UpdateUnderAttackAnimState();
        base.UpdateContent(updateType);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        UpdateEventType(UiLogicEventType.RallyData);
        InitScene();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Release();
    }

    protected override void OnLateFrame()
    {
        if (CurrentScene is not { } scene) return;
        // A changed framing needs at least one picture but must not cut the settling short: 0
        // becomes 1, while 4 stays 4.
        if (FrameBuilding(scene)) m_framesToDraw = Math.Max(m_framesToDraw, 1);
        if (m_framesToDraw == 0 && !scene.IsMoving) return;
        m_framesToDraw = Math.Max(0, m_framesToDraw - 1);
        scene.m_camera.RequestRender();
    }

    void InitScene()
    {
        if (m_buildingType is not { } type || !AssetLoader.Instance.IsAssetBundleLoaded(WmSerializer.ASSETBUNDLE_WORLDMAP)) return;
        SetBuildingAreaTransform(type);
        m_sceneSlot = Manager.GetSceneForBuilding(SceneObject, type, m_showTerrain);
        // The new scene's camera has not been framed yet. Clearing the old framing makes
        // FrameBuilding set it on the next late frame.
        m_framing = default;
        m_renderTextureController.Setup(CurrentScene!.m_camera);
        m_image.Material = m_isDisabled ? m_displayMaterialGrey : m_displayMaterial;
        ShowState();
    }

    void Release()
    {
        if (m_sceneSlot != null) Manager.ReleaseScene(m_sceneSlot);
        m_sceneSlot = null;
    }

    void ShowState()
    {
        if (CurrentScene is not { } scene) return;
        // Restarts the countdown, so new data gets its four pictures even if nothing moves.
        m_framesToDraw = SETTLING_FRAMES;
        if (m_builidngInfo != null) scene.SetData(m_builidngInfo);
        UpdateUnderAttackAnimState();
    }

    void UpdateUnderAttackAnimState() =>
        m_underAttackColorAnim?.Enabled = m_builidngInfo is { } info && AllianceBuildingsDataProvider.IsUnderAttack(info.BuildingId);
}
