using Tarvenor.CityScene.Buildings;
using Tarvenor.Frame;
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Framework.Selections;

namespace Tarvenor.Ui.Framework.SceneImages;

/// Turns what was tapped into the player's choice. A tap beside all buildings lets go of the chosen one.
public sealed class UiScenePickerMediator : UiMediator<UiScenePickerMediator, UiScenePicker>
{
    [Inject] public IUiSelectionModel SelectionModel { get; set; }
    [Inject] public BuildingsModelChangedSignal BuildingsModelChanged { get; set; }

    public override void OnRegister()
    {
        base.OnRegister();
        View.CallbackScenodePicked = OnScenodePicked;
        View.CallbackTapSkipped = LetGo;
        BuildingsModelChanged.AddListener(OnBuildingsModelChanged);
    }

    public override void OnRemove()
    {
        BuildingsModelChanged.RemoveListener(OnBuildingsModelChanged);
        View.CallbackScenodePicked = null;
        View.CallbackTapSkipped = null;
        base.OnRemove();
    }

    void OnScenodePicked(SceneObject? picked)
    {
        bool hasChoice = SelectionModel.IsValidSlot || SelectionModel.SelectedPointOfInterestType == PointOfInterestType.ParadeGround;
        bool isBeside = picked?.GetInParents<CityPointOfInterest>() == null;
        if (hasChoice && isBeside && !SelectionModel.IsInMoveMode) LetGo();
        else SelectionModel.NotifyScenodePicked(picked, BuildingPickMode.OpenDefaultDialog);
    }

    void LetGo() => SelectionModel.NotifyScenodePicked(null, BuildingPickMode.OpenDefaultDialog);

    void OnBuildingsModelChanged(List<Resp.Building> buildings, BuildingsModelChangeType changeType)
    {
        if (SelectionModel.IsValidSlot) SelectionModel.NotifySelectedBuildingChanged(SelectionModel.BuildingSlotId);
    }
}
