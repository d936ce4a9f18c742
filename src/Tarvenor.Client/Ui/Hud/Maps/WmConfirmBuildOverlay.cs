using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Placements;
using Tarvenor.WorldMap.Selection;

namespace Tarvenor.Ui.Hud.Maps;

/// <summary>Floats over the building being placed while it rests, and lets the player confirm its place or give up.</summary>
public sealed class WmConfirmBuildOverlay : UiView
{
    [Authored] public SceneObject m_visibilityContainer;
    [Authored] public UiButton m_confirmBtn, m_cancelBtn;
    [Authored] public Text m_confirmCaption, m_cancelCaption;
    [Authored] public UiOverlay3DAlignment m_uiOverlay3DAlignment;

    [Inject] public WmBuildModeModel BuildModeModel { get; set; }
    [Inject] public WmBuildModeModelChangedSignal WmBuildModeModelUpdated { get; set; }
    [Inject] public WmAllianceRegionsChangedSignal AllianceRegionsChangedSignal { get; set; }
    [Inject] public WmInteractionModeChange WmInteractionModeChange { get; set; }
    [Inject] public WmForceViewportUpdateSignal ForceViewportUpdateSignal { get; set; }
    [Inject] public AllianceBuildingOrders Orders { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        m_confirmBtn.SetClickCallback(OnConfirm);
        m_confirmBtn.SetOrder(AllianceBuildingOrders.PlaceKey);
        m_cancelBtn.SetClickCallback(OnCancel);
        CheckVisibility();
        WmBuildModeModelUpdated.AddListener(CheckVisibility);
        AllianceRegionsChangedSignal.AddListener(CheckVisibility);     // the territories follow the building, so they change after it
    }

    protected override void OnDisabled()
    {
        WmBuildModeModelUpdated.RemoveListener(CheckVisibility);
        AllianceRegionsChangedSignal.RemoveListener(CheckVisibility);
        base.OnDisabled();
    }

    /// <summary>The captions are set here because this view is built before any language is loaded.</summary>
    void CheckVisibility()
    {
        bool isShown = BuildModeModel is { IsActive: true, IsPlaced: true };
        m_visibilityContainer.SetActive(isShown);
        if (!isShown) return;
        m_confirmCaption.Value = UiTextTools.Localize("base.alliance_buildings.place_building");
        m_cancelCaption.Value = UiTextTools.Localize("base.ui.CANCEL");
        m_confirmBtn.SetEnabled(BuildModeModel.CanBePlaced);
        m_uiOverlay3DAlignment.SetTargetPos(GetCenteredRenderPosition());
    }

    /// <summary>In the middle of the building's front row.</summary>
    Vector3 GetCenteredRenderPosition()
    {
        var position = BuildModeModel.BuildingPosition;
        return new(position.x + BuildModeModel.BuildingData!.Size.x * 0.5f - 1, BuildModeModel.BuildingHeight, position.y - 0.5f);
    }

    /// <summary>After a refusal the player can choose another place. By the time of the answer, he may be placing another building.</summary>
    bool OnConfirm(UiButton button)
    {
        var type = BuildModeModel.BuildingType;
        return Orders.Place(type, BuildModeModel.BuildingPositionRect, done: () =>
        {
            if (BuildModeModel.IsActive && BuildModeModel.BuildingType == type) LeaveBuildMode();
            ForceViewportUpdateSignal.Dispatch();
        });
    }

    bool OnCancel(UiButton button)
    {
        LeaveBuildMode();
        return true;
    }

    void LeaveBuildMode() => WmInteractionModeChange.Dispatch(WmInteractionMode.Default);
}
